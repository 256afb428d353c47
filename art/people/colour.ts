/** Colours as numbers from 0 to 255, so that every edge, shade and light is mixed from one base colour. */
const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));
const toHex = (values: number[]) => `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** A colour between two others; 0 gives the first, 1 the second. */
export function mix(from: string, to: string, amount: number): string {
  const end = channels(to);
  return toHex(channels(from).map((value, i) => value + (end[i]! - value) * amount));
}

/** Darker and richer at once, towards a warm plum: never grey, never black. */
export function darker(colour: string, amount = 0.3): string {
  const richer = toHex(channels(colour).map((value) => 255 * (value / 255) ** (1 + amount * 2)));
  return mix(richer, '#3a1426', amount * 0.7);
}

/** Lighter towards sunlight, never towards cold white. */
export const lighter = (colour: string, amount = 0.3) => mix(colour, '#fff3d6', amount);

/** The same colour in full sunlight: auburn turns to copper, grey to silver. */
export function sunlit(colour: string, amount = 0.5): string {
  const values = channels(colour);
  const strongest = Math.max(...values);
  return toHex(values.map((value) => value + (255 - value) * amount * (value / strongest)));
}
