/*
 * Draws the two largest houses of the map, a hotel and a chateau with its vineyard, as SVG
 * strings. Both start from a block with a mansard roof, and the same block and roof values then go
 * to the helper that sets small windows into the slope, so walls, roof and windows stay in step.
 * Towers, porches and plants are added around that block in painting order, far things first.
 * Numbers for windows and doors count along the wall from its left end and up from its foot.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, canopy, house, type Roof } from '../lib/building';
import { colours, foliage, shaded } from '../lib/colour';
import { lawn, walkway, weeds } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { leafClump } from '../lib/plants';
import { prism } from '../lib/prism';
import { onGround, onSunnyWall, type Plot, type Spot, toPicture } from '../lib/projection';
import { barrel, figure, flag, lamp, pot } from '../lib/props';
import { mansard } from '../lib/roof';
import { post } from '../lib/round';
import { flat, paving, plaster, stripes, tiles } from '../lib/surfaces';
import { moulding, tower } from '../lib/towers';

/** Small windows under gables of their own in the steep part of a mansard roof, told by their places along the wall. */
function roofWindows(
  { a, b, w, d, h, base = 0 }: Block,
  roof: Roof,
  side: 'sunny' | 'shady',
  places: readonly number[],
  slates: string,
): string {
  const up = roof.rise * 0.1;
  // The roof slopes inwards, so a window that starts higher must also stand farther back. The 1.5
  // taken off keeps its front a little proud of the slates; without it the front would lie right
  // in the slope.
  const back = up * mansard.lean - 1.5;
  const gable = [
    [0, 0],
    [0, 13],
    [6.5, 19],
    [13, 13],
    [13, 0],
  ] as const;
  // Edges are numbered from the first point, so 1 and 2 are the two slopes up to the tip at (6.5,
  // 19) and back. They get slates and the upright cheeks stay white; adding a point to the outline
  // would shift these numbers.
  const colour = (edge: number) => (edge === 1 || edge === 2 ? slates : colours.white);
  const front = `<path d="M-1 -12.4L6.5 -19.6L14 -12.4" fill="none" stroke="${colours.white}" stroke-width="2"/>${windowOn({ x: 3, up: 2, width: 7, height: 11, arched: true })}`;
  return places
    .map((place) => {
      const foot = { h: base + h + up };
      // The left end of a shady wall has the larger b, so the gable's width of 13 is added there.
      // A place then means the smaller coordinate on either wall: place 12 on the hotel covers b
      // 24 to 37.
      const leftEnd = side === 'sunny' ? { ...foot, a: a + place, b: b + d - back } : { ...foot, a: a + w - back, b: b + place + 13 };
      return prism(leftEnd, gable, { side, depth: 6, colour, front });
    })
    .join('');
}

/** A French balcony with flowers, in front of a window. */
const balcony = (x: number, up: number, width: number) => {
  // A width of 16 gives 6 + 1 = 7 bars, the last at 14.4; the rail runs 0.8 past the width on both
  // sides.
  const bars = Array.from({ length: Math.floor(width / 2.4) + 1 }, (_, i) => `M${x + i * 2.4} ${-up}v-6.5`).join('');
  return `<path d="${bars}M${x - 0.8} ${-up - 6.5}h${width + 1.6}" stroke="${palette.tealDark}" stroke-width="1" fill="none"/><rect x="${x - 2}" y="${-up}" width="${width + 4}" height="2.4" fill="${colours.white}"/>`;
};

function hotel({ w, d }: Plot): string {
  const main: Block = { a: 12, b: 12, w: 94, d: 64, h: 122 };
  const pink = mix(mix(palette.ruby, palette.gold, 0.2), palette.cream, 0.72);
  const roof: Roof = { shape: 'mansard', rise: 38, cover: tiles(colours.slate, 6), trim: colours.white };
  const floors = [36, 58, 80, 101];
  const columns = [7, 25, 41.5, 58, 76];
  // These bands cover 30 to 33 and 97 to 100 up the wall. The mouldings around the tower start at
  // 30 and 97 and are 3 high, so the lines carry on around the corner; move them together.
  const ledge = (width: number) =>
    [31, 98].map((up) => `<rect y="${-up - 2}" width="${width}" height="3" fill="${colours.white}"/>`).join('');
  // The columns 7, 25, 58 and 76 all leave 1 when divided by 3, so their windows are lit on floors
  // 0 and 3. The middle one at 41.5 never gives a whole number and stays dark. That exact value
  // also picks the column with balconies, so a change to it in the list has to be made here too.
  const sunny = floors.flatMap((up, floor) =>
    columns.map(
      (x) =>
        windowOn({ x, up, width: 10, height: 14, arched: floor === 3, lit: (floor + x) % 3 === 1 }) +
        (floor < 3 && x === 41.5 ? balcony(x - 3, up - 1, 16) : ''),
    ),
  );
  const shady = floors.flatMap((up, floor) => [12, 30, 48].map((x) => windowOn({ x, up, width: 10, height: 14, arched: floor === 3 })));
  const ridge = { a: main.a + 16, b: main.b + main.d - 7, h: main.h + roof.rise * mansard.steep };
  const stars = [0, 1, 2, 3, 4]
    .map(
      (i) =>
        `<path d="M${i * 13 + 6.5} 1v-5" stroke="${palette.goldDark}" stroke-width="1.6"/>${noto('star', { x: i * 13 + 6.5, y: -10, size: 14 })}`,
    )
    .join('');
  const cloth = [palette.ruby, mix(palette.ruby, palette.gold, 0.25)];
  // Door, red carpet and canopy share the centre line a 58.5: 12 + 36 + 10.5, 51 + 7.5 and 44 +
  // 14.5. The tower follows the house because it stands on the near corner and has to cover the
  // edge of both walls.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 6, b: 74, w: w - 12, d: d - 80 }, paving(mix(colours.sand, colours.white, 0.3), 11), 3),
    walkway({ a: 51, b: 78, w: 15, d: d - 82 }, flat(palette.ruby), 3),
    blockShadow(main, 26),
    house(main, {
      walls: plaster(pink, 0),
      seed: 3,
      sunny:
        ledge(94) +
        sunny.join('') +
        windowOn({ x: 8, up: 8, width: 18, height: 17, lit: true, frame: palette.gold }) +
        windowOn({ x: 68, up: 8, width: 18, height: 17, lit: true, frame: palette.gold }) +
        doorOn({ x: 36, width: 21, height: 27, arched: true, glazed: true, colour: palette.rubyDark, frame: palette.gold }),
      shady: ledge(64) + shady.join('') + [10, 28, 46].map((x) => windowOn({ x, up: 8, width: 13, height: 16, lit: true })).join(''),
      roof,
    }),
    roofWindows(main, roof, 'sunny', [9, 34, 59], colours.slate),
    roofWindows(main, roof, 'shady', [12, 36], colours.slate),
    onSunnyWall(ridge, stars),
    tower(
      { a: 104, b: 74, radius: 13 },
      {
        height: 138,
        rise: 44,
        roof: colours.slate,
        walls: pink,
        windows: [
          [70, 8],
          [70, 36],
          [70, 58],
          [70, 80],
          [70, 104],
        ],
      },
    ),
    ...[30, 97].map((up) => moulding({ a: 104, b: 74, radius: 14, base: up }, 3, colours.white)),
    flag({ a: 59, b: 36, h: 158 }, 28, palette.ruby),
    canopy(
      { a: 44, b: 76, w: 29, d: 24, h: 27 },
      { side: 'sunny', rise: 5, cover: stripes(cloth, 5), scallops: [palette.ruby, palette.gold], posts: palette.gold },
    ),
    pot({ a: 40, b: 104 }, 8, palette.gold, foliage.summer),
    pot({ a: 78, b: 104 }, 8, palette.gold, foliage.summer),
    figure({ a: 84, b: 118 }, 'luggage', 20),
    lamp({ a: 14, b: 124 }, 52),
    lamp({ a: 124, b: 124 }, 52),
    weeds({ a: 14, b: 79 }, { a: 40, b: 79 }, 4, 8, palette.ruby),
    weeds({ a: 109, b: 14 }, { a: 109, b: 58 }, 4, 8, palette.ruby),
  ].join('');
}

/** A row of vines on wires, with ripe grapes; it runs along `a`. */
function vines({ a, b }: Spot, length: number, seed: number): string {
  const chance = random(seed);
  const grape = mix(mix(palette.night, palette.ruby, 0.3), palette.water, 0.14);
  // A row of 48 gets six vines, at 4, 12, 20, 28, 36 and 44 from its start, which keeps them clear
  // of the posts at both ends.
  const plants = Array.from({ length: Math.round(length / 8) }, (_, i) => {
    const { x, y } = toPicture({ a: a + 4 + i * 8, b });
    const bunch = (dx: number, up: number) =>
      [
        [-1.6, 0],
        [1.6, 0],
        [0, 0.4],
        [-0.8, 2.4],
        [0.9, 2.6],
        [0, 4.6],
      ]
        .map(
          ([px, py]) =>
            `<circle cx="${x + dx + px!}" cy="${y - up + py!}" r="1.6" fill="${py! > 1 ? shaded(grape, 0.25) : grape}"/><circle cx="${x + dx + px! - 0.5}" cy="${y - up + py! - 0.5}" r="0.5" fill="${palette.cream}" opacity="0.7"/>`,
        )
        .join('');
    // Leaves come after the stem and grapes after the leaves, so the bunch hangs in front. Only
    // odd vines bear grapes, three in a row of six. Leaves and bunches draw on the same chance,
    // passed along the row.
    return [
      `<path d="M${x} ${y}v-9" stroke="${palette.woodDark}" stroke-width="1.8"/>`,
      leafClump({ x, y: y - 12, rx: 7, ry: 6.4, tones: foliage.summer, leaf: 4.4, light: 0.04 }, chance),
      i % 2 ? bunch(chance.between(-2, 2), 10) : '',
    ].join('');
  });
  const end = (at: number) => post({ a: at, b }, 18, 2.4, palette.woodLight);
  return end(a) + plants.join('') + end(a + length);
}

function chateau({ w, d }: Plot): string {
  const main: Block = { a: 24, b: 16, w: 112, d: 44, h: 56 };
  // The middle part starts at b 52, eight units inside the main house, and stands out eight in
  // front of it, from b 60 to 68. It is painted later and so covers the wall behind.
  const middle: Block = { a: 66, b: 52, w: 28, d: 16, h: 64 };
  const burgundy = mix(colours.terracotta, palette.rubyDark, 0.5);
  const stone = mix(colours.plaster, palette.goldLight, 0.2);
  const cover = tiles(burgundy, 6);
  const roof: Roof = { shape: 'mansard', rise: 38, cover };
  const tall = { width: 10, height: 17, shutters: palette.teal } as const;
  const corner = (a: number, b: number) =>
    tower(
      { a, b, radius: 11 },
      {
        height: 70,
        rise: 42,
        roof: burgundy,
        walls: stone,
        windows: [
          [85, 12],
          [85, 38],
        ],
      },
    );
  const ledge = (width: number) => `<rect y="-30" width="${width}" height="2.6" fill="${colours.white}"/>`;
  const field = { a: 8, b: 82, w: w - 16, d: d - 90 };
  // The tower at the far right corner comes before the house, which hides its lower part; the two
  // on the near corners come after. The vines follow in rows of growing b, and the gap from a 62
  // to a 98 leaves the path at 69 to 91 free.
  return [
    lawn({ a: 0, b: 0, w, d }),
    onGround(field, `<rect width="${field.w}" height="${field.d}" rx="6" fill="${mix(colours.soil, colours.sand, 0.45)}" opacity="0.8"/>`),
    walkway({ a: 69, b: 66, w: 22, d: d - 70 }, paving(colours.sand, 8), 3),
    blockShadow(main, 16),
    corner(134, 18),
    house(main, {
      walls: plaster(stone, 0.2),
      seed: 3,
      roof,
      sunny: ledge(112) + [22, 78].flatMap((x) => [8, 34].map((up) => windowOn({ x, up, ...tall }))).join(''),
      shady: ledge(44) + [8, 34].map((up) => windowOn({ x: 17, up, ...tall })).join(''),
    }),
    roofWindows(main, roof, 'sunny', [20, 76], burgundy),
    corner(24, 60),
    corner(136, 60),
    house(middle, {
      walls: plaster(stone, 0),
      seed: 5,
      roof: { shape: 'gable', ridge: 'b', rise: 22, cover, overhang: 3, into: 14 },
      sunny:
        doorOn({ x: 7.5, width: 13, height: 24, arched: true, colour: palette.rubyDark }) +
        windowOn({ x: 9, up: 36, width: 10, height: 15, arched: true }) +
        noto('grapes', { x: 14, y: -65, size: 15 }),
    }),
    barrel({ a: 44, b: 76 }),
    barrel({ a: 57, b: 75 }),
    ...[90, 112, 134].flatMap((b, i) => [vines({ a: 14, b }, 48, i), vines({ a: 98, b }, 48, i + 9)]),
  ].join('');
}

/**
 * Here too the near corner sits 4 above the lower edge: 300 / 2 - 4 = 146 and 340 / 2 - 4 = 166.
 */
export const grandHouses: Record<string, MapPicture> = {
  map_build_item16: mapPicture({ width: 340, height: 300, footprint: [-156, 60, 0, 146, 156, 60, 0, -26] }, chateau),
  map_build_item15: mapPicture({ width: 300, height: 340, footprint: [-138, 90, 0, 166, 138, 90, 0, 14] }, hotel),
};
