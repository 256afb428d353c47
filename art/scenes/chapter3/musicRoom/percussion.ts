/*
 * Draws small percussion instruments as flat SVG markup, with the origin at the top left and y
 * growing downwards. Nothing here is set in the hall's perspective, and the results depend on
 * fixed coordinates and, for some, a colour argument. The main forms get their light and dark from
 * shaded, and finer strokes and highlights are laid over them. Cords, straps and frames tend to
 * come early so that the bodies drawn later cover their ends.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend } from '../../lib/shading';
import { shaded } from '../shaded';

/** What is struck, shaken and swung, each thing in a box of 128 by 128. */

export function cymbals(): string {
  // Drawn round its own centre so that one description serves both cymbals, moved and turned by
  // placed. The grooves use a ratio of 0.86, close to the disc's own 72 to 84, and so run parallel
  // to its edge.
  const disc = (x: number, y: number, turn: number) =>
    placed(
      shaded(oval(0, 0, 84, 72), palette.gold, 0.42) +
        line([70, 58, 46, 34].map((size) => oval(0, 0, size, size * 0.86)).join(''), darker(palette.gold, 0.3), 1.2, 0.7) +
        fill(dab(-16, -14, 44, -0.9, 0.16) + dab(18, 16, 40, -0.9, 0.12), '#fffbe0', 0.7) +
        shaded(oval(0, 0, 24, 20), palette.goldLight, 0.4) +
        line('M-3 0C-12 -16 12 -18 4 0', palette.rubyDark, 5),
      x,
      y,
      turn,
    );
  // The second disc overlaps the first and lies in front because it comes later.
  return disc(46, 50, -16) + disc(82, 80, 12);
}

/**
 * The cords are stroked first, and the shells then hide where they are tied. Both shells are the
 * same path; the table holds their position and turn.
 */
export const castanets = (colour = '#7a3b2c') =>
  line('M40 40C52 14 76 12 88 34', palette.ruby, 5) +
  line('M64 20L52 4M64 20L78 6', palette.ruby, 4) +
  [
    [40, 76, -14],
    [90, 80, 18],
  ]
    .map(([x, y, turn]) =>
      placed(
        shaded('M-9 -40H9Q12 -30 22 -22C34 -4 26 34 0 36C-26 34 -34 -4 -22 -22Q-12 -30 -9 -40Z', colour, 0.4) +
          line('M-14 -8C-16 8 -10 20 0 24', lighter(colour, 0.5), 3, 0.6) +
          fill(oval(-4, -32, 4) + oval(5, -32, 4), palette.goldLight),
        x!,
        y!,
        turn,
      ),
    )
    .join('');

/**
 * The crossed pairs of dabs form six small stars along the strap, from x = 32 to 97 in steps of
 * 13. The dark sliver reuses the bell's curved lower edge, so the two curves must be changed
 * together.
 */
export const cowbell = () =>
  shaded('M20 4H108V24H20Z', palette.ruby) +
  line('M24 9H104M24 19H104', palette.cream, 2) +
  fill(
    times(6, (index) => dab(32 + index * 13, 14, 9, 0.8, 0.5) + dab(32 + index * 13, 14, 9, -0.8, 0.5)),
    palette.goldLight,
  ) +
  shaded('M38 26H90L112 104Q64 118 16 104Z', '#b98a4c', 0.4) +
  fill('M16 104Q64 118 112 104Q110 112 64 116Q18 112 16 104Z', darker('#b98a4c', 0.55)) +
  line('M46 34L32 100', '#fff0c8', 4, 0.6) +
  shaded(oval(64, 116, 20, 17), palette.goldDark);

export const sleighBells = () =>
  shaded('M58 60H70L72 126H56Z', palette.wood) +
  line('M64 66C20 66 12 10 64 10C116 10 108 66 64 66', palette.rubyDark, 10) +
  times(9, (index) => {
    // Leaves a gap of 1 radian centred on straight down, where the handle joins the loop. The
    // first bell sits half a radian past the bottom, at about (44, 64), and the last mirrors it at
    // about (84, 64). Nine bells need eight steps, hence the division by 8.
    const angle = Math.PI / 2 + 0.5 + (index / 8) * (Math.PI * 2 - 1);
    const [x, y] = [64 + Math.cos(angle) * 42, 38 + Math.sin(angle) * 30];
    return (
      shaded(oval(x, y, 21), palette.goldLight, 0.42) +
      line(pen`M${x - 6} ${y + 3}h12`, darker(palette.goldDark, 0.5), 2.4) +
      fill(oval(x - 4, y - 4, 4.5), '#fffdf0', 0.8)
    );
  });

/** A wooden rattle that is swung round its cogwheel. */
export const ratchet = (colour = '#c98a4a') =>
  shaded('M14 12H104V34H14Z', colour) +
  shaded('M14 44H104V62H14Z', darker(colour, 0.08)) +
  shaded('M92 10H118V64H92Z', lighter(colour, 0.1)) +
  shaded('M20 4H34V72H20Z', darker(colour, 0.3)) +
  shaded('M22 70H32L34 126H20Z', palette.teal) +
  line('M22 84H32M21 96H33', palette.cream, 3) +
  fill(
    times(8, (index) => dab(27, 38, 26, (index / 8) * 6.28, 0.16)),
    palette.woodDark,
  );

/**
 * Each stick is drawn upright with its head above the origin, then placed at (64, 66) and turned
 * 42 one way or the other, so the two cross at that point. The casts are needed because the mixed
 * rows are typed as string or number.
 */
export const drumsticks = () =>
  [
    [-42, '#c9854a'],
    [42, '#d99a5c'],
  ]
    .map(([turn, colour]) =>
      placed(
        shaded('M-3.500 -50H3.500L4.500 58H-4.500Z', colour as string) +
          shaded(oval(0, -54, 24, 22), '#f6ead4', 0.24) +
          line('M-8 -50q8 6 16 0', '#c9ae8c', 1.6),
        64,
        66,
        turn as number,
      ),
    )
    .join('');

/**
 * The frame is stroked twice on the same path: 11 wide in the dark tone, then 8 in the lighter,
 * which leaves a dark edge of 1.5 on both sides. The cords end at y = 36, below the disc's top
 * edge at 29, so the disc must follow them to hide the ends.
 */
export const gong = (colour: string = palette.gold) =>
  line('M14 122V16H114V122', darker(palette.rubyDark, 0.4), 11) +
  line('M14 122V16H114V122', mix(palette.rubyDark, palette.ruby, 0.4), 8) +
  shaded('M2 116H28V124H2ZM100 116H126V124H100ZM4 10H124V20H4Z', palette.rubyDark) +
  line('M42 18L46 36M86 18L82 36', '#f0dcb0', 2.4) +
  shaded(oval(64, 70, 82), colour, 0.44) +
  line([70, 56, 40].map((size) => oval(64, 70, size)).join(''), darker(colour, 0.35), 1.6, 0.7) +
  fill(dab(46, 50, 36, -0.8, 0.2) + dab(84, 90, 28, -0.8, 0.14), '#fffbe0', 0.7) +
  shaded(oval(64, 70, 24), lighter(colour, 0.15), 0.4);

export function bongos(): string {
  // Widths hang on size, while the heights are fixed so that both drums stand level. The sides
  // bulge through control points at 1.14 of the half width and close in to 0.76 at the foot.
  const drum = (x: number, size: number, colour: string) => {
    const half = size / 2;
    // The skin is 6 narrower than the metal hoop and 3 higher, so the hoop shows as a rim, mostly
    // at the front. It has to be painted after the hoop.
    return (
      shaded(
        pen`M${x - half} 36Q${x - half * 1.14} 80 ${x - half * 0.76} 112H${x + half * 0.76}Q${x + half * 1.14} 80 ${x + half} 36Z`,
        colour,
        0.34,
      ) +
      line([-0.7, -0.25, 0.25, 0.7].map((share) => pen`M${x + share * half} 46V104`).join(''), palette.stone, 2.4) +
      shaded(pen`M${x - half * 0.84} 104H${x + half * 0.84}V113H${x - half * 0.84}Z`, palette.stoneDark) +
      shaded(oval(x, 37, size + 4, size * 0.4), palette.stone, 0.4) +
      blend(oval(x, 34, size - 2, size * 0.33), '#fff6e2', '#e2c8a0')
    );
  };
  // The small drum spans x = 65 to 119 and the large one 3 to 69. They overlap by 4, and the order
  // puts the large one in front.
  return drum(92, 54, '#c0582e') + drum(36, 66, '#d97a34');
}
