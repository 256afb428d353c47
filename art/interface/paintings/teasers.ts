import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { blob, box, dab, fill, line, oval, pen, times } from '../../scenes/lib/brush';
import { darker, lighter } from '../../scenes/lib/colour';
import { curtainedRoom, door, windowFrame } from '../../scenes/lib/house';
import { cast } from '../../scenes/lib/light';
import { bricks, siding } from '../../scenes/lib/materials';
import { skyline } from '../../scenes/lib/office';
import { sky } from '../../scenes/lib/outdoor';
import { foliage, greens } from '../../scenes/lib/plants';
import { blend, blurred, solid } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import type { Painting } from './painting';

/** Where the story goes on: one painting for each chapter that follows. */

const size = { x: 0, y: 0, width: 1024, height: 576 };
const lamplight = '#ffd768';

const lampPost = (x: number, foot: number, height: number) =>
  solid(
    fill(pen`M${x - 2.5} ${foot}v${-height}h5v${height}Z`, palette.tealDark) +
      fill(pen`M${x - 11} ${foot - height}h22l-5 -26h-12Z`, lamplight),
  ) + blurred(fill(oval(x, foot - height - 12, 46), lamplight, 0.5));

function street(): string {
  const stone = mix(palette.paperEdge, palette.stone, 0.4);
  const wall = { x: 232, y: 60, width: 560, height: 400 };
  const window = (column: number, row: number) => {
    const at = { x: 262 + column * 84, y: 88 + row * 88, width: 50, height: 62 };
    const isLit = (column * 5 + row * 3) % 4 !== 0;
    const view = isLit
      ? fill(box(at), lamplight) + curtainedRoom({ ...at, height: 20, cloth: palette.cream, glow: lamplight })
      : fill(box(at), mix(palette.night, palette.water, 0.35));
    return windowFrame({ ...at, view, frame: 5, rows: 2 });
  };
  const scenery =
    sky({ ...size, height: 420, colours: ['#2f2b5c', '#6d5590', '#d98a86'], clouds: 5, seed: 12 }) +
    skyline({ x: 0, y: 150, width: 1024, height: 310, seed: 5, colour: '#4d4478' }) +
    solid(bricks({ ...wall, colour: mix(palette.ruby, palette.wood, 0.55), seed: 3 })) +
    solid(siding({ x: 218, y: 40, width: 588, height: 30, colour: stone, step: 10 })) +
    [232, 492, 768].map((x) => solid(siding({ x, y: 66, width: 24, height: 394, colour: stone, step: 28 }))).join('') +
    [0, 1, 2].flatMap((row) => [0, 1, 2, 3, 4, 5].map((column) => window(column, row))).join('') +
    [0, 1, 4, 5].map((column) => window(column, 3)).join('') +
    solid(fill('M430 368L512 318L594 368Z', stone)) +
    solid(siding({ x: 436, y: 366, width: 152, height: 16, colour: stone, step: 8 })) +
    door({
      x: 470,
      y: 384,
      width: 38,
      height: 76,
      colour: palette.tealDark,
      glass: fill(box({ x: 460, y: 380, width: 100, height: 60 }), lamplight),
    }) +
    door({
      x: 516,
      y: 384,
      width: 38,
      height: 76,
      colour: palette.tealDark,
      glass: fill(box({ x: 460, y: 380, width: 100, height: 60 }), lamplight),
    }) +
    blend('M0 458H1024V576H0Z', '#6b5a80', '#3a3058') +
    fill('M0 458H1024v10H0Z', stone) +
    fill(
      times(60, (at) => dab((at * 173) % 1024, 480 + ((at * 37) % 90), 60, 0, 0.04)),
      lamplight,
      0.35,
    ) +
    foliage({ x: 60, y: 300, width: 150, height: 130, clumps: 16, tones: greens.dusk, seed: 3 }) +
    foliage({ x: 826, y: 310, width: 150, height: 120, clumps: 16, tones: greens.dusk, seed: 4 }) +
    [180, 400, 626, 850].map((x) => lampPost(x, 470, 120)).join('');
  const light =
    fill(box(size), '#757088') +
    shine(size, 512, 400, 340, '#ffca78', 0.7) +
    cast('M0 520H1024V576H0Z', '#2c1c48', 0.6, 20) +
    shine(size, 0, 0, 420, '#2c1c48', 0.6) +
    shine(size, 1024, 0, 420, '#2c1c48', 0.6);
  return lit(size, scenery, light);
}

/** A tower with a steep roof and a golden tip. */
function tower(x: number, foot: number, width: number, height: number, colour: string): string {
  const top = foot - height;
  const half = width / 2;
  const lights = [0.25, 0.45, 0.65].map((share) => pen`M${x - 4} ${top + height * share}a4 4 0 0 1 8 0v9h-8Z`).join('');
  return (
    solid(
      blend(pen`M${x - half} ${foot}V${top}H${x + half}V${foot}Z`, lighter(colour, 0.2), darker(colour, 0.25), 'right') +
        fill(
          pen`M${x - half - 5} ${top + 2}L${x - half * 0.5} ${top - width * 0.75}L${x} ${top - width * 1.9}L${x + half * 0.5} ${top - width * 0.75}L${x + half + 5} ${top + 2}Z`,
          darker(mix(colour, palette.tealDark, 0.6), 0.2),
        ),
    ) +
    fill(oval(x, top - width * 1.92, 6), palette.gold) +
    fill(lights, lamplight)
  );
}

function riverCity(): string {
  const chance = random(7);
  const shore = 330;
  const stone = '#8a6f8c';
  const arches = Array.from({ length: 7 }, (_, at) => pen`M${84 + at * 134} ${shore + 40}v-14a46 40 0 0 1 92 0v14Z`).join('');
  const roofs = times(26, (at) => {
    const [x, wide, tall] = [at * 41 - 10, chance.between(34, 56), chance.between(26, 74)];
    const y = 262 - tall;
    return (
      fill(box({ x, y, width: wide, height: shore - y }), mix('#a9829a', '#d9a08e', chance.next())) +
      fill(pen`M${x - 3} ${y}L${x + wide / 2} ${y - 24}L${x + wide + 3} ${y}Z`, mix(palette.ruby, '#6a4a70', 0.5)) +
      (chance.chance(0.7) ? fill(pen`M${x + wide * 0.3} ${y + 14}h6v9h-6ZM${x + wide * 0.62} ${y + 14}h6v9h-6Z`, lamplight) : '')
    );
  });
  const water = { x: 0, y: shore, width: 1024, height: 130 };
  const scenery =
    sky({ ...size, height: 340, colours: ['#2b2a5e', '#7a5a94', '#f0a088'], clouds: 4, seed: 9 }) +
    fill(oval(800, 92, 66), '#fff3cf') +
    blurred(fill(oval(800, 92, 130), '#fff3cf', 0.35), 6) +
    fill(blob(512, 300, 900, 150, random(3), 0.08), '#8f6f98') +
    tower(512, 250, 40, 120, '#b58a9c') +
    tower(566, 250, 30, 84, '#a97f98') +
    tower(456, 250, 30, 90, '#a97f98') +
    roofs +
    tower(236, 322, 38, 150, stone) +
    tower(884, 322, 42, 170, stone) +
    blend(box(water), '#c98f98', '#3d3566') +
    fill(
      times(160, () => dab(chance.between(0, 1024), shore + chance.next() * 120, chance.between(10, 40), 0, 0.05)),
      '#ffd9a0',
      0.5,
    ) +
    solid(
      clipped(
        pen`M0 ${shore - 40}H1024V${shore + 40}H0Z`,
        `<path fill-rule="evenodd" d="${pen`M0 ${shore - 26}H1024V${shore + 40}H0Z`}${arches}" fill="${stone}"/>`,
      ),
    ) +
    line(pen`M0 ${shore - 27}H1024`, lighter(stone, 0.3), 5) +
    times(8, (at) => lampPost(60 + at * 134, shore - 26, 26));
  const carriage = (x: number) =>
    solid(
      fill(box({ x, y: 440, width: 330, height: 104 }), mix(palette.tealDark, palette.night, 0.25)) +
        fill(box({ x, y: 500, width: 330, height: 10 }), palette.goldDark) +
        fill(box({ x: x - 2, y: 432, width: 334, height: 14 }), mix(palette.night, palette.woodDark, 0.4)),
    ) +
    fill(
      times(5, (at) => pen`M${x + 18 + at * 62} 458h46v32h-46Z`),
      lamplight,
    );
  const train = fill('M0 540H1024V576H0Z', '#2d2546') + carriage(12) + carriage(350) + carriage(688);
  const light =
    fill(box(size), '#7c7488') +
    shine(size, 800, 92, 420, '#ffe0b0', 0.5) +
    shine(size, 0, 576, 460, '#2c1c48', 0.6) +
    shine(size, 1024, 576, 460, '#2c1c48', 0.6);
  return lit(size, scenery + train, light);
}

/** The senator's office building on a rainy evening. */
export const officeBuilding: Painting = { width: size.width, height: size.height, draw: street };

/** An old city on a river, seen from the night train. */
export const oldCity: Painting = { width: size.width, height: size.height, draw: riverCity };
