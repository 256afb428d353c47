/*
 * Paints three pictures of a flower shop, one function for each level, all on the same plot. Each
 * function gets the size of the plot and joins strings of SVG from the ground up: lawn and path,
 * shadow, building, awning, then the buckets in front. Since later strings cover earlier ones, the
 * order within each list is part of the drawing. The record at the end pairs each function with
 * its level.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, canopy, chimney, dormer, house, type Roof, solid } from '../lib/building';
import { colours, foliage } from '../lib/colour';
import { flowerBed, lawn, walkway } from '../lib/garden';
import { doorOn, ivyOn, showcase, signOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onSunnyWall, type Plot, type Spot } from '../lib/projection';
import { parasol, pot } from '../lib/props';
import { post } from '../lib/round';
import { flat, paving, planks, plaster, stripes, tiles } from '../lib/surfaces';

/* The flower shop grows from a cart to a house. A mark floats over each, so every roof ends below its own height. */

const shop = { width: 240, height: 300, footprint: [-113, 91, -3, 142, 109, 88, 0, 36] } as const;

/**
 * These two tones and the striped cloth recur in all three pictures, which keeps the levels
 * recognisable as one shop.
 */
const pink = mix(palette.ruby, palette.cream, 0.4);
const violet = mix(palette.night, palette.sky, 0.5);
const cloth = [pink, colours.white];

/** Buckets of cut flowers in a row along a ground line. */
const buckets = (from: Spot, along: 'a' | 'b', blossoms: readonly string[]) =>
  blossoms
    .map((blossom, i) =>
      pot(along === 'a' ? { a: from.a + i * 15, b: from.b } : { a: from.a, b: from.b + i * 15 }, 7, palette.stone, foliage.summer, blossom),
    )
    .join('');

function cart({ w, d }: Plot): string {
  // The body hangs 11 above the ground and is 12 high, so its top is at 23, the height at which
  // the pots stand.
  const body: Block = { a: 26, b: 30, w: 60, d: 30, h: 12, base: 11 };
  // The wheel is drawn round its own centre, so it is lifted by its radius of 10 to stand on the
  // ground. At b = 61 it sits 1 in front of the body, whose side ends at 60.
  const wheels = [36, 72].map((a) => onSunnyWall({ a, b: 61 }, `<g transform="translate(0 -10)">${wheel(10)}</g>`)).join('');
  // The pots at b = 37 come before those at 49, so the front row overlaps the rear one. The rear
  // row starts one colour later, gold instead of ruby, so no pot has its own colour right behind
  // it. The canopy follows the pots because it hangs over them.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 18, b: 58, w: 76, d: 34 }, flat(colours.sand), 3),
    blockShadow({ ...body, h: 30 }),
    post({ a: 26, b: 30 }, 70, 2.6, palette.woodLight),
    solid(body, planks(mix(palette.teal, palette.cream, 0.3), false, 4.5), flat(palette.woodDark), 3),
    [37, 49]
      .map((b) =>
        [36, 50, 64, 77]
          .map((a, i) =>
            pot(
              { a, b, h: 23 },
              5.5,
              palette.stone,
              foliage.summer,
              [palette.ruby, palette.gold, violet, pink][(i + (b === 37 ? 1 : 0)) % 4],
            ),
          )
          .join(''),
      )
      .join(''),
    wheels,
    canopy(
      { a: 24, b: 28, w: 64, d: 26, h: 62 },
      { side: 'sunny', rise: 11, cover: stripes(cloth, 7), scallops: cloth, posts: palette.woodLight },
    ),
    buckets({ a: 24, b: 80 }, 'a', [palette.gold, pink, colours.white]),
    buckets({ a: 96, b: 36 }, 'b', [palette.ruby, violet]),
  ].join('');
}

/** A spoked cart wheel, seen from the side. */
function wheel(radius: number): string {
  // Four lines across the full width, turned by 0, 45, 90 and 135 degrees, make eight spokes.
  const spokes = Array.from({ length: 4 }, (_, i) => `<path d="M${-radius} 0H${radius}" transform="rotate(${i * 45})"/>`).join('');
  // The rim is drawn twice, dark at 3.4 and light at 1.6, which leaves a dark edge of 0.9 on both
  // sides.
  return `<g fill="none" stroke="${palette.woodDark}" stroke-width="1.6">${spokes}<circle r="${radius}" stroke-width="3.4"/><circle r="${radius}" stroke="${palette.woodLight}" stroke-width="1.6"/></g><circle r="2.4" fill="${palette.gold}"/>`;
}

function kiosk({ w, d }: Plot): string {
  // The front wall lies at b = 18 + 52 = 70, where the canopy starts. The showcase reaches up to
  // 14 + 26 = 40, the height given to that canopy.
  const room: Block = { a: 20, b: 18, w: 70, d: 52, h: 52 };
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 14, b: 66, w: 82, d: 34 }, paving(colours.sand, 10), 3),
    blockShadow(room),
    house(room, {
      walls: planks(mix(palette.tealLight, palette.cream, 0.45), true, 7),
      seed: 3,
      roof: { shape: 'gable', rise: 30, cover: tiles(mix(palette.teal, palette.tealDark, 0.4)) },
      sunny: showcase({ x: 8, up: 14, width: 54, height: 26, goods: ['bouquet', 'tulip', 'sunflower'] }),
      shady: windowOn({ x: 18, up: 16, width: 15, height: 18, flowers: pink }),
    }),
    canopy({ a: 23, b: 70, w: 64, d: 13, h: 40 }, { side: 'sunny', rise: 6, cover: stripes(cloth), scallops: cloth }),
    buckets({ a: 27, b: 90 }, 'a', [palette.ruby, palette.gold, violet, colours.white]),
    buckets({ a: 99, b: 26 }, 'b', [pink, palette.gold, pink]),
  ].join('');
}

function flowerHouse({ w, d }: Plot): string {
  const room: Block = { a: 16, b: 12, w: 76, d: 60, h: 88 };
  // Kept apart because the dormer needs the very roof that the house is given; with another rise
  // it would not sit on the slope.
  const roof: Roof = { shape: 'gable', rise: 38, cover: tiles(mix(palette.teal, palette.tealDark, 0.4)) };
  // Shared by the four upper windows, which differ only in x. They span 56 to 74, above the canopy
  // at 42 and below the top of the wall at 88.
  const upper = { up: 56, width: 14, height: 18, shutters: palette.teal, flowers: pink } as const;
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 10, b: 68, w: 90, d: 36 }, paving(colours.sand, 10), 3),
    blockShadow(room, 22),
    house(room, {
      walls: plaster(mix(colours.plaster, pink, 0.16), 0.05),
      seed: 3,
      roof,
      sunny:
        windowOn({ x: 14, ...upper }) +
        windowOn({ x: 48, ...upper }) +
        showcase({ x: 6, up: 10, width: 40, height: 27, frame: colours.white, goods: ['bouquet', 'tulip', 'sunflower'] }) +
        doorOn({ x: 53, width: 16, height: 34, glazed: true }),
      shady:
        windowOn({ x: 10, ...upper }) +
        windowOn({ x: 36, ...upper }) +
        signOn({ x: 17, up: 25, width: 26, height: 20, picture: 'hibiscus' }) +
        ivyOn(54, 18, 74, 4),
    }),
    dormer(room, roof, { side: 'sunny', at: 28, down: 19 }),
    chimney(74, 34, 118, 14, 3),
    canopy({ a: 18, b: 72, w: 72, d: 13, h: 42 }, { side: 'sunny', rise: 6, cover: stripes(cloth), scallops: cloth }),
    buckets({ a: 20, b: 94 }, 'a', [palette.ruby, palette.gold, violet]),
    parasol({ a: 86, b: 96 }, 14, 35, cloth),
    flowerBed({ a: 97, b: 16, w: 9, d: 54 }, [palette.ruby, palette.gold, colours.white], 4),
  ].join('');
}

/**
 * The place in the list sets the level: cart is 1, kiosk 2 and flowerHouse 3. Putting a new one in
 * the middle would renumber those after it.
 */
export const flowerShops: Record<string, MapPicture> = Object.fromEntries(
  [cart, kiosk, flowerHouse].map((draw, i) => [`map_build_extra_building1_level${i + 1}`, mapPicture(shop, draw)]),
);
