/*
 * Derives the driver from Edward without changing him: the spread copies his person, the hair is
 * replaced by a cut for under a hat, and the cap is appended to his extras, so it is painted over
 * them.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { edward } from '../../people/cast/family';
import { points } from '../../people/geometry';
import { short, underHat } from '../../people/hairstyles';
import { type HatCut, hat } from '../../people/headwear';
import type { Person } from '../../people/puppet';
import { hair, plain } from '../../people/tones';

/**
 * The brim reaches out to 104 on one side but only -60 on the other.
 */
const peaked: HatCut = {
  brim: points('-60 -40, -30 -52, 30 -54, 66 -50, 104 -30, 100 -22, 62 -26, 4 -26, -56 -32'),
  crown: points('66 -74, 92 -88, 84 -108, 10 -120, -70 -108, -84 -90, -60 -70'),
};

/** Edward as he drives the senator: with a cap whose outline one doesn't forget. */
export const driver: Person = {
  ...edward.person,
  hair: underHat(short(hair.greying)),
  extras: edward.person.extras + hat(peaked, plain(mix(palette.woodDark, palette.night, 0.5)), plain(palette.goldDark)),
};
