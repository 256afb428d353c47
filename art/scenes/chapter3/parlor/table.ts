/*
 * Draws the round tea table under its cloth and the lamp that hangs over it. The table's place,
 * height and diameter sit in one exported constant, so that other code can set things on it. The
 * cloth is computed as points in the room and projected one by one, which makes its front hang
 * correctly in perspective; the lace is a flat drawing laid on the table's level. The lamp instead
 * is drawn flat round the middle of its rim and moved into place as a group.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { id } from '../../../kit/svg';
import { dab, fill, line, oval, type Point, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { metal } from '../../lib/metal';
import { laid, upright } from '../../lib/perspective';
import { blend, blurred, solid, stops } from '../../lib/shading';
import { parlor } from './house';

/** The round table with what belongs to tea. */
export const table = { x: 214, z: 288, top: 76, size: 172 };

const linen = '#fff4e2';

/** Lace from above: rings of holes, leaves and loops round a middle. */
function crochet(x: number, y: number, size: number): string {
  // Repeats a shape on a circle. The reach is a share of the full diameter, so 0.5 would be the
  // rim, and the angle is passed on so that a leaf can point outward.
  const around = (count: number, reach: number, one: (left: number, top: number, angle: number) => string) =>
    times(count, (index) => {
      const angle = (index / count) * Math.PI * 2;
      return one(x + Math.cos(angle) * size * reach, y + Math.sin(angle) * size * reach, angle);
    });
  const holes = '#c9a183';
  // The 28 scallops sit at 0.47 and are 0.1 wide, so they reach 0.52, past the inner disc's 0.48,
  // and make the wavy border. The first ring of holes uses the same count and reach to land in the
  // middle of them.
  return (
    fill(around(28, 0.47, (left, top) => oval(left, top, size * 0.1)) + oval(x, y, size * 0.96), linen) +
    fill(
      around(28, 0.47, (left, top) => oval(left, top, size * 0.04)),
      holes,
      0.8,
    ) +
    fill(
      around(36, 0.4, (left, top, angle) => dab(left, top, size * 0.06, angle, 0.4)),
      holes,
      0.75,
    ) +
    fill(
      around(
        16,
        0.29,
        (left, top, angle) => dab(left, top, size * 0.13, angle + 0.5, 0.28) + dab(left, top, size * 0.13, angle - 0.5, 0.28),
      ),
      holes,
      0.7,
    ) +
    line([0.44, 0.35, 0.21].map((reach) => oval(x, y, size * reach * 2)).join(''), '#e2c3a0', 1) +
    fill(
      around(10, 0.13, (left, top, angle) => dab(left, top, size * 0.1, angle, 0.36)),
      holes,
      0.7,
    )
  );
}

export function laidTable(): string {
  const { x, z, top, size } = table;
  const cloth = '#b83a4a';
  /** The front half of the round edge, so far below the top; below it hangs in waves. */
  const edge = (drop: number, wave: number) =>
    Array.from({ length: 49 }, (_, index) => {
      // From 0 to half a turn in 48 steps: right, then towards the viewer, then left. The far half
      // is never computed, as the table top hides it.
      const angle = (index / 48) * Math.PI;
      // The cosine repeats every 8 points, which gives six waves. With a wave of 0.02 the radius
      // of 86 swings between about 87 and 90.5; with 0 it stays at 86.
      const reach = (size / 2) * (1 + wave * (1.6 + Math.cos((index / 4) * Math.PI)));
      return parlor.at(x + Math.cos(angle) * reach, top - drop, z + Math.sin(angle) * reach);
    });
  // The upper edge lies flat at the table's height, and the lower one hangs 44 beneath it, at 32
  // above the floor.
  const [upper, lower] = [edge(0, 0), edge(44, 0.02)];
  const through = (points: readonly Point[]) => points.map(([left, height]) => pen`${left} ${height}`).join('L');
  // The lower edge is walked backwards so the outline closes without crossing itself. The reversed
  // list is a copy, since folds and hem still need the original order.
  const skirt = `M${through(upper)}L${through(lower.toReversed())}Z`;
  /** A fold opens from one point of the upper edge to a stretch of the lower one. */
  const folds = (first: number, spread: number) =>
    times(11, (index) => {
      // The steps run from 4 to 44 or from 6 to 46 within points 0 to 48. With other starts or
      // spreads, keep at - spread from going below 0, because slice would then count from the end.
      const at = first + index * 4;
      return `M${through([upper[at]!, ...lower.slice(at - spread, at + spread + 1)])}Z`;
    });
  const hem = `M${through(lower)}`;
  const leg =
    'M-7 -70C-16 -50 12 -46 6 -26C4 -14 20 -10 44 -2H30C14 -6 4 -6 0 -8C-4 -6 -14 -6 -30 -2H-44C-20 -10 -4 -14 -6 -26C-12 -46 -6 -60 7 -70Z';
  // The leg goes behind the skirt, and the top covers the skirt's upper edge. Dashes of length 0
  // with round caps become dots 8 apart: wide ones scallop the hem and narrow ones on the same
  // path pierce them.
  return (
    upright(parlor, [x, z], solid(blend(leg, '#a8703f', '#5e3826', 'right')), 130) +
    solid(
      blend(skirt, lighter(cloth, 0.12), darker(cloth, 0.35)) +
        fill(folds(4, 1), darker(cloth, 0.5), 0.42) +
        fill(folds(6, 1), lighter(cloth, 0.3), 0.2) +
        line(hem, linen, 7) +
        `<path d="${hem}" fill="none" stroke="${linen}" stroke-width="11" stroke-dasharray="0 8" stroke-linecap="round"/>` +
        `<path d="${hem}" fill="none" stroke="#c9a183" stroke-width="3.4" stroke-dasharray="0 8" stroke-linecap="round"/>`,
    ) +
    laid(fill(oval(x, z, size), lighter(cloth, 0.1)), parlor.level(top)) +
    laid(blurred(fill(oval(x + 3, z + 4, size * 0.86), darker(cloth, 0.6), 0.4), 2) + crochet(x, z, size * 0.86), parlor.level(top))
  );
}

/** A lamp of milk glass that can be pulled down over the table; (x, y) is the middle of its rim, "cord" leads up from it. */
export function pullLamp(x: number, y: number, width: number, cord: number): string {
  const half = width / 2;
  // Ties the gradient to the bell's fill further down; both must use the same key or the glass
  // loses its glow.
  const key = id('glow');
  const bell = pen`M${-half} 0C${-half * 0.96} ${-width * 0.26} ${-half * 0.4} ${-width * 0.3} ${-half * 0.26} ${-width * 0.42}H${half * 0.26}C${half * 0.4} ${-width * 0.3} ${half * 0.96} ${-width * 0.26} ${half} 0Q0 ${width * 0.1} ${-half} 0Z`;
  const flutes = [-0.7, -0.36, 0, 0.36, 0.7]
    .map(
      (share) =>
        pen`M${share * half * 0.3} ${-width * 0.4}Q${share * half * 0.7} ${-width * 0.26} ${share * half} ${width * 0.04 * (1 - share * share)}`,
    )
    .join('');
  // The beads follow the rim exactly: its curve has its control point at 0.1 of the width and so
  // sags by 0.05 in the middle. At a width of 96 that is 4.8, so the middle beads hang at 9.8 and
  // 14.8, and the outermost at 5 and 10.
  const beads = times(21, (index) => {
    const share = index / 10 - 1;
    const top = width * 0.05 * (1 - share * share);
    return oval(share * half * 0.97, top + 5, 4) + oval(share * half * 0.97, top + 10, 3);
  });
  // Cord and chain come first, so the cap and the bell cover their lower ends. The cord must be
  // longer than half the width, since its line ends there above the rim.
  return `<radialGradient id="${key}" cy="0.9" r="0.8">${stops([
    [0, '#fffdf0'],
    [0.5, '#ffe9b4'],
    [1, '#eab070'],
  ])}</radialGradient><g transform="translate(${x} ${y})">${
    line(pen`M0 ${-cord}V${-width * 0.5}`, '#5e3826', 2.4) +
    line(pen`M${half * 0.16} ${-width * 0.46}C${half * 0.5} ${-cord * 0.6} ${-half * 0.4} ${-cord * 0.7} 0 ${-cord}`, '#8a5a34', 1.4, 0.8) +
    solid(metal(pen`M${-half * 0.28} ${-width * 0.42}h${half * 0.56}l${-half * 0.12} ${-width * 0.1}h${-half * 0.32}Z`, palette.goldDark)) +
    fill(beads, mix(palette.ruby, palette.gold, 0.35)) +
    solid(fill(bell, `url(#${key})`)) +
    line(flutes, '#d99a5c', 1.3, 0.6) +
    line(pen`M${-half} 0Q0 ${width * 0.1} ${half} 0`, palette.ruby, 3) +
    fill(
      times(7, (index) => {
        const share = (index - 3) / 3.4;
        return oval(share * half * 0.86, -width * 0.07 + width * 0.04 * (1 - share * share), 5);
      }),
      palette.ruby,
      0.8,
    )
  }</g>`;
}
