import type { GlobalRecord, UnixSeconds } from '../record';

type WindowFields = Pick<
  GlobalRecord,
  'watching_ads_limit' | 'watching_ads_limit_temp' | 'energy_restriction_date' | 'restriction_index' | 'restriction_reset_date'
>;

/** So many seconds after the first advert of a window the next window opens; the windows grow longer. */
const coolDowns = [600, 1200, 2400];
/** After half a day they are short again. */
const resetTime = 43_200;

/** Adverts for energy are rationed. Tells how many minutes the player has to wait for the next one; undefined when she needn't. */
export function minutesToAdvert(global: WindowFields, now: UnixSeconds): number | undefined {
  // A clock that was set back must not make her wait for longer.
  global.energy_restriction_date = Math.min(global.energy_restriction_date, now);
  global.restriction_reset_date = Math.min(global.restriction_reset_date || now, now);

  const isReset = now - global.restriction_reset_date >= resetTime;
  if (isReset) Object.assign(global, { restriction_index: 0, restriction_reset_date: now });
  const secondsLeft = () => global.energy_restriction_date + coolDowns[global.restriction_index] - now;
  if (global.energy_restriction_date !== 0 && secondsLeft() <= 0) {
    global.watching_ads_limit_temp = global.watching_ads_limit;
    global.energy_restriction_date = 0; // the next window begins with its first advert
    if (!isReset) global.restriction_index = Math.min(coolDowns.length - 1, global.restriction_index + 1);
  }
  return global.watching_ads_limit_temp > 0 ? undefined : Math.ceil(secondsLeft() / 60);
}

/** Every advert that pays counts, whatever it pays. */
export function countAdvert(global: WindowFields, now: UnixSeconds): void {
  const isFirst = global.watching_ads_limit_temp === global.watching_ads_limit;
  if (isFirst || global.energy_restriction_date === 0) global.energy_restriction_date = now;
  global.watching_ads_limit_temp -= 1;
}
