/*
 * Turns a position and a size into SVG markup for a brass gramophone, its record and the notes
 * that drift away. Nothing is kept between calls; the strings are joined in painting order, so
 * later parts cover earlier ones. The gramophone ends by drawing the record from its own x, y and
 * size, so a record laid over it with the same three values and another turn covers it exactly.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { fill, line, oval, pen, placed, times } from './brush';
import { darker, lighter } from './colour';
import { board } from './materials';
import { blend, solid } from './shading';

/** Notes that float up to the left one after the other; "time" runs from 0 to 1 and starts again. */
export const risingNotes = (
  x: number,
  y: number,
  time: number,
  colours: readonly string[] = [palette.cream, palette.goldLight, '#ffd0a8'],
) =>
  colours
    .map((colour, index) => {
      // The notes share the cycle equally: at time 0, three of them have the ages 0, 0.33 and
      // 0.67.
      const age = (time + index / colours.length) % 1;
      const note = fill(oval(-3, 5, 8, 6), colour) + line('M0.500 5V-11Q7 -9 6 -2', colour, 2.2);
      const [left, top] = [x + index * 5 - age * 42 + Math.sin(age * 9) * 3, y - age * 32];
      // With time from 0 up, age stays between 0 and 1, so the sine is not negative and the power
      // is defined. The note is invisible at both ends, which hides its jump back.
      return `<g opacity="${(Math.sin(age * Math.PI) ** 0.6).toFixed(2)}">${placed(note, left, top, Math.sin(age * 7) * 16)}</g>`;
    })
    .join('');

/** The record of a gramophone, seen almost from the side; "turned" runs from 0 to 1 over one turn. */
export function record(x: number, y: number, size: number, turned = 0): string {
  const [discX, discY, wide] = [x + size * 0.04, y - size * 0.3, size * 0.5];
  const ring = (share: number) => oval(discX, discY, wide * share, wide * share * 0.26);
  // Two wedges of light, half a turn apart. Their radii of 0.47 and 0.12 stay inside the disc's
  // 0.5 and 0.13, and a whole turn brings them back to where they began.
  const shine = [0, 0.5].map((half) => {
    const edge = (angle: number) => pen`L${discX + Math.cos(angle) * wide * 0.47} ${discY + Math.sin(angle) * wide * 0.12}`;
    const from = (turned + half) * Math.PI * 2;
    return `${pen`M${discX} ${discY}`}${edge(from)}${edge(from + 0.5)}Z`;
  });
  return (
    solid(fill(ring(1), '#2d2236')) +
    line(ring(0.8) + ring(0.6), '#54445f', 0.9) +
    fill(shine.join(''), '#ffffff', 0.34) +
    fill(oval(discX, discY, wide * 0.3, wide * 0.085), palette.ruby)
  );
}

/** A gramophone with a brass horn; y is its foot. */
export function gramophone(x: number, y: number, size: number): string {
  const at = (across: number, up: number) => pen`${x + across * size} ${y - up * size}`;
  const brass = mix(palette.gold, palette.goldDark, 0.35);
  const [bellX, bellY] = [x - size * 0.12, y - size * 0.7];
  // The petals stand 0.70 radians apart and each is 0.74 wide at the rim, so neighbours overlap a
  // little and leave no gap.
  const petals = times(9, (index) => {
    const angle = (index / 9) * Math.PI * 2;
    const rim = (turn: number, reach: number) =>
      pen`${bellX + Math.cos(turn) * size * 0.3 * reach} ${bellY + Math.sin(turn) * size * 0.29 * reach}`;
    return blend(
      `M${rim(angle, 0.16)}L${rim(angle - 0.37, 0.92)}Q${rim(angle, 1.2)} ${rim(angle + 0.37, 0.92)}Z`,
      lighter(brass, index % 2 ? 0.35 : 0.12),
      darker(brass, index % 2 ? 0.05 : 0.25),
    );
  });
  const neck = `M${at(0.02, 0.58)}Q${at(0.3, 0.66)} ${at(0.33, 0.3)}L${at(0.26, 0.3)}Q${at(0.24, 0.5)} ${at(-0.06, 0.52)}Z`;
  const chest = { x: x - size * 0.28, y: y - size * 0.26, width: size * 0.62, height: size * 0.25 };
  // At size 100 the chest ends at y - 1 and the foot reaches from y - 7 to y.
  const foot = { ...chest, x: chest.x - 4, y: chest.y + chest.height - 6, width: chest.width + 8, height: 7 };
  return (
    solid(board(chest, palette.wood, random(4)) + board(foot, lighter(palette.wood, 0.1), random(5))) +
    line(`M${at(0.34, 0.14)}h9v-8`, palette.goldDark, 3) +
    solid(blend(neck, lighter(brass, 0.3), darker(brass, 0.3))) +
    fill(oval(bellX, bellY, size * 0.5), darker(brass, 0.35)) +
    solid(petals) +
    fill(oval(bellX, bellY, size * 0.16), darker(brass, 0.62)) +
    record(x, y, size)
  );
}
