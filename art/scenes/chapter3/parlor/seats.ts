/*
 * Draws the seats and shelves of the parlor, using three ways of getting into the room. The bench
 * is built from blocks in room coordinates, the shelf is laid on planes of the right wall, and the
 * wheel is drawn flat round its own foot for the caller to set upright. The chair mixes two of
 * these: its seat lies on a level while legs and back stand up. In the flat drawings y runs
 * downward, so heights above the floor are negative. Parts are joined from back to front, since
 * later ones cover earlier ones.
 */
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, fill, line, oval, pen, smooth, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board } from '../../lib/materials';
import { block, floorShade, laid, upright } from '../../lib/perspective';
import { blend, blurred, shadeDown, solid } from '../../lib/shading';
import { parlor, rightWall } from './house';
import { cream, wooden } from './painted';

/** A bench along the wall on the right, under a cushion of stripes. */
const wallBench = { x: 598, z: 190, width: 52, depth: 236, height: 50 };

export function stripedBench(): string {
  const stripes = ['#b83a4a', cream, '#3b6a9c', cream, '#e0903a', cream];
  // Stripes start every 9 but are 9.4 high, so neighbours overlap and no gap shows between them.
  // The count is rounded up to reach the far edge: an area 236 high gets 27 stripes.
  const cushion = ({ x, y, width, height }: Area) =>
    times(Math.ceil(height / 9), (index) => fill(box({ x, y: y + index * 9, width, height: 9.4 }), stripes[index % 6]!)) +
    shadeDown({ x, y, width, height: height * 0.4 }, 0.2);
  // The colours are counted from the far end, so the last column always carries the first stripe.
  // With a width of 236 there are 27 columns, and the first takes stripe 26 % 6, which is 2, the
  // blue one.
  const edge = ({ x, y, width, height }: Area) =>
    times(Math.ceil(width / 9), (index) =>
      fill(box({ x: x + index * 9, y, width: 9.4, height }), darker(stripes[(Math.ceil(width / 9) - 1 - index) % 6]!, 0.24)),
    );
  const wood = '#a8703f';
  // A foot is set in by 4 on both sides of the bench. It is 36 high while the seat begins at 34,
  // so the seat, painted later, hides the joint.
  const foot = (z: number) =>
    block(
      parlor,
      { x: 602, z, width: 44, depth: 9, height: 36 },
      { front: wooden(darker(wood, 0.2), 3), side: wooden(wood, 4), top: wooden(wood, 5) },
    );
  // From the floor up: shadow, feet, a seat from 34 to 41 and a cushion from 41 to 50. Both blocks
  // override the height they take from wallBench, so changing it there doesn't alter the drawing;
  // these numbers have to follow.
  return (
    floorShade(parlor, { x: wallBench.x - 14, y: wallBench.z, width: 60, height: wallBench.depth }) +
    solid(foot(200) + foot(306) + foot(410)) +
    solid(block(parlor, { ...wallBench, y: 34, height: 7 }, { front: wooden(wood, 6), side: wooden(wood, 7), top: wooden(wood, 8) })) +
    solid(block(parlor, { ...wallBench, x: wallBench.x + 2, y: 41, height: 9 }, { front: edge, side: edge, top: cushion }))
  );
}

/** A spinning wheel with flax on its distaff, its foot at (0, 0). */
export function spinningWheel(): string {
  const wood = '#9c5f34';
  // Middle and diameter of the wheel; spokes, rim, thread and crank are all measured from here,
  // but the stand has fixed numbers and won't follow.
  const [x, y, size] = [22, -48, 66];
  // A spoke every 30 degrees, from 6 off the middle out to the rim at 33. The fourth points
  // straight down, from (22, -42) to (22, -15).
  const spokes = times(12, (index) => {
    const angle = (index / 12) * Math.PI * 2;
    return pen`M${x + Math.cos(angle) * 6} ${y + Math.sin(angle) * 6}L${x + (Math.cos(angle) * size) / 2} ${y + (Math.sin(angle) * size) / 2}`;
  });
  // Strand 4 hangs straight at x -38 and the others bulge away from it: strand 0 starts at -40,
  // swells towards -51.6 and ends at -44.
  const strands = times(
    9,
    (index) =>
      pen`M${-38 + (index - 4) * 0.5} -126C${-38 + (index - 4) * 3.4} -112 ${-38 + (index - 4) * 3.2} -92 ${-38 + (index - 4) * 1.5} -72`,
  );
  // The thread comes before the wheel so that the rim covers its ends, and the hub comes after the
  // spokes to hide where they begin.
  return (
    solid(line('M-36 -26L-46 0M-14 -24L-6 0M34 -16L44 0M10 -20L6 0', darker(wood, 0.15), 5)) +
    solid(line('M-46 -30L50 -14', wood, 9)) +
    solid(line('M-38 -28V-112', wood, 4.5)) +
    solid(blend('M-38 -128C-55 -114 -54 -88 -46 -72H-30C-22 -88 -21 -114 -38 -128Z', '#f7e4b0', '#cfa862', 'right')) +
    line(strands, '#a8803f', 1, 0.7) +
    line('M-51 -104Q-38 -97 -25 -104M-49 -86Q-38 -80 -27 -86', palette.ruby, 3.4) +
    line(pen`M${x - size * 0.36} ${y - size * 0.36}L-24 -58M${x + 4} ${y + size / 2}L-22 -50`, cream, 1) +
    solid(line(oval(x, y, size), lighter(wood, 0.1), 7) + line(spokes, wood, 2.6)) +
    line(oval(x, y, size + 3), lighter(wood, 0.5), 1.2, 0.8) +
    solid(fill(oval(x, y, 13), lighter(wood, 0.2)) + line(pen`M${x} ${y}L30 -12`, darker(wood, 0.2), 4)) +
    solid(line('M-24 -34V-62M-32 -54H-16', wood, 4) + fill(oval(-24, -54, 13, 9), cream))
  );
}

/** Jugs on a board on the right wall, and cloths on the hooks under it. */
export const wallShelf = { from: 96, to: 300, height: 166 };

export function jugShelf(): string {
  const { from, to, height } = wallShelf;
  const wood = '#a8703f';
  const depth = 24;
  // On the wall's plane x runs along the room's z, and y is the height with its sign reversed.
  const along = { x: from, y: -height, width: to - from, height: 7 };
  const towel = (x: number, stripe: string) => {
    const cloth = pen`M${x - 13} ${-height + 14}Q${x} ${-height + 20} ${x + 13} ${-height + 14}L${x + 15} ${-height + 68}Q${x} ${-height + 74} ${x - 15} ${-height + 68}Z`;
    return solid(
      blend(cloth, '#fffaf0', '#e3d0b4', 'right') +
        line(
          pen`M${x - 14} ${-height + 56}q14 5 29 0M${x - 14} ${-height + 61}q14 5 29 0M${x - 14} ${-height + 50}q14 5 28 0`,
          stripe,
          2.4,
        ) +
        line(pen`M${x - 5} ${-height + 18}v48M${x + 6} ${-height + 18}v48`, '#cdb79a', 1.2, 0.7),
    );
  };
  // Six hooks from 112 to 282 along the wall. The second falls at from + 50, exactly where the
  // towel is hung, so the spacing and the towel's place belong together.
  const hooks = times(6, (index) => pen`M${from + 16 + index * 34} ${-height + 12}v6q4 4 6 0`);
  // What hangs on the wall goes first, then the board that juts out over it. The last plane stands
  // 24 in front of the wall and turns y back into a height by negating it.
  return (
    laid(
      blurred(fill(box({ ...along, y: -height + 8, height: 22 }), '#2e1530', 0.4), 3) +
        board({ ...along, y: -height + 7, height: 12 }, darker(wood, 0.1), random(6)) +
        line(hooks, palette.goldDark, 2.4) +
        towel(from + 50, palette.ruby),
      rightWall,
    ) +
    solid(
      laid(board({ x: 650 - depth, y: from, width: depth, height: to - from }, lighter(wood, 0.12), random(7)), parlor.level(height + 6)) +
        laid(board(along, wood, random(8)), (left, y) => parlor.at(650 - depth, -y, left)),
    )
  );
}

/** A chair of bent beech. */
export function bentChair(x: number, z: number, turned = false): string {
  const beech = '#7a4428';
  const back = 'M-19 -46C-20 -80 -16 -96 0 -98C16 -96 20 -80 19 -46M-11 -46C-13 -74 -9 -84 0 -86C9 -84 13 -74 11 -46';
  // Legs splay by 3 on the way down: a spread of 17 at the seat becomes 20 at the floor.
  const legs = (spread: number) => pen`M${-spread} -44L${-spread - 3} 0M${spread} -44L${spread + 3} 0`;
  const round = smooth([
    [-22, -20],
    [22, -20],
    [22, 20],
    [-22, 20],
  ]);
  // Two slices of one outline, the larger at level 45 and the smaller at 46, so a wooden rim shows
  // round the woven part.
  const seat =
    laid(solid(fill(placedPath(round, x, z, 1.12), beech)), parlor.level(45)) +
    laid(fill(placedPath(round, x, z, 0.94), '#e8bf86') + line(caning(x, z), '#a8703f', 0.8, 0.8), parlor.level(46));
  const behind = upright(parlor, [x, z - 18], solid(line(legs(17), darker(beech, 0.2), 4)));
  const before = upright(parlor, [x, z + 18], solid(line(legs(19), beech, 4.5) + line('M-20 -22Q0 -14 20 -22', beech, 2.6)), 50);
  const rest = upright(parlor, [x, turned ? z + 20 : z - 20], solid(line(back, beech, 5) + line(back, lighter(beech, 0.4), 1.4, 0.7)));
  // A greater z is nearer the viewer. Turned, the chair has its back at z + 20, so it must be
  // painted last; otherwise it stands at z - 20 and the seat covers its foot.
  return turned ? behind + before + seat + rest : behind + rest + before + seat;
}

/**
 * Scales every pair of numbers parted by a single space and moves it to the chair's spot. The pair
 * "22 -20" with scale 1.12 at (346, 232) lands on x 370.64 and z 209.6. Paths with commas or with
 * one-number commands such as h and v would come through unchanged or wrong, so only feed it plain
 * pairs.
 */
const placedPath = (path: string, x: number, z: number, scale: number) =>
  path.replace(
    /(-?[\d.]+) (-?[\d.]+)/g,
    (_, across: string, along: string) => pen`${x + Number(across) * scale} ${z + Number(along) * scale}`,
  );

/**
 * Nine lines each way, 4.2 apart across and 4 apart in depth, centred on the seat.
 */
const caning = (x: number, z: number) => times(9, (index) => pen`M${x - 17 + index * 4.2} ${z - 16}v32M${x - 17} ${z - 16 + index * 4}h34`);
