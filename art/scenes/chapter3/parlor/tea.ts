/*
 * Draws the things of a tea table as strings of SVG: a cut cake, a samovar and a filled cup. Each
 * is drawn round its own foot at (0, 0), with height counted in negative y, and a group transform
 * then moves and scales it to the caller's place. Pieces are joined from back to front, so their
 * order decides what covers what. The cake alone draws on chance, from a generator started with a
 * fixed number.
 */
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { metal } from '../../lib/metal';
import { blend, blurred, solid } from '../../lib/shading';

/** Adele's plum cake on its plate, one slice short; its foot is the table under it. */
export function plumCake(x: number, y: number, width: number): string {
  const [dough, plum] = ['#e0a24e', '#6f2a58'];
  // One generator turns the fruit first, then strews the crumbs, then the white specks. A draw
  // added or dropped early on changes whatever is drawn after it.
  const chance = random(4);
  const top = -26;
  // The outline of the missing slice, from the middle of the top down to the plate.
  const gap = 'M0 -26L32 -15.700V10.300Q14 15 -9 13V-12.700Z';
  const fruit = times(26, (index) => {
    // Steps of 2.4 radians, close to the golden angle, keep the plums from lining up in spokes.
    const angle = index * 2.4;
    // The square root spreads the plums evenly over the area; a plain index / 26 would crowd them
    // in the middle.
    const reach = Math.sqrt(index / 26);
    const [left, high] = [Math.cos(angle) * reach * 42, top + Math.sin(angle) * reach * 11];
    // Plums over the missing slice are left out and take no draw. Index 1 lies at about (-6.1,
    // -24.5), below the limit of -25.2 there, so it is dropped; index 2, at about (1, -29), stays.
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
  // The gap is painted over crumbs and fruit in the plate's own colour, and only then come the
  // shaded floor and the two cut faces inside it. The specks on the cut use remainders instead of
  // chance: index 3 gives 33 % 27 = 6, so x is 9.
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
  // Side is -1 or 1 and mirrors every x, so both handles share one curve.
  const handles = [-1, 1].map((side) => pen`M${side * 27} -70C${side * 42} -74 ${side * 42} -50 ${side * 29} -52`).join('');
  // The handles come before the body, which covers their roots. The lid's knob ends near -122, a
  // little short of the 128 units that make up the height.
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
  // The handle goes under the cup, and the white rim is stroked over the edge of the tea.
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
