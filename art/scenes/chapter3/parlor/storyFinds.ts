import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { postcard } from '../../lib/postcards';
import { shaded } from '../shaded';

/** What the parlor tells of the senator, each in a box of 128 by 128; it is shown large, too. */

/** Greetings from Bavaria, written a moment ago: a sleeve has gone over the ink, and a drop has run. */
export function wetPostcard(): string {
  const ink = '#1c3284';
  const smear = times(
    9,
    (index) => pen`M${84 + (index % 3) * 4} ${33 + index * 1.2}q11 ${-1 + (index % 2)} ${16 + (index % 4) * 3} ${1 + (index % 3)}`,
  );
  return (
    postcard('Bavaria') +
    lettering('The mountains say hello!', { x: 11, y: 38, size: 10.5, font: 'hand', colour: ink, anchor: 'start', maxWidth: 98 }) +
    line(smear, ink, 1.6, 0.4) +
    fill('M102 39Q106 39 105 45L104 58Q103.500 63 101.500 63Q99 63 99.300 58L100 45Q99.500 39 102 39Z', ink, 0.9) +
    fill(dab(101, 58.5, 4, 1.4, 0.4), '#dfe8ff', 0.9)
  );
}

/** A matchbox half open; somebody has written an appointment on it. */
export function matchbox(): string {
  const match = (x: number, y: number, turn: number) =>
    placed(
      shaded('M-22 -2H20V2H-22Z', '#eecb8e', 0.2) + fill(oval(22, 0, 10, 7), '#8a2438') + fill(dab(20, -1.6, 5, 0, 0.4), '#f0a0a8', 0.9),
      x,
      y,
      turn,
    );
  return (
    shaded('M84 30L124 24L126 84L86 92Z', '#d9b27c') +
    fill('M88 36L120 31L121 76L89 83Z', '#7a5238') +
    match(98, 44, 84) +
    match(106, 50, 92) +
    match(113, 48, 86) +
    match(92, 52, 90) +
    shaded('M4 34L92 22L96 90L8 106Z', '#f0c44e', 0.16) +
    fill('M8 106L96 90L97 98L9 115Z', '#7c3a38') +
    fill(
      times(28, (index) => oval(12 + index * 3, 110 - index * 0.54 - (index % 3), 1.4)),
      '#b87a6c',
    ) +
    line('M10 39L87 28L90 86L13 100Z', palette.rubyDark, 2) +
    `<g transform="matrix(0.985 -0.15 0.04 1 2 12)">${
      lettering("Nine o'clock,", { x: 49, y: 45, size: 12.5, font: 'hand', colour: '#27408a', maxWidth: 72 }) +
      lettering('under the', { x: 47, y: 60, size: 12, font: 'hand', colour: '#27408a', maxWidth: 70 }) +
      lettering('lanterns', { x: 48, y: 75, size: 12.5, font: 'hand', colour: '#27408a', maxWidth: 70 })
    }${line('M26 83q10 -3 20 0t22 -1', '#27408a', 1.4)}</g>`
  );
}
