/*
 * Draws a sleigh with two reindeer beside a lit fir tree on snow, and a moving strip that makes
 * the lights twinkle and the leader's nose glow. The still picture and the strip share the place,
 * the two lists of bulbs and the position of the nose, so the lights that move lie exactly on
 * those that are painted. Animals and sleigh are flat drawings that gain breadth by being repeated
 * or shifted towards the far side. All lists run from back to front.
 */
import type { Strips } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { id, noto } from '../../kit/svg';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { type Bulb, bulbs, bulbsAt, twinkling } from '../lib/lights';
import { type MapPicture, mapPicture, movingPart } from '../lib/picture';
import { firTree } from '../lib/plants';
import { onShadyWall, type Plot, type Point, type Spot, slope, stand, toPicture } from '../lib/projection';
import { figure } from '../lib/props';

const place = { width: 220, height: 170, footprint: [-101, 25, 0, 81, 101, 25, 0, -31] } as const;

/*
 * Sleigh and reindeer drive to the lower left. They are drawn from their right side, on a plane like that of a shady
 * wall: x runs backwards from the front, upwards is negative y.
 */

const snow = mix(colours.white, palette.sky, 0.12);
/**
 * The fir, its star and its garlands all start from here, so moving or resizing the tree takes its
 * lights along.
 */
const tree = { spot: { a: 88, b: 12 }, height: 78 };
/**
 * The near side lies at a = 58 and the far side 25 behind it, at a = 33.
 */
const sleigh = { a: 58, b: 50, deep: 25 }; // its front corner, and how broad it is

/** Draws a line again and again towards the far side, so that it becomes a surface. */
const swept = (path: string, colour: string, deep: number, width = 1.8) =>
  Array.from({ length: deep + 1 }, (_, step) => {
    // Starts with the farthest copy and ends with the nearest at 0, so nearer ones cover farther
    // ones; a depth of 25 gives 26 lines. They are 1 apart sideways, and a stroke of 1.8 makes
    // neighbours overlap. The plane itself slants, so a step to the left would sink by the slope;
    // lifting by twice the slope leaves a rise of one slope, as the ground has it.
    const away = deep - step;
    return line(path, colour, width, `transform="translate(${-away} ${-(2 * away * slope).toFixed(2)})"`);
  }).join('');

/**
 * Shifts a whole drawing by the same rule as the sweep, so a far leg or runner fits the surface
 * swept to that depth.
 */
const back = (away: number, art: string) => `<g transform="translate(${-away} ${-(2 * away * slope).toFixed(2)})">${art}</g>`;

function snowyGround({ w, d }: Plot): string {
  const soft = id('snow');
  // The middle of the plot in the picture, from which the mounds are counted.
  const [x, y] = [toPicture({ a: w / 2, b: d / 2 }).x, toPicture({ a: w / 2, b: d / 2 }).y];
  // Sideways and downward distance from the middle, then half the width. A mound is half as high
  // as it is wide: the large one with 58 measures 116 by 58.
  const mounds: [number, number, number][] = [
    [-62, 4, 26],
    [58, 6, 28],
    [-18, 32, 30],
    [22, 30, 26],
    [0, 2, 58],
    [-40, 16, 28],
    [40, 18, 30],
    [14, -34, 34],
    [42, -20, 34],
    [70, -8, 28],
    [-46, -10, 30],
  ];
  // One path for all mounds, so they melt into a single shape and the see-through shade below is
  // not darker where they overlap.
  const all = mounds
    .map(([dx, dy, r]) => `M${x + dx - r} ${y + dy}a${r} ${r * 0.5} 0 1 0 ${2 * r} 0a${r} ${r * 0.5} 0 1 0 ${-2 * r} 0z`)
    .join('');
  // The same shape twice, first in a shade moved by 1 and 3, then in snow, which leaves a rim at
  // the lower edge. The slight blur rounds both.
  return `<filter id="${soft}" x="-5%" y="-5%" width="110%" height="115%"><feGaussianBlur stdDeviation="1.2"/></filter><g filter="url(#${soft})">${area(all, mix(palette.sky, palette.stoneDark, 0.3), 'transform="translate(1 3)" opacity="0.75"')}${area(all, snow)}</g>`;
}

/**
 * The inner edge of the opening, swept across the breadth to close the inside. It follows the top
 * line of the panel below, which the gold trim writes out once more, so the three must be changed
 * together.
 */
const rim = 'M5 -30Q9 -22 20 -21H38Q48 -22 51 -36';
const panel = 'M8 -7Q-3 -10 -5 -22Q-7 -35 2 -36Q10 -35 5 -29Q9 -22 20 -21H38Q48 -22 50 -36Q52 -45 60 -44Q65 -42 62 -36Q63 -14 54 -7z';

/**
 * The far runner and the inside come first, then the load, then the near panel, which hides the
 * lower part of sack, Santa and gift. The near runner ends the list.
 */
function drawSleigh(): string {
  const paint = down(sunlit(palette.ruby, 0.12), palette.ruby, palette.rubyDark);
  const runner = 'M-4 -10Q0 -12 -3 -15Q-9 -17 -11 -9Q-11 0 0 0H54Q62 0 63 -5M10 -7V0M48 -7V0';
  const gold = (path: string, width: number) =>
    line(path, palette.goldDark, width + 1) +
    line(path, palette.gold, width) +
    line(path, palette.goldLight, width * 0.35, 'transform="translate(-0.4 -0.6)"');
  // Turns a place counted from the front into one on the ground, in the middle of the breadth. As
  // x runs backwards, b gets smaller: 15 back and 14 up becomes a = 45.5, b = 35, h = 14.
  const inside = (x: number, up: number): Spot => ({ a: sleigh.a - sleigh.deep / 2, b: sleigh.b - x, h: up });
  const there = { a: sleigh.a, b: sleigh.b };
  return [
    onShadyWall(
      there,
      line('M2 -2H56', '#16282a', 14, 'opacity="0.2" transform="translate(2 0)"') +
        back(sleigh.deep, gold(runner, 2)) +
        swept('M8 -7Q-3 -10 -5 -22Q-7 -35 2 -36', sunlit(palette.ruby, 0.2), sleigh.deep) +
        swept(rim, mix(palette.rubyDark, palette.night, 0.3), sleigh.deep),
    ),
    sack(inside(38, 16)),
    stand(inside(15, 14), noto('santa-claus-light-skin-tone', { x: 0, y: -14, size: 33 })),
    stand(inside(29, 18), noto('wrapped-gift', { x: 5, y: -4, size: 15, rotation: -8 })),
    onShadyWall(
      there,
      area(panel, paint) +
        gold('M2 -36Q10 -35 5 -29Q9 -22 20 -21H38Q48 -22 50 -36Q52 -45 60 -44Q65 -42 62 -36', 1.8) +
        gold('M12 -13q6 -6 11 0t11 0t11 0', 1.2) +
        gold(runner, 2.4),
    ),
  ].join('');
}

/** A sack so full that a bear looks out. */
function sack(spot: Spot): string {
  // The toys are drawn before the cloth, so only what rises above the sack's mouth is seen.
  const cloth = mix(palette.woodLight, palette.paperEdge, 0.45);
  return stand(
    spot,
    noto('teddy-bear', { x: 7, y: -33, size: 18, rotation: 10 }) +
      noto('wrapped-gift', { x: -7, y: -32, size: 15, rotation: -14 }) +
      area('M-15 4Q-22 -20 -11 -28Q2 -33 13 -28Q23 -18 16 4z', down(sunlit(cloth, 0.2), cloth, shaded(cloth, 0.3))) +
      line('M-11 -27Q2 -22 13 -27', palette.ruby, 2.6) +
      line('M-8 -20Q-10 -8 -6 0M6 -20Q9 -10 7 0', shaded(cloth, 0.3), 1),
  );
}

/**
 * Measured from the reindeer's spot on its drawing plane. The glow uses it too and so stays on the
 * nose if this is changed.
 */
const nose: Point = { x: -12, y: -42 };

/** A reindeer in harness that trots to the lower left. */
function reindeer(spot: Spot, fur: string, red = false): string {
  // Far legs and far antler come first, then the back swept 8 deep, then the near legs, whose tops
  // vanish under the near flank. Head, near antler and harness lie over it all.
  const dark = shaded(fur, 0.34);
  const trunk = 'M9 -23Q8 -32 18 -31H32Q41 -31 41 -22Q41 -13 33 -14L18 -13Q10 -14 9 -23z';
  const near = line('M13 -18L8 -9L11 -1M35 -18L38 -9L35 0', fur, 4.2) + line('M11 -2v2M35 -1v1', palette.woodDark, 4);
  const far = line('M15 -18L16 -9L14 0M33 -18L30 -10L33 -3', dark, 4) + line('M14 -1v1M33 -4v1', palette.woodDark, 3.6);
  const antler = 'M1 -50Q1 -58 -5 -62M1 -54Q6 -58 6 -65M-1 -57Q-5 -56 -8 -58M4 -60Q8 -60 10 -63';
  return onShadyWall(
    spot,
    line('M8 -3H40', '#16282a', 11, 'opacity="0.2"') +
      back(7, far) +
      back(4, line(antler, shaded(palette.paperEdge, 0.25), 2)) +
      swept(trunk, sunlit(fur, 0.16), 8, 2.4) +
      near +
      area(trunk, down(sunlit(fur, 0.1), fur, shaded(fur, 0.22))) +
      area('M40 -26q6 -5 6 1q-1 5 -6 4z', palette.cream) +
      area('M8 -22Q5 -34 -2 -40L6 -46Q14 -38 20 -29z', fur) +
      line('M4 -31Q10 -34 14 -38', palette.ruby, 3.4) +
      `<circle cx="5" cy="-29" r="2" fill="${palette.gold}"/>` +
      area('M5 -48Q2 -51 -4 -49L-12 -44Q-14 -39 -9 -38L0 -38Q8 -40 5 -48z', sunlit(fur, 0.08)) +
      area('M5 -47q6 -5 8 -2q-2 5 -7 4z', dark) +
      `<circle cx="-2.4" cy="-45" r="1.3" fill="${palette.ink}"/><circle cx="${nose.x}" cy="${nose.y}" r="${red ? 2.8 : 1.8}" fill="${red ? palette.ruby : palette.ink}"/>` +
      line(antler, palette.paperEdge, 2.2) +
      line('M24 -31V-13', palette.ruby, 3) +
      line('M12 -24H42', palette.woodDark, 1.2) +
      `<circle cx="24" cy="-22" r="2" fill="${palette.gold}"/>`,
  );
}

/** The lights that hang on the tree in garlands, and along the sleigh. */
const treeLights: Bulb[] = bulbsAt(
  [0.04, 0.26, 0.48, 0.7].flatMap((share, row) => {
    // Half the width of the garland shrinks as it climbs: 78 * 0.232, about 18, for the lowest row
    // and 7.8 for the highest.
    const [foot, width] = [toPicture(tree.spot), tree.height * (0.24 - 0.2 * share)];
    // The four rows carry 5, 4, 3 and 2 bulbs from the bottom up.
    const count = 5 - row;
    return Array.from({ length: count }, (_, at) => {
      // Runs from -1 at the left end to 1 at the right. A single bulb would divide zero by zero
      // and goes to the middle instead. The middle hangs 5 lower than the ends, as y grows
      // downwards.
      const side = count === 1 ? 0 : (at / (count - 1)) * 2 - 1;
      return { x: foot.x + side * width, y: foot.y - tree.height * (0.15 + 0.72 * share) + (1 - side * side) * 5 };
    });
  }),
);

/**
 * Pairs of distance from the front and height on the near side of the sleigh, changed to points of
 * the picture because the strip needs them there.
 */
const sleighLights: Bulb[] = bulbsAt(
  [
    [-4, 24],
    [2, 13],
    [12, 17.6],
    [22, 17.6],
    [32, 17.6],
    [42, 17.6],
    [54, 24],
    [58, 35],
  ].map(([x, up]) => toPicture({ a: sleigh.a, b: sleigh.b - x!, h: up! })),
);

const leader: Spot = { a: 58, b: 103 };
const follower: Spot = { a: 30, b: 103 };

/**
 * The follower stands at a smaller a than the leader and is drawn first. The leader comes after
 * the sleigh and its bulbs, as it is nearer.
 */
function santasSleigh(plot: Plot): string {
  const top = toPicture(tree.spot);
  return [
    snowyGround(plot),
    reindeer(follower, mix(palette.woodLight, palette.paperEdge, 0.45)),
    drawSleigh(),
    bulbs(sleighLights, 1.5),
    reindeer(leader, mix(palette.wood, palette.woodLight, 0.3), true),
    stand(tree.spot, firTree({ height: tree.height, seed: 2, tones: foliage.fir })),
    noto('star', { x: top.x, y: top.y - tree.height - 1, size: 15 }),
    bulbs(treeLights),
    figure({ a: 95, b: 32 }, 'wrapped-gift', 15),
    figure({ a: 86, b: 66 }, 'snowman-without-snow', 26),
  ].join('');
}

function lightsOfTheSleigh(time: number): string {
  // Goes from 1 at time 0 to 0 at the half and back to 1, so the end of the loop meets its
  // beginning. The glow swings between 0.9 and 0.3 and never goes out.
  const light = 0.5 + 0.5 * Math.cos(time * Math.PI * 2);
  // Both signs turn round: x runs against b, and up is negative on the drawing plane. That gives b
  // = 103 + 12 = 115 and h = 42.
  const red = { ...toPicture({ a: leader.a, b: leader.b - nose.x, h: -nose.y }) };
  const glow = area(`M${red.x - 9} ${red.y}a9 9 0 1 0 18 0a9 9 0 1 0 -18 0z`, fading(palette.ruby, 0.1, 0.3 + 0.6 * light));
  return twinkling(treeLights, time) + twinkling(sleighLights, time, 1.5) + glow;
}

export const santasSleighs: Record<string, MapPicture> = { map_shop_group4_item3: mapPicture(place, santasSleigh) };

/**
 * The strip takes the same place as the still picture; with another one the lights would slip off
 * their bulbs.
 */
export const santasSleighStrips: Strips = { map_shop_group4_item3_animation: { ...movingPart(place, 12, lightsOfTheSleigh), hold: 2 } };
