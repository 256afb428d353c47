import { type PlayerRecord, row, type UnixSeconds } from '../record';
import { regainEnergy } from './energy';

/** In `energy_while_inactive`: the time since the player left counts. */
const leftMark = 999;

/** What a player gets whose leaving was never noted. */
const stepsOfUnknownTime = 100;
/** A clock that was set back, however far, costs no more than this. */
const longestSetback = 5 * 3600;

/** Lets the record catch up with the time since the game was left. The gifts of the valley grow only for who stands in it. */
export function creditTimeAway(record: PlayerRecord, now: UnixSeconds, isOnValley: boolean): void {
  const { global } = record;
  const { time_leaving_game: left } = global;
  const away = Math.max(now - left, -longestSetback);
  const steps = (seconds: number) => (left === 0 ? stepsOfUnknownTime : Math.max(0, Math.floor(away / seconds)));

  const { stable, hippodrome } = global;
  if (global.stable_in_construction !== -1) stable.timeLeft[stable.level] -= away;
  if (global.hippodrome_in_construction !== -1) hippodrome.timeLeft[hippodrome.level] -= away;
  if (isOnValley) {
    const ranch = row(global.special_building_more_levels, 1);
    for (const building of [global.home_building, ranch]) building.gift_value += steps(building.increase_gift_seconds);
    global.home_gift_timer_seconds += away;
    global.ranch_gift_timer_seconds += away;
  }
  if (global.energy_while_inactive === leftMark) regainEnergy(record, steps(global.time_to_increase_energy), away);
}
