/*
 * Draws two large buildings as SVG strings: an observatory with a telescope in its dome, and a
 * temple with columns. Each is a stack in which the top of one piece is the base of the next,
 * written partly as plain numbers, so heights have to be changed together. Pieces are listed from
 * far to near and from low to high, because later SVG covers earlier. The record at the end hands
 * both functions to mapPicture with their frames.
 */
import { mix } from '../../kit/colour';
import { across, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { column, marble } from '../lib/columns';
import { fence, flowerBed, hedge, lawn, walkway } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush, leafyTree } from '../lib/plants';
import { type Plot, stand } from '../lib/projection';
import { bench, figure, pot } from '../lib/props';
import { ball, drum, post } from '../lib/round';
import { brick, flat, paving, tiles } from '../lib/surfaces';
import { dome, domeSlit, moulding, onRoundWall, roundWall } from '../lib/towers';

const copper = mix(palette.teal, palette.tealLight, 0.35);

/** A great telescope that looks out to the upper left; its foot hides in the dome. */
function telescope(length: number): string {
  // A paint consists of a definition and a fill that refers to it. The definition has to be put
  // into the output as well, or the fill points at nothing.
  const brass = across(sunlit(palette.gold, 0.5), palette.gold, palette.goldDark, shaded(palette.goldDark, 0.3));
  const steel = across(colours.white, mix(palette.stone, palette.cream, 0.4), palette.stoneDark);
  // Appending 00 gives the colour an alpha of zero, which works only as long as palette.night is a
  // six-digit hex colour. The fade darkens the foot of the tube, where it disappears into the
  // dome.
  const dusk = down(`${palette.night}00`, palette.night);
  // A ring begins at the given height and reaches 4 down from it.
  const ring = (up: number, width: number) =>
    `<rect x="${-width / 2}" y="${-up}" width="${width}" height="4" rx="1.5" fill="${brass.fill}"/>`;
  // The tube is drawn upright from its foot at 0 and then tilted 56 degrees to the left as a
  // whole. For a length of 62 the wide end piece covers -62 to -42, and the ring from -44 to -40
  // hides its lower edge. The dark and the blue ellipse are the opening, so they follow the tube.
  return `<g transform="rotate(-56)">${brass.def}${steel.def}<rect x="-7" y="${-length}" width="14" height="${length}" fill="${steel.fill}"/><rect x="-9" y="${-length}" width="18" height="20" rx="2" fill="${steel.fill}"/>${ring(length + 2, 21)}${ring(length - 18, 20)}${ring(length * 0.42, 16)}${dusk.def}<rect x="-7.5" y="-18" width="15" height="19" fill="${dusk.fill}"/><ellipse cy="${-length - 1.5}" rx="9" ry="4" fill="${palette.night}"/><ellipse cx="-1" cy="${-length - 1.8}" rx="6.5" ry="2.6" fill="${palette.sky}"/></g>`;
}

/**
 * The levels build on each other: the hall is 46 high, its slab of 4 reaches 50, the shaft of 76
 * reaches 126, and the drum from 125 to 132 overlaps it by one to close the joint. The dome starts
 * at 132.
 */
function observatory({ w, d }: Plot): string {
  const hall: Block = { a: 20, b: 8, w: 98, d: 88, h: 46 };
  // The centre of the hall: 20 + 98 / 2 = 69 and 8 + 88 / 2 = 52. Shaft, drum and dome share it,
  // so it must be worked out again if the hall moves.
  const middle = { a: 69, b: 52 };
  const white = colours.white;
  // One shape for the windows of both hall walls, so that only x differs between them.
  const high = { up: 12, width: 12, height: 25, arched: true } as const;
  const shaft = { ...middle, radius: 35, base: 50 };
  const round = { ...middle, radius: 38, base: 132 };
  // The slab juts out 3 on each side of the hall, hence 104 by 94. The telescope is painted after
  // the slit, as it has to come out of the dark opening, and its shift of -36 and -16 moves the
  // foot from the dome's centre to that slit. The roof fences stand at h: 50, the top of the slab.
  // Door, star and path share the porch's middle line at a = 68.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 54, b: 96, w: 28, d: 32 }, paving(colours.sand, 9), 3),
    blockShadow(hall, 30),
    house(hall, {
      walls: brick(),
      seed: 3,
      eaves: false,
      sunny: [8, 26, 62, 80].map((x) => windowOn({ x, ...high })).join(''),
      shady: [10, 37, 64].map((x) => windowOn({ x, ...high })).join(''),
    }),
    solid({ a: 17, b: 5, w: 104, d: 94, h: 4, base: 46 }, flat(white), paving(mix(colours.sand, white, 0.4), 9), 3),
    roundWall(shaft, 76, colours.brick, 5),
    moulding({ ...shaft, radius: 36.5 }, 5, white),
    ...[28, 62, 96, 130, 160].map(
      (angle) => onRoundWall({ ...shaft, base: 68 }, angle, windowOn({ x: -6, up: 0, width: 12, height: 30, arched: true })),
      moulding({ ...shaft, radius: 36, base: 108 }, 3, white),
    ),
    drum({ ...shaft, radius: 40, base: 125 }, 7, white),
    dome(round, 56, copper, 11),
    domeSlit(round, 56, 22, 52),
    stand({ ...middle, h: 132 }, `<g transform="translate(-36 -16)">${telescope(62)}</g>`),
    fence({ a: 18, b: 98, h: 50 }, 'a', 102, 3, { height: 9 }),
    fence({ a: 120, b: 98, h: 50 }, 'b', 92, 3, { height: 9 }),
    house(
      { a: 50, b: 96, w: 36, d: 14, h: 40 },
      {
        walls: flat(white),
        seed: 4,
        roof: { shape: 'gable', ridge: 'b', rise: 15, cover: tiles(copper, 6), overhang: 3 },
        sunny:
          doorOn({ x: 9, width: 18, height: 32, arched: true, colour: palette.tealDark, frame: palette.gold }) +
          noto('star', { x: 18, y: -42, size: 11 }),
      },
    ),
    ...[50, 86].map((a) => post({ a, b: 112 }, 38, 4, white)),
    flowerBed({ a: 20, b: 100, w: 28, d: 12 }, [palette.ruby, white], 3),
    hedge({ a: 124, b: 10, w: 7, d: 80, h: 11 }, 4),
    bench({ a: 136, b: 54 }, 'shady', 26),
    figure({ a: 112, b: 116 }, 'telescope', 34),
    pot({ a: 48, b: 124 }, 7, white, foliage.summer, palette.gold),
    pot({ a: 88, b: 124 }, 7, white, foliage.summer, palette.gold),
  ].join('');
}

/** A band of red and gold under a temple's roof. */
const frieze = (width: number) =>
  `<rect y="-10" width="${width}" height="10" fill="${marble}"/><rect y="-8" width="${width}" height="5.6" fill="${palette.ruby}"/>${Array.from(
    { length: Math.floor(width / 8) },
    (_, i) => `<rect x="${i * 8 + 2}" y="-8" width="3.6" height="5.6" fill="${palette.goldLight}"/>`,
  ).join('')}<path d="M0 -9.4H${width}M0 -1H${width}" stroke="${palette.gold}" stroke-width="1.2"/>`;

function temple({ w, d }: Plot): string {
  const [ground, steps] = [{ a: 14, b: 8, w: 104, d: 102 }, [0, 1, 2]];
  const [back, left] = [ground.b + 10, ground.a + 10];
  const [right, front] = [ground.a + ground.w - 10, ground.b + ground.d - 10];
  const middle = (left + right) / 2;
  // The top of three steps of 4 each. Another step would need a higher floor, or the columns would
  // sink into it.
  const floor = 12;
  const tall = 48;
  // Spreads the columns evenly with one at each end: from 24 to 108 with five gives 24, 45, 66, 87
  // and 108. It needs a count of at least 2, since the gaps are count - 1 and a single column
  // would divide by zero.
  const pillars = (from: number, to: number, count: number) =>
    Array.from({ length: count }, (_, i) => from + ((to - from) * i) / (count - 1));
  // Each step is 3 smaller on all sides than the one below, so its edge shows as a tread. The
  // inner room precedes the columns, and only the two near sides have them. The beam is a house of
  // height 10 set on top at 12 + 48 = 60; the friezes must have exactly its width and depth, 94
  // and 92. Its ridge lies at 60 + 10 + 38 = 108, and the gold balls at 111 rest on it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 50, b: 110, w: 32, d: 26 }, paving(marble, 9), 3),
    blockShadow({ ...ground, h: 60 }, 20),
    ...steps.map((step) =>
      solid(
        { a: ground.a + step * 3, b: ground.b + step * 3, w: ground.w - step * 6, d: ground.d - step * 6, h: 4, base: step * 4 },
        flat(marble),
        paving(marble, 10),
        step,
      ),
    ),
    house(
      { a: left + 8, b: back + 4, w: right - left - 16, d: front - back - 22, h: tall, base: floor },
      {
        walls: flat(mix(colours.terracotta, colours.plaster, 0.55)),
        seed: 3,
        plinth: null,
        sunny: doorOn({ x: 24, width: 20, height: 40, colour: palette.tealDark, frame: palette.gold }),
      },
    ),
    ...pillars(back, front, 6).map((b) => column({ a: right, b, h: floor }, tall)),
    ...pillars(left, right, 5).map((a) => column({ a, b: front, h: floor }, tall)),
    house(
      { a: left - 5, b: back - 5, w: right - left + 10, d: front - back + 10, h: 10, base: floor + tall },
      {
        walls: flat(marble),
        seed: 5,
        plinth: null,
        eaves: false,
        roof: {
          shape: 'gable',
          ridge: 'b',
          rise: 38,
          trim: marble,
          overhang: 2.5,
          cover: tiles(mix(colours.terracotta, palette.ruby, 0.12)),
        },
        sunny:
          frieze(right - left + 10) +
          `<circle cx="${(right - left + 10) / 2}" cy="-24" r="10.5" fill="${palette.gold}"/>${noto('owl', { x: (right - left + 10) / 2, y: -24, size: 18 })}`,
        shady: frieze(front - back + 10),
      },
    ),
    ...[
      { a: middle, b: back - 5 },
      { a: middle, b: front + 7 },
    ].map((spot) => ball({ ...spot, h: floor + tall + 51 }, 3.4, palette.gold)),
    ...[42, 90].map(
      (a) => drum({ a, b: 124, radius: 6 }, 11, marble) + stand({ a, b: 124, h: 11 }, noto('owl', { x: 0, y: -9, size: 20 })),
    ),
    figure({ a: 18, b: 122 }, 'amphora', 22),
    stand({ a: 127, b: 20 }, leafyTree({ height: 56, seed: 6, tones: foliage.olive })),
    stand({ a: 126, b: 92 }, bush({ height: 11, seed: 6, fruit: colours.white })),
    stand({ a: 106, b: 126 }, bush({ height: 11, seed: 8, fruit: colours.white })),
  ].join('');
}

/**
 * The observatory's footprint has five corners, the temple's the usual four of a diamond.
 */
export const wonders: Record<string, MapPicture> = {
  map_shop_group4_item1: mapPicture({ width: 300, height: 360, footprint: [-135, 81, 10, 0, 147, 38, 125, 106, 17, 173] }, observatory),
  map_shop_group4_item5: mapPicture({ width: 300, height: 260, footprint: [-138, 50, 0, 126, 138, 50, 0, -26] }, temple),
};
