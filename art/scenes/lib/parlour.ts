/*
 * Builds a marble bust, a fringed lamp and a framed paper profile as strings of SVG markup. Each
 * function joins its pieces from back to front, since later markup covers earlier. The bust and
 * the profile are drawn in fixed coordinates and fitted by the scale of a group, while the lamp
 * works out its points from its arguments, so its stroke widths stay the same at any height.
 */
import { palette } from '../../kit/palette';
import { clipped, id } from '../../kit/svg';
import { fill, line, oval, pen, smooth, times } from './brush';
import { darker, lighter } from './colour';
import { blend, solid, stops, wallShadow } from './shading';

/** A marble head on its foot, as composers get one; y is its foot. */
export function bust(x: number, y: number, height: number, colour = '#e9e2d4'): string {
  // The shapes below stand on y = 0 and rise to negative y, so the group's origin is the foot; a
  // height of 50 halves them.
  const scale = height / 100;
  const curls = [
    [-17, -80, 15],
    [-20, -68, 14],
    [-18, -56, 12],
    [-8, -90, 16],
    [6, -92, 15],
    [16, -84, 14],
    [20, -72, 13],
    [19, -60, 12],
  ] as const;
  // The chin reaches down to -42 and the neck starts at -48, so the head, painted after the chest,
  // covers the joint.
  const head = smooth([
    [-14, -82],
    [2, -90],
    [15, -80],
    [15, -62],
    [10, -48],
    [0, -42],
    [-10, -48],
    [-14, -62],
  ]);
  const chest = 'M-8 -48H9L11 -36Q32 -32 33 -12H-33Q-32 -32 -10 -36Z';
  return `<g transform="translate(${x} ${y}) scale(${scale})">${
    solid(blend('M-14 -12H14L20 0H-20Z', lighter(colour, 0.1), darker(colour, 0.3), 'right')) +
    solid(blend(chest, lighter(colour, 0.3), darker(colour, 0.26), 'right')) +
    solid(fill(curls.map(([left, top, size]) => oval(left, top, size)).join(''), darker(colour, 0.12))) +
    solid(blend(head, lighter(colour, 0.35), darker(colour, 0.22), 'right')) +
    line('M-9 -68q4 -3 7 0M4 -68q4 -3 7 0M1 -66l-3 10h5M-5 -51q5 2 10 -0.500', darker(colour, 0.5), 1.7)
  }</g>`;
}

/** A tall lamp whose silk shade has a fringe; y is its foot. The shade glows from within. */
export function fringedLamp({
  x,
  y,
  height,
  width = height * 0.3,
  shade = '#f6b04e',
}: {
  x: number;
  y: number;
  height: number;
  width?: number;
  shade?: string;
}): string {
  // The shade takes the upper three tenths: with y = 200 and height = 100 it runs from 100 down to
  // 130.
  const [top, hem] = [y - height, y - height * 0.7];
  const key = id('g');
  // The centre lies four fifths down the bell's own box, so the light is strongest near the hem.
  // The bell refers to this gradient by `key`, so both must go into the same drawing.
  const glow = `<radialGradient id="${key}" cy="0.8" r="0.7">${stops([
    [0, '#fff8d2'],
    [0.55, lighter(shade, 0.25)],
    [1, darker(shade, 0.12)],
  ])}</radialGradient>`;
  const half = width / 2;
  const bell = pen`M${x - half * 0.3} ${top}H${x + half * 0.3}C${x + half * 0.5} ${top + (hem - top) * 0.5} ${x + half * 0.9} ${top + (hem - top) * 0.55} ${x + half} ${hem}Q${x} ${hem + 9} ${x - half} ${hem}C${x - half * 0.9} ${top + (hem - top) * 0.55} ${x - half * 0.5} ${top + (hem - top) * 0.5} ${x - half * 0.3} ${top}Z`;
  const seams = [-0.62, -0.22, 0.22, 0.62]
    .map(
      (share) => pen`M${x + half * share * 0.4} ${top}Q${x + half * share * 0.6} ${top + (hem - top) * 0.6} ${x + half * share} ${hem + 4}`,
    )
    .join('');
  // A width of 30 gives 9 threads, each in the middle of its share. The sine lowers the middle
  // ones by up to 5, close to the 4.5 that the hem sags there.
  const fringe = times(Math.round(width / 3.4), (index) => {
    const share = (index + 0.5) / Math.round(width / 3.4);
    return pen`M${x - half + share * width} ${hem + Math.sin(share * Math.PI) * 5}v${9}`;
  });
  // The fringe comes before the bell, which hides the tops of the threads.
  return (
    glow +
    solid(
      line(pen`M${x} ${hem}V${y - 8}`, palette.goldDark, 5) +
        fill(oval(x, hem + (y - hem) * 0.42, 12, 20) + oval(x, y - 5, half * 0.85, 13), palette.goldDark),
    ) +
    line(fringe, darker(shade, 0.2), 2) +
    solid(fill(bell, `url(#${key})`) + line(seams, darker(shade, 0.25), 1.3, 0.7)) +
    solid(fill(oval(x, top - 3, 9), palette.gold))
  );
}

/** A profile cut from black paper in an oval frame, as grandmothers collected them; "turned" looks to the right. */
export function silhouette(x: number, y: number, height: number, turned = false, bun = false): string {
  const wide = height * 0.78;
  // The face looks left, its nose at x = -19. `turned` makes the horizontal scale negative, which
  // mirrors it about the centre of the frame.
  const head =
    'M-12 42C-10 32 -4 27 -6 20C-12 21 -17 20 -17 15L-16 11L-18 8L-16 5L-19 2C-17 -2 -16 -4 -17 -8C-18 -26 -4 -34 8 -32C24 -29 27 -10 18 4C14 10 13 16 14 22C17 30 26 34 30 42Z';
  const frame = oval(x, y, wide, height);
  const scale = height / 116;
  const inside = oval(x, y, wide * 0.8, height * 0.82);
  return (
    wallShadow(frame) +
    solid(fill(frame, palette.goldDark)) +
    line(oval(x, y, wide * 0.92, height * 0.93), lighter(palette.goldDark, 0.5), 1.4, 0.9) +
    clipped(
      inside,
      fill(inside, palette.paper) +
        `<g transform="translate(${x} ${y}) scale(${turned ? -scale : scale} ${scale})">${fill(head, '#33263c')}${fill(bun ? oval(17, -26, 19) : 'M10 4q16 6 14 22q-8 0 -12 -6Z', '#33263c')}</g>`,
    ) +
    line(inside, darker(palette.goldDark, 0.5), 1.6)
  );
}
