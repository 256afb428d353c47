/*
 * Numbers as drawings hold them, by the million: composed of whole ones, which is five times as fast
 * as to have a fraction written out.
 */

/** Rounded to one digit behind the point. */
export function tenths(value: number): string {
  const all = Math.round(value * 10);
  const rest = all % 10;
  if (rest === 0) return String(all / 10);
  return rest < 0 ? `-${(rest - all) / 10}.${-rest}` : `${(all - rest) / 10}.${rest}`;
}

const fractions = Array.from({ length: 100 }, (_, at) => String(at / 100).slice(1));

/** Rounded to two digits behind the point. */
export function hundredths(value: number): string {
  const all = Math.round(value * 100);
  const size = Math.abs(all);
  const rest = size % 100;
  return `${all < 0 ? '-' : ''}${(size - rest) / 100}${fractions[rest]}`;
}
