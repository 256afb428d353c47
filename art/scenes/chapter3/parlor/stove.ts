/*
 * Builds the tiled stove from the floor upward as blocks in the room: bench, body, moulding,
 * tower, second moulding and crown. The measures of body and tower are shared constants, and the
 * fire door, the baking hole and the exported resting places are derived from them, so these move
 * along when a block is shifted. Each block gets a painter for every face, and the tiled painter
 * splits whatever area it is given into whole tiles. Tones and wood grain come from fixed seeds,
 * so the stove looks the same each time it is drawn.
 */
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { type Block, block, floorShade, laid } from '../../lib/perspective';
import { blend, blurred, solid } from '../../lib/shading';
import { parlor } from './house';

/** The tiled stove in its corner, with the bench round it on which everybody wants to sit. */
const glaze = '#3f8a63';

/** One tile: a raised cushion of glaze with a flower pressed into it, and the light of the room on its upper edge. */
function tile(x: number, y: number, wide: number, tall: number, tone: string): string {
  // The shorter side sets the size of the ornament, so the flower stays round on an oblong tile.
  const [middleX, middleY, size] = [x + wide / 2, y + tall / 2, Math.min(wide, tall)];
  const petals = times(8, (index) => {
    const angle = (index / 8) * Math.PI * 2;
    return dab(middleX + Math.cos(angle) * size * 0.2, middleY + Math.sin(angle) * size * 0.2, size * 0.24, angle, 0.42);
  });
  // Four leaves along the diagonals. Where both shares are equal the leaf slants by 0.78 radians,
  // about 45 degrees, and otherwise the other way, so all four point at the middle.
  const corners = [0.18, 0.82]
    .map((across) =>
      [0.18, 0.82].map((down) => dab(x + across * wide, y + down * tall, size * 0.2, across === down ? 0.78 : -0.78, 0.4)).join(''),
    )
    .join('');
  // Drawing in by 1 on every side lets the dark ground show as joints 2 wide between tiles.
  const edge = { x: x + 1, y: y + 1, width: wide - 2, height: tall - 2 };
  // Light on the left and upper edges and dark on the right and lower ones raises the tile. The
  // flower is painted twice, first dark and shifted by (0.8, 1), then light, so it stands out as
  // relief.
  return (
    blend(box(edge), lighter(tone, 0.28), darker(tone, 0.22)) +
    line(pen`M${edge.x + 1.5} ${edge.y + edge.height - 1.5}V${edge.y + 1.5}H${edge.x + edge.width - 1.5}`, lighter(tone, 0.65), 1.6, 0.75) +
    line(pen`M${edge.x + 1.5} ${edge.y + edge.height - 1.5}H${edge.x + edge.width - 1.5}V${edge.y + 1.5}`, darker(tone, 0.5), 1.8, 0.7) +
    placed(fill(petals + corners, darker(tone, 0.5), 0.7), 0.8, 1) +
    fill(petals + corners, lighter(tone, 0.3), 0.85) +
    fill(oval(middleX, middleY, size * 0.16), lighter(tone, 0.55)) +
    fill(dab(x + wide * 0.24, y + tall * 0.14, size * 0.3, 0.1, 0.16), '#ffffff', 0.55)
  );
}

/** A side of the stove, tile by tile. */
const tiled =
  (size: number, seed: number, shade = 0) =>
  ({ x, y, width, height }: Area): string => {
    // Started afresh for every face, so the tones of one face don't depend on what was drawn
    // before it.
    const chance = random(seed);
    // At least one column and one row, even on a very narrow face, which also keeps the divisions
    // below from dividing by zero.
    const [columns, rows] = [Math.max(1, Math.round(width / size)), Math.max(1, Math.round(height / size))];
    // Tiles stretch to fill the face exactly. At size 28, a face of 150 by 84 gets 5 columns 30
    // wide and 3 rows 28 high.
    const [wide, tall] = [width / columns, height / rows];
    return (
      fill(box({ x, y, width, height }), darker(glaze, 0.66)) +
      times(columns * rows, (index) =>
        tile(
          x + (index % columns) * wide,
          y + Math.floor(index / columns) * tall,
          wide,
          tall,
          darker(glaze, shade + chance.between(0, 0.16)),
        ),
      )
    );
  };

/** A moulding that runs round the stove. */
function ledge({ x, z, width, depth, y = 0, height }: Block): string {
  const strip = ({ x: left, y: top, width: long, height: tall }: Area) =>
    blend(box({ x: left, y: top, width: long, height: tall }), lighter(glaze, 0.45), darker(glaze, 0.3)) +
    line(pen`M${left} ${top + tall * 0.36}h${long}`, lighter(glaze, 0.7), 1.4, 0.8);
  // Juts out by 5 at the left, the right and the front. The back keeps its z, so the moulding
  // doesn't push into the wall.
  return solid(
    block(
      parlor,
      { x: x - 5, z, width: width + 10, depth: depth + 5, y, height },
      { front: strip, side: strip, top: (area) => fill(box(area), lighter(glaze, 0.2)) },
    ),
  );
}

/**
 * The heights interlock: the body stands on the bench at 46 and ends at 130, a moulding of 8 fills
 * the gap, and the tower starts at 138. Both end at x 646 on the right, while the tower is set
 * back by 24 in front and 18 on the left.
 */
const [body, tower] = [
  { x: 496, z: 0, width: 150, depth: 92, y: 46, height: 84 },
  { x: 514, z: 0, width: 132, depth: 68, y: 138, height: 92 },
] as const;

/** The seat round the stove; things stand on it. */
export const warmBench = { x: 446, z: 0, width: 204, depth: 140, height: 46 };
/**
 * On top of the lower moulding, 8 behind the body's front and so still clear of the tower, whose
 * front is at 68.
 */
export const stoveLedge = { x: body.x, z: body.depth - 8, y: 138 };

/** The fire behind its grate; "breath" from 0 to 1 makes it flare. */
function fireDoor(breath = 0.5): string {
  // On a front plane y is the negated height, so the door hangs from the foot of the body, 46
  // above the floor, plus 62.
  const [x, y] = [body.x + 52, -46 - 62];
  const mica = pen`M${x} ${y + 46}V${y + 14}Q${x + 24} ${y - 10} ${x + 48} ${y + 14}V${y + 46}Z`;
  // Multiplying by 7 modulo 12 makes the flames uneven without chance: at a breath of 0.5 the
  // first three are 23, 30 and 25 high. A full breath adds 6 to all of them.
  const flames = times(7, (index) => {
    const [left, tall] = [x + 6 + index * 6, 20 + ((index * 7) % 12) + breath * 6];
    return pen`M${left - 5} ${y + 46}Q${left - 6} ${y + 40 - tall * 0.5} ${left + 1} ${y + 46 - tall}Q${left + 6} ${y + 42 - tall * 0.4} ${left + 5} ${y + 46}Z`;
  });
  const bars = times(6, (index) => pen`M${x + 4 + index * 8} ${y + 48}V${y}`);
  const outer = pen`M${x - 8} ${y + 54}V${y + 12}Q${x + 24} ${y - 22} ${x + 56} ${y + 12}V${y + 54}Z`;
  // Clipping keeps the flames inside the arched pane; the bars follow so that they cross the fire,
  // and the frame covers their edges.
  return (
    solid(fill(outer, '#4a3440')) +
    blend(mica, '#ff9d3c', '#ffdf80') +
    clipped(mica, fill(flames, '#fff3b0', 0.9)) +
    line(bars, '#3a2633', 2.6) +
    line(mica, '#2c1c2a', 2.4) +
    solid(metal(box({ x: x + 50, y: y + 26, width: 4, height: 16 }), palette.goldDark, 'right')) +
    fill(
      times(5, (index) => oval(x + 2 + index * 11, y + 50, 3)),
      palette.goldDark,
    )
  );
}

/** The little oven in the tower, open and dark, where apples are baked. */
function warmingHole(): string {
  // The sill lies 14 above the tower's foot, at a height of 152.
  const [x, y] = [tower.x + 34, -tower.y - 14];
  const hole = pen`M${x} ${y}V${y - 30}Q${x + 32} ${y - 60} ${x + 64} ${y - 30}V${y}Z`;
  return (
    blend(hole, '#3a2030', '#8a4a34') +
    clipped(hole, fill(oval(x + 32, y + 4, 70, 22), '#e08a4a', 0.5)) +
    solid(line(hole, lighter(glaze, 0.3), 5)) +
    line(hole, palette.goldDark, 1.6)
  );
}

/**
 * Middle of the sill of the warming hole: 34 plus half its width of 64 gives the 66, and the 14 is
 * the same rise as in the drawing. Change them together.
 */
export const ovenFloor = { x: tower.x + 66, y: tower.y + 14, z: tower.depth };

export function tiledStove(): string {
  const crown = (area: Area) => {
    // Five equal arches. A curve reaches half as high as its control point, so 1.7 gives a peak at
    // 0.85 of the height, or 13.6 of 16.
    const waves = times(
      5,
      (index) =>
        pen`M${area.x + (index * area.width) / 5} ${area.y + area.height}q${area.width / 10} ${-area.height * 1.7} ${area.width / 5} 0Z`,
    );
    return (
      blend(waves, lighter(glaze, 0.5), glaze) +
      fill(
        times(5, (index) => oval(area.x + ((index + 0.5) * area.width) / 5, area.y + area.height * 0.62, 7)),
        palette.goldLight,
      )
    );
  };
  const wood = (area: Area) => board(area, '#a8703f', random(9));
  // Four planks, each 1 short of its quarter, so narrow gaps stay between them.
  const seatTop = (area: Area) =>
    times(4, (index) =>
      board({ ...area, y: area.y + (index * area.height) / 4, height: area.height / 4 - 1 }, '#b98350', random(index + 3)),
    );
  const put = (drawing: string, depth: number) => laid(drawing, parlor.front(depth));
  // Painted upward and outward, so that each part covers the joint beneath it. The seat runs from
  // 39 to 46 and overlaps the tiled base, which ends at 40; the crown likewise starts at 238, 1
  // below the top of the upper moulding.
  return (
    floorShade(parlor, { x: warmBench.x - 14, y: 4, width: warmBench.width, height: warmBench.depth + 16 }) +
    block(parlor, { ...warmBench, height: 40 }, { front: tiled(34, 4, 0.16), side: tiled(34, 5, 0.3), top: wood }) +
    solid(
      block(
        parlor,
        { x: warmBench.x - 5, z: 0, width: warmBench.width, depth: warmBench.depth + 5, y: 39, height: 7 },
        { front: wood, side: wood, top: seatTop },
      ),
    ) +
    laid(blurred(fill(box({ x: body.x - 16, y: 0, width: 160, height: 108 }), '#2e1530', 0.5), 4), parlor.level(46)) +
    block(parlor, body, { front: tiled(28, 6), side: tiled(28, 7, 0.2), top: (area) => fill(box(area), darker(glaze, 0.1)) }) +
    put(fireDoor(), body.depth) +
    ledge({ ...body, y: 130, height: 8 }) +
    block(parlor, tower, { front: tiled(28, 8), side: tiled(28, 9, 0.2), top: (area) => fill(box(area), glaze) }) +
    put(warmingHole(), tower.depth) +
    ledge({ ...tower, y: 230, height: 9 }) +
    solid(put(crown({ x: tower.x - 4, y: -254, width: tower.width + 6, height: 16 }), tower.depth + 4))
  );
}
