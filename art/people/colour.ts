import { channels, colourOf, mix } from '../kit/colour';

/** Darker and richer at once, towards a warm plum: never grey, never black. */
export function darker(colour: string, amount = 0.3): string {
  const richer = colourOf(channels(colour).map((value) => 255 * (value / 255) ** (1 + amount * 2)));
  return mix(richer, '#3a1426', amount * 0.7);
}

/** Lighter towards sunlight, never towards cold white. */
export const lighter = (colour: string, amount = 0.3) => mix(colour, '#fff3d6', amount);

/** The same colour in full sunlight: auburn turns to copper, grey to silver. */
export function sunlit(colour: string, amount = 0.5): string {
  const values = channels(colour);
  const strongest = Math.max(...values);
  return colourOf(values.map((value) => value + (255 - value) * amount * (value / strongest)));
}
