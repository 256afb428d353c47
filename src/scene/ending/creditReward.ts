import type { PlayerRecord } from '../../record';
import type { DrawnReward } from '../rewardDraw';

/** Enters a reward into the record. */
export function creditReward(config: PlayerRecord, { name, value }: DrawnReward): void {
  config[name === 'map' ? 'maps' : name] += value;
}
