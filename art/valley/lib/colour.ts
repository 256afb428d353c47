import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';

/** Sunlight is warm and shade is cool, so nothing is ever mixed with plain white or black. */
export const sunlit = (colour: string, share: number) => mix(colour, '#fff3cd', share);
export const shaded = (colour: string, share: number) => mix(colour, '#2a2140', share);

/** A step on a row of tones: 0 is the first, 1 the last. */
export function tone(tones: readonly string[], share: number): string {
  return tones[Math.min(tones.length - 1, Math.max(0, Math.floor(share * tones.length)))]!;
}

/** Colours of the valley that are mixed from the palette once, so that every picture shares them. */
export const colours = {
  terracotta: mix(mix(palette.ruby, palette.gold, 0.42), palette.wood, 0.22),
  slate: mix(palette.tealDark, palette.stone, 0.4),
  plaster: mix(palette.cream, palette.skyWarm, 0.5),
  brick: mix(palette.ruby, palette.wood, 0.55),
  soil: mix(palette.woodDark, palette.wood, 0.45),
  sand: mix(palette.paperEdge, palette.stone, 0.3),
  white: mix(palette.cream, '#ffffff', 0.45),
  deepWater: mix(palette.water, palette.tealDark, 0.45),
} as const;

/** Foliage from the deepest shade to the leaves in the sun. */
export const foliage = {
  summer: leaves(palette.leafDark, palette.leaf, palette.leafLight),
  fir: leaves(
    mix(palette.leafDark, palette.tealDark, 0.6),
    mix(palette.leafDark, palette.teal, 0.3),
    mix(palette.leaf, palette.tealLight, 0.25),
  ),
  birch: leaves(
    mix(palette.leafDark, palette.leaf, 0.5),
    mix(palette.leaf, palette.leafLight, 0.5),
    mix(palette.leafLight, palette.goldLight, 0.45),
  ),
  olive: leaves(
    mix(palette.leafDark, palette.wood, 0.14),
    mix(palette.leaf, palette.gold, 0.16),
    mix(palette.leafLight, palette.gold, 0.3),
  ),
  wild: leaves(
    mix(palette.leafDark, palette.tealDark, 0.5),
    mix(palette.leafDark, palette.leaf, 0.3),
    mix(palette.leaf, palette.leafLight, 0.35),
  ),
  ivy: leaves(
    mix(palette.leafDark, palette.tealDark, 0.7),
    mix(palette.leafDark, palette.teal, 0.12),
    mix(palette.leaf, palette.leafLight, 0.1),
  ),
  blossom: leaves(mix(palette.ruby, palette.cream, 0.3), mix(palette.ruby, palette.cream, 0.62), mix(palette.ruby, palette.cream, 0.86)),
} as const;

function leaves(dark: string, middle: string, light: string): readonly string[] {
  return [shaded(dark, 0.42), shaded(dark, 0.2), dark, mix(dark, middle, 0.5), middle, mix(middle, light, 0.5), light, sunlit(light, 0.35)];
}
