/*
 * Draws small stage props as strings of shapes, painted from back to front, so the order of the
 * parts in each sum decides what hides what. The colours are mostly given as one base tone, and
 * shaded derives a lighter and a darker one from it to make the shape look round. Rows of
 * feathers, rivets and marks are spaced by index and bent with a sine or cosine. A few parts leave
 * the box on purpose, such as the cloud's threads, which start 70 above it.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { object } from '../../lib/objects';
import { blend } from '../../lib/shading';

/** What a wardrobe mistress collects in forty years, each in a box of 128 by 128. */
const shaded = (path: string, colour: string, depth = 0.3) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');

/** A king of limewood on his strings: in this town every family has one. */
export function marionette(): string {
  const wood = '#e0b48a';
  // Three pairs of strings, for the hands, the head and the feet. They are painted first, so the
  // crossbar covers their upper ends and the body hides the stretch that runs behind it.
  const strings = 'M36 6L26 70M92 6L102 70M58 8L52 34M70 8L76 34M44 10L50 112M84 10L78 112';
  // A dark stroke of 8.6 under a coloured one of 6 leaves an outline of 1.3 on either side. Arms
  // and legs are drawn before the robe, which then covers the ends where they join the body.
  const limb = (path: string, tone: string) => line(path, darker(tone, 0.45), 8.6) + line(path, tone, 6);
  return (
    line(strings, '#f4ecd8', 1.3, 0.95) +
    shaded('M24 2H104V9H24Z', palette.woodLight) +
    shaded('M59 -4H69V16H59Z', palette.wood) +
    limb('M50 92L49 112M78 92L79 112', '#3f5fa0') +
    shaded('M40 110H54V119H37ZM74 110H88L91 119H74Z', palette.rubyDark) +
    limb('M46 62L28 74M82 62L100 74', palette.ruby) +
    shaded(oval(25, 75, 9), wood) +
    shaded(oval(103, 75, 9), wood) +
    shaded('M46 56Q64 50 82 56L92 98Q64 106 36 98Z', palette.ruby) +
    fill('M58 56H70L73 102Q64 104 55 102Z', palette.goldLight) +
    line('M37 97Q64 105 91 97', palette.cream, 5) +
    shaded('M46 54Q64 66 82 54L80 63Q64 72 48 63Z', '#fffaf0', 0.15) +
    shaded('M50 32H78Q80 54 64 56Q48 54 50 32Z', wood) +
    line('M53 46Q64 62 75 46', '#7a4a30', 5) +
    fill(oval(58, 41, 4) + oval(70, 41, 4), palette.ink) +
    fill(oval(64, 46, 6, 5), '#d98a6a') +
    shaded('M48 35L45 18L55 27L64 14L73 27L83 18L80 35Z', palette.gold, 0.4) +
    fill(oval(64, 29, 5), palette.ruby)
  );
}

/** The yellow tape that knows everybody's waist, half unrolled. */
export function tapeMeasure(colour = '#f2c84a'): string {
  // The tape begins at (84, 62), under the round case that is painted later, and ends at (8, 118),
  // beneath the metal tip that is painted last. Neither end needs a neat finish.
  const ribbon = 'M84 62C110 70 124 92 104 104C84 116 40 98 8 118';
  // Twelve marks from x 16 to 97.4, with every fourth one 7 long and the rest 4. The sine lifts
  // the middle ones by up to 4 so that they roughly follow the ribbon: mark 4 stands at x 45.6 and
  // y 107.4.
  const marks = times(
    12,
    (index) => pen`M${16 + index * 7.4} ${(index < 5 ? 111 : 107) - Math.sin((index / 11) * 3.1) * 4}v-${index % 4 ? 4 : 7}`,
  );
  // The ribbon is stroked three times, as dark edge, colour and thin gleam. The marks must follow
  // these strokes, or they would be painted over, and the case must follow the marks.
  return (
    line(ribbon, darker(colour, 0.45), 15) +
    line(ribbon, colour, 12) +
    line(ribbon, lighter(colour, 0.5), 1.6, 0.7) +
    line(marks, palette.ink, 1.6, 0.8) +
    shaded(oval(52, 50, 86), colour, 0.3) +
    line(oval(52, 50, 68) + oval(52, 50, 50), darker(colour, 0.4), 2.4, 0.8) +
    line(oval(52, 50, 76) + oval(52, 50, 58), lighter(colour, 0.5), 1.4, 0.8) +
    fill(oval(52, 50, 26), darker(colour, 0.5)) +
    shaded('M2 108H12V128H2Z', palette.goldDark)
  );
}

/** Swan's down on a handle, pink as the singers' cheeks. */
export const powderPuff = (colour = '#f4b8c8') =>
  shaded('M56 8Q64 0 72 8L70 46H58Z', palette.gold, 0.4) +
  shaded(oval(64, 6, 18, 14), palette.gold, 0.4) +
  fill(
    times(30, (index) => dab(64 + Math.cos(index * 0.21) * 38, 78 + Math.sin(index * 0.21) * 30, 26, index * 0.21, 0.36)),
    lighter(colour, 0.35),
  ) +
  shaded(oval(64, 78, 84, 66), colour, 0.25) +
  fill(
    times(26, (index) =>
      dab(64 + Math.cos(index * 0.9) * (8 + index), 78 + Math.sin(index * 0.9) * (6 + index * 0.8), 14, index * 0.9, 0.34),
    ),
    lighter(colour, 0.6),
    0.7,
  ) +
  shaded('M44 42H84L80 54H48Z', palette.ruby);

/** A helmet for the loudest of all roles. */
export const hornedHelmet = (colour = '#a9b0c0') => {
  // This is the right horn, with its tip at x 116; the left one is made from it by reflection.
  const horn = 'M92 66C112 66 124 44 116 12C112 34 102 44 84 46Z';
  // The gold collar is last in the half, so it covers the broad end of the horn.
  const half =
    shaded(horn, '#f4e6c8', 0.3) +
    line('M100 62L94 45M110 52L104 38M116 40L111 28', darker('#f4e6c8', 0.35), 2, 0.7) +
    shaded('M82 44L96 68L86 74L76 52Z', palette.gold, 0.4);
  // The transform turns x into 128 - x, a reflection about the middle of the box, so the tip at
  // 116 appears again at 12 and any change to the horn shows on both sides. The dome comes after
  // the horns and hides their roots. The seven rivets run from x 24 to 103.8 and sink from y 101
  // at the ends to 109 in the middle, following the bend of the band.
  return (
    `${half}<g transform="translate(128 0) scale(-1 1)">${half}</g>` +
    shaded('M20 94C20 34 108 34 108 94Q64 104 20 94Z', colour, 0.4) +
    shaded('M58 42H70L72 96H56Z', palette.gold, 0.4) +
    shaded('M14 90Q64 104 114 90V104Q64 120 14 104Z', palette.gold, 0.4) +
    fill(
      times(7, (index) => oval(24 + index * 13.3, 101 + Math.sin((index / 6) * Math.PI) * 8, 5)),
      darker(palette.goldDark, 0.4),
    ) +
    line('M32 78Q38 54 54 48', '#ffffff', 4, 0.6)
  );
};

/** Half a face for a ball in Venice, on a stick with ribbons. */
export const ballMask = (colour = mix(palette.teal, '#3a5fb0', 0.3)) =>
  shaded('M100 62L106 60L118 126L111 128Z', palette.gold, 0.4) +
  fill(
    times(7, (index) => dab(34 + index * 10, 18 - Math.sin((index / 6) * Math.PI) * 12, 34, -1.9 + index * 0.11, 0.24)),
    lighter(palette.ruby, 0.15),
  ) +
  shaded(
    'M8 36C24 22 46 30 64 38C82 30 104 22 120 36C124 62 108 80 90 78C76 76 70 66 64 66C58 66 52 76 38 78C20 80 4 62 8 36Z',
    colour,
    0.3,
  ) +
  fill('M24 50C34 42 48 46 52 56C44 64 28 64 24 50ZM104 50C94 42 80 46 76 56C84 64 100 64 104 50Z', '#2c1c40') +
  line('M24 50C34 42 48 46 52 56C44 64 28 64 24 50ZM104 50C94 42 80 46 76 56C84 64 100 64 104 50Z', palette.gold, 3) +
  line('M10 37C26 24 46 32 64 40C82 32 102 24 118 37', palette.goldLight, 2.6) +
  fill(oval(64, 44, 10, 12), palette.ruby) +
  line(oval(64, 44, 10, 12), palette.gold, 2);

/** A cloud of painted tin that hangs from two threads. */
export const stageCloud = () => line('M34 60V-70M96 60V-70', '#f4ecd8', 2.4) + object('cloud');

/** A neck ruff, starched for a Spanish grandee. */
export const ruff = (colour = '#fdf6ea') => {
  // One ring of starched loops, set on an ellipse about the middle of the box.
  const loops = (reachX: number, reachY: number, size: number, tone: string, count: number) =>
    times(count, (index) => {
      // The index stops before count, so the last loop does not fall on the first: 20 loops stand
      // 18 degrees apart.
      const turn = (index / count) * Math.PI * 2;
      const [x, y] = [64 + Math.cos(turn) * reachX, 64 + Math.sin(turn) * reachY];
      // The pleat runs from the very centre, which looks untidy until the collar and the dark neck
      // opening are laid over it.
      return (
        fill(oval(x, y, size, size * 0.86), tone) +
        line(pen`M64 64L${x} ${y}`, darker(colour, 0.35), 1.2, 0.5) +
        line(oval(x, y, size, size * 0.86), darker(colour, 0.3), 1.4, 0.7)
      );
    });
  // The outer, darker ring goes first and the brighter one overlaps it. Rings of 20 and 18 loops
  // fall out of step, so the pleats of the upper ring do not simply repeat those of the lower.
  return (
    loops(48, 32, 20, darker(colour, 0.1), 20) +
    loops(40, 26, 18, colour, 18) +
    shaded(oval(64, 60, 56, 32), darker(colour, 0.25)) +
    fill(oval(64, 62, 46, 24), '#3a2850') +
    line(box({ x: 60, y: 84, width: 8, height: 4 }), palette.gold, 2)
  );
};
