import type { Strips } from '../../interface/strips';

/** What moves on the buildings of the valley, by the key under which the game lays it over them. */
export const buildingStrips: Strips = {};
