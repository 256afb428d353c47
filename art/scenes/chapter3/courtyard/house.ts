import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { curtainedRoom, door, windowFrame } from '../../lib/house';
import { cast, pool } from '../../lib/light';
import { sky } from '../../lib/outdoor';
import { type Air, castle, gateTower, tynChurch } from '../../lib/prague';
import { roofRow, tiledRoof } from '../../lib/roofs';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';

/** What closes the yard: the low house with the passage to the street, and behind it the city by night. */
const glow = '#ffe0a0';
const night = '#5a64a8';

/** Lit windows and towers under the moon. */
export function nightCity({ x, y, width, height }: Area): string {
  const air = (far: number): Air => ({ air: night, far, glow });
  const chance = random(31);
  const at = (across: number, down: number) => [x + across * width, y + down * height] as const;
  const stars = times(70, () => oval(...at(chance.next(), chance.next() * 0.7), chance.between(0.8, 2.2)));
  return (
    sky({ x, y, width, height, colours: ['#34407e', '#5664a6', '#9a86b4'], clouds: 0 }) +
    fill(stars, '#fff6dc', 0.9) +
    castle({ x: x + width * 0.44, y: y + height * 0.1, width: width * 0.3, height: height * 0.66 }, air(0.4), 5) +
    roofRow({ x, y: y + height * 0.54, width, height: height * 0.14 }, air(0.5), 3) +
    tynChurch(...at(0.31, 0.76), height * 0.74, air(0.2)) +
    gateTower(...at(0.41, 0.78), height * 0.46, air(0.2)) +
    roofRow({ x, y: y + height * 0.64, width, height: height * 0.24 }, air(0.26), 9)
  );
}

/** The moon, large and near, as it is only over old roofs. */
export const moon = (x: number, y: number, size: number) =>
  blurred(fill(oval(x, y, size * 1.7), '#fff3cf', 0.35), 6) +
  blend(oval(x, y, size), '#fffbe8', '#f6dfae') +
  fill(
    oval(x - size * 0.18, y - size * 0.1, size * 0.24, size * 0.2) +
      oval(x + size * 0.16, y + size * 0.2, size * 0.3, size * 0.22) +
      oval(x + size * 0.2, y - size * 0.24, size * 0.14),
    '#e6cc9c',
    0.6,
  );

/** A painted sign over the gate, by which the house was known before it had a number. */
const houseSign = (x: number, y: number, size: number) =>
  solid(fill(oval(x, y, size * 1.3, size), palette.cream)) +
  line(oval(x, y, size * 1.12, size * 0.82), palette.goldDark, 1.8) +
  fill(
    times(3, (index) => {
      const left = x + (index - 1) * size * 0.3;
      return oval(left, y + size * 0.16, size * 0.2, size * 0.24) + oval(left, y - size * 0.06, size * 0.15, size * 0.2);
    }),
    '#a8582f',
  ) +
  line(
    times(3, (index) => pen`M${x + (index - 1) * size * 0.3} ${y + size * 0.1}v${-size * 0.42}`),
    palette.woodDark,
    2,
  );

/** The low house at the end of the yard; the area is that of its wall. */
export function backHouse({ x, y, width, height }: Area): string {
  const wall = '#e0b48c';
  const chance = random(14);
  const wear = times(60, () =>
    dab(x + chance.next() * width, y + chance.next() * height, chance.between(14, 50), chance.between(-0.2, 0.3), 0.24),
  );
  const gate = { x: x + width * 0.41, width: width * 0.17 };
  const [left, right, crown] = [gate.x, gate.x + gate.width, y + height * 0.16];
  const arch = (grow: number) =>
    pen`M${left - grow} ${y + height}V${crown + gate.width / 2}A${gate.width / 2 + grow} ${gate.width / 2 + grow} 0 0 1 ${right + grow} ${crown + gate.width / 2}V${y + height}Z`;
  const pane = (share: number) => {
    const area = { x: x + share * width, y: y + height * 0.22, width: 39, height: height * 0.44 };
    return windowFrame({ ...area, view: curtainedRoom({ ...area, cloth: '#f0b890', glow }), frame: 4, rows: 2 });
  };
  const leaf = (share: number, colour: string) => {
    const area = { x: x + share * width, y: y + height * 0.22, width: 36, height: height * 0.78 };
    return door({ ...area, colour, glass: fill(box(area), glow) });
  };
  return (
    blend(box({ x, y, width, height }), lighter(wall, 0.1), darker(wall, 0.12)) +
    clipped(box({ x, y, width, height }), blurred(fill(wear, lighter(wall, 0.5), 0.3), 3)) +
    fill(box({ x, y: y + height * 0.86, width, height: height * 0.14 }), mix(wall, palette.stoneDark, 0.6)) +
    shadeDown({ x, y, width, height: height * 0.3 }, 0.5) +
    pane(0.035) +
    leaf(0.15, '#5a7a5c') +
    pane(0.27) +
    pane(0.66) +
    leaf(0.79, '#8e4a3c') +
    pane(0.9) +
    // The passage to the street, with a lamp burning in its vault.
    solid(fill(arch(8), lighter(palette.stone, 0.2))) +
    clipped(
      arch(0),
      blend(arch(0), '#7a5a54', '#c99a72') +
        fill(
          pen`M${left + gate.width * 0.24} ${y + height}V${crown + gate.width * 0.62}A${gate.width * 0.26} ${gate.width * 0.26} 0 0 1 ${right - gate.width * 0.24} ${crown + gate.width * 0.62}V${y + height}Z`,
          '#39406e',
        ) +
        fill(pen`M${left + gate.width * 0.3} ${y + height * 0.82}h${gate.width * 0.4}v${height * 0.2}h${-gate.width * 0.4}Z`, '#7a74a0') +
        fill(oval(left + gate.width / 2, crown + gate.width * 0.2, 8), '#fff6cc'),
    ) +
    houseSign(left + gate.width / 2, y + height * 0.03, 26)
  );
}

/** What shines out of its windows and its gate, for the light of the scene. */
export function backGlow({ x, y, width, height }: Area): string {
  const panes = [0.035, 0.27, 0.66, 0.9].map((share) =>
    box({ x: x + share * width + 2, y: y + height * 0.24, width: 36, height: height * 0.4 }),
  );
  const doors = [0.15, 0.79].map((share) => box({ x: x + share * width + 6, y: y + height * 0.3, width: 24, height: height * 0.26 }));
  const all = [...panes, ...doors].join('');
  return cast(all, '#ffc060', 0.5, 8) + cast(all, '#ffe0a8', 0.9, 2) + pool(x + width * 0.495, y + height * 0.6, 70, '#ffd08a', 0.7);
}

/** Its roof, on which the cats of the quarter meet; the area reaches from the ridge to the gutter. */
export const backRoof = (area: Area) =>
  tiledRoof(area, { air: night, far: 0.04, glow }, random(5), '#b05a44') +
  line(pen`M${area.x} ${area.y + area.height}h${area.width}`, '#6d8f88', 5);
