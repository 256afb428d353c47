/** Red, green and blue of a colour of six digits, each from 0 to 255. */
export const channels = (colour: string) => [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));

/** The colour of three channels; what lies outside 0 to 255 is brought back inside. */
export const colourOf = (values: readonly number[]) =>
  `#${values
    .map((value) => Math.min(255, Math.max(0, Math.round(value))))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;

/** A colour between two others; share 0 gives the first, 1 the second. */
export function mix(first: string, second: string, share = 0.5): string {
  const to = channels(second);
  return colourOf(channels(first).map((from, index) => from + (to[index]! - from) * Math.min(1, Math.max(0, share))));
}
