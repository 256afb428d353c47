import { mix } from '../../kit/colour';
import { area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, box, dab, fill, line, oval, pen, times } from './brush';
import { darker, lighter } from './colour';
import { blurred, solid } from './shading';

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

export const hours = {
  honey: { sky: ['#9cc4d8', '#f4dcae', '#ffc877'], air: '#f6c98c', wall: '#f0d3a0', roof: '#cf6f45' },
  dusk: { sky: ['#27346e', '#4a5c9c', '#8d86b8'], air: '#6c74ac', wall: '#7c7ea8', roof: '#565690', lamps: ['#ffd27a', 0.45] },
} as const satisfies Record<string, Hour>;

/** A pointed tower with four little ones round its tip, as the old town has them; x is its middle. */
function gothicTower(x: number, foot: number, width: number, height: number, stone: string, slate: string): string {
  const top = foot - height;
  const spire = (middle: number, from: number, wide: number, tall: number) =>
    fill(pen`M${middle - wide / 2} ${from}L${middle} ${from - tall}L${middle + wide / 2} ${from}Z`, slate) +
    line(pen`M${middle - wide * 0.2} ${from - 1}L${middle} ${from - tall}`, lighter(slate, 0.35), width * 0.04, 0.8) +
    fill(oval(middle, from - tall, width * 0.07), palette.gold);
  return (
    fill(box({ x: x - width / 2, y: top, width, height }), stone) +
    fill(box({ x: x + width * 0.12, y: top, width: width * 0.38, height }), darker(stone, 0.18)) +
    fill(
      times(
        3,
        (index) =>
          pen`M${x - width * 0.3 + index * width * 0.22} ${top + width * 0.8}v${-width * 0.3}q${width * 0.07} ${-width * 0.16} ${width * 0.14} 0v${width * 0.3}Z`,
      ),
      darker(stone, 0.5),
    ) +
    line(pen`M${x - width * 0.54} ${top + width * 0.2}h${width * 1.08}`, lighter(stone, 0.3), width * 0.06) +
    spire(x, top, width * 0.9, width * 2.1) +
    [-0.42, -0.2, 0.2, 0.42].map((share) => spire(x + share * width, top + width * 0.06, width * 0.22, width * 0.95)).join('')
  );
}

/** A green copper dome with its lantern. */
function dome(x: number, foot: number, width: number, height: number, stone: string, copper: string): string {
  const drum = foot - height * 0.45;
  const shell = pen`M${x - width / 2} ${drum}C${x - width * 0.52} ${drum - width * 0.6} ${x - width * 0.14} ${drum - width * 0.62} ${x} ${drum - width * 0.76}C${x + width * 0.14} ${drum - width * 0.62} ${x + width * 0.52} ${drum - width * 0.6} ${x + width / 2} ${drum}Z`;
  const lantern = drum - width * 0.7;
  return (
    fill(box({ x: x - width * 0.46, y: drum, width: width * 0.92, height: foot - drum }), stone) +
    fill(
      times(5, (index) =>
        box({ x: x - width * 0.38 + index * width * 0.17, y: drum + width * 0.1, width: width * 0.07, height: width * 0.26 }),
      ),
      darker(stone, 0.45),
    ) +
    fill(shell, copper) +
    line(
      [-0.3, -0.1, 0.12, 0.32]
        .map(
          (share) =>
            pen`M${x + share * width} ${drum}Q${x + share * width * 1.1} ${drum - width * 0.5} ${x + share * width * 0.1} ${drum - width * 0.74}`,
        )
        .join(''),
      lighter(copper, 0.4),
      width * 0.025,
      0.7,
    ) +
    fill(box({ x: x - width * 0.08, y: lantern - width * 0.2, width: width * 0.16, height: width * 0.22 }), stone) +
    fill(
      pen`M${x - width * 0.11} ${lantern - width * 0.18}Q${x} ${lantern - width * 0.36} ${x} ${lantern - width * 0.5}Q${x} ${lantern - width * 0.36} ${x + width * 0.11} ${lantern - width * 0.18}Z`,
      copper,
    )
  );
}

/** A row of gabled town houses, their roofs towards the viewer. */
function houses({ x, y, width, height }: Area, { wall, roof, lamps }: Hour, air: number, haze: string, chance: Random): string {
  let drawing = '';
  for (let left = x - height * 0.3; left < x + width; ) {
    const [wide, tall] = [height * chance.between(0.7, 1.2), height * chance.between(0.7, 1.05)];
    const [front, tiles] = [
      mix(mix(wall, chance.pick(['#ffffff', '#d99a78', '#b9c4a0', wall]), 0.25), haze, air),
      mix(darker(roof, chance.between(0, 0.2)), haze, air),
    ];
    const [eave, ridge] = [y + height - tall * 0.55, y + height - tall];
    const panes = times(6, (index) => {
      const pane = {
        x: left + wide * (0.16 + (index % 3) * 0.26),
        y: eave + tall * (0.1 + Math.floor(index / 3) * 0.24),
        width: wide * 0.13,
        height: tall * 0.14,
      };
      return fill(box(pane), lamps && chance.chance(lamps[1]) ? lamps[0] : darker(front, 0.42));
    });
    const rows = times(5, (row) => pen`M${left + wide * 0.02} ${ridge + ((eave - ridge) * (row + 1)) / 6}h${wide * 0.96}`);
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
  const faded = (colour: string, air: number) => mix(colour, hour.air, air);
  const clouds = times(7, () =>
    blob(
      x + chance.between(0, 1) * width,
      y + chance.between(0.04, 0.36) * height,
      unit * chance.between(0.2, 0.5),
      unit * chance.between(0.03, 0.07),
      chance,
      0.25,
    ),
  );
  const [hill, hillTop] = [x + castle * width, foot - unit * 0.52];
  const keep = faded(hour.wall, 0.5);
  const minster = [-0.06, 0.02]
    .map((share) =>
      gothicTower(
        hill + share * unit,
        hillTop - unit * 0.05,
        unit * 0.045,
        unit * 0.12,
        faded(darker(hour.wall, 0.25), 0.4),
        faded('#4f5a68', 0.4),
      ),
    )
    .join('');
  const palaceWindows = times(22, (index) =>
    box({ x: hill - unit * 0.31 + index * unit * 0.03, y: hillTop - unit * 0.03, width: unit * 0.012, height: unit * 0.022 }),
  );
  return clipped(
    box({ x, y, width, height }),
    area(box({ x, y, width, height }), down(...hour.sky)) +
      blurred(fill(clouds, lighter(hour.sky[2]!, 0.5), 0.75), 3) +
      fill(blob(hill, foot - unit * 0.3, unit * 1.5, unit * 0.5, random(seed + 1), 0.06), faded('#7f9a62', 0.55)) +
      fill(
        times(90, () =>
          dab(
            hill + chance.between(-0.6, 0.6) * unit,
            foot - unit * chance.between(0.34, 0.5),
            unit * chance.between(0.03, 0.06),
            chance.between(-0.4, 0.4),
            0.5,
          ),
        ),
        faded('#5d7f55', 0.45),
        0.7,
      ) +
      minster +
      fill(box({ x: hill - unit * 0.34, y: hillTop - unit * 0.055, width: unit * 0.7, height: unit * 0.085 }), keep) +
      fill(palaceWindows, hour.lamps ? hour.lamps[0] : darker(keep, 0.35), 0.8) +
      fill(
        pen`M${hill - unit * 0.35} ${hillTop - unit * 0.052}l${unit * 0.02} ${-unit * 0.03}h${unit * 0.68}l${unit * 0.02} ${unit * 0.03}Z`,
        faded(hour.roof, 0.45),
      ) +
      houses({ x, y: foot - unit * 0.48, width, height: unit * 0.16 }, hour, 0.5, hour.air, chance) +
      domes
        .map((share) => dome(x + share * width, foot - unit * 0.22, unit * 0.2, unit * 0.34, faded(hour.wall, 0.3), faded('#6fa58c', 0.25)))
        .join('') +
      houses({ x, y: foot - unit * 0.36, width, height: unit * 0.2 }, hour, 0.3, hour.air, chance) +
      solid(
        towers
          .map((share) =>
            gothicTower(
              x + share * width,
              foot - unit * 0.1,
              unit * 0.085,
              unit * 0.36,
              faded(darker(hour.wall, 0.22), 0.15),
              faded('#46505e', 0.15),
            ),
          )
          .join(''),
      ) +
      houses({ x, y: foot - unit * 0.24, width, height: unit * 0.27 }, hour, 0.08, hour.air, chance),
  );
}
