/*
 * Draws the orchestra's furniture and the raised floors it uses. Most pieces are set straight into
 * the hall: a shade on the floor first, then blocks whose faces are painted by callbacks that
 * receive the area of the face and return markup. Flat parts, such as a chair's legs, are stood
 * upright at a chosen depth. The notes stand is the exception, a bare drawing with its foot at the
 * origin that the caller has to place. Grain and weave use fixed seeds or remainders, so they stay
 * the same between drawings.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board, planks } from '../../lib/materials';
import { block, floorShade, laid } from '../../lib/perspective';
import { blend, solid } from '../../lib/shading';
import { hall } from './hall';
import { framedWood, walnut } from './harmonium';
import { gilt, moulding } from './plaster';

/** A slender chair of the orchestra, white and gold, looking at the viewer. */
export function chair(x: number, z: number, y = 0, colour = '#6f8f7c'): string {
  const cream = '#f6ecd6';
  // Back, lyre and legs share a frame 44 wide with x = 0 at the left edge of the seat, matching
  // the width of the block below.
  const back = pen`M4 -46C0 -70 2 -92 10 -100Q22 -108 34 -100C42 -92 44 -70 40 -46`;
  const lyre = 'M22 -50C8 -58 16 -74 13 -86M22 -50C36 -58 28 -74 31 -86M13 -86h18M19 -54V-86M22 -52V-86M25 -54V-86';
  const leg = (left: number) => pen`M${left} -44h6l-1.500 44h-3Z`;
  // Stands a flat drawing upright at a depth behind or in front of z. The height y is negated
  // because drawings count upwards as negative: a chair on a floor 15 high is moved by -15.
  const put = (drawing: string, depth: number) => laid(placed(drawing, x, -y), hall.front(z + depth));
  // Painted from far to near: back and rear legs at depth 0, then the seat, then the front legs at
  // 42, the seat's full depth. The seat spans heights 42 to 50 and the legs reach 44, so they
  // overlap by 2 and no gap opens.
  return (
    floorShade(hall, { x: x + 4, y: z + 4, width: 54, height: 46 }, y) +
    put(
      fill(leg(3) + leg(35), mix(cream, palette.wood, 0.4)) +
        moulding(back, 6, cream) +
        line(lyre, darker(gilt, 0.25), 3) +
        line(lyre, gilt, 1.8),
      0,
    ) +
    solid(
      block(
        hall,
        { x, z, width: 44, depth: 42, height: 8, y: y + 42 },
        {
          front: ({ x: left, y: top, width, height }) =>
            blend(box({ x: left, y: top, width, height }), cream, mix(cream, palette.wood, 0.25)) +
            line(pen`M${left} ${top + 4}h${width}`, gilt, 1.4),
          side: ({ x: left, y: top, width, height }) => fill(box({ x: left, y: top, width, height }), mix(cream, palette.wood, 0.3)),
          top: (area) => blend(box(area), darker(colour, 0.1), lighter(colour, 0.2)) + line(box(area), cream, 4),
        },
      ),
    ) +
    put(blend(leg(0) + leg(38), lighter(cream, 0.3), mix(cream, palette.wood, 0.3), 'right'), 42)
  );
}

/** A wooden stand whose desk is cut like a lyre, with open notes on it. */
export function notesStand(height = 118, colour = walnut): string {
  // Desk parts are measured from here and move with the height. At 118 the ledge lies at -92 and
  // the sheets stand at -94. The foot and the two knobs on the pole keep fixed positions, so a
  // very low stand would run into them.
  const desk = -height;
  const sheet = (left: number, lean: number) =>
    placed(
      fill('M0 0H21V-27H0Z', '#fff3d8') +
        line(
          times(5, (row) => pen`M2.500 ${-23 + row * 5}h16M2.500 ${-21.8 + row * 5}h16`),
          '#6b5040',
          0.5,
          0.8,
        ) +
        fill(
          times(14, (note) => oval(4 + ((note * 5) % 15), -22.5 + ((note * 7) % 21), 1.7, 1.4)),
          '#3b2417',
        ),
      left,
      desk + 24,
      lean,
    );
  // The ledge is stroked again at the end, over the lower edge of the sheets, so that they seem to
  // rest behind it.
  return (
    solid(
      line(pen`M0 ${desk + 26}V-14M0 -16C-8 -14 -14 -8 -20 0M0 -16C8 -14 14 -8 20 0M0 -14V0`, colour, 4.5) +
        fill(oval(0, -44, 9, 12) + oval(0, -64, 7, 7), colour),
    ) +
    solid(
      line(
        pen`M-26 ${desk + 26}C-32 ${desk + 12} -24 ${desk} -28 ${desk - 10}M26 ${desk + 26}C32 ${desk + 12} 24 ${desk} 28 ${desk - 10}M-26 ${desk + 26}H26`,
        lighter(colour, 0.1),
        4,
      ),
    ) +
    solid(sheet(-22, -1.5) + sheet(1, 1.5)) +
    solid(line(pen`M-27 ${desk + 26}h54`, lighter(colour, 0.25), 4))
  );
}

/** The low platform of the orchestra. */
export const platform = { x: 448, z: 150, width: 420, depth: 150, height: 15 };

/**
 * The measures come from the exported platform, so the drawing and whatever is put on it can
 * agree. A chair does not look up the height itself: to stand here it must be given y =
 * platform.height, which is 15.
 */
export const stage = () =>
  floorShade(hall, { x: platform.x - 6, y: platform.z, width: platform.width, height: platform.depth + 22 }) +
  solid(
    block(hall, platform, {
      front: (area) => board(area, darker(walnut, 0.1), random(3)) + line(pen`M${area.x} ${area.y + 3}h${area.width}`, gilt, 2),
      side: (area) => board(area, darker(walnut, 0.3), random(4)),
      top: (area) => planks({ ...area, colour: mix(palette.woodLight, walnut, 0.35), count: 9, upright: false, seed: 8 }),
    }),
  );

/** Where the conductor stands, with its little carpet; things lie on it. */
export const podium = { x: 548, z: 322, width: 84, depth: 62, height: 18 };

export const conductorsPodium = () =>
  floorShade(hall, { x: podium.x - 4, y: podium.z, width: podium.width + 14, height: podium.depth + 12 }) +
  solid(
    block(hall, podium, {
      front: framedWood(walnut, 31, 3),
      side: framedWood(walnut, 32, 3),
      top: (area) => {
        // Leaves a border of 5 on all sides where the wood shows.
        const cloth = { x: area.x + 5, y: area.y + 5, width: area.width - 10, height: area.height - 10 };
        // Strides of 23 and 17, wrapped by the remainder, scatter the flecks while keeping their
        // positions within the cloth. The top must be larger than 10 both ways, or the cloth has
        // no size to wrap in.
        const weave = times(60, (index) =>
          dab(cloth.x + ((index * 23) % cloth.width), cloth.y + ((index * 17) % cloth.height), 12, 0, 0.14),
        );
        return (
          board(area, walnut, random(33)) +
          blend(box(cloth), '#b0505a', '#8f3a4c') +
          fill(weave, '#d98a80', 0.5) +
          line(box({ x: cloth.x + 4, y: cloth.y + 4, width: cloth.width - 8, height: cloth.height - 8 }), gilt, 2)
        );
      },
    }),
  );

/** Bound scores in a pile, as the library sent them. */
export function scorePile(x: number, z: number): string {
  const covers = ['#7a3f48', '#3f6a64', '#a9773a', '#56507a', '#8a4a34'];
  return (
    floorShade(hall, { x: x - 4, y: z, width: 66, height: 52 }) +
    covers
      .map((colour, index) => {
        // Small offsets keep the pile from looking squared up; the third volume, index 2, moves 3
        // to the left and 1 in depth. Both lists need an entry for every cover: a sixth colour
        // would read undefined, which the ! hides from the compiler, and end in NaN positions.
        const [shift, back] = [[0, 4, -3, 5, 1][index]!, [0, 3, 1, -2, 4][index]!];
        // The cover colour fills the whole face and the paper is laid over it, 1.6 short at top
        // and bottom. With a height of 10 that leaves 6.8 of pages between two boards.
        const pages = ({ x: left, y: top, width, height }: Area) =>
          fill(box({ x: left, y: top, width, height }), darker(colour, 0.2)) +
          fill(box({ x: left + 1, y: top + 1.6, width: width - 2, height: height - 3.2 }), '#f0dfbc') +
          line(pen`M${left + 2} ${top + height * 0.4}h${width - 4}M${left + 2} ${top + height * 0.65}h${width - 4}`, '#bfa27c', 0.7);
        const cover = (area: Area) =>
          blend(box(area), lighter(colour, 0.2), colour) +
          line(box({ x: area.x + 4, y: area.y + 4, width: area.width - 8, height: area.height - 8 }), gilt, 1.6) +
          fill(oval(area.x + area.width / 2, area.y + area.height / 2, 14, 10), gilt, 0.8);
        // Volumes are 10 thick and start at index * 10, so they touch without overlapping. The map
        // runs from the lowest up, and a later volume covers the top of the one beneath.
        return solid(
          block(
            hall,
            { x: x + shift, z: z + back, width: 54, depth: 42, y: index * 10, height: 10 },
            { front: pages, side: pages, top: cover },
          ),
        );
      })
      .join('')
  );
}
