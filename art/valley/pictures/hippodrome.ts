/*
 * Draws an oval riding track as SVG markup in three stages and offers each stage in two sizes. The
 * stages share one centre and one pair of radii, from which the bands of earth, the turf and the
 * fence are derived. Every stage is a list of fragments joined in painting order, so what comes
 * later covers what came before. That is why the fence is made in two halves with the jumps
 * between them, and why the stands come before its far half.
 */
import { mix } from '../../kit/colour';
import { line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, noto } from '../../kit/svg';
import { type Block, blockShadow, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { grass, lawn } from '../lib/garden';
import { hayBale } from '../lib/harvest';
import { type MapPicture, mapPicture, resized } from '../lib/picture';
import { flowers, tuft } from '../lib/plants';
import { type Point, type Spot, stand, toPicture } from '../lib/projection';
import { flag, spotShadow } from '../lib/props';
import { gableRoof } from '../lib/roof';
import { drum, post } from '../lib/round';
import { planks, tiles } from '../lib/surfaces';

/*
 * The riding track of the ranch in its three stages. The player's horses stand on its left half, which therefore
 * stays flat; jumps stand at its right end and people watch from the upper left.
 */

const place = { width: 300, height: 230, footprint: [-140, 29, 0, 114, 140, 29, 0, -56] } as const;
/**
 * The centre of the 140 by 140 lawn, already in picture coordinates. Ellipses and fence are laid
 * out around it on the picture itself, whereas jumps and stands are placed by a and b on the
 * ground.
 */
const middle = toPicture({ a: 70, b: 70 });
const size = { rx: 138, ry: 74 };

/**
 * The inset is taken whole from the horizontal radius but at 0.62 from the vertical one, so a band
 * looks thinner above and below than at its sides, as on ground seen aslant. An inset of 34 leaves
 * radii of 104 and 74 - 21.08 = 52.92.
 */
const ground = (inset: number, fill: string, extra = '') =>
  `<ellipse cx="${middle.x}" cy="${middle.y}" rx="${size.rx - inset}" ry="${size.ry - inset * 0.62}" fill="${fill}" ${extra}/>`;

/** Grass within the track: blades all over, and more of them where it meets the earth. */
function turf(inset: number, { bare = false } = {}): string {
  const chance = random(7);
  const [rx, ry] = [size.rx - inset, size.ry - inset * 0.62];
  // Tufts are gathered as path data in two strings, so 300 of them need only two path elements.
  const blades = { dark: '', light: '' };
  const grow = (share: number, height: number) => {
    const angle = chance.between(0, 2 * Math.PI);
    const [x, y] = [middle.x + rx * share * Math.cos(angle), middle.y + ry * share * Math.sin(angle)];
    blades[chance.chance(0.55) ? 'dark' : 'light'] += tuft(x, y + 1, height, chance, 4);
  };
  // The square root spreads the tufts evenly over the surface; without it they would crowd at the
  // centre. The second loop tends the rim, from 0.97 to 1.02 of the radius, so some blades reach a
  // little over the edge.
  for (let at = 0; at < 190; at += 1) grow(Math.sqrt(chance.next()) * 0.97, chance.between(3, 5.5));
  for (let at = 0; at < 110; at += 1) grow(chance.between(0.97, 1.02), chance.between(3, 5));
  const worn = [
    { x: -38, y: 12, rx: 24 },
    { x: 34, y: -14, rx: 17 },
    { x: 22, y: 20, rx: 13 },
  ].map(
    ({ x, y, rx }) =>
      `<ellipse cx="${middle.x + x}" cy="${middle.y + y}" rx="${rx}" ry="${rx * 0.42}" fill="${mix(colours.soil, colours.sand, 0.6)}" opacity="0.42"/>`,
  );
  // The worn patches lie over the grass but under the blades, so that tufts still grow out of
  // them.
  return (
    ground(inset, grass) +
    (bare ? worn.join('') : '') +
    `<path d="${blades.dark}" fill="${shaded(grass, 0.2)}"/><path d="${blades.light}" fill="${sunlit(grass, 0.3)}"/>`
  );
}

interface Railing {
  colour: string;
  height: number;
  rails: readonly number[];
}

/** The half of the fence that lies behind those who ride, or the half before them. */
function railing({ colour, height, rails }: Railing, half: 'far' | 'near'): string {
  const steps = 60;
  const way = half === 'far' ? 1 : -1;
  // The angle covers half a turn, so x runs from the left end to the right end while way bends the
  // arc up or down the picture. Both halves include the two end points and therefore join without
  // a gap.
  const places = Array.from({ length: steps + 1 }, (_, step): Point => {
    const angle = (Math.PI * step) / steps;
    return { x: middle.x - size.rx * Math.cos(angle), y: middle.y - way * size.ry * Math.sin(angle) };
  });
  // Every third of the 61 places carries a post, 21 to a half, while the rails pass through all
  // the places to look smooth.
  const posts = places
    .filter((_, step) => step % 3 === 0)
    .map(({ x, y }) => `M${x.toFixed(1)} ${y.toFixed(1)}v${-height}`)
    .join('');
  const bars = rails.map((up) => `M${places.map(({ x, y }) => `${x.toFixed(1)} ${(y - up).toFixed(1)}`).join('L')}`).join('');
  const lit = 'transform="translate(-0.5 -0.6)"';
  // The narrower bright line is shifted up and left over a broader dark one, which leaves a shaded
  // edge at the lower right.
  return (
    line(posts, shaded(colour, 0.3), 2.8) +
    line(posts, colour, 1.5, lit) +
    line(bars, shaded(colour, 0.3), 2.6) +
    line(bars, colour, 1.6, lit)
  );
}

/** Two posts and the poles that a horse jumps over. */
export function jump({ a, b }: Spot, colour: string, poles = 2): string {
  const [from, to] = [toPicture({ a, b }), toPicture({ a, b: b + 26 })];
  // Two poles hang 5 and 10 above the ground. The posts are 18 high, so a fourth pole, at 20,
  // would lie above their tops.
  const bars = Array.from({ length: poles }, (_, pole) => {
    const path = `M${from.x} ${from.y - 5 - pole * 5}L${to.x} ${to.y - 5 - pole * 5}`;
    return line(path, colours.white, 3) + line(path, colour, 3, 'stroke-dasharray="4 7.4"');
  });
  const shade = line(`M${from.x + 5} ${from.y + 1}L${to.x + 5} ${to.y + 1}`, palette.night, 3, 'opacity="0.2"');
  // The post at b is painted before the poles and the one at b + 26 after them, so the poles seem
  // to hang between the two.
  return shade + post({ a, b }, 18, 3, colours.white) + bars.join('') + post({ a, b: b + 26 }, 18, 3, colours.white);
}

/** A stand for those who watch: behind the track on the upper left, or on the upper right. */
interface Stand {
  /**
   * Chooses the axis along which the stand runs: b on the left, a on the right. With along 37 and
   * length 50, the full depth becomes a -46, b 37, w 20, d 50 on the left; on the right a and b
   * change places, and so do w and d.
   */
  side: 'left' | 'right';
  along: number; // where it begins on the ground line that it follows
  length: number;
}

const deep = 20;

/** A part of a stand: how far it stands back from its rear edge, how broad it is, and where along the stand. */
const within = (
  { side, along, length }: Stand,
  back: number,
  breadth: number,
  from = 0,
  to = length,
): Pick<Block, 'a' | 'b' | 'w' | 'd'> =>
  side === 'left'
    ? { a: -46 + back, b: along + from, w: breadth, d: to - from }
    : { a: along + from, b: -46 + back, w: to - from, d: breadth };

/** Rows of benches that rise away from the track. */
const benches = (place: Stand, colour: string, rows = 3) =>
  Array.from({ length: rows }, (_, row) => {
    const step = deep / rows;
    // Three rows are 17, 11 and 5 high, the rear one first, so that each lower row is painted over
    // the foot of the one behind it.
    const block = { ...within(place, row * step, step), h: 5 + (rows - 1 - row) * 6 };
    return solid(block, planks(shaded(colour, 0.1), true, 5), planks(colour, place.side === 'left', 3), row);
  }).join('');

const skins = [mix(palette.skyWarm, palette.woodLight, 0.25), mix(palette.woodLight, palette.wood, 0.4), palette.skyWarm];
const clothes = [palette.teal, palette.gold, palette.cream, mix(palette.sky, palette.night, 0.3), palette.leaf];

/** People on the benches. */
const crowd = (place: Stand, count: number) =>
  Array.from({ length: count }, (_, at) => {
    // People are dealt out to three rows in turn, and both the 6.6 between rows and the seat
    // height 17 - row * 6 fit benches of three rows only. The count must be at least 2, because it
    // is lowered by one and then divided by.
    const row = at % 3;
    const { a, b } = within(place, 3 + row * 6.6, 0, 5 + (at * (place.length - 10)) / (count - 1));
    const [coat, skin, hair] = [clothes[at % 5]!, skins[(at * 2) % 3]!, at % 4 ? palette.woodDark : palette.goldDark];
    return stand(
      { a, b, h: 17 - row * 6 },
      `<path d="M-3.6 1q-0.4 -7.6 3.6 -7.6q4 0 3.6 7.6z" fill="${coat}"/><circle cy="-8.6" r="2.9" fill="${skin}"/><path d="M-3.1 -8.4a3.1 3.1 0 0 1 6.2 0q-3 -1.9 -6.2 0z" fill="${hair}"/>`,
    );
  }).join('');

/** A stand under a roof with golden edges. */
function grandstand(place: Stand): string {
  const left = place.side === 'left';
  const pole = (back: number, from: number) => post({ ...within(place, back, 0, from) }, 41, 2.4, colours.white);
  // Rests at 41, the height of the poles, and reaches 2 beyond each end of the stand and 1 behind
  // it.
  const ceiling: Block = { ...within(place, -1, deep + 1, -2, place.length + 2), h: 1, base: 41 };
  // The rear poles come before the benches and the front ones after the crowd, so people sit
  // between them; the roof covers their tops.
  return [
    blockShadow({ ...within(place, 0, deep), h: 26 }),
    pole(0, 0) + pole(0, place.length),
    benches(place, palette.ruby),
    crowd(place, 8),
    pole(deep - 1, 0) + pole(deep - 1, place.length),
    gableRoof(
      ceiling,
      { shape: 'gable', ridge: left ? 'b' : 'a', rise: 11, cover: tiles(colours.terracotta, 6), trim: palette.gold, overhang: 3 },
      3,
    ),
  ].join('');
}

function field(): string {
  const fence: Railing = { colour: palette.woodLight, height: 15, rails: [6, 12.5] };
  return [
    lawn({ a: 0, b: 0, w: 140, d: 140 }),
    ground(2, mix(colours.soil, colours.sand, 0.6), 'opacity="0.8"'),
    turf(24, { bare: true }),
    railing(fence, 'far'),
    hayBale({ a: -34, b: 62 }, 'b') + hayBale({ a: -34, b: 80 }, 'b') + hayBale({ a: -33, b: 71, h: 8 }, 'b'),
    jump({ a: 92, b: 12 }, palette.wood, 1),
    stand({ a: 108, b: 44 }, noto('bucket', { x: 0, y: -6, size: 15 })),
    railing(fence, 'near'),
  ].join('');
}

const white: Railing = { colour: colours.white, height: 14, rails: [7, 13] };

/**
 * Shared by the second stage, which has open benches here, and the third, which puts a roof over
 * them.
 */
const leftStand: Stand = { side: 'left', along: 37, length: 50 };

function arena(): string {
  return [
    lawn({ a: 0, b: 0, w: 140, d: 140 }),
    ground(1, shaded(colours.sand, 0.14)),
    ground(4, sunlit(colours.sand, 0.2)),
    ground(32, shaded(grass, 0.12)),
    turf(34),
    blockShadow({ ...within(leftStand, 0, deep), h: 8 }),
    benches(leftStand, palette.woodLight),
    crowd(leftStand, 4),
    flag({ a: -28, b: 28 }, 40, palette.ruby),
    railing(white, 'far'),
    jump({ a: 78, b: 4 }, palette.ruby),
    jump({ a: 104, b: 22 }, palette.teal),
    railing(white, 'near'),
  ].join('');
}

/** Stripes in the grass, as a mower leaves them. */
function mown(): string {
  // Ten slanting stripes, each 18 broad and 36 from the next, so mown and plain grass are equally
  // wide. They reach from 60 below the centre to 61 above it, enough to cross the whole ellipse.
  const rows = Array.from({ length: 10 }, (_, row) => `M${middle.x - 230 + row * 36} ${middle.y + 60}l200 -121h18l-200 121z`).join('');
  // These radii are written out and match ground(34), so they need changing along with size or
  // that inset.
  const inside = `M${middle.x - 104} ${middle.y}a104 52.9 0 1 0 208 0a104 52.9 0 1 0 -208 0z`;
  return clipped(inside, `<path d="${rows}" fill="${sunlit(grass, 0.3)}" opacity="0.6"/>`);
}

function racecourse(): string {
  // The flowers follow an ellipse of 102 by 51, just inside the grass edge at 104 by 52.92.
  const border = Array.from({ length: 46 }, (_, at) => {
    const angle = (at / 46) * Math.PI * 2;
    return { x: middle.x + (size.rx - 36) * Math.cos(angle), y: middle.y + (size.ry - 23) * Math.sin(angle) };
  });
  return [
    lawn({ a: 0, b: 0, w: 140, d: 140 }),
    ground(1, shaded(colours.terracotta, 0.2)),
    ground(4, mix(colours.sand, colours.terracotta, 0.42)),
    ground(32, colours.white),
    ground(34, shaded(grass, 0.05)),
    mown(),
    flowers(border, 1.7, palette.gold),
    grandstand(leftStand),
    grandstand({ side: 'right', along: 37, length: 50 }),
    flag({ a: -22, b: 20 }, 44, palette.teal),
    flag({ a: 20, b: -22 }, 44, palette.teal),
    railing(white, 'far'),
    jump({ a: 78, b: 4 }, palette.ruby),
    jump({ a: 104, b: 22 }, palette.gold),
    spotShadow({ a: 112, b: 90 }, 9) + drum({ a: 112, b: 90, radius: 8 }, 9, colours.white),
    stand({ a: 112, b: 90, h: 9 }, noto('trophy', { x: 0, y: -10, size: 24 })),
    railing(white, 'near'),
  ].join('');
}

/** Small on the valley, and as large as they stand on the ranch itself. */
export const hippodromes: Record<string, MapPicture> = Object.fromEntries(
  [field, arena, racecourse].flatMap((draw, at) => {
    // The place in the list gives the number in both keys, so the order of the stages matters. One
    // picture serves both entries, the second enlarged by 1.2.
    const picture = mapPicture(place, draw);
    return [
      [`ranch_mirror_hippodrome_${at + 1}`, picture],
      [`ranch_hippodrome_${at + 1}`, resized(picture, 1.2)],
    ];
  }),
);
