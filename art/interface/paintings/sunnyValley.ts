/*
 * Paints the house in its garden and exports it as a view that fills any area, together with a
 * helper that strings butterflies together for other pictures. Sky, hills and trees come first,
 * then path, house, fences and flowers, so each nearer thing covers what stands behind it. The
 * light is laid over the whole at the end.
 */
import { palette } from '../../kit/palette';
import { fill, placed } from '../../scenes/lib/brush';
import { slantedLight } from '../../scenes/lib/light';
import { hills, picketFence, sky } from '../../scenes/lib/outdoor';
import { flowerBed, foliage, grass, meadowFlowers, tree } from '../../scenes/lib/plants';
import { softShadow } from '../../scenes/lib/shading';
import { butterfly } from '../icons/goods';
import { house } from './house';
import { lit, shine } from './lit';
import { shown } from './painting';

const size = { x: 0, y: 0, width: 640, height: 320 };

/** Orvia's house and garden on a summer's day. */
function garden(): string {
  // Begins at the front door, which spans x 296 to 324 once the house is placed at 230. It runs on
  // to y 330, past the lower edge at 320, so it is cut off cleanly there.
  const path = 'M296 232Q300 262 270 282T190 330H330Q340 280 326 232Z';
  // The house stands on its own y 176, so placing it at 58 puts its foot on 234, level with its
  // shadow. The two rows of bushes before it end at 292 and start again at 330, which leaves the
  // door free. Moving the house means moving path, shadow and bushes too.
  return lit(
    size,
    sky({ ...size, height: 190, clouds: 3, seed: 4 }) +
      hills({ ...size, y: 116, height: 100, seed: 3 }) +
      foliage({ x: -20, y: 176, width: 680, height: 50, clumps: 40, leaf: 5, seed: 3 }) +
      tree({ x: 120, y: 236, height: 190, seed: 6 }) +
      tree({ x: 560, y: 234, height: 160, seed: 8 }) +
      grass({ ...size, y: 216, height: 104, seed: 4 }) +
      fill(path, '#e2c79b') +
      softShadow(370, 234, 290, 20, 0.5) +
      placed(house(), 230, 58) +
      picketFence({ x: 2, y: 216, width: 180, height: 40 }) +
      picketFence({ x: 470, y: 216, width: 168, height: 40 }) +
      foliage({ x: 226, y: 212, width: 66, height: 28, clumps: 6, leaf: 5, seed: 9 }) +
      foliage({ x: 330, y: 212, width: 166, height: 30, clumps: 10, leaf: 5, seed: 10 }) +
      flowerBed({ x: 20, y: 234, width: 160, height: 60, flowers: 22, size: 13, leaf: 6, seed: 5 }) +
      flowerBed({
        x: 460,
        y: 234,
        width: 170,
        height: 60,
        flowers: 22,
        size: 13,
        leaf: 6,
        seed: 7,
        colours: [palette.ruby, '#c9a4dc', palette.cream],
      }) +
      meadowFlowers({ x: 0, y: 270, width: 640, height: 50, flowers: 40, seed: 5 }),
    slantedLight(size, '#b0a088', '#787080') + shine(size, 60, 0, 420, '#ffe0a0', 0.5),
  );
}

/** The sunny valley, cut to fill an area. */
export const sunnyValley = shown({ width: size.width, height: size.height, draw: garden });

/** Blue butterflies in the air: their places and sizes. */
export const butterflies = (...places: readonly (readonly [x: number, y: number, size: number, rotation: number])[]) =>
  places.map(([x, y, width, rotation]) => butterfly({ x, y, size: width, rotation })).join('');
