/*
 * Draws a striped round sweet directly in the picture's coordinates, centred on (x, y), with its
 * measures taken as shares of the size.
 */
import { palette } from '../../kit/palette';
import { fill, line, oval, pen, times } from '../lib/brush';
import { darker } from '../lib/colour';

/** The senator's favourite sweet, round and striped. Wherever one lies, he has been. */
export function peppermint(x: number, y: number, size: number): string {
  const at = (turn: number, share: number) => pen`${x + Math.cos(turn) * size * share} ${y + Math.sin(turn) * size * share}`;
  const stripe = (index: number) => {
    const turn = (index / 6) * Math.PI * 2;
    // Stripes start 1.05 radians apart and take 0.55 of the rim, so red and white come out nearly
    // equal.
    return `M${x} ${y}Q${at(turn - 0.4, 0.32)} ${at(turn, 0.5)}L${at(turn + 0.55, 0.5)}Q${at(turn + 0.2, 0.32)} ${x} ${y}Z`;
  };
  return (
    fill(oval(x, y, size), '#fffaf2') +
    fill(times(6, stripe), palette.ruby) +
    line(oval(x, y, size), darker(palette.ruby, 0.2), size / 19, 0.6) +
    fill(oval(x - size * 0.26, y - size * 0.32, size * 0.26, size * 0.18), '#ffffff', 0.9)
  );
}
