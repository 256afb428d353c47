import { type PlayerRecord, row, type SpecialBuildingRecord } from '../record';

/** The Home, and the ranch once it is open, put a coin aside for the player every ten minutes. */
export function growCoinGifts({ entered_map_once, global }: PlayerRecord, seconds: number): void {
  if (!entered_map_once) return;
  global.home_gift_timer_seconds = grow(global.home_building, global.home_gift_timer_seconds + seconds);
  if (!global.runch_is_open) return;
  global.ranch_gift_timer_seconds = grow(row(global.special_building_more_levels, 1), global.ranch_gift_timer_seconds + seconds);
}

/** Gives the seconds that are left over. */
function grow(building: SpecialBuildingRecord, seconds: number): number {
  const pace = building.increase_gift_seconds;
  building.gift_value += Math.floor(seconds / pace);
  return seconds % pace;
}
