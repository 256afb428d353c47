import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { id } from '../../../kit/svg';

import { blob, dab, fill, line, oval, type Point, pen, placed, smooth, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { metal } from '../../lib/metal';
import { laid, upright } from '../../lib/perspective';
import { blend, blurred, solid, stops } from '../../lib/shading';
import { parlor } from './house';

/** The round table with what belongs to tea. */
export const table = { x: 214, z: 288, top: 76, size: 172 };

const linen = '#fff4e2';

/** Lace from above: rings of holes, leaves and loops round a middle. */
function crochet(x: number, y: number, size: number): string {
  const around = (count: number, reach: number, one: (left: number, top: number, angle: number) => string) =>
    times(count, (index) => {
      const angle = (index / count) * Math.PI * 2;
      return one(x + Math.cos(angle) * size * reach, y + Math.sin(angle) * size * reach, angle);
    });
  const holes = '#c9a183';
  return (
    fill(around(28, 0.47, (left, top) => oval(left, top, size * 0.1)) + oval(x, y, size * 0.96), linen) +
    fill(
      around(28, 0.47, (left, top) => oval(left, top, size * 0.04)),
      holes,
      0.8,
    ) +
    fill(
      around(36, 0.4, (left, top, angle) => dab(left, top, size * 0.06, angle, 0.4)),
      holes,
      0.75,
    ) +
    fill(
      around(
        16,
        0.29,
        (left, top, angle) => dab(left, top, size * 0.13, angle + 0.5, 0.28) + dab(left, top, size * 0.13, angle - 0.5, 0.28),
      ),
      holes,
      0.7,
    ) +
    line([0.44, 0.35, 0.21].map((reach) => oval(x, y, size * reach * 2)).join(''), '#e2c3a0', 1) +
    fill(
      around(10, 0.13, (left, top, angle) => dab(left, top, size * 0.1, angle, 0.36)),
      holes,
      0.7,
    )
  );
}

export function laidTable(): string {
  const { x, z, top, size } = table;
  const cloth = '#b83a4a';
  /** The front half of the round edge, so far below the top; below it hangs in waves. */
  const edge = (drop: number, wave: number) =>
    Array.from({ length: 49 }, (_, index) => {
      const angle = (index / 48) * Math.PI;
      const reach = (size / 2) * (1 + wave * (1.6 + Math.cos((index / 4) * Math.PI)));
      return parlor.at(x + Math.cos(angle) * reach, top - drop, z + Math.sin(angle) * reach);
    });
  const [upper, lower] = [edge(0, 0), edge(44, 0.02)];
  const through = (points: readonly Point[]) => points.map(([left, height]) => pen`${left} ${height}`).join('L');
  const skirt = `M${through(upper)}L${through(lower.toReversed())}Z`;
  /** A fold opens from one point of the upper edge to a stretch of the lower one. */
  const folds = (first: number, spread: number) =>
    times(11, (index) => {
      const at = first + index * 4;
      return `M${through([upper[at]!, ...lower.slice(at - spread, at + spread + 1)])}Z`;
    });
  const hem = `M${through(lower)}`;
  const leg =
    'M-7 -70C-16 -50 12 -46 6 -26C4 -14 20 -10 44 -2H30C14 -6 4 -6 0 -8C-4 -6 -14 -6 -30 -2H-44C-20 -10 -4 -14 -6 -26C-12 -46 -6 -60 7 -70Z';
  return (
    upright(parlor, [x, z], solid(blend(leg, '#a8703f', '#5e3826', 'right')), 130) +
    solid(
      blend(skirt, lighter(cloth, 0.12), darker(cloth, 0.35)) +
        fill(folds(4, 1), darker(cloth, 0.5), 0.42) +
        fill(folds(6, 1), lighter(cloth, 0.3), 0.2) +
        line(hem, linen, 7) +
        `<path d="${hem}" fill="none" stroke="${linen}" stroke-width="11" stroke-dasharray="0 8" stroke-linecap="round"/>` +
        `<path d="${hem}" fill="none" stroke="#c9a183" stroke-width="3.4" stroke-dasharray="0 8" stroke-linecap="round"/>`,
    ) +
    laid(fill(oval(x, z, size), lighter(cloth, 0.1)), parlor.level(top)) +
    laid(blurred(fill(oval(x + 3, z + 4, size * 0.86), darker(cloth, 0.6), 0.4), 2) + crochet(x, z, size * 0.86), parlor.level(top))
  );
}

/** Adele's plum cake on its plate, one slice short; its foot is the table under it. */
export function plumCake(x: number, y: number, width: number): string {
  const [dough, plum] = ['#e0a24e', '#6f2a58'];
  const chance = random(4);
  const top = -26;
  const gap = 'M0 -26L32 -15.700V10.300Q14 15 -9 13V-12.700Z';
  const fruit = times(26, (index) => {
    const angle = index * 2.4;
    const reach = Math.sqrt(index / 26);
    const [left, high] = [Math.cos(angle) * reach * 42, top + Math.sin(angle) * reach * 11];
    return left > -16 && left < 36 && high > top + Math.abs(left) * 0.3 - 1
      ? ''
      : placed(
          fill(dab(0, 0, 15, 0, 0.4), darker(plum, 0.3)) +
            fill(dab(0, -0.8, 13, 0, 0.36), plum) +
            fill(dab(-2, -1.8, 6, 0, 0.3), '#c46a94', 0.9),
          left,
          high,
          chance.between(-24, 24),
        );
  });
  const crumbs = times(40, () => oval(chance.between(-44, 44), top + chance.between(-11, 12), chance.between(1.5, 3.5)));
  return `<g transform="translate(${x} ${y}) scale(${width / 124})">${
    blurred(fill(oval(6, 6, 128, 32), '#2e1530', 0.45), 3) +
    solid(fill(oval(0, 0, 124, 34), '#f4f4fa')) +
    line(oval(0, 0, 114, 29), '#33589a', 2) +
    fill(
      times(18, (index) => oval(Math.cos((index / 18) * 6.28) * 52, Math.sin((index / 18) * 6.28) * 13, 4, 2.6)),
      '#33589a',
    ) +
    solid(blend('M-50 -26V-4C-50 8 -26 13 0 13C26 13 50 8 50 -4V-26Z', lighter(dough, 0.16), darker(dough, 0.24))) +
    solid(fill(oval(0, top, 100, 27), lighter(dough, 0.28))) +
    fill(crumbs, '#f9dfa6', 0.8) +
    fruit +
    fill(gap, '#f4f4fa') +
    fill('M0 0L32 10.300Q14 15 -9 13Z', '#d3d3e0') +
    blend('M0 -26L32 -15.700V10.300L0 0Z', '#ffe2a0', '#e0a658') +
    blend('M0 -26L-9 -12.700V13L0 0Z', '#c98a42', '#a86a34') +
    fill('M0 -25L32 -14.700V-10L0 -20.500ZM0 -25L-9 -11.700V-7L0 -20.500Z', plum, 0.85) +
    fill(
      times(15, (index) => oval(3 + ((index * 11) % 27), -14 + ((index * 11) % 27) * 0.32 + ((index * 5) % 15), 1.8, 1.4)),
      '#c98a42',
      0.6,
    ) +
    fill(
      times(16, () => oval(chance.between(-44, 0), top + chance.between(-10, 10), 2)),
      '#ffffff',
      0.85,
    )
  }</g>`;
}

/** A samovar of polished brass with its teapot on top; (x, y) is its foot. */
export function samovar(x: number, y: number, height: number): string {
  const brass = palette.gold;
  const body = 'M-17 -26C-34 -44 -30 -78 -19 -84H19C30 -78 34 -44 17 -26Z';
  const handles = [-1, 1].map((side) => pen`M${side * 27} -70C${side * 42} -74 ${side * 42} -50 ${side * 29} -52`).join('');
  return `<g transform="translate(${x} ${y}) scale(${height / 128})">${
    solid(metal('M-22 -8H22L26 0H-26Z', palette.goldDark) + metal('M-8 -26H8L14 -8H-14Z', brass, 'right')) +
    solid(line(handles, palette.goldDark, 5)) +
    solid(blend(body, lighter(brass, 0.5), darker(brass, 0.34), 'right')) +
    fill(dab(-15, -56, 44, 1.5, 0.12) + dab(-6, -56, 34, 1.55, 0.05), '#fffbe6', 0.85) +
    fill(dab(17, -54, 40, 1.62, 0.14), '#8a4a34', 0.4) +
    line('M-28 -62H28M-25 -40H25', darker(brass, 0.4), 1.4, 0.7) +
    solid(metal('M-4 -40H4V-30H-4ZM-2 -34H2V-22H-2ZM-9 -44H9V-40H-9Z', palette.goldDark)) +
    solid(metal('M-22 -90H22V-84H-22Z', palette.goldDark) + metal('M-10 -98H10V-90H-10Z', brass, 'right')) +
    solid(
      blend('M-15 -100C-20 -112 -10 -118 0 -118C10 -118 20 -112 15 -100Z', '#fdf6ec', '#d8c2b4', 'right') +
        line('M15 -108C24 -116 24 -104 30 -116M-15 -112C-27 -114 -26 -102 -15 -103', '#f2e6da', 3.6),
    ) +
    fill('M-3 -118Q0 -125 3 -118Z', palette.ruby) +
    fill(
      [0, 1.26, 2.51, 3.77, 5.03].map((angle) => dab(Math.cos(angle) * 4, -108 + Math.sin(angle) * 3.4, 6, angle, 0.5)).join(''),
      palette.ruby,
    )
  }</g>`;
}

/** Cups of the onion pattern on their saucers. */
export function onionCup(x: number, y: number, size: number): string {
  const blue = '#33589a';
  return `<g transform="translate(${x} ${y}) scale(${size / 40})">${
    blurred(fill(oval(3, 2, 44, 12), '#2e1530', 0.4), 2) +
    solid(fill(oval(0, 0, 42, 12), '#fbfbff')) +
    line(oval(0, 0, 36, 9), blue, 1) +
    line('M13 -15C24 -18 22 -5 10 -5', '#f2f2fa', 3) +
    solid(blend('M-14 -18H14C14 -6 8 0 0 0C-8 0 -14 -6 -14 -18Z', '#ffffff', '#cfcfe2', 'right')) +
    fill(oval(0, -18, 28, 7), '#8a4a26') +
    line(oval(0, -18, 28, 7), '#ffffff', 1.6) +
    fill(dab(-5, -9, 8, -0.6, 0.36) + dab(2, -8, 8, 0.6, 0.36) + oval(-1, -12, 3.4) + dab(8, -11, 6, 1.2, 0.3), blue)
  }</g>`;
}

/** A lamp of milk glass that can be pulled down over the table; (x, y) is the middle of its rim, "cord" leads up from it. */
export function pullLamp(x: number, y: number, width: number, cord: number): string {
  const half = width / 2;
  const key = id('glow');
  const bell = pen`M${-half} 0C${-half * 0.96} ${-width * 0.26} ${-half * 0.4} ${-width * 0.3} ${-half * 0.26} ${-width * 0.42}H${half * 0.26}C${half * 0.4} ${-width * 0.3} ${half * 0.96} ${-width * 0.26} ${half} 0Q0 ${width * 0.1} ${-half} 0Z`;
  const flutes = [-0.7, -0.36, 0, 0.36, 0.7]
    .map(
      (share) =>
        pen`M${share * half * 0.3} ${-width * 0.4}Q${share * half * 0.7} ${-width * 0.26} ${share * half} ${width * 0.04 * (1 - share * share)}`,
    )
    .join('');
  const beads = times(21, (index) => {
    const share = index / 10 - 1;
    const top = width * 0.05 * (1 - share * share);
    return oval(share * half * 0.97, top + 5, 4) + oval(share * half * 0.97, top + 10, 3);
  });
  return `<radialGradient id="${key}" cy="0.9" r="0.8">${stops([
    [0, '#fffdf0'],
    [0.5, '#ffe9b4'],
    [1, '#eab070'],
  ])}</radialGradient><g transform="translate(${x} ${y})">${
    line(pen`M0 ${-cord}V${-width * 0.5}`, '#5e3826', 2.4) +
    line(pen`M${half * 0.16} ${-width * 0.46}C${half * 0.5} ${-cord * 0.6} ${-half * 0.4} ${-cord * 0.7} 0 ${-cord}`, '#8a5a34', 1.4, 0.8) +
    solid(metal(pen`M${-half * 0.28} ${-width * 0.42}h${half * 0.56}l${-half * 0.12} ${-width * 0.1}h${-half * 0.32}Z`, palette.goldDark)) +
    fill(beads, mix(palette.ruby, palette.gold, 0.35)) +
    solid(fill(bell, `url(#${key})`)) +
    line(flutes, '#d99a5c', 1.3, 0.6) +
    line(pen`M${-half} 0Q0 ${width * 0.1} ${half} 0`, palette.ruby, 3) +
    fill(
      times(7, (index) => {
        const share = (index - 3) / 3.4;
        return oval(share * half * 0.86, -width * 0.07 + width * 0.04 * (1 - share * share), 5);
      }),
      palette.ruby,
      0.8,
    )
  }</g>`;
}

/** Geraniums in a pot, as they stand on every sill of the street. */
export function geranium(x: number, y: number, size: number, colour: string = palette.ruby): string {
  const chance = random(Math.round(x));
  const leaves = times(15, () =>
    fill(blob(chance.between(-16, 16), chance.between(-34, -18), 13, 11, chance, 0.16), chance.pick(['#3f7a4a', '#55945a', '#2f6440'])),
  );
  const heads = times(5, (index) => {
    const [left, top] = [-16 + index * 8, -42 - ((index * 7) % 12)];
    return (
      line(pen`M${left * 0.4} -24Q${left} -30 ${left} ${top}`, '#4f8a50', 1.4) +
      fill(
        times(9, (petal) => oval(left + Math.cos(petal * 2.4) * 4.6, top + Math.sin(petal * 2.4) * 3.8, 4.6)),
        index % 2 ? colour : lighter(colour, 0.2),
      )
    );
  });
  return `<g transform="translate(${x} ${y}) scale(${size / 50})">${
    solid(blend('M-11 -17H11L8 0H-8Z', '#d98a58', '#9c5236', 'right') + fill('M-13 -20H13V-15H-13Z', '#cf7c4c')) + solid(leaves) + heads
  }</g>`;
}

/** A chair of bent beech. */
export function bentChair(x: number, z: number, turned = false): string {
  const beech = '#7a4428';
  const back = 'M-19 -46C-20 -80 -16 -96 0 -98C16 -96 20 -80 19 -46M-11 -46C-13 -74 -9 -84 0 -86C9 -84 13 -74 11 -46';
  const legs = (spread: number) => pen`M${-spread} -44L${-spread - 3} 0M${spread} -44L${spread + 3} 0`;
  const round = smooth([
    [-22, -20],
    [22, -20],
    [22, 20],
    [-22, 20],
  ]);
  const seat =
    laid(solid(fill(placedPath(round, x, z, 1.12), beech)), parlor.level(45)) +
    laid(fill(placedPath(round, x, z, 0.94), '#e8bf86') + line(caning(x, z), '#a8703f', 0.8, 0.8), parlor.level(46));
  const behind = upright(parlor, [x, z - 18], solid(line(legs(17), darker(beech, 0.2), 4)));
  const before = upright(parlor, [x, z + 18], solid(line(legs(19), beech, 4.5) + line('M-20 -22Q0 -14 20 -22', beech, 2.6)), 50);
  const rest = upright(parlor, [x, turned ? z + 20 : z - 20], solid(line(back, beech, 5) + line(back, lighter(beech, 0.4), 1.4, 0.7)));
  return turned ? behind + before + seat + rest : behind + rest + before + seat;
}

const placedPath = (path: string, x: number, z: number, scale: number) =>
  path.replace(
    /(-?[\d.]+) (-?[\d.]+)/g,
    (_, across: string, along: string) => pen`${x + Number(across) * scale} ${z + Number(along) * scale}`,
  );

const caning = (x: number, z: number) => times(9, (index) => pen`M${x - 17 + index * 4.2} ${z - 16}v32M${x - 17} ${z - 16 + index * 4}h34`);
