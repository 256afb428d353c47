import { hasFreePlays } from './hasFreePlays';
import type { PlayerRecord } from './types';

/** Whether the player can pay for a scene. */
export const canPlay = ({ energy, global }: Pick<PlayerRecord, 'energy' | 'global'>): boolean =>
  energy >= global.play_scene_cost_energy || hasFreePlays(global);
