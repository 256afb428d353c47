/*
 * Draws the floor of a yard and what stands on it. Places are given in yard units, across and far,
 * and the helpers from the space module turn them into a point on the page, a scale at that
 * distance and the flattening of a circle seen at an angle. The well, the rings of cobbles and the
 * ring of candles share one centre, so they move together. The candles come in two halves: those
 * behind have to be painted before the well and those in front after it.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter, tones } from '../../lib/colour';
import { pool } from '../../lib/light';
import { blend, softShadow, solid } from '../../lib/shading';
import { back, flatness, scaleAt, shape, sides, spot } from './space';

/** What stands on the cobbles of the yard. */

/** The middle of the well, around which the stones are laid in rings. */
const wellAt = [-1.5, 11.4] as const;

/** Cobbles, worn round by two hundred years; those around the well lie in rings of light and dark. */
export function cobbles(): string {
  // A stone uses several draws, and its tone may be picked just before them. Adding or leaving out
  // a single stone therefore changes the look of those laid after it.
  const chance = random(17);
  const ground = shape([sides.left, 0, 5.6], [sides.left, 0, back], [sides.right, 0, back], [sides.right, 0, 5.6]);
  const shades = tones(mix(palette.stone, '#a89a9c', 0.4), 7, 0.3);
  const [light, dark] = [mix(palette.cream, palette.stone, 0.4), mix(palette.stoneDark, '#5a4a6a', 0.4)];
  // Outlines are collected by tone so that all stones of one tone become a single filled shape.
  // That gives at most ten fills, seven shades and three ring tones, instead of one per stone.
  const heaps = new Map<string, string[]>();
  const shine: string[] = [];
  const lay = (across: number, far: number, size: number, tone: string) => {
    const [x, y] = spot(across, 0, far);
    const wide = scaleAt(far) * size;
    // Stones are drawn at 0.9 to 0.99 of their width, so the dark ground shows between them as
    // joints.
    const [half, tall] = [(wide / 2) * chance.between(0.9, 0.99), (wide / 2) * flatness(far) * chance.between(0.9, 1)];
    const [left, right, top, foot] = [x - half, x + half, y - tall, y + tall];
    const heap = heaps.get(tone) ?? [];
    heap.push(
      pen`M${left} ${y}Q${left + chance.between(0, 0.1) * half} ${top} ${x} ${top}Q${right} ${top + chance.between(0, 0.2) * tall} ${right} ${y}Q${right - chance.between(0, 0.1) * half} ${foot} ${x} ${foot}Q${left} ${foot} ${left} ${y}Z`,
    );
    heaps.set(tone, heap);
    if (chance.chance(0.6))
      shine.push(pen`M${left + half * 0.4} ${top + tall * 0.5}Q${x} ${top + tall * 0.12} ${x + half * 0.4} ${top + tall * 0.34}`);
  };
  const size = 0.27;
  for (let far = 6, row = 0; far < back; far += size, row += 1) {
    // Odd rows start half a stone further along, so that the joints do not line up.
    for (let across = sides.left + (row % 2) * size * 0.5; across < sides.right; across += size) {
      // Leaves a round gap of 2.9 for the rings below, whose outermost stones are centred at 2.7
      // from the well.
      if (Math.hypot(across - wellAt[0], far - wellAt[1]) > 2.9) lay(across, far, size, chance.pick(shades));
    }
  }
  for (let ring = 0; ring < 7; ring += 1) {
    const reach = 1.02 + ring * 0.28;
    // The circumference is divided by 0.29 and rounded to a whole number, so a ring closes without
    // a cut stone. The innermost, at 1.02, gets 22.
    const count = Math.round((reach * Math.PI * 2) / 0.29);
    for (let index = 0; index < count; index += 1) {
      const angle = (index / count) * Math.PI * 2;
      // Rings 2, 5 and 6 are dark, counted from 0 at the well. The others mix two light tones.
      lay(
        wellAt[0] + Math.cos(angle) * reach,
        wellAt[1] + Math.sin(angle) * reach,
        0.3,
        ring % 3 === 2 ? dark : ring === 6 ? dark : chance.pick([light, mix(light, palette.stone, 0.4)]),
      );
    }
  }
  const stones = [...heaps].map(([tone, ovals]) => fill(ovals.join(''), tone));
  // Stones at the edges reach past the ground, and the clip trims them to its outline.
  return fill(ground, '#6a5666') + clipped(ground, stones.join('') + line(shine.join(''), '#fff3dc', 1.1, 0.5));
}

/** The old well: a stone ring and a cage of wrought iron with gilded roses. */
export function well(): string {
  const [x, y] = spot(wellAt[0], 0, wellAt[1]);
  const unit = scaleAt(wellAt[1]);
  const flat = flatness(wellAt[1], 0.9);
  const [wide, tall, stone] = [unit * 1.7, unit * 0.95, mix(palette.stone, palette.cream, 0.3)];
  const top = y - tall;
  // Follows the front of the rim from left to right, drops to the foot and returns along the front
  // there. The upper edge therefore sags, and the rim painted later covers it.
  const body = pen`M${x - wide / 2} ${top}A${wide / 2} ${(wide / 2) * flat} 0 0 0 ${x + wide / 2} ${top}V${y}A${wide / 2} ${(wide / 2) * flat} 0 0 1 ${x - wide / 2} ${y}Z`;
  const blocks = times(
    3,
    (row) =>
      pen`M${x - wide / 2} ${top + ((row + 1) * tall) / 3}A${wide / 2} ${(wide / 2) * flat} 0 0 0 ${x + wide / 2} ${top + ((row + 1) * tall) / 3}`,
  );
  // Fifteen joints make three courses of five, with the middle course shifted by half a block. The
  // angle goes from the left edge at 0 to the right edge at pi and stays between them, so the
  // joints lie on the front that can be seen.
  const joints = times(15, (index) => {
    const angle = (((index % 5) + (Math.floor(index / 5) % 2) * 0.5 + 0.3) / 5) * Math.PI;
    const [left, level] = [
      x - Math.cos(angle) * (wide / 2),
      top + Math.sin(angle) * (wide / 2) * flat + (Math.floor(index / 5) * tall) / 3,
    ];
    return pen`M${left} ${level}v${tall / 3}`;
  });
  const iron = '#46505e';
  const crown = top - unit * 1.75;
  const ribs = [-1, -0.62, -0.2, 0.26, 0.68, 1].map((share) => {
    const foot = x + (share * wide) / 2.1;
    // Sets the foot of a rib on the curve of the rim: at a share of -1 or 1 it stands level with
    // the rim's middle, and the nearer to 0, the lower it comes towards the viewer.
    const level = top + Math.sqrt(1 - Math.min(1, share * share)) * (wide / 2) * flat * 0.9;
    return pen`M${foot} ${level}C${foot + share * unit * 0.2} ${top - unit * 0.9} ${x + share * unit * 0.3} ${top - unit * 1.1} ${x} ${crown}`;
  });
  const hoops = [0.5, 1.05].map((up) =>
    oval(x, top - unit * up, wide * (up > 1 ? 0.66 : 1.02), wide * (up > 1 ? 0.66 : 1.02) * flat * 0.8),
  );
  const scrolls = times(7, (index) => {
    const angle = ((index + 0.5) / 7) * Math.PI;
    const [left, level] = [x - Math.cos(angle) * wide * 0.5, top - unit * 0.24 + Math.sin(angle) * wide * 0.4 * flat];
    return pen`M${left} ${level + 8}q-8 -8 0 -14q7 -3 5 4`;
  });
  // The middle rose is lowered by 0.41 of the flattened width, which is the lower hoop's half
  // height (1.02 × 0.8 / 2), so it sits on the front of that hoop.
  const roses = [-0.5, 0, 0.5].map((share) =>
    oval(x + share * wide * 0.94, top - unit * 0.5 + (share ? 0 : wide * 0.41 * flat), unit * 0.14),
  );
  // The rim stone covers the top of the body, the dark opening goes into the rim, and the cage is
  // painted over both. The gilding comes last because it sits on the iron.
  return (
    softShadow(x + 8, y + wide * flat * 0.3, wide * 1.3, wide * flat * 1.1, 0.5) +
    solid(blend(body, lighter(stone, 0.2), darker(stone, 0.34), 'right') + line(blocks + joints, darker(stone, 0.45), 1.3, 0.7)) +
    solid(fill(oval(x, top, wide * 1.08, wide * 1.08 * flat), lighter(stone, 0.14))) +
    fill(oval(x, top, wide * 0.78, wide * 0.78 * flat), '#2b2450') +
    fill(dab(x - wide * 0.1, top + wide * 0.12 * flat, wide * 0.4, 0, 0.1), '#8fa8e0', 0.6) +
    solid(line(ribs.join('') + hoops.join(''), iron, 3) + line(scrolls, iron, 2)) +
    solid(fill(roses.join('') + oval(x, crown, unit * 0.2) + dab(x, crown - unit * 0.22, unit * 0.36, 1.57, 0.3), palette.gold))
  );
}

/** A café table under a checked cloth with a candle in a glass; things stand on it around the returned place. */
export function cafeTable(across: number, far: number, colour: string = palette.ruby, size = 1.35): string {
  const unit = scaleAt(far);
  const [x, y] = spot(across, 0.75, far);
  const [, floor] = spot(across, 0, far);
  const [wide, flat] = [unit * size, flatness(far, 0.75)];
  const cloth = '#fff3e0';
  const top = oval(x, y, wide, wide * flat);
  const drop = unit * 0.3;
  const waves = 9;
  // Nineteen points run from right to left, because the skirt's outline has already followed the
  // table's edge to the right. The root gives 0 at both ends and 1 at index 9, in the middle, so
  // the hem curves like the table. Moving odd points down by 2.5 and even ones up by 2 makes the
  // folds, and dividing by 1.94 instead of 2 lets the hem flare slightly.
  const hem = Array.from({ length: waves * 2 + 1 }, (_, index) => {
    const share = 1 - (index / (waves * 2)) * 2;
    const round = Math.sqrt(Math.max(0, 1 - share * share));
    return pen`${x + (share * wide) / 1.94} ${y + (round * wide * flat) / 2 + drop + (index % 2 ? 2.5 : -2)}`;
  });
  const skirt = `M${pen`${x - wide / 2} ${y}`}A${wide / 2} ${(wide * flat) / 2} 0 0 0 ${pen`${x + wide / 2} ${y}`}L${hem.join('L')}Z`;
  // Lines across the top are squeezed by the flattening, while those running down are simply too
  // long and are cut by the clip.
  const checks = times(
    12,
    (index) =>
      pen`M${x - wide / 2 + (index * wide) / 11} ${y - wide / 2}v${wide}M${x - wide / 2} ${y - (wide * flat) / 2 + (index * wide * flat) / 11}h${wide}`,
  );
  // These stripes use the same horizontal places as the checks, so the pattern continues over the
  // edge of the table.
  const bars = times(12, (index) => pen`M${x - wide / 2 + (index * wide) / 11} ${y}v${wide}`);
  // The foot comes first so that the skirt hides its upper end, and the top comes last to cover
  // the straight start of the skirt.
  return (
    softShadow(x + unit * 0.1, floor, wide * 1.1, wide * flat, 0.5) +
    solid(fill(pen`M${x - 4} ${y}h8v${floor - y - 4}l${unit * 0.26} 8h${-unit * 0.52 - 8}l${unit * 0.26} -8Z`, '#3d4654')) +
    solid(fill(skirt, darker(cloth, 0.1)) + clipped(skirt, line(bars, colour, wide / 22, 0.6))) +
    solid(fill(top, cloth) + clipped(top, line(checks, colour, wide / 22, 0.5)))
  );
}

/** A candle in a glass, the light of a table. */
export const candle = (x: number, y: number, size: number) =>
  solid(fill(pen`M${x - size * 0.22} ${y - size * 0.6}h${size * 0.44}l${-size * 0.06} ${size * 0.6}h${-size * 0.32}Z`, '#ffb870')) +
  fill(dab(x, y - size * 0.52, size * 0.5, 1.57, 0.36), '#fff6c8');

/** A round stool of bent wood, seen from above. */
export function stool(across: number, far: number): string {
  const unit = scaleAt(far);
  const [x, y] = spot(across, 0.46, far);
  const [, floor] = spot(across, 0, far);
  const [wide, flat, wood] = [unit * 0.46, flatness(far, 0.46), mix(palette.woodDark, palette.rubyDark, 0.2)];
  // The legs spread to one and a half times their offset at the floor. The third ends lower on the
  // page, which brings it nearer to the viewer.
  const legs = [-0.34, 0.34, 0.1].map(
    (side, index) => pen`M${x + side * wide} ${y}L${x + side * wide * 1.5} ${floor + (index === 2 ? wide * flat * 0.4 : 0)}`,
  );
  return (
    softShadow(x + 3, floor + 2, wide * 1.2, wide * flat, 0.45) +
    solid(line(legs.join(''), wood, 3.4)) +
    solid(fill(oval(x, y, wide, wide * flat), lighter(wood, 0.1))) +
    fill(oval(x, y - 1, wide * 0.74, wide * flat * 0.72), '#d9b67c')
  );
}

/** Squares of chalk for hopping, with a stone on the third. */
export function hopscotch(across: number, far: number): string {
  const tile = 0.62;
  const cells = [[0], [0], [-0.5, 0.5], [0], [-0.5, 0.5], [0]].flatMap((row, index) =>
    row.map((shift) => {
      // A single square is centred on across. The pair with shifts -0.5 and 0.5 meets there: with
      // across at 2 its squares start at 1.38 and 2.
      const [left, from] = [across + (shift - 0.5) * tile, far + index * tile];
      return shape([left, 0, from], [left + tile, 0, from], [left + tile, 0, from + tile], [left, 0, from + tile]);
    }),
  );
  return line(cells.join(''), '#fff6e3', 2.6, 0.5) + line(cells.join(''), '#f4b8c8', 1.2, 0.6);
}

/** Petals that the chestnut tree has dropped. */
export function petals(across: number, far: number, reach: number, count = 130): string {
  const chance = random(8);
  return fill(
    times(count, () => {
      // The square root spreads the petals evenly over the circle. A draw of 0.25 lands at half
      // the reach, and a quarter of the area lies within that; without the root they would crowd
      // in the middle.
      const [angle, away] = [chance.between(0, Math.PI * 2), Math.sqrt(chance.next()) * reach];
      const distance = far + Math.sin(angle) * away;
      return dab(...spot(across + Math.cos(angle) * away, 0, distance), scaleAt(distance) * 0.11, chance.between(0, 3), 0.4);
    }),
    '#ffe8e4',
    0.75,
  );
}

/** Small lights in glasses around the well: where they stand. */
const lightsAroundWell = Array.from({ length: 12 }, (_, index) => {
  // The turn of 0.2 keeps a light from standing exactly level with the well. It puts six behind
  // and six in front, which is how ringOfCandles splits them by distance.
  const angle = (index / 12) * Math.PI * 2 + 0.2;
  const far = wellAt[1] + Math.sin(angle) * 2.75;
  return { far, at: spot(wellAt[0] + Math.cos(angle) * 2.75, 0, far), size: scaleAt(far) * 0.4 };
});
/** Those behind the well are drawn before it, the others after it. */
export const ringOfCandles = (behind: boolean) =>
  lightsAroundWell
    .filter(({ far }) => far > wellAt[1] === behind)
    .map(({ at: [x, y], size }) => softShadow(x + 2, y, size, size * 0.4) + candle(x, y, size))
    .join('');
/**
 * Gives a wide, soft pool and a small, bright core for all twelve lights at once, without the
 * split into behind and in front.
 */
export const candleLight = () =>
  lightsAroundWell
    .map(
      ({ at: [x, y], size }) =>
        pool(x, y - size * 0.3, size * 3.6, '#ffc070', 0.6, 0.6) + pool(x, y - size * 0.3, size * 0.9, '#fff0c0', 0.8),
    )
    .join('');
