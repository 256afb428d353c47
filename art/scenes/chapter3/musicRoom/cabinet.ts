/*
 * Builds two pieces of furniture for the hall, a cabinet filled with scores and cases and a bench
 * with a cushion. Each function first lays a shade on the floor, then hands the drawings of the
 * faces to the block helper together with the exported measures, and the cabinet gets a crown in
 * front of it. Heights above the floor are negative y on the cabinet's front. The exported
 * measures are also the drawing's own source, so a change to them moves the furniture itself.
 */
import { random } from '../../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { books, boxes } from '../../lib/clutter';
import { darker, lighter } from '../../lib/colour';
import { board, planks } from '../../lib/materials';
import { block, floorShade, laid } from '../../lib/perspective';
import { blend, shadeDown, solid } from '../../lib/shading';
import { hall } from './hall';
import { framedWood, wooden } from './harmonium';
import { gilt } from './plaster';

/** The cabinet for the small instruments; its boards lie at these heights. */
export const cabinet = { x: 640, width: 152, height: 244, depth: 44, boards: [22, 74, 128, 180] };

/**
 * The contents are placed with literal heights (180, 128, 74 and 22) that repeat the boards of the
 * cabinet. If a board is moved, the calls that fill it have to be changed as well.
 */
export function instrumentCabinet(): string {
  const { x, width, height, depth, boards } = cabinet;
  const cream = '#f3e6cd';
  // The left edge also serves as the seed, so the posts at 640 and 780 don't start from the same
  // one.
  const post = (left: number) => board({ x: left, y: -height, width: 12, height }, cream, random(left));
  // Stands a row on the board at that level, beginning that far from the cabinet's left edge. The
  // height of 36 fits the narrowest gap: 52 between boards, less the 7 of the board above.
  const scores = (level: number, from: number, room: number, seed: number) =>
    books({ x: x + from, y: -level, width: room, height: 36, seed, colours: ['#7d9a7c', '#b98350', '#a8505a', '#d9bf94', '#5f6f8f'] });
  const cases = (level: number, from: number, room: number, seed: number) =>
    boxes({ x: x + from, y: -level, width: room, height: 30, seed, colours: ['#7a4a50', '#8a6a4a', '#5f6a60'] });
  // Takes no area and draws at the cabinet's own coordinates. The goods come after the boards and
  // their shadows, and the posts and plinth last, so that the frame covers the ends of the
  // shelves.
  const front = () =>
    blend(box({ x, y: -height, width, height }), '#8f4a52', '#63304a') +
    fill(
      times(70, (index) => dab(x + ((index * 37) % width), -height + ((index * 61) % height), 16, 1.5, 0.3)),
      '#b8705e',
      0.3,
    ) +
    boards
      .map(
        (level) =>
          shadeDown({ x: x + 10, y: -level + 7, width: width - 20, height: 20 }, 0.5) +
          solid(board({ x: x + 8, y: -level, width: width - 16, height: 7 }, cream, random(level))),
      )
      .join('') +
    shadeDown({ x: x + 10, y: -height + 14, width: width - 20, height: 22 }, 0.5) +
    scores(180, 64, 64, 6) +
    cases(180, 14, 46, 3) +
    scores(128, 14, 22, 8) +
    cases(128, 38, 40, 5) +
    scores(128, 82, 54, 4) +
    scores(74, 14, 84, 9) +
    cases(74, 100, 36, 7) +
    cases(22, 16, 44, 9) +
    scores(22, 64, 74, 3) +
    solid(post(x) + post(x + width - 12) + board({ x, y: -16, width, height: 16 }, cream, random(5))) +
    line(pen`M${x + 6} -20V${-height + 20}M${x + width - 6} -20V${-height + 20}`, gilt, 2);
  // It overhangs the body by 6 on both sides, from 634 to 798, and comes down 8 below the top edge
  // to hide the joint. The middle rises to 274 above the floor.
  const crown = pen`M${x - 6} ${-height + 8}V${-height - 4}H${x + width * 0.3}C${x + width * 0.36} ${-height - 6} ${x + width * 0.4} ${-height - 30} ${x + width / 2} ${-height - 30}C${x + width * 0.6} ${-height - 30} ${x + width * 0.64} ${-height - 6} ${x + width * 0.7} ${-height - 4}H${x + width + 6}V${-height + 8}Z`;
  // The crown lies 3 in front of the body, at a depth of 47 against 44. Its ornament is a fan of
  // seven strokes, the fourth upright and the others 0.4 radians apart.
  return (
    floorShade(hall, { x: x - 20, y: 4, width: width + 40, height: 56 }) +
    block(hall, { x, z: 0, width, height, depth }, { front, side: framedWood(cream, 9, 8), top: wooden(cream, 8) }) +
    solid(laid(blend(crown, lighter(cream, 0.3), darker(cream, 0.12)), hall.front(depth + 3))) +
    laid(
      line(crown, gilt, 2) +
        solid(
          fill(
            times(7, (index) => dab(x + width / 2, -height - 12, 20, -Math.PI / 2 + (index - 3) * 0.4, 0.16)),
            gilt,
          ),
        ),
      hall.front(depth + 3),
    )
  );
}

/** The long bench under the windows; things stand on it 48 above the floor. */
export const seat = { x: 10, z: 54, width: 44, depth: 336, height: 46 };

export function windowBench(): string {
  const silk = '#b9683f';
  // The number of stripes and tufts follows from the height of the area: one that is 336 high gets
  // 24 stripes and 12 tufts.
  const cushion = ({ x, y, width, height }: Area) => {
    const stripes = times(Math.round(height / 14), (index) => box({ x, y: y + index * 14, width, height: 6 }));
    const tufts = times(Math.round(height / 28), (index) => oval(x + width / 2, y + 14 + index * 28, 4, 4));
    return (
      blend(box({ x, y, width, height }), lighter(silk, 0.2), silk, 'right') +
      fill(stripes, '#f0c890', 0.5) +
      fill(tufts, darker(silk, 0.4))
    );
  };
  // Each of the seven panels takes 72% of its share of the width and leaves 14% free on either
  // side. The area must be higher than 24, or nothing remains of the panels.
  const fringe = ({ x, y, width, height }: Area) =>
    planks({ x, y, width, height, colour: '#efe0c6', count: 7, seed: 3 }) +
    times(7, (index) =>
      line(box({ x: x + (index + 0.14) * (width / 7), y: y + 16, width: (width / 7) * 0.72, height: height - 24 }), gilt, 1.6),
    ) +
    blend(box({ x, y, width, height: 10 }), silk, darker(silk, 0.3)) +
    line(
      times(Math.round(width / 4), (index) => pen`M${x + index * 4 + 2} ${y + 10}v5`),
      gilt,
      1.6,
    );
  // The shade has its own 30 and 54 across, so moving the seat sideways means changing them too.
  return (
    floorShade(hall, { x: 30, y: seat.z + 10, width: 54, height: seat.depth }) +
    solid(block(hall, seat, { front: fringe, side: fringe, top: cushion }))
  );
}
