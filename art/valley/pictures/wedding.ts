/*
 * Draws five wedding scenes as strings of SVG: an altar, an aisle, two flower pieces and a
 * ceremony under a domed pavilion. They share one set of marble and rose colours and a few props,
 * such as chairs, flower stands, petals and the arch. Flat art is laid on the ground or on the
 * wall plane, while blossoms and figures are stood upright so that they are not skewed. Pieces are
 * joined from back to front and stacked by hand, so each base must match the top of what lies
 * beneath it. Fixed seeds keep the scattered parts the same on each drawing.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id, noto } from '../../kit/svg';
import { bouquet, garland, peony } from '../lib/bouquets';
import { blockShadow, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { lawn, walkway, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, onSunnyWall, type Plot, type Point, roundness, type Spot, slope, stand, toPicture } from '../lib/projection';
import { spotShadow } from '../lib/props';
import { ball, corners, disc, drum, post, type Ring } from '../lib/round';
import { flat, paving } from '../lib/surfaces';

/* White and gold, with roses everywhere: what a valley needs for a wedding. */

const short = (value: number) => Number(value.toFixed(1));
const marble = mix(colours.white, palette.stone, 0.16);
/**
 * Blush and pink are the same two colours mixed in different shares, so a change to ruby or cream
 * shifts both.
 */
const blush = mix(palette.ruby, palette.cream, 0.62);
const pink = mix(palette.ruby, palette.cream, 0.36);
const roses = [palette.ruby, pink, blush, colours.white];

/** Petals strewn over a piece of ground. */
function petals(from: Spot, w: number, d: number, count: number, seed: number): string {
  // Four draws go to each petal: x, y, turn and colour. With the same seed a larger count adds
  // petals after the old ones and leaves those where they were.
  const chance = random(seed);
  const strewn = Array.from({ length: count }, () => {
    const [x, y, turn] = [chance.between(1, w - 1), chance.between(1, d - 1), chance.whole(0, 180)];
    // The turn is made about the petal's own centre, given by the same rounded numbers; without
    // them it would swing round the corner of the plot.
    return `<ellipse cx="${short(x)}" cy="${short(y)}" rx="1.6" ry="0.9" transform="rotate(${turn} ${short(x)} ${short(y)})" fill="${chance.pick([palette.ruby, pink, mix(pink, blush, 0.5)])}"/>`;
  });
  return onGround(from, strewn.join(''));
}

/** The points of a round arch as seen from the front, from its left foot to its right one. */
function archLine(width: number, height: number, count: number): Point[] {
  // Needs a height of at least half the width, or the straight posts get a negative length. For 50
  // by 72 the radius is 25 and each post 47 long.
  const [radius, upright] = [width / 2, height - width / 2];
  const length = upright * 2 + Math.PI * radius;
  return Array.from({ length: count }, (_, i) => {
    // Walks the outline in equal steps of length, so flowers set on the points are evenly spaced.
    // With 32 points on a length of about 172.5 a step is nearly 5.6. A count of 1 would divide
    // zero by zero, so at least 2 are needed.
    const at = (i / (count - 1)) * length;
    if (at < upright) return { x: 0, y: -at };
    if (at > length - upright) return { x: width, y: at - length };
    // Runs from a half turn at the left down to 0 at the right. At the start it gives x 0 and y
    // -upright, right where the left post ends; halfway it gives the crown, for 50 by 72 at x 25
    // and y -72.
    const angle = Math.PI - (at - upright) / radius;
    return { x: radius + Math.cos(angle) * radius, y: -upright - Math.sin(angle) * radius };
  });
}

/** Flowers wound round an arch that faces the lower left. */
const floweryArch = (leftFoot: Spot, arch: readonly Point[], size: number) =>
  stand(
    leftFoot,
    garland(
      arch.map(({ x, y }) => ({ x, y: y + x * slope })),
      size,
      roses,
      4,
    ),
  );

/** White curtains that fill a round arch; each is tied to its side. */
function curtains(width: number, height: number): string {
  const [half, upright] = [width / 2, height - width / 2];
  // The height of the gold band, halfway up the straight part. The cloth is drawn in to it and
  // swells out again above and below.
  const tie = upright * 0.5;
  // Follows the same quarter circle as archLine from the crown to the post, so the cloth fills the
  // arch without a gap. For another shape of arch both have to change.
  const side = `<path d="M${half} ${-height}A${half} ${half} 0 0 0 0 ${-upright}V0H${half * 0.62}Q${half * 0.5} ${-tie * 0.6} ${half * 0.24} ${-tie}Q${half * 0.95} ${-tie * 1.6} ${half} ${-height}z" fill="${colours.white}"/><path d="M${half * 0.8} ${-height + 3}Q${half * 0.7} ${-tie * 1.7} ${half * 0.12} ${-tie}M${half * 0.45} ${-height + 6}Q${half * 0.4} ${-tie * 1.8} ${half * 0.06} ${-tie}M${half * 0.2} ${-tie}Q${half * 0.3} ${-tie * 0.5} ${half * 0.36} 0M${half * 0.1} ${-tie}V0" fill="none" stroke="${shaded(colours.white, 0.2)}" stroke-width="1.2"/><path d="M0 ${-tie}h${half * 0.28}" stroke="${palette.gold}" stroke-width="2.4"/>`;
  // The right half is the left one mirrored: x becomes width - x, so the edge at the post lands on
  // the other post and the two halves meet at the crown.
  return `${side}<g transform="translate(${width} 0) scale(-1 1)">${side}</g>`;
}

/**
 * The height is added to the spot's own, taken as 0 if it has none, so the flame sits on the tip:
 * a candle of 8 on the altar at 24 burns at 32.
 */
const candle = (spot: Spot, height: number) =>
  `${post(spot, height, 2.4, colours.white)}${stand({ ...spot, h: (spot.h ?? 0) + height }, `<circle cy="-3" r="5" fill="${palette.goldLight}" opacity="0.35"/><path d="M0 -6.5q3 4 0 6q-3 -2 0 -6z" fill="${palette.gold}"/>`)}`;

function altar({ w, d }: Plot): string {
  const arch = archLine(50, 72, 32);
  // One outline for two strokes, a dark one of 5 under a white one of 3.4, which leaves a thin
  // shaded edge of 0.8 on both sides.
  const frame = `M${arch.map(({ x, y }) => `${short(x)} ${short(y)}`).join('L')}`;
  // Two steps of 4 bring the floor to 8, and the altar of 16 on it ends at 24, where the cloth,
  // candles and bouquet are set. The carpet is in two pieces because the upper step ends at b 50:
  // one lies at height 8 up to there, the other at 4 from there to b 61. The flowers leave out
  // four points at each foot, so the arch stays bare near the floor.
  return [
    lawn({ a: 0, b: 0, w, d }),
    blockShadow({ a: 5, b: 6, w: 58, d: 52, h: 14 }),
    solid({ a: 4, b: 5, w: 60, d: 56, h: 4 }, flat(marble), paving(marble, 10), 3),
    solid({ a: 8, b: 8, w: 52, d: 42, h: 4, base: 4 }, flat(marble), paving(sunlit(marble, 0.2), 10), 4),
    onSunnyWall(
      { a: 9, b: 16, h: 8 },
      `<path d="${frame}" fill="none" stroke="${shaded(colours.white, 0.25)}" stroke-width="5"/><path d="${frame}" fill="none" stroke="${colours.white}" stroke-width="3.4"/>${curtains(50, 72)}`,
    ),
    floweryArch({ a: 9, b: 16, h: 8 }, arch.slice(4, 28), 4.6),
    onGround({ a: 24, b: 24, h: 8 }, `<rect width="20" height="26" fill="${blush}"/>`),
    onGround({ a: 24, b: 50, h: 4 }, `<rect width="20" height="11" fill="${blush}"/>`),
    solid({ a: 21, b: 26, w: 26, d: 11, h: 16, base: 8 }, flat(colours.white), flat(sunlit(colours.white, 0.5)), 1),
    onSunnyWall(
      { a: 21, b: 37, h: 24 },
      `<path d="M0 0h26v4q-3.2 4 -6.5 0q-3.2 4 -6.5 0q-3.3 4 -6.5 0q-3.2 4 -6.5 0z" fill="${palette.gold}" opacity="0.85"/>${noto('red-heart', { x: 13, y: 11, size: 8 })}`,
    ),
    candle({ a: 25, b: 31, h: 24 }, 8),
    candle({ a: 44, b: 31, h: 24 }, 8),
    stand({ a: 34, b: 31, h: 24 }, bouquet({ x: 0, y: -4, rx: 7, ry: 4.5, size: 2.6, colours: roses, seed: 4 })),
    [
      { a: 9, b: 22 },
      { a: 59, b: 22 },
    ]
      .map((spot, i) => stand({ ...spot, h: 8 }, bouquet({ x: 0, y: -7, rx: 10, ry: 8, size: 4.2, colours: roses, seed: i + 7 })))
      .join(''),
    petals({ a: 8, b: 46, h: 4 }, 52, 14, 26, 3),
    weeds({ a: 4, b: d - 4 }, { a: w - 4, b: d - 4 }, 4, 6, colours.white),
  ].join('');
}

/** A white chair with a bow, seen from behind: the guests look to the upper right. */
function chair({ a, b }: Spot): string {
  // Just two legs are made this way, both at the far edge. The near pair are the uprights of the
  // back, which reach down to the ground.
  const leg = (i: number, j: number) => post({ a: a + i, b: b + j }, 7, 1.5, shaded(colours.white, 0.12));
  const back = `<path d="M0 0V-20q4.5 -3 9 0V0M0 -6h9M3 -6v-14M6 -6v-14" fill="none" stroke="${shaded(colours.white, 0.3)}" stroke-width="2.4"/><path d="M0 0V-20q4.5 -3 9 0V0M0 -6h9M3 -6v-14M6 -6v-14" fill="none" stroke="${colours.white}" stroke-width="1.5"/><path d="M4.5 -12l-3.6 -2v4.2zl3.6 -2v4.2zM4.5 -12l-2 6M4.5 -12l2 6" fill="${pink}" stroke="${pink}" stroke-width="1"/>`;
  // The back stands at b + 9, the edge nearest to the viewer, so it is painted last and covers the
  // seat. The seat rests on the legs at height 7.
  return `${leg(0.5, 0.5)}${leg(8.5, 0.5)}${solid({ a, b, w: 9, d: 9, h: 1.6, base: 7 }, flat(marble), flat(colours.white), 1)}${onSunnyWall({ a, b: b + 9 }, back)}`;
}

/** A slim stand that carries flowers. */
const flowerStand = (spot: Spot, height: number, seed: number) =>
  `${spotShadow(spot, 5)}${drum({ ...spot, radius: 3.4 }, 2, palette.gold)}${post(spot, height, 2.6, colours.white)}${stand({ ...spot, h: height }, bouquet({ x: 0, y: -4, rx: 8, ry: 6.5, size: 3.4, colours: roses, seed }))}`;

function aisle({ w, d }: Plot): string {
  // The runner is d - 6 long and starts at b 3, so 3 of lawn stays free at both ends. The lighter
  // strip is 1.6 narrower on each side, which shows the darker one as a border.
  const runner = `<rect width="24" height="${d - 6}" fill="${shaded(blush, 0.14)}"/><rect x="1.6" width="20.8" height="${d - 6}" fill="${mix(colours.white, blush, 0.3)}"/>`;
  const arch = archLine(30, 36, 16);
  const frame = `M${arch.map(({ x, y }) => `${short(x)} ${short(y)}`).join('L')}`;
  // Two chairs on each side. With a chair 9 wide, the seats end at a 27 and begin again at a 64,
  // which leaves the runner from 34 to 58 free.
  const row = (b: number) => [5, 18, 64, 77].map((a) => chair({ a, b })).join('');
  // The arch at b 14 comes before the rows, and the rows go from far to near, so nearer chairs
  // cover those behind. The second scattering of petals is wider than the runner, 28 to 64, so
  // that some fall on the grass.
  return [
    lawn({ a: 0, b: 0, w, d }),
    onGround({ a: 34, b: 3 }, runner),
    petals({ a: 34, b: 3 }, 24, d - 6, 56, 5),
    petals({ a: 28, b: 3 }, 36, d - 6, 26, 8),
    onSunnyWall({ a: 31, b: 14 }, `<path d="${frame}" fill="none" stroke="${colours.white}" stroke-width="3"/>`),
    floweryArch({ a: 31, b: 14 }, arch.slice(1, 15), 3.6),
    [17, 35, 53, 71].map(row).join(''),
    flowerStand({ a: 30, b: 87 }, 19, 3),
    flowerStand({ a: 62, b: 87 }, 19, 9),
    weeds({ a: 4, b: d - 3 }, { a: 26, b: d - 3 }, 4, 6, colours.white),
    weeds({ a: 66, b: d - 3 }, { a: w - 4, b: d - 3 }, 6, 6, colours.white),
  ].join('');
}

function roseArrangement({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  // Drawn round its foot at 0 0. The light and the dark strip repeat the outer curves of the body,
  // so a new shape for the urn must be made in all three paths.
  const urn = `<path d="M-13 -22Q-15 -8 -6 -4L-7 0H7L6 -4Q15 -8 13 -22z" fill="${marble}"/><path d="M-13 -22Q-15 -8 -6 -4L-7 0H-2Q-9 -10 -7 -22z" fill="${sunlit(marble, 0.6)}"/><path d="M13 -22Q15 -8 6 -4L7 0H3Q10 -10 8 -22z" fill="${shaded(marble, 0.3)}"/><rect x="-16" y="-25" width="32" height="4.4" rx="2" fill="${palette.gold}"/><path d="M-14 -16q14 7 28 0" fill="none" stroke="${palette.gold}" stroke-width="1.6"/>`;
  // The bouquet reaches down to about y -21 and so hides the upper part of the gold rim. The
  // garland comes after it and hangs over the edge at both sides, which ties the flowers to the
  // urn.
  return [
    spotShadow({ a, b }, 17),
    solid({ a: a - 13, b: b - 13, w: 26, d: 26, h: 4 }, flat(marble), flat(sunlit(marble, 0.3)), 2),
    stand({ a, b, h: 6 }, urn),
    stand(
      { a, b, h: 6 },
      bouquet({ x: 0, y: -38, rx: 27, ry: 17, size: 5.4, colours: [palette.ruby, palette.ruby, pink, blush], seed: 7 }),
    ),
    stand(
      { a, b, h: 6 },
      garland(
        [
          { x: -19, y: -22 },
          { x: -22, y: -14 },
          { x: 18, y: -23 },
          { x: 21, y: -16 },
          { x: 22, y: -9 },
        ],
        3.2,
        [palette.ruby, pink],
        3,
      ),
    ),
    petals({ a: a - 14, b: b + 2 }, 30, 14, 9, 2),
  ].join('');
}

function peonyPedestal({ w, d }: Plot): string {
  const [a, b] = [w / 2, d / 2];
  // All round parts share one axis, so a part is given by its radius and the height at which it
  // starts.
  const at = (radius: number, base: number) => ({ a, b, radius, base });
  // The grooves run from 13 to 41 above the ground, within the shaft that goes from 9 to 45. They
  // lie between x -5.5 and 6, inside its radius of 6.2; a slimmer shaft needs them closer
  // together.
  const flutes = [-5.5, -2.6, 0.6, 3.6, 6].map((x) => `M${x} -13v-28`).join('');
  const blossoms = [mix(pink, blush, 0.4), pink, blush, mix(blush, colours.white, 0.6)];
  // The parts overlap slightly on the way up: the shaft ends at 45, the gold ring goes from 44 to
  // 46.5, and the top slab from 46 to 50, where the flowers stand. So no gap shows between them.
  return [
    spotShadow({ a, b }, 14),
    solid({ a: a - 12, b: b - 12, w: 24, d: 24, h: 5 }, flat(marble), flat(sunlit(marble, 0.3)), 2),
    drum(at(8.5, 5), 4, marble),
    drum(at(6.2, 9), 36, marble),
    stand({ a, b }, `<path d="${flutes}" stroke="${shaded(marble, 0.28)}" stroke-width="1.2" opacity="0.7"/>`),
    drum(at(7.5, 44), 2.5, palette.gold),
    solid({ a: a - 9, b: b - 9, w: 18, d: 18, h: 4, base: 46 }, flat(marble), flat(sunlit(marble, 0.3)), 2),
    stand({ a, b, h: 50 }, bouquet({ x: 0, y: -14, rx: 24, ry: 16, size: 6.8, colours: blossoms, seed: 5, head: peony })),
    stand(
      { a, b, h: 50 },
      garland(
        [
          { x: -17, y: 0 },
          { x: 16, y: 2 },
          { x: 18, y: 9 },
        ],
        3.6,
        blossoms,
        3,
        peony,
      ),
    ),
    weeds({ a: a - 11, b: b + 13 }, { a: a + 12, b: b + 13 }, 4, 6, blush),
  ].join('');
}

/** A smooth round roof with ribs. */
function dome({ a, b, radius, base = 0 }: Ring, height: number, colour: string): string {
  const { x, y } = toPicture({ a, b, h: base });
  const { rx, ry } = roundness(radius);
  // The gradient and the fill that refers to it have to carry the same key, or the roof loses its
  // shading.
  const key = id('dome');
  // Each side is a share of the half width and must stay between -1 and 1, or the root is not a
  // number. The root puts a rib's foot on the front of the base ellipse: at 0.62 it is about 0.78
  // of ry below the middle. The factor 1.25 makes the rib bulge like the roof.
  const ribs = [-0.72, -0.3, 0.18, 0.62].map(
    (side) =>
      `M${short(x)} ${short(y - height)}Q${short(x + rx * side * 1.25)} ${short(y - height * 0.75)} ${short(x + rx * side)} ${short(y + ry * Math.sqrt(1 - side * side))}`,
  );
  // Two curves rise to the crown, and the arc closes the shape along the near edge of the base, so
  // the roof comes down in front of the pillars.
  return `<linearGradient id="${key}" x2="1" y2="0.3"><stop offset="0" stop-color="${sunlit(colour, 0.3)}"/><stop offset="0.45" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.38)}"/></linearGradient><path d="M${x - rx} ${y}C${x - rx} ${y - height * 0.75} ${x - rx * 0.5} ${y - height} ${x} ${y - height}C${x + rx * 0.5} ${y - height} ${x + rx} ${y - height * 0.75} ${x + rx} ${y}A${rx} ${ry} 0 0 1 ${x - rx} ${y}z" fill="url(#${key})"/><path d="${ribs.join('')}" fill="none" stroke="${palette.gold}" stroke-width="1.3" opacity="0.75"/>`;
}

/** Bride and groom, hand in hand. */
function couple(spot: Spot): string {
  const skin = mix(palette.skyWarm, palette.woodLight, 0.22);
  const suit = mix(palette.night, palette.tealDark, 0.3);
  // Groom and bride are drawn round one point on the ground between them, he to the right of x 0
  // and she mostly to the left, so they move as a pair.
  const groom = `<path d="M3 0V-12H12V0H8.3V-9H6.8V0z" fill="${shaded(suit, 0.2)}"/><path d="M2 -10Q2 -22 7.5 -22Q13 -22 13 -10z" fill="${suit}"/><path d="M6 -22h3l-1.5 7z" fill="${colours.white}"/><circle cx="7.5" cy="-26" r="4.2" fill="${skin}"/><path d="M6 -26v1M9 -26v1M6.6 -23.4q0.9 0.8 1.8 0" stroke="${palette.ink}" stroke-width="0.6" fill="none"/><path d="M3 -26Q3 -31.5 7.5 -31.5Q12 -31.5 12 -26Q10 -29 7 -28.5Q4.5 -28.5 3 -26z" fill="${palette.woodDark}"/>`;
  const bride = `<path d="M-12 -28Q-17 -14 -17 0H-7V-28z" fill="${mix(colours.white, palette.sky, 0.22)}" opacity="0.9"/><path d="M-14.5 0Q-13 -10 -9.5 -14H-4.5Q-1 -10 0.5 0Q-7 2.5 -14.5 0z" fill="${colours.white}"/><path d="M-10 -13Q-11 -21 -7 -21Q-3 -21 -4 -13z" fill="${colours.white}"/><path d="M-7 0Q-6 -8 -5.5 -13M-11 0Q-9 -8 -8.5 -13" stroke="${shaded(colours.white, 0.16)}" stroke-width="0.9" fill="none"/><circle cx="-7" cy="-25.5" r="4" fill="${skin}"/><path d="M-8.4 -25.4v1M-5.6 -25.4v1M-7.9 -23q0.9 0.8 1.8 0" stroke="${palette.ink}" stroke-width="0.6" fill="none"/><path d="M-11.5 -23Q-12 -31 -7 -31Q-2.5 -31 -3 -25Q-5 -28.5 -8 -28Q-10.5 -27 -11.5 -23z" fill="${mix(palette.wood, palette.ruby, 0.2)}"/>${bouquet({ x: -4, y: -12.5, rx: 3, ry: 2.5, size: 1.7, colours: [palette.ruby, pink], seed: 2 })}`;
  // The scaling starts from that same point, so the feet stay on the ground while the pair grows.
  // The shadow lies outside the group and keeps its own size.
  return spotShadow(spot, 9) + stand(spot, `<g transform="scale(1.15)">${groom}${bride}</g>`);
}

/** A wedding cake in three tiers on a round table. */
function cake({ a, b }: Spot): string {
  const at = (radius: number, base: number) => ({ a, b, radius, base });
  const tier = (radius: number, base: number, seed: number) => {
    // Beads go on the near half of the edge, as those behind would show through or float above the
    // tier. The offset comes from the seed, so the beads of the three tiers do not stand in line.
    const edge = corners(at(radius, base + 1), 11, seed / 3).filter((spot) => spot.a + spot.b > a + b);
    return drum(at(radius, base), 7, colours.white) + edge.map((spot, i) => ball(spot, 1.5, i % 2 ? palette.ruby : pink)).join('');
  };
  // Each tier is 7 high, which gives the bases 14, 21 and 28 above a table of 14, and the heart at
  // 36 just over the top at 35. Another tier height means new bases here.
  return `${spotShadow({ a, b }, 14)}${drum(at(12, 0), 14, mix(colours.white, blush, 0.35))}${tier(8.5, 14, 1)}${tier(6, 21, 2)}${tier(3.6, 28, 3)}${stand({ a, b, h: 36 }, noto('red-heart', { x: 0, y: -3, size: 8 }))}`;
}

function ceremony({ w, d }: Plot): string {
  const [a, b] = [47, 37];
  // Sorted from far to near, so that the first three are the back ones and the last three the
  // front ones. The bouquet is put between the two groups and stands inside the ring.
  const pillars = corners({ a, b, radius: 21, base: 8 }, 6, 0.25).sort((one, other) => one.a + one.b - other.a - other.b);
  // The pillars start on the floor at 8 and are 42 high, so they end at 50, where the dome and its
  // garland begin.
  const pillar = (spot: Spot) => post(spot, 42, 4, colours.white);
  const rim = corners({ a, b, radius: 25, base: 50 }, 22)
    .map((spot) => ({ ...toPicture(spot), depth: spot.a + spot.b }))
    .filter(({ depth }) => depth > a + b - 12)
    .sort((one, other) => one.x - other.x);
  const row = (at: number) => [4, 17].map((column) => chair({ a: column, b: at })).join('');
  // The dome follows the front pillars and covers their tops, and the garland then covers the
  // dome's lower edge. The left chairs come before the couple and the right ones after, since the
  // pair stands on the walk between them. The dome ends at 81, and the gold ball of radius 3 at 83
  // sinks slightly into its crown.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 33, b: 56, w: 24, d: 46 }, flat(mix(colours.white, blush, 0.35)), 3),
    petals({ a: 30, b: 60 }, 30, 42, 40, 5),
    disc({ a: a + 10, b: b + 2, radius: 29 }, '#16282a', 'opacity="0.28"'),
    drum({ a, b, radius: 29 }, 4, marble),
    drum({ a, b, radius: 25, base: 4 }, 4, marble),
    pillars.slice(0, 3).map(pillar).join(''),
    stand({ a, b, h: 8 }, bouquet({ x: 0, y: -8, rx: 13, ry: 9, size: 4, colours: roses, seed: 3 })),
    pillars.slice(3).map(pillar).join(''),
    dome({ a, b, radius: 25, base: 50 }, 31, mix(colours.white, blush, 0.18)),
    garland(rim, 3.8, roses, 6),
    ball({ a, b, h: 83 }, 3, palette.gold),
    row(60) + row(80),
    couple({ a: 44, b: 78 }),
    [56, 76].map((at) => [66, 79].map((column) => chair({ a: column, b: at })).join('')).join(''),
    flowerStand({ a: 28, b: 100 }, 17, 3),
    cake({ a: 92, b: 34 }),
    stand({ a: 12, b: 52, h: 44 }, noto('dove', { x: 0, y: 0, size: 19 })),
    stand({ a: 88, b: 14, h: 50 }, noto('dove', { x: 0, y: 0, size: 17, mirror: true })),
    weeds({ a: 66, b: d - 3 }, { a: w - 4, b: d - 3 }, 6, 6, colours.white),
  ].join('');
}

export const wedding: Record<string, MapPicture> = {
  map_shop_group2_item45: mapPicture({ width: 150, height: 160, footprint: [-69, 38, 0, 76, 69, 38, 0, 0] }, altar),
  map_shop_group2_item46: mapPicture({ width: 200, height: 130, footprint: [-92, 10, 0, 61, 92, 10, 0, -41] }, aisle),
  map_shop_group2_item47: mapPicture({ width: 90, height: 100, footprint: [-41, 23, 0, 46, 41, 23, 0, 0] }, roseArrangement),
  map_shop_group2_item48: mapPicture({ width: 80, height: 120, footprint: [-37, 36, 0, 56, 37, 36, 0, 16] }, peonyPedestal),
  map_shop_group2_item49: mapPicture({ width: 230, height: 170, footprint: [-106, 23, 0, 81, 106, 23, 0, -35] }, ceremony),
};
