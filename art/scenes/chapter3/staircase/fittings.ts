/*
 * Draws the fittings of a stairwell as strings of SVG. Flat things such as signs, the notice board
 * and the hooks take an area or a corner in the picture and measure from it. The lantern and the
 * newel are drawn in units of their own, then set by `at` and `scale`, which give the point and
 * the size for a place in the room; the light on the floor sends each corner through `at`. Chance
 * comes from generators with fixed numbers.
 */
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, scaled, times, wobblyBox } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';
import { iron } from './stairs';
import { at, flight, type Place, scale } from './view';

/** What hangs on the walls of a stairwell, and the lamps that are lit when noon is over. */

/** A plate of enamel, as every house in Prague wears two: red for its number in the quarter, blue for that in the street. */
export const enamel = (x: number, y: number, width: number, height: number, colour: string, big: string, small = '') =>
  solid(fill(pen`M${x + 4} ${y}h${width - 8}q4 0 4 4v${height - 8}q0 4 -4 4h${8 - width}q-4 0 -4 -4v${8 - height}q0 -4 4 -4Z`, colour)) +
  line(box({ x: x + 3.5, y: y + 3.5, width: width - 7, height: height - 7 }), '#ffffff', 1.6) +
  lettering(big, {
    x: x + width / 2,
    y: y + height * (small ? 0.62 : 0.53),
    size: height * (small ? 0.48 : 0.66),
    colour: '#ffffff',
    maxWidth: width - 14,
  }) +
  lettering(small, { x: x + width / 2, y: y + height * 0.25, size: height * 0.2, colour: '#ffffff', maxWidth: width - 14 });

/** Notices, bills of the opera and a timetable on a board of cork. */
export function noticeBoard({ x, y, width, height }: Area): string {
  // Grain, writing and the edges of the sheets share this generator. A sheet's writing is an
  // argument, so it takes its draws before the paper round it does.
  const chance = random(21);
  const cork = '#c99a62';
  const grain = times(160, () => oval(x + chance.between(4, width - 4), y + chance.between(4, height - 4), chance.between(1, 3)));
  // Left and top count from the board's corner, but `inside` must already be in the picture's
  // coordinates and is not clipped to the paper. The pin comes last, on top of both.
  const sheet = (left: number, top: number, wide: number, tall: number, tone: string, inside: string) =>
    solid(fill(wobblyBox(x + left, y + top, wide, tall, chance, 1.2), tone)) +
    inside +
    solid(fill(oval(x + left + wide / 2, y + top + 4, 5), palette.ruby));
  // Rows lie 4.6 apart and each is 0.6 to 1 of the full width, like lines of uneven length. Seven
  // rows from 26 end at 53.6, above the sheet's lower edge at 58.
  const text = (left: number, top: number, wide: number, rows: number) =>
    line(
      times(rows, (row) => pen`M${x + left} ${y + top + row * 4.6}h${wide * chance.between(0.6, 1)}`),
      palette.ink,
      1.2,
      0.55,
    );
  // The frame reaches 6 beyond the given area on every side. The sheets have fixed places and
  // sizes and do not shrink with the board: they reach 152 to the right and 78 down, so a smaller
  // area would let them stick out.
  return (
    solid(fill(box({ x: x - 6, y: y - 6, width: width + 12, height: height + 12 }), palette.wood)) +
    blend(box({ x, y, width, height }), lighter(cork, 0.12), cork) +
    fill(grain, darker(cork, 0.35), 0.4) +
    shadeDown({ x, y, width, height: 8 }, 0.4) +
    sheet(
      8,
      8,
      42,
      62,
      '#e9bb6c',
      fill(box({ x: x + 13, y: y + 25, width: 32, height: 34 }), '#2f5f7c') +
        fill(oval(x + 35, y + 33, 11), '#fff3c4') +
        fill(oval(x + 27, y + 50, 20, 8), palette.leafDark) +
        fill(
          [-2.6, -2.1, -1.57, -1, -0.5]
            .map((turn) => dab(x + 27 + Math.cos(turn) * 4, y + 48 + Math.sin(turn) * 4, 10, turn, 0.3))
            .join(''),
          '#fdeef2',
        ) +
        line(pen`M${x + 15} ${y + 56}q5 -2 10 0t10 0t9 0M${x + 33} ${y + 44}h6`, '#9fd0d8', 1.1) +
        lettering('RUSALKA', { x: x + 29, y: y + 18, size: 9, colour: '#7a3038', maxWidth: 36 }) +
        text(14, 62, 30, 2),
    ) +
    sheet(58, 12, 36, 46, palette.cream, text(63, 26, 26, 7)) +
    sheet(102, 7, 50, 34, '#dfe7ea', text(108, 20, 38, 4)) +
    sheet(104, 46, 30, 26, '#f5d0c4', text(108, 58, 20, 3)) +
    sheet(58, 62, 34, 16, '#fff3b0', text(63, 72, 22, 1))
  );
}

/** A board with brass hooks for whatever its owner comes back for. */
export const hooks = ({ x, y, width, height }: Area, count = 4) =>
  solid(board({ x, y, width, height }, palette.wood, random(7))) +
  times(count, (index) => {
    // Each hook sits in the middle of its equal share: with 4 on a width of 80 they stand at 10,
    // 30, 50 and 70.
    const middle = x + ((index + 0.5) / count) * width;
    // The knob is drawn after the hook and covers its upper end.
    return solid(line(pen`M${middle} ${y + 5}v11q0 6 5 5`, palette.gold, 2.8)) + solid(metal(oval(middle, y + 5, 6)));
  });

/** A lantern of iron and yellow glass on its bracket. */
export function wallLantern(place: Place): string {
  // The lantern is drawn in units of which 125 make up scale(place), so it shrinks with distance
  // as its surroundings do.
  const [[x, y], size] = [at(place), scale(place) / 125];
  const glass = 'M-15 14H15L11 46H-11Z';
  // The glow lies under the glass and shows round it, while the flame lies over it. The glass
  // outline is used again at the end, with two bars added, so the iron edge fits the pane exactly.
  const drawing =
    line('M-38 -18C-30 -32 -6 -34 0 -14M-38 14C-30 4 -22 -6 -24 -16C-26 -24 -34 -18 -30 -13', iron, 3.6) +
    fill('M-42 -26H-36V22H-42Z', iron) +
    solid(fill('M-19 14L0 -4L19 14Z', iron) + fill('M-13 46H13L9 52H-9Z', iron) + fill(oval(0, -6, 7), palette.goldDark)) +
    blurred(fill(oval(0, 30, 46), '#ffd98a', 0.5), 4) +
    blend(glass, '#fff6cf', '#f6bf62') +
    fill('M0 22Q-7 34 0 40Q7 34 0 22Z', '#ffffff') +
    line(`${glass}M-5 14L-4 46M5 14L4 46`, iron, 2.2);
  return scaled(drawing, x, y, size);
}

/** The iron post at the foot of the stairs, with a globe of milk glass. */
export function newel(): string {
  // The post stands on the floor, set off a little from the corner of the flight, and so follows
  // the stairs if they are moved.
  const place: Place = [flight.left + 0.04, 0, flight.near - 0.12];
  const [[x, y], size] = [at(place), scale(place) / 112];
  // Side mirrors the leaf. The last curve is relative and runs against the side, which rolls the
  // tip back towards the post.
  const leaves = [-1, 1]
    .map((side) => pen`M0 -100C${side * 15} -104 ${side * 17} -118 ${side * 8} -119q${-side * 4} 1 ${-side * 2} 5`)
    .join('');
  // Built from the foot at 0 up to the knob at -150. The brass cup follows the leaves to cover
  // their inner ends, and the globe rests on its rim at -118.
  const drawing =
    solid(metal('M-13 0H13L10 -12H-10Z', iron, 'right') + metal('M-5 -10H5L4 -112H-4Z', iron, 'right')) +
    solid(metal(oval(0, -40, 16, 10), iron, 'right') + metal(oval(0, -96, 18, 9), palette.goldDark, 'right')) +
    line(leaves, iron, 2.8) +
    solid(metal('M-11 -118H11L8 -108H-8Z', palette.goldDark, 'right')) +
    solid(blend(oval(0, -134, 32), '#ffffff', '#cfdbe8')) +
    fill(oval(-6, -140, 8, 6), '#ffffff') +
    solid(fill(oval(0, -150, 6), palette.goldDark));
  return scaled(drawing, x, y, size);
}

/** The panes of the glass roof, as noon throws them on the floor. */
export const panesOfLight = () =>
  blurred(
    times(12, (index) => {
      // Four panes to a row and three rows: index 6 is column 2 of row 1, at left -1.63 and near
      // 3.41. Panes of 0.48 by 0.56 in steps of 0.56 and 0.66 leave dark bars between them.
      const [left, near] = [-2.75 + (index % 4) * 0.56, 2.75 + Math.floor(index / 4) * 0.66];
      // Every corner lies on the floor and is projected by itself, so the panes narrow with
      // distance. The 0.06 shifts a point sideways by its depth and slants the whole pattern.
      const corner = (right: number, deep: number) => at([left + right + (near + deep) * 0.06, 0, near + deep]);
      // The corners go round the pane in order; swapping two would cross its sides.
      const [a, b, c, d] = [corner(0, 0), corner(0.48, 0), corner(0.48, 0.56), corner(0, 0.56)];
      return fill(pen`M${a[0]} ${a[1]}L${b[0]} ${b[1]}L${c[0]} ${c[1]}L${d[0]} ${d[1]}Z`, '#fdfdf0', 0.7);
    }),
    2,
  );

/** An advertisement for coffee, baked on iron to last longer than the shop. */
export const coffeeSign = ({ x, y, width, height }: Area) =>
  solid(fill(box({ x, y, width, height }), '#f2c14e')) +
  line(box({ x: x + 5, y: y + 5, width: width - 10, height: height - 10 }), '#7a3038', 3) +
  lettering('KÁVA', { x: x + width / 2, y: y + height * 0.2, size: height * 0.22, colour: '#7a3038', maxWidth: width - 20 }) +
  fill(
    pen`M${x + width * 0.26} ${y + height * 0.5}h${width * 0.42}q0 ${height * 0.26} ${-width * 0.21} ${height * 0.26}t${-width * 0.21} ${-height * 0.26}Z`,
    '#ffffff',
  ) +
  line(
    pen`M${x + width * 0.68} ${y + height * 0.54}q${width * 0.14} 0 ${width * 0.08} ${height * 0.09}t${-width * 0.12} ${height * 0.05}`,
    '#ffffff',
    4,
  ) +
  fill(oval(x + width * 0.47, y + height * 0.5, width * 0.42, height * 0.05), '#6a3a28') +
  fill(oval(x + width * 0.47, y + height * 0.8, width * 0.6, height * 0.07), '#2f5fa8') +
  line([0.38, 0.48, 0.58].map((share) => pen`M${x + width * share} ${y + height * 0.45}q-5 -6 0 -11t0 -9`).join(''), '#7a3038', 2, 0.7);
