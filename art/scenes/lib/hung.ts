import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { box, fill, line, oval } from './brush';

/* What keeps a thing on a wall. The art fills a box of 128 by 128, as that of every thing. */

const turned = (art: string, turn: number) => `<g transform="rotate(${turn} 64 64)">${art}</g>`;

/** Hangs a thing on a nail by a thread that is tied to it at two places. */
export const onNail = (art: string, [left, right]: readonly [string, string], turn = 0) =>
  line(`M${left}L64 -26L${right}`, mix(palette.woodDark, palette.wood, 0.4), 4) +
  turned(art, turn) +
  fill(oval(64, -26, 13), palette.stoneDark) +
  fill(oval(62, -29, 6), palette.cream);

/** Fixes a thing with a strip of paper tape across its upper edge. */
export const taped = (art: string, y = 14, turn = -9) =>
  art +
  turned(
    fill(box({ x: 36, y: y - 10, width: 56, height: 20 }), mix(palette.cream, palette.gold, 0.3)) +
      line(`M36 ${y - 9}H92M36 ${y + 9}H92`, '#ffffff', 1.6),
    turn,
  );

/** A needle whose point is out of sight in the cloth. */
export const stuckIn = (needle: string) => clipped('M-20 -20H148V148H52L-20 76Z', needle);
