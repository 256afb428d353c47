import { type Area, fill, pen, times } from './brush';
import { blurred } from './shading';

/**
 * Sunlight through the panes of a window: bright patches on the floor that grow and drift sideways towards the viewer.
 * The area is the row of patches at its far edge; reach is how far they stretch forward, lean how far they drift.
 */
export function sunPatches({
  x,
  y,
  width,
  height: reach,
  lean = 90,
  spread = 1.35,
  columns = 2,
  rows = 3,
  colour = '#fff0c0',
  opacity = 0.5,
}: Area & { lean?: number; spread?: number; columns?: number; rows?: number; colour?: string; opacity?: number }): string {
  const gap = 0.06;
  const at = (across: number, down: number) => {
    const near = down ** 1.25;
    return pen`${x + lean * near + (across - 0.5) * width * (1 + (spread - 1) * near) + width / 2} ${y + reach * near}`;
  };
  const panes = times(columns * rows, (index) => {
    const [left, top] = [(index % columns) / columns, Math.floor(index / columns) / rows];
    const [right, foot] = [left + 1 / columns - gap, top + 1 / rows - gap];
    return `M${at(left + gap, top + gap)}L${at(right, top + gap)}L${at(right, foot)}L${at(left + gap, foot)}Z`;
  });
  return blurred(fill(panes, colour, opacity), 2);
}

/** A shaft of light that hangs in the dusty air between a window and the floor. */
export const shaft = (
  from: readonly [x: number, y: number, width: number],
  to: readonly [x: number, y: number, width: number],
  colour = '#fff0c0',
  opacity = 0.16,
) => blurred(fill(pen`M${from[0]} ${from[1]}h${from[2]}L${to[0] + to[2]} ${to[1]}h${-to[2]}Z`, colour, opacity), 6);
