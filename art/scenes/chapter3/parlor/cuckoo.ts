/*
 * Draws a carved wall clock as one SVG group whose moving parts depend on a single number, the
 * time. From it come the sideways swing of the pendulum, how far the bird is out and whether its
 * beak is open; nothing is remembered between calls, so a frame can be drawn for any time on its
 * own. The pieces are joined from back to front: the pendulum and the weights first, then the
 * case, leaves, dial and bird.
 */
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { swinging } from '../../lib/living';
import { blend, solid } from '../../lib/shading';

const wood = '#8a5230';
const leaf = '#5f8a4a';

/** The cuckoo, so far out of its door (0 to 1); it calls with an open beak. */
const cuckoo = (out: number, calls: boolean) =>
  `<g transform="translate(0 ${-62 + out * 4}) scale(${0.5 + out * 0.9})">${
    line('M0 5V11', palette.goldDark, 2) +
    solid(blend('M-9 4C-10 -6 -2 -12 4 -9C10 -7 9 2 4 5Q-3 8 -9 4Z', '#9db4cc', '#5f7896')) +
    fill('M-8 1L-17 -4L-14 5Z', '#4f6784') +
    fill(dab(-2, 0, 11, 0.3, 0.4), '#4f6784') +
    fill(calls ? 'M8 -6L16 -9L9 -3ZM8 -3L15 1L7 0Z' : 'M8 -5L16 -3L8 -1Z', '#f0a030') +
    fill(oval(4.6, -5, 3), palette.ink) +
    fill(oval(4, -5.6, 1), '#ffffff')
  }</g>`;

/**
 * A carved clock with its bird; (x, y) is the middle of its dial, "time" runs from 0 to 1.
 * The pendulum swings four times in that, and in the second half the cuckoo comes out and calls twice.
 */
export function cuckooClock(x: number, y: number, size: number, time = 0.7): string {
  // The remainder restarts the phase four times while time runs from 0 to 1, and time 1 gives the
  // same phase as time 0, so the motion loops without a jump. The result is the x of the
  // pendulum's lower end.
  const swing = swinging((time * 4) % 1) * 9;
  // Clamping a steep tent around 0.74 gives a quick slide, a long stay and a quick return: 0 up to
  // 0.515, fully out from 0.565 to 0.915, and 0 again from 0.965.
  const out = Math.min(1, Math.max(0, 4.5 - Math.abs(time - 0.74) * 20));
  // The beak opens and shuts in steps of 0.08 counted from 0.54: at 0.66 the step is 1 and it is
  // shut, at 0.74 it is 2 and it is open. Comparing with exactly 1 works because the clamp above
  // yields 1 itself, and it keeps a sliding bird quiet.
  const calls = out === 1 && Math.floor((time - 0.54) * 12.5) % 2 === 0;
  // The rows hold x, y and the turn in radians for the right side; a side of -1 mirrors them.
  const twig = (side: 1 | -1) =>
    [
      [22, -84, 0.5],
      [33, -72, 0.8],
      [41, -56, 1.2],
      [42, -22, 1.9],
      [36, -4, 2.4],
      [24, 10, 2.9],
    ]
      .map(([left, top, angle]) => {
        // Taking the angle from half a turn flips its cosine and keeps its sine, so 0.5 becomes
        // about 2.64 and the leaf points the other way.
        const turn = side === 1 ? angle! : Math.PI - angle!;
        return (
          fill(dab(side * left!, top!, 25, turn, 0.44), darker(leaf, 0.3)) +
          fill(dab(side * left! - 0.8, top! - 1, 22, turn, 0.38), leaf) +
          line(
            pen`M${side * left! - Math.cos(turn) * 9} ${top! - Math.sin(turn) * 9}L${side * left! + Math.cos(turn) * 9} ${top! + Math.sin(turn) * 9}`,
            lighter(leaf, 0.5),
            0.9,
          )
        );
      })
      .join('');
  const marks = times(12, (hour) => {
    const angle = (hour / 12) * Math.PI * 2;
    // The dial's centre lies at (0, -22), and the marks end at 18.5, just inside the cream face
    // with its radius of 19.
    return pen`M${Math.cos(angle) * 15} ${-22 + Math.sin(angle) * 15}L${Math.cos(angle) * 18.5} ${-22 + Math.sin(angle) * 18.5}`;
  });
  // The chain stops at foot - 18, 2 below the tip of the cone, so no gap shows between them.
  const cone = (left: number, foot: number) =>
    line(pen`M${left} 8V${foot - 18}`, palette.goldDark, 1.2) +
    solid(
      blend(
        pen`M${left} ${foot - 20}C${left + 8} ${foot - 14} ${left + 6} ${foot - 2} ${left} ${foot}C${left - 6} ${foot - 2} ${left - 8} ${foot - 14} ${left} ${foot - 20}Z`,
        '#b98350',
        '#6a3f28',
      ),
    ) +
    line(pen`M${left - 5} ${foot - 13}l10 4M${left - 6} ${foot - 8}l10 4M${left + 5} ${foot - 13}l-10 4`, '#5a3422', 1);
  // The dial sits 22 above the drawing's origin, so the group is pushed down by 22 scaled units to
  // bring the dial to (x, y): at a size of 300 that is 44.
  return `<g transform="translate(${x} ${y + (22 * size) / 150}) scale(${size / 150})">${
    solid(blend('M-27 0H27L22 44Q14 58 0 60Q-14 58 -22 44Z', darker(wood, 0.1), darker(wood, 0.4))) +
    line('M-21 8L-17 43Q-10 53 0 55Q10 53 17 43L21 8', lighter(wood, 0.3), 1.4, 0.8) +
    solid(line(pen`M0 6L${swing} 40`, palette.goldDark, 2)) +
    placed(solid(fill(dab(0, 0, 22, 1.57, 0.44), palette.gold)) + line('M0 -8V8', palette.goldDark, 1), swing, 44) +
    cone(-17, 40) +
    cone(17, 33) +
    solid(blend('M-32 -58L0 -86L32 -58V8H-32Z', lighter(wood, 0.14), darker(wood, 0.2))) +
    line('M-24 -52V6M-12 -66V6M12 -66V6M24 -52V6', darker(wood, 0.4), 1, 0.6) +
    solid(line('M-40 -54L0 -90L40 -54', lighter(wood, 0.2), 7)) +
    twig(1) +
    twig(-1) +
    fill('M-11 -48V-62Q0 -74 11 -62V-48Z', '#2c1822') +
    line('M-11 -48V-62Q0 -74 11 -62V-48Z', palette.gold, 1.6) +
    solid(blend(oval(0, -22, 46), '#a8683a', '#6a3f28')) +
    fill(oval(0, -22, 38), '#fff4dc') +
    line(marks, palette.ink, 2) +
    line('M0 -22L-9 -16M0 -22L3 -36', palette.ink, 2) +
    fill(oval(0, -22, 4), palette.ink) +
    (out > 0 ? cuckoo(out, calls) : fill('M-9 -49V-61Q0 -71 9 -61V-49Z', lighter(wood, 0.3)) + line('M0 -66V-49', darker(wood, 0.3), 1)) +
    solid(fill(dab(-7, -91, 17, 0.5, 0.44) + dab(7, -91, 17, -0.5, 0.44) + oval(0, -92, 8), leaf))
  }</g>`;
}
