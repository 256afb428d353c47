/*
 * Paints a lawn with sky, hills, bushes and flowers from far to near, lays a warm light over it
 * and hands the drawing to shown, which fills any area with it.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { box, fill } from '../../scenes/lib/brush';
import { hills, sky } from '../../scenes/lib/outdoor';
import { foliage, grass, greens, meadowFlowers } from '../../scenes/lib/plants';
import { lit, shine } from './lit';
import { shown } from './painting';

/** A quiet piece of the valley behind whatever a card shows. */

const size = { x: 0, y: 0, width: 480, height: 313 };
/**
 * The bands must overlap, or gaps would show: sky ends at 216, hills run from 150 to 226, and
 * grass starts at 224.
 */
const [horizon, shore] = [196, 224];
/** Paler than a real lawn, so that things stand out. */
const leaves = greens.summer.map((tone) => mix(tone, palette.leafLight, 0.45));

const lawn = () =>
  lit(
    size,
    sky({ ...size, height: horizon + 20, clouds: 3, seed: 14 }) +
      hills({ ...size, y: horizon - 46, height: 76, layers: 2, seed: 6 }) +
      foliage({ x: -20, y: shore - 20, width: 520, height: 26, clumps: 44, leaf: 5, tones: leaves, seed: 4 }) +
      grass({ ...size, y: shore, height: size.height - shore, tones: leaves, seed: 5 }) +
      meadowFlowers({ ...size, y: shore + 16, height: 70, flowers: 26, seed: 8 }),
    fill(box(size), '#8e8a84') + shine(size, 130, 10, 320, palette.skyWarm, 0.55),
  );

/**
 * The pixels are kept under the name of the draw function, here "lawn", so no other painting may
 * use that name.
 */
export const meadow = shown({ width: size.width, height: size.height, draw: lawn });
