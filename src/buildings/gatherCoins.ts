import { type PlayerRecord, row } from '../record';

/** Home and Ranch gather a coin for the player every few minutes, wherever she is, from her first visit on. */
export function gatherCoins({ entered_map_once, global }: PlayerRecord, seconds: number): void {
  if (!entered_map_once) return;
  for (const [building, timer] of [
    [global.home_building, 'home_gift_timer_seconds'],
    [row(global.special_building_more_levels, 1), 'ranch_gift_timer_seconds'],
  ] as const) {
    const gathered = global[timer] + seconds;
    building.gift_value += Math.floor(gathered / building.increase_gift_seconds);
    global[timer] = gathered % building.increase_gift_seconds;
  }
}
