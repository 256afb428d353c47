/*
 * Paints a city view as one clipped SVG string, layered from the sky forwards: castle, houses,
 * domes, houses, towers and a last row of houses. The three rows share one random generator, so
 * their calls must keep their order for a seed to give the same town. Vertical sizes are shares of
 * unit, measured up from the lower edge. Whether the hour has lamps, not its name, decides between
 * day and evening.
 */
import { mix } from '../../kit/colour';
import { type Random, random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, pen, times } from './brush';
import { darker, lighter } from './colour';
import { sky } from './outdoor';
import { type Air, castle as castleHill, gateTower, greenDome, tynChurch } from './prague';

/** Prague from a window: the castle on its hill, towers, and roofs behind roofs. */

interface Hour {
  /** The sky from its height down to the roofs. */
  sky: readonly string[];
  /** What the distance fades into. */
  air: string;
  wall: string;
  roof: string;
  /** The colour of lit windows, and how many of them are lit. */
  lamps?: readonly [colour: string, share: number];
}

/**
 * Satisfies checks each entry against Hour but keeps the exact keys and values, so callers can
 * still see which hours exist and that only dusk has lamps.
 */
export const hours = {
  honey: { sky: ['#9cc4d8', '#f4dcae', '#ffc877'], air: '#f6c98c', wall: '#f0d3a0', roof: '#cf6f45' },
  dusk: { sky: ['#27346e', '#4a5c9c', '#8d86b8'], air: '#6c74ac', wall: '#7c7ea8', roof: '#565690', lamps: ['#ffd27a', 0.45] },
} as const satisfies Record<string, Hour>;

/** A row of gabled town houses, their roofs towards the viewer. */
function houses({ x, y, width, height }: Area, { wall, roof, lamps }: Hour, air: number, haze: string, chance: Random): string {
  let drawing = '';
  // Starts left of the area so that the row does not begin with a neat wall at its edge. The step
  // is made at the end of the body, by the width of the house; the height must be above zero, or
  // that width would be zero and the loop would not end.
  for (let left = x - height * 0.3; left < x + width; ) {
    const [wide, tall] = [height * chance.between(0.7, 1.2), height * chance.between(0.7, 1.05)];
    const [front, tiles] = [
      mix(mix(wall, chance.pick(['#ffffff', '#d99a78', '#b9c4a0', wall]), 0.25), haze, air),
      mix(darker(roof, chance.between(0, 0.2)), haze, air),
    ];
    // The roof takes the upper 45 percent: with a bottom at 100 and tall 80, the ridge is at 20
    // and the eave at 56.
    const [eave, ridge] = [y + height - tall * 0.55, y + height - tall];
    const panes = times(6, (index) => {
      const pane = {
        x: left + wide * (0.16 + (index % 3) * 0.26),
        y: eave + tall * (0.1 + Math.floor(index / 3) * 0.24),
        width: wide * 0.13,
        height: tall * 0.14,
      };
      // By day the check stops before drawing a random number, so the same seed gives different
      // houses by day and in the evening.
      return fill(box(pane), lamps && chance.chance(lamps[1]) ? lamps[0] : darker(front, 0.42));
    });
    const rows = times(5, (row) => pen`M${left + wide * 0.02} ${ridge + ((eave - ridge) * (row + 1)) / 6}h${wide * 0.96}`);
    // The extra 0.5 of width closes the hairline gap to the next house.
    drawing +=
      fill(box({ x: left, y: eave, width: wide + 0.5, height: y + height - eave + 4 }), front) +
      panes +
      fill(pen`M${left - wide * 0.04} ${eave}L${left + wide * 0.1} ${ridge}h${wide * 0.8}L${left + wide * 1.04} ${eave}Z`, tiles) +
      line(rows, darker(tiles, 0.3), height * 0.012, 0.6) +
      line(pen`M${left + wide * 0.1} ${ridge}h${wide * 0.8}`, lighter(tiles, 0.4), height * 0.025, 0.8) +
      fill(
        box({ x: left + wide * chance.between(0.2, 0.7), y: ridge - tall * 0.12, width: wide * 0.09, height: tall * 0.2 }),
        darker(front, 0.25),
      ) +
      (chance.chance(0.6)
        ? fill(
            pen`M${left + wide * 0.4} ${eave - tall * 0.06}v${-tall * 0.12}l${wide * 0.09} ${-tall * 0.08}l${wide * 0.09} ${tall * 0.08}v${tall * 0.12}Z`,
            lighter(front, 0.1),
          ) +
          fill(
            box({ x: left + wide * 0.45, y: eave - tall * 0.17, width: wide * 0.08, height: tall * 0.1 }),
            lamps ? lamps[0] : darker(front, 0.5),
          )
        : '');
    left += wide;
  }
  return drawing;
}

/** The view over the roofs; "castle" and "towers" say where they stand, as shares of the width. */
export function oldTown({
  x,
  y,
  width,
  height,
  hour,
  castle = 0.3,
  towers = [0.72],
  domes = [0.5],
  unit = height,
  seed = 1,
}: Area & { hour: Hour; castle?: number; towers?: readonly number[]; domes?: readonly number[]; unit?: number; seed?: number }): string {
  const chance = random(seed);
  const foot = y + height;
  // In the evening everything is hazier, but the order of depth stays: 0.42 becomes 0.66 and 0.14
  // becomes 0.52.
  const through = (far: number): Air => ({
    air: hour.lamps ? mix(hour.air, '#3c4274', 0.4) : hour.air,
    far: hour.lamps ? 0.45 + far * 0.5 : far,
    glow: hour.lamps?.[0],
  });
  const row = (up: number, tall: number, air: number) =>
    houses({ x, y: foot - up * unit, width, height: tall * unit }, hour, air, hour.air, chance);
  // The first tower is the church and any further ones are gate towers, so the order of the list
  // matters.
  return clipped(
    box({ x, y, width, height }),
    sky({ x, y, width, height, colours: hour.sky, clouds: hour.lamps ? 0 : 3, seed }) +
      castleHill(
        { x: x + castle * width - unit * 0.46, y: foot - unit * 0.82, width: unit * 0.92, height: unit * 0.48 },
        through(0.42),
        seed,
      ) +
      row(0.48, 0.16, 0.5) +
      domes.map((share) => greenDome(x + share * width, foot - unit * 0.28, unit * 0.17, through(0.3))).join('') +
      row(0.36, 0.2, 0.3) +
      towers
        .map((share, index) => (index ? gateTower : tynChurch)(x + share * width, foot - unit * 0.12, unit * 0.5, through(0.14)))
        .join('') +
      row(0.24, 0.27, 0.08),
  );
}
