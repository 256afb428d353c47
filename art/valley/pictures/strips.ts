import type { Strips } from '../../interface/strips';
import { driveInStrips } from './driveIn';
import { hauntedHouseStrips } from './hauntedHouse';
import { waterStrips } from './water';
import { watermillStrips } from './watermill';
import { watersideStrips } from './waterside';

/** What moves on the buildings of the valley, by the key under which the game lays it over them. */
export const buildingStrips: Strips = {
  ...hauntedHouseStrips,
  ...driveInStrips,
  ...waterStrips,
  ...watermillStrips,
  ...watersideStrips,
};
