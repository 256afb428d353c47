import { hasFreePlays } from './hasFreePlays';
import type { PlayerRecord } from './types';

type Means = Pick<PlayerRecord, 'energy' | 'global'>;

/** Her energy doesn't last for a scene, though she may have a free play. */
export const lacksEnergy = ({ energy, global }: Means): boolean => energy < global.play_scene_cost_energy;

/** Whether the player can pay for a scene. */
export const canPlay = (config: Means): boolean => !lacksEnergy(config) || hasFreePlays(config.global);
