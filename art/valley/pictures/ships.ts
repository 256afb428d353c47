/*
 * Draws a paddle steamer from the water upwards: foam, hull, deck, cabins, funnel, then rail,
 * ropes and bunting. Parts given as plot spots go through the shared helpers, while lines that
 * cross open air are first turned into picture points with toPicture and written as raw paths.
 * Heights stack by hand, so raising the deck or the saloon means raising what stands on it. The
 * finished string is enlarged by 1.2 before mapPicture receives it.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { type Block, house, solid } from '../lib/building';
import { colours, sunlit } from '../lib/colour';
import { type Hull, hull, outline } from '../lib/hull';
import { windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onSunnyWall, pathThrough, toPicture } from '../lib/projection';
import { flag } from '../lib/props';
import { drum, post } from '../lib/round';
import { flat, planks } from '../lib/surfaces';

/** The wheel at a paddle steamer's side, under its round box. */
const paddleBox = (x: number, radius: number) =>
  `<path d="M${x - radius} 0a${radius} ${radius} 0 0 1 ${radius * 2} 0z" fill="${palette.teal}" stroke="${palette.gold}" stroke-width="2.2"/>${[
    30, 60, 90, 120, 150,
  ]
    .map((angle) => {
      const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
      return `<path d="M${x + cos * 5} ${-sin * 5}L${x + cos * (radius - 3)} ${-sin * (radius - 3)}" stroke="${palette.goldLight}" stroke-width="1.6"/>`;
    })
    .join('')}<circle cx="${x}" cy="-1" r="4.4" fill="${palette.gold}"/>`;

function steamboat(): string {
  // Half the width, 21, is the centre line on which the cabins, funnel, mast and flag are all set.
  const size: Hull = { length: 134, width: 42 };
  const deck = outline(size, 0.86);
  const saloon: Block = { a: 24, b: 8, w: 66, d: 26, h: 17, base: 13 };
  // The base of 33 rests on the saloon's roof: 13 + 17 + 2.6 = 32.6.
  const bridge: Block = { a: 60, b: 12, w: 22, d: 18, h: 13, base: 33 };
  const white = flat(colours.white);
  // The slab juts out 3 units on each side, hence the 6 added to both measures, and lies on top of
  // the block's walls.
  const roofOf = ({ a, b, w, d, h, base = 0 }: Block, colour: string) =>
    solid({ a: a - 3, b: b - 3, w: w + 6, d: d + 6, h: 2.6, base: base + h }, flat(colour), flat(sunlit(colour, 0.2)), 2);
  // The gap between 24 and 84 leaves room for the paddle box, which spans 56 ± 16, or 40 to 72.
  const portholes = [10, 24, 84, 98].map(
    (x) => `<circle cx="${x}" cy="-8" r="2.8" fill="${palette.tealDark}" stroke="${palette.gold}" stroke-width="1.2"/>`,
  );
  // Takes the first 25 points of the deck's edge, so the railing depends on the order in which
  // outline returns them. Copies are raised by 8, since the deck itself is needed again for
  // clipping.
  const rail = deck.filter((_, at) => at < 25).map((spot) => toPicture({ ...spot, h: (spot.h ?? 0) + 8 }));
  // Both ropes name the same middle point and have to agree on it. The far end at h 50 is the top
  // of the mast, 16 + 34.
  const ropes = [
    [
      { a: 8, b: 21, h: 42 },
      { a: 42, b: 21, h: 74 },
    ],
    [
      { a: 42, b: 21, h: 74 },
      { a: 122, b: 21, h: 50 },
    ],
  ].map(([from, to]) => [toPicture(from!), toPicture(to!)] as const);
  const pennants = ropes.flatMap(([from, to], rope) =>
    Array.from({ length: rope ? 9 : 4 }, (_, at) => {
      // Puts each pennant in the middle of its slot, so none hangs at a rope's end: with four they
      // sit at 0.125, 0.375, 0.625 and 0.875.
      const share = (at + 0.5) / (rope ? 9 : 4);
      // Follows the rope's sag. The rope is a quadratic curve whose control point lies 12 below
      // the middle, and such a curve dips half as far, so the sine peaks at 6. Change one and the
      // other must follow.
      const [x, y] = [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share + Math.sin(share * Math.PI) * 6];
      return `<path d="M${x - 3.4} ${y}h6.8l-3.4 8z" fill="${[palette.ruby, palette.gold, palette.teal, colours.white][at % 4]}"/>`;
    }),
  );
  // Each outline grows on both sides and is shifted back by the same amount to stay centred: 5
  // makes the length 144, from −5 to 139.
  const wake = [5, 2].map((grow) =>
    pathThrough(
      outline({ length: size.length + grow * 2, width: size.width + grow * 2 }, 0).map((spot) => ({
        ...spot,
        a: spot.a - grow,
        b: spot.b - grow,
      })),
    ),
  );
  // The wider ring of foam is painted first, then the narrow white one, then the hull over both.
  // The deck boards fill a whole rectangle and are clipped to the hull's shape. The funnel's three
  // drums follow on from one another: 33 + 20 = 53, 53 + 5 = 58.
  return [
    `<path d="${wake[0]}" fill="${mix(palette.water, colours.white, 0.5)}"/><path d="${wake[1]}" fill="${colours.white}"/>`,
    hull(size, [
      [mix(palette.ruby, palette.rubyDark, 0.3), 0.26],
      [colours.white, 0.8],
      [palette.teal, 1],
    ]),
    onSunnyWall({ a: 0, b: size.width - 0.5 }, portholes.join('')),
    `<path d="${pathThrough(outline(size, 1))}" fill="${palette.tealDark}"/>`,
    clipped(
      pathThrough(deck),
      solid(
        { a: 0, b: 0, w: size.length, d: size.width, h: 0, base: 13 },
        white,
        planks(mix(palette.woodLight, colours.sand, 0.4), false, 4),
        5,
      ),
    ),
    house(saloon, {
      walls: white,
      seed: 1,
      plinth: null,
      sunny: [5, 18, 31, 44].map((x) => windowOn({ x, up: 5, width: 8, height: 8, frame: palette.teal })).join(''),
      shady: windowOn({ x: 9, up: 2, width: 8, height: 12, frame: palette.teal }),
    }),
    roofOf(saloon, palette.cream),
    drum({ a: 42, b: 21, radius: 6, base: 33 }, 20, palette.ruby),
    drum({ a: 42, b: 21, radius: 6, base: 53 }, 5, palette.gold),
    drum({ a: 42, b: 21, radius: 6, base: 58 }, 8, mix(palette.night, palette.stoneDark, 0.3), palette.night),
    house(bridge, {
      walls: white,
      seed: 2,
      plinth: null,
      sunny: windowOn({ x: 3.5, up: 4, width: 15, height: 6, frame: palette.woodLight }),
      shady: windowOn({ x: 3, up: 4, width: 12, height: 6, frame: palette.woodLight }),
    }),
    roofOf(bridge, palette.teal),
    onSunnyWall({ a: 0, b: size.width + 2, h: 5 }, paddleBox(56, 16)),
    onSunnyWall({ a: saloon.a, b: saloon.b + saloon.d + 0.5, h: saloon.base }, noto('ring-buoy', { x: 60, y: -9, size: 9 })),
    `<path d="M${rail.map(({ x, y }) => `${x} ${y}`).join('L')}" fill="none" stroke="${palette.gold}" stroke-width="1.5"/>`,
    post({ a: 122, b: 21, h: 16 }, 34, 2, palette.woodLight),
    `<path d="${ropes.map(([from, to]) => `M${from.x} ${from.y}Q${(from.x + to.x) / 2} ${(from.y + to.y) / 2 + 12} ${to.x} ${to.y}`).join('')}" fill="none" stroke="${palette.woodLight}" stroke-width="1.2"/>`,
    pennants.join(''),
    flag({ a: 8, b: 21, h: 14 }, 30, palette.ruby),
  ].join('');
}

/** What sails on the lake. */
export const ships: Record<string, MapPicture> = {
  lake_dock_boat: mapPicture(
    { width: 250, height: 220, footprint: [-106, -7, 55, 90, 106, 59, -55, -38] },
    () => `<g transform="scale(1.2)">${steamboat()}</g>`,
  ),
};
