/*
 * Draws three buildings as SVG text: each painter takes its plot, places blocks by ground measures
 * a and b with heights h and base, and joins the pieces into one string. The order of each list is
 * the order of painting, so ground and shadow come first and later pieces cover earlier ones. The
 * record at the end ties each painter to the size and footprint of its picture.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, canopy, chimney, house, type Roof, solid } from '../lib/building';
import { colours, foliage } from '../lib/colour';
import { flowerBed, hedge, lawn, walkway, weeds } from '../lib/garden';
import { clockOn, doorOn, showcase, signOn, timberFrame, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import type { Plot } from '../lib/projection';
import { figure, parasol, pot } from '../lib/props';
import { ball, pointedRoof } from '../lib/round';
import { brick, flat, paving, plaster, stone, stripes, tiles } from '../lib/surfaces';

/**
 * Only the lawn follows w and d; the house stands at fixed measures, so another plot would stretch
 * the grass but not move the hall. The front wall lies at b 78 (10 + 68), where the canopy begins.
 * Door, canopy and board share the middle line a 51: they run from 42 to 60, 36 to 66 and 33 to
 * 69.
 */
function postOffice({ w, d }: Plot): string {
  const hall: Block = { a: 12, b: 10, w: 78, d: 68, h: 62 };
  const roof: Roof = { shape: 'hip', rise: 34, cover: tiles(colours.slate) };
  // Shared by the four windows, which differ only in x. On the sunny wall this leaves 8 at both
  // ends and beside the door: 8 to 22, 30 to 48, 56 to 70 of 78.
  const window = { up: 20, width: 14, height: 24, arched: true } as const;
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 8, b: 76, w: 90, d: 26 }, paving(colours.sand, 10), 3),
    blockShadow(hall),
    house(hall, {
      walls: brick(),
      seed: 3,
      roof,
      sunny:
        windowOn({ x: 8, ...window }) +
        doorOn({ x: 30, width: 18, height: 34, colour: palette.ruby, glazed: true }) +
        windowOn({ x: 56, ...window }),
      shady: windowOn({ x: 10, ...window }) + windowOn({ x: 42, ...window }),
    }),
    canopy(
      { a: 36, b: 78, w: 30, d: 13, h: 37 },
      { side: 'sunny', rise: 7, cover: stripes([palette.ruby, colours.white]), scallops: [palette.ruby, colours.white] },
    ),
    board({ a: 33, b: 80, w: 36, h: 21, base: 50 }, 'envelope'),
    figure({ a: 20, b: 94 }, 'postbox', 27),
    pot({ a: 78, b: 92 }, 8, colours.terracotta, foliage.summer, palette.gold),
    hedge({ a: 96, b: 14, w: 7, d: 62, h: 11 }, 4),
  ].join('');
}

/** A large sign that stands out from the sunny wall and tells what the house is. */
function board({ a, b, w, h, base }: { a: number; b: number; w: number; h: number; base: number }, picture: string): string {
  // The board is a house only 2 deep, without plinth, eaves or roof. The sign keeps a wooden
  // margin of 1.5 all round: a board of 36 by 21 holds a picture of 33 by 18.
  return house(
    { a, b, w, d: 2, h, base },
    {
      walls: flat(palette.wood),
      seed: 1,
      plinth: null,
      eaves: false,
      sunny: signOn({ x: 1.5, up: 1.5, width: w - 3, height: h - 3, picture }),
    },
  );
}

/**
 * Storeys, ledges, roof and ball share the centre 27.5, for instance 6 + 43 / 2 and 10 + 35 / 2.
 * They are painted from the ground up, and each ledge hides a joint: the foot ends at 40, its
 * ledge lies from 38 to 42. A changed height has to be carried through the bases above it.
 */
function clockTower({ w, d }: Plot): string {
  const foot: Block = { a: 6, b: 6, w: 43, d: 43, h: 40 };
  const shaft: Block = { a: 10, b: 10, w: 35, d: 35, h: 92, base: 40 };
  // The clocks sit at 20.5, half of this width of 41. The top, 132 + 40 = 172, is where the last
  // ledge begins.
  const crown: Block = { a: 7, b: 7, w: 41, d: 41, h: 40, base: 132 };
  const walls = plaster(mix(colours.plaster, palette.goldLight, 0.2), 0.1);
  const slit = { width: 8, height: 18, arched: true } as const;
  return [
    walkway({ a: 1, b: 1, w: w - 2, d: d - 2 }, paving(palette.stone, 10), 3),
    blockShadow(foot, 8),
    house(foot, {
      walls: stone(),
      seed: 3,
      sunny: doorOn({ x: 13, width: 16, height: 28, arched: true, colour: palette.wood, frame: palette.stoneDark }),
      shady: windowOn({ x: 17, up: 14, ...slit }),
      eaves: false,
    }),
    solid({ a: 4, b: 4, w: 47, d: 47, h: 4, base: 38 }, flat(colours.white), flat(colours.white), 2),
    house(shaft, {
      walls,
      seed: 5,
      plinth: null,
      sunny: windowOn({ x: 13, up: 16, ...slit }) + windowOn({ x: 13, up: 54, ...slit }),
      shady: windowOn({ x: 13, up: 16, ...slit }) + windowOn({ x: 13, up: 54, ...slit }),
    }),
    solid({ a: 5, b: 5, w: 45, d: 45, h: 4, base: 130 }, flat(colours.white), flat(colours.white), 2),
    house(crown, { walls, seed: 7, plinth: null, eaves: false, sunny: clockOn(20.5, 19, 14), shady: clockOn(20.5, 19, 14) }),
    solid({ a: 4, b: 4, w: 47, d: 47, h: 4, base: 172 }, flat(colours.white), flat(colours.white), 2),
    pointedRoof({ a: 27.5, b: 27.5, radius: 33, base: 176 }, 44, 4, [colours.slate]),
    ball({ a: 27.5, b: 27.5, h: 222 }, 3.4, palette.gold),
    weeds({ a: 4, b: 53 }, { a: 50, b: 53 }, 4, 6, colours.white),
  ].join('');
}

/**
 * The timber frame is given 62 and 66, the depth and height of the shop, and must change along
 * with them. It precedes the shady windows so that they lie over its beams. The upper window
 * starts at 68, above the wall's 66, and so sits in the gable.
 */
function bakery({ w, d }: Plot): string {
  const shop: Block = { a: 10, b: 8, w: 78, d: 62, h: 66 };
  // Serves stripes and scallops alike, so the edge of the canopy matches its cloth.
  const cloth = [mix(palette.gold, palette.goldDark, 0.3), colours.white];
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 6, b: 68, w: 90, d: 30 }, paving(colours.sand, 10), 3),
    blockShadow(shop),
    house(shop, {
      walls: plaster(colours.plaster, 0.2),
      seed: 3,
      roof: { shape: 'gable', ridge: 'a', rise: 36, trim: palette.woodLight },
      sunny:
        showcase({ x: 7, up: 10, width: 38, height: 28, goods: ['croissant', 'bread', 'pretzel'] }) +
        doorOn({ x: 53, width: 17, height: 34, colour: palette.wood, glazed: true }),
      shady:
        timberFrame(62, 66) +
        windowOn({ x: 23, up: 14, width: 16, height: 18, shutters: palette.teal }) +
        windowOn({ x: 25, up: 68, width: 12, height: 14 }),
    }),
    chimney(24, 30, 94, 17, 5),
    canopy({ a: 13, b: 70, w: 74, d: 13, h: 49 }, { side: 'sunny', rise: 7, cover: stripes(cloth, 8), scallops: cloth }),
    board({ a: 32, b: 74, w: 34, h: 22, base: 58 }, 'croissant'),
    figure({ a: 16, b: 92 }, 'potted-plant', 20),
    parasol({ a: 78, b: 92 }, 15, 36, [palette.ruby, colours.white]),
    flowerBed({ a: 92, b: 12, w: 8, d: 52 }, [palette.ruby], 4),
  ].join('');
}

/**
 * Each footprint reads as four x, y corners, with y growing downwards: left, front, right, back.
 * For the clock tower the front lies at 131 and the back at 71.
 */
export const town: Record<string, MapPicture> = {
  map_shop_group2_item11: mapPicture({ width: 230, height: 210, footprint: [-106, 43, 0, 101, 106, 43, 0, -15] }, postOffice),
  map_shop_group2_item24: mapPicture({ width: 120, height: 270, footprint: [-55, 101, 0, 131, 55, 101, 0, 71] }, clockTower),
  map_shop_group2_item40: mapPicture({ width: 220, height: 210, footprint: [-101, 45, 0, 101, 101, 45, 0, -11] }, bakery),
};
