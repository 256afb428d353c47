/*
 * Draws the hall's fixed decoration in marble, white paint, plaster and gilt. The pieces for the
 * wall are composed flat and handed to laid on the hall's front plane without a depth, so their x
 * and y are positions on that wall, with up as negative. The column is not laid: it is returned
 * standing at the origin for the caller to place. Plaster parts go through the shared relief and
 * moulding helpers, and gilt is mostly added over them.
 */
import { clipped } from '../../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, smooth, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { metal } from '../../lib/metal';
import { laid } from '../../lib/perspective';
import { blend, solid } from '../../lib/shading';
import { hall } from './hall';
import { gilt, moulding, relief } from './plaster';

/** A marble column; a bust stands on it. */
export function column(height = 104): string {
  const stone = '#e6d6c0';
  // The shaft runs from 12 below the top to 14 above the foot, and capital and base fill those
  // ends. The flutes spread by 1.1 on the way down because the shaft widens from 13 to 15 on
  // either side. They span from -height + 16 to -16, so the height has to stay above 32.
  return solid(
    blend(pen`M-13 ${-height + 12}H13L15 -14H-15Z`, lighter(stone, 0.4), darker(stone, 0.26), 'right') +
      line([-8, -3, 3, 8].map((flute) => pen`M${flute} ${-height + 16}L${flute * 1.1} -16`).join(''), darker(stone, 0.3), 1.6, 0.6) +
      blend(pen`M-20 ${-height}h40v7l-6 6h-28l-6 -6Z`, lighter(stone, 0.4), darker(stone, 0.2), 'right') +
      blend('M-17 -14H17L21 -6V0H-21V-6Z', lighter(stone, 0.3), darker(stone, 0.26), 'right') +
      fill(pen`M-15 ${-height + 12}h30v3h-30Z`, gilt),
  );
}

/** White double doors with gilded fields. */
export function doors(x: number): string {
  // Two leaves share the width, 63 each; a margin of 11 on both sides leaves fields 41 wide.
  const [width, height, cream] = [126, 262, '#f5ead4'];
  const leaf = (left: number) => {
    const field = (top: number, tall: number) => {
      const area = { x: left + 11, y: top, width: width / 2 - 22, height: tall };
      return (
        blend(box(area), darker(cream, 0.1), lighter(cream, 0.2)) +
        line(box(area), darker(cream, 0.4), 2.4, 0.7) +
        line(box({ x: area.x + 5, y: area.y + 5, width: area.width - 10, height: area.height - 10 }), gilt, 2)
      );
    };
    // The three fields run from -248 to -144, -132 to -98 and -86 to -14, which gives gaps of 12
    // and margins of 14 at top and bottom. The upper two hang from the height but the lowest is
    // fixed from the floor, so a new height needs new numbers here.
    return (
      blend(box({ x: left, y: -height, width: width / 2, height }), lighter(cream, 0.25), darker(cream, 0.1)) +
      field(-height + 14, 104) +
      field(-height + 130, 34) +
      field(-86, 72)
    );
  };
  const handle = (at: number) => metal(oval(at, -112, 6, 16), gilt) + metal(box({ x: at - 6, y: -114, width: 12, height: 3.6 }), gilt);
  const pediment = pen`M${x - 20} ${-height - 10}h${width + 40}v-9h${-width * 0.26}C${x + width * 0.8} ${-height - 42} ${x + width * 0.2} ${-height - 42} ${x + width * 0.06} ${-height - 19}H${x - 20}Z`;
  // The surround is filled first as one plate behind everything. The dark line at x + width / 2
  // follows both leaves, because it marks the joint where their edges meet, and the handles go
  // over it.
  return laid(
    solid(fill(box({ x: x - 14, y: -height - 12, width: width + 28, height: height + 12 }), '#fbf3e2')) +
      line(pen`M${x - 6} 0V${-height - 5}h${width + 12}V0`, gilt, 2) +
      leaf(x) +
      leaf(x + width / 2) +
      line(pen`M${x + width / 2} ${-height}V0`, darker(cream, 0.6), 1.8) +
      solid(handle(x + width / 2 - 8) + handle(x + width / 2 + 8)) +
      solid(blend(pediment, '#fffaf0', darker(cream, 0.12)) + line(pediment, gilt, 1.6)),
    hall.front(),
  );
}

/** A lyre between laurel branches, cast in plaster. */
export function lyreRelief(x: number, y: number, size: number): string {
  const plaster = '#fbf2e0';
  // Draws the right-hand branch. With sine across and cosine down, an angle of 0 points straight
  // down, so 0.4 to 2.4 climbs from near the bottom, round the right side, to the upper part. The
  // left branch is the same markup flipped by scale(-1 1).
  const branch = times(11, (index) => {
    const angle = 0.4 + index * 0.2;
    const [left, top] = [Math.sin(angle) * size * 0.5, Math.cos(angle) * size * 0.5];
    return dab(left, top, size * 0.2, -angle + 0.6, 0.36) + dab(left * 0.9, top * 0.9, size * 0.16, -angle - 0.7, 0.36);
  });
  // The corner points lie at 0.5 both ways, about 0.71 from the centre, against 0.62 for the
  // sides. The smoothed outline is therefore a soft square, not a circle.
  const frame = smooth([
    [0, -size * 0.62],
    [size * 0.5, -size * 0.5],
    [size * 0.62, 0],
    [size * 0.5, size * 0.5],
    [0, size * 0.62],
    [-size * 0.5, size * 0.5],
    [-size * 0.62, 0],
    [-size * 0.5, -size * 0.5],
  ]);
  const body = pen`M${-size * 0.12} ${size * 0.26}C${-size * 0.42} ${size * 0.1} ${-size * 0.1} ${-size * 0.1} ${-size * 0.24} ${-size * 0.34}M${size * 0.12} ${size * 0.26}C${size * 0.42} ${size * 0.1} ${size * 0.1} ${-size * 0.1} ${size * 0.24} ${-size * 0.34}M${-size * 0.22} ${-size * 0.24}H${size * 0.22}M${-size * 0.16} ${size * 0.28}H${size * 0.16}`;
  const strings = [-0.08, -0.03, 0.03, 0.08].map((share) => pen`M${share * size} ${size * 0.26}V${-size * 0.24}`).join('');
  // The strings go in before the lyre's body, whose bars at 0.28 and -0.24 of the size then cover
  // their ends.
  return laid(
    placed(
      clipped(frame, blend(frame, '#86a88c', '#9fc0a2')) +
        moulding(frame, 6, plaster) +
        line(frame, gilt, 1.6) +
        relief(branch, plaster) +
        `<g transform="scale(-1 1)">${relief(branch, plaster)}</g>` +
        line(strings, gilt, 1.4) +
        moulding(body, size * 0.07, plaster),
      x,
      y,
    ),
    hall.front(),
  );
}

/** Ribbons and leaves of plaster that hang from a gilded rosette. */
export function festoon(x: number, y: number): string {
  // Nine pairs of leaves, 7 apart from y = 8 to 64, shrink from 13 to 7.4 so the hanging tapers.
  // The turns 0.9 and 2.2 add up to nearly half a turn, which makes the two sides close to mirror
  // images.
  const leaves = times(
    9,
    (index) => dab(-4, 8 + index * 7, 13 - index * 0.7, 0.9, 0.42) + dab(4, 8 + index * 7, 13 - index * 0.7, 2.2, 0.42),
  );
  return laid(
    placed(
      relief(leaves) + moulding('M0 0C-14 -12 -18 4 -6 4M0 0C14 -12 18 4 6 4M0 2L-7 16M0 2L7 16', 2.6) + solid(fill(oval(0, 0, 8), gilt)),
      x,
      y,
    ),
    hall.front(),
  );
}
