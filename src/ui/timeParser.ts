/**
 * Turns seconds into countdown text: the time is cut into padded units, its length picks which
 * units appear, and the format picks how they are written. All the variants are built on each call
 * and one is looked up by format and length.
 */
export type TimeFormat = 'short' | 'letter_short' | 'letter_medium' | 'letter_long';

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * Only values above 1 take the "s", so "01" and "00" both stay singular: "00 second".
 */
const worded = (value: string, unit: string) => `${value} ${unit}${Number(value) > 1 ? 's' : ''}`;

/** Seconds as the text of a countdown; parts of a second don't count. */
export function timeParser(seconds: number | string, format: TimeFormat = 'short'): string {
  const left = Math.max(0, Number.parseInt(String(seconds), 10));
  const days = String(Math.floor(left / 86_400));
  // The remainder leaves out whole days: 90 061 s is 25 full hours, shown as "01" beside "1d".
  const hours = twoDigits(Math.floor(left / 3600) % 24);
  const minutes = twoDigits(Math.floor(left / 60) % 60);
  const rest = twoDigits(left % 60);
  const length = left >= 86_400 ? 'days' : left >= 3600 ? 'hours' : 'minutes';
  const texts = {
    short: { days: `${days}d ${hours}h`, hours: `${hours}:${minutes}:${rest}`, minutes: `${minutes}:${rest}` },
    letter_short: { days: `${days}d ${hours}h`, hours: `${hours}h ${minutes}m`, minutes: `${minutes}m ${rest}s` },
    letter_medium: {
      days: `${days}d ${hours}h ${minutes}m ${rest}s`,
      hours: `${hours}h ${minutes}m ${rest}s`,
      minutes: `${minutes}m ${rest}s`,
    },
    letter_long: {
      days: `${worded(days, 'day')}  ${worded(hours, 'hour')}  ${worded(minutes, 'minute')}`,
      hours: `${worded(hours, 'hour')} ${worded(minutes, 'minute')} ${worded(rest, 'second')}`,
      minutes: `${worded(minutes, 'minute')} ${worded(rest, 'second')}`,
    },
  };
  return texts[format][length];
}
