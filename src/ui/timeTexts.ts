/** Seconds in the words and figures in which the game tells a time. */

const twoDigits = (value: number): string => String(value).padStart(2, '0');

interface Parts {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

/** Whole seconds, never below zero. */
function split(time: number): Parts {
  const left = Math.max(0, Math.floor(time));
  return { days: Math.floor(left / 86_400), hours: Math.floor(left / 3600) % 24, minutes: Math.floor(left / 60) % 60, seconds: left % 60 };
}

/** "13:20", from the first hour on "07:13:20". */
export const clockText = (time: number): string => fullClockText(time).replace(/^00:/, '');

/** "07:13:20", also below an hour; the hours go on past a day. */
export function fullClockText(time: number): string {
  const { days, hours, minutes, seconds } = split(time);
  return [days * 24 + hours, minutes, seconds].map(twoDigits).join(':');
}

/** "7:13:20", "13:20", "0:05". */
export const shortClockText = (time: number): string => clockText(time).replace(/^0(?=\d)/, '');

/** "7h 13m 20s", without the parts that are zero. */
export function constructionText(time: number): string {
  const { days, hours, minutes, seconds } = split(time);
  const parts = [`${days * 24 + hours}h`, `${minutes}m`, `${seconds}s`].filter((part) => !part.startsWith('0'));
  return parts.join(' ') || '0s';
}

/** "1 h 30 min", "2 hours", "15 minutes", "1 d 3 h": the two largest parts. */
export function durationText(time: number): string {
  const { days, hours, minutes, seconds } = split(time);
  const parts: string[] = [];
  if (days) parts.push(`${days} ${hours ? 'd' : days > 1 ? 'days' : 'day'}`);
  if (hours) parts.push(`${hours} ${minutes ? 'h' : hours > 1 ? 'hours' : 'hour'}`);
  if (minutes && !days) parts.push(`${minutes} ${hours ? 'min' : 'minutes'}`);
  return parts.join(' ') || `${seconds} seconds`;
}

/** "45 minutes", "5 hours": to the nearest whole one, as the shops tell it. */
export function roundText(time: number): string {
  const [size, unit] = time < 60 ? [1, 'seconds'] : time < 3600 ? [60, 'minutes'] : [3600, 'hours'];
  return `${Math.round(time / size)} ${unit}`;
}

type TimeFormat = 'short' | 'letter_short' | 'letter_medium' | 'letter_long';

const worded = (value: string, unit: string) => `${value} ${unit}${Number(value) > 1 ? 's' : ''}`;

/** Seconds as the text of a countdown; parts of a second don't count. */
export function timeParser(time: number | string, format: TimeFormat = 'short'): string {
  const parts = split(Number(time));
  const days = String(parts.days);
  const [hours, minutes, seconds] = [parts.hours, parts.minutes, parts.seconds].map(twoDigits);
  const length = parts.days ? 'days' : parts.hours ? 'hours' : 'minutes';
  const texts = {
    short: { days: `${days}d ${hours}h`, hours: `${hours}:${minutes}:${seconds}`, minutes: `${minutes}:${seconds}` },
    letter_short: { days: `${days}d ${hours}h`, hours: `${hours}h ${minutes}m`, minutes: `${minutes}m ${seconds}s` },
    letter_medium: {
      days: `${days}d ${hours}h ${minutes}m ${seconds}s`,
      hours: `${hours}h ${minutes}m ${seconds}s`,
      minutes: `${minutes}m ${seconds}s`,
    },
    letter_long: {
      days: `${worded(days, 'day')}  ${worded(hours, 'hour')}  ${worded(minutes, 'minute')}`,
      hours: `${worded(hours, 'hour')} ${worded(minutes, 'minute')} ${worded(seconds, 'second')}`,
      minutes: `${worded(minutes, 'minute')} ${worded(seconds, 'second')}`,
    },
  };
  return texts[format][length];
}
