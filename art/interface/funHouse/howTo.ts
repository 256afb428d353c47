/*
 * Draws the small pictures that explain the games, and the striped frame for a sheet of paper.
 * Each picture starts with the same board, places real pieces on it by means of a common grid and
 * adds a hand, a line or a path that shows the move. The pieces of most pictures have fixed places
 * for 380 x 210, and only the board follows the given size, so another size needs new numbers. All
 * results are strings of SVG markup, painted in the order in which they are joined.
 */
import { lettering } from '../../kit/lettering';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { id } from '../../kit/svg';
import { hand } from '../icons/hand';
import { goldLine, paper, planks, sunken } from '../materials';
import { lifted, tones } from '../paint';
import { box } from '../shapes';
import { cannon } from './cannon';
import { cardIcon } from './cards';
import { mahjongTile } from './mahjong';
import { bubbles, dungeonBalls, gems, litDungeonBalls } from './pieces';
import { wheelIcon } from './wheel';

/** Pictures that show in one glance how a game is played, with the pieces of the game itself. */

const board = (width: number, height: number) => {
  // For 380 x 210 the paper inside the frame reaches from 18 to 362 and from 17 to 189; pieces
  // have to stay within that.
  const frame = box(6, 5, width - 12, height - 14, 20);
  const field = box(18, 17, width - 36, height - 38, 12);
  return (
    lifted(area(frame, tones.oak.edge), 4) + planks(frame, 'right', tones.oak) + paper(field) + sunken(field, 6, 0.6) + goldLine(field, 3)
  );
};

const cell = (x: number, y: number, size: number, lit = false) =>
  area(box(x - size / 2, y - size / 2, size, size, 9), lit ? tones.sun.light : palette.paperEdge, `opacity="${lit ? 0.95 : 0.7}"`);

/**
 * Callers give the spot to be shown. The hand itself is placed 26 to the right and 32 below, so
 * that it does not hide the piece.
 */
const pointing = (x: number, y: number) => lifted(hand({ x: x + 26, y: y + 32, size: 72 }), 3);

/**
 * Goes through the cells row by row, so lower rows are painted over upper ones. Left and top are
 * the middle of the first cell. With 6 columns, a start of 64 and 50 and a step of 50, index 8 is
 * column 2 in row 1, at 164,100.
 */
const grid = (
  columns: number,
  rows: number,
  left: number,
  top: number,
  step: number,
  draw: (column: number, row: number, x: number, y: number) => string,
) =>
  Array.from({ length: columns * rows }, (_, at) =>
    draw(at % columns, Math.floor(at / columns), left + (at % columns) * step, top + Math.floor(at / columns) * step),
  ).join('');

/** How each game is played, in pictures of 380 x 210. */
export const howTo = {
  spinTheWheel: (width: number, height: number) =>
    board(width, height) + wheelIcon({ x: width / 2, y: height / 2 - 2, size: 164 }) + pointing(width / 2 + 6, height / 2 + 8),

  mahjong: (width: number, height: number) =>
    board(width, height) +
    grid(6, 2, 80, 61, 46, (column, row, x, y) => {
      // The pair to be found has the same face 36 and is highlighted. The other tiles are all
      // different, so there is no second pair. Their list still has twelve places, two of which
      // the pair covers. The lower row moves down by 20 more because tiles are higher than wide.
      const lit = (column === 1 && row === 0) || (column === 4 && row === 1);
      return mahjongTile(
        lit ? 36 : [1, 20, 12, 34, 24, 7, 40, 30, 4, 22, 38, 14][column + row * 6]!,
        lit,
      )({ x, y: y + row * 20, size: 72 });
    }) +
    pointing(262, 140),

  matchThree: (width: number, height: number) =>
    board(width, height) +
    grid(6, 3, 64, 50, 50, (column, row, x, y) => {
      // Two equal gems lie in the middle row and the third is one row below, in column 3. The
      // green stroke at x 214 leads it up into the gap, which completes three in a row.
      const same = (row === 1 && column >= 1 && column <= 2) || (row === 2 && column === 3);
      // Gem 0 is kept for the three that match; the formula for the others gives 1 to 4.
      const gem = gems[same ? 0 : 1 + ((column * 2 + row) % 4)]!;
      return cell(x, y, 46, same) + gem({ x, y, size: 41 });
    }) +
    line('M214,138V112', tones.leaf.edge, 12) +
    line('M214,138V112', tones.leaf.light, 7) +
    pointing(214, 144),

  bubbleShooter: (width: number, height: number) => {
    const others = [1, 2, 3, 4];
    const rows = grid(9, 2, 40, 42, 36, (column, row, x, y) => {
      // The matching group has two bubbles in the upper row and three in the lower one. The others
      // take their colour from the list, which leaves out 0.
      const same = column >= 3 && column <= 4 + row;
      // The lower row is moved by 18, half a bubble, and up by 4, so that its bubbles sit in the
      // gaps of the row above.
      return bubbles[same ? 0 : others[(column * 3 + row) % 4]!]!({ x: x + row * 18 - 2, y: y - row * 4, size: 36 });
    });
    // Read from the right, the transform moves the cannon's point 37,79.5 to the origin, shrinks
    // it and sets it down at 168. The bubble is drawn at the same point and thus stays in place
    // whatever the scale.
    return (
      board(width, height) +
      rows +
      line(`M${width / 2 + 2},128L${width / 2 - 6},100`, palette.ruby, 5, 'stroke-dasharray="0.1 10"') +
      `<g transform="translate(${width / 2} 168) scale(0.6) translate(-37 -79.5)">${cannon()}</g>` +
      bubbles[0]!({ x: width / 2, y: 168, size: 21 })
    );
  },

  dungeon: (width: number, height: number) => {
    // The cells of the path, as column and row. The link below repeats them in the same order, so
    // both have to be changed together. Steps may be diagonal, as from 1,2 to 2,1.
    const way = ['1,2', '2,1', '3,1', '4,0'];
    // Uses the start and step of the grid below, so the link passes through the middle of each
    // ball. It is painted first and shows only between them.
    const at = (column: number, row: number) => `${64 + column * 50},${50 + row * 50}`;
    const link = `M${at(1, 2)}L${at(2, 1)}L${at(3, 1)}L${at(4, 0)}`;
    return (
      board(width, height) +
      line(link, tones.sun.edge, 14) +
      line(link, '#ffffff', 8) +
      grid(6, 3, 64, 50, 50, (column, row, x, y) =>
        (way.includes(`${column},${row}`) ? litDungeonBalls[1]! : dungeonBalls[2 + ((column + row * 3) % 4)]!)({ x, y, size: 46 }),
      ) +
      pointing(262, 50)
    );
  },

  memory: (width: number, height: number) =>
    board(width, height) +
    grid(4, 2, 76, 58, 76, (column, row, x, y) => {
      // The two open cards show the same picture 1; without a number the others are drawn closed.
      const open = (column === 1 && row === 0) || (column === 2 && row === 1);
      return cardIcon(open ? 1 : undefined)({ x, y: y + row * 2, size: 72 });
    }) +
    pointing(236, 142),

  words: (width: number, height: number) => {
    // Four rows of six letters, as the grid reads a letter for every cell. HORSE begins in column
    // 1 of the first row, so the green marker runs from 89 to 237 at height 42, and the stroke at
    // 74 crosses out the same word in the list.
    const rows = ['KHORSE', 'ALOTWI', 'DOGUNA', 'RMEPSY'];
    const letters = grid(6, 4, 52, 42, 37, (column, row, x, y) => cell(x, y, 34) + lettering(rows[row]![column]!, { x, y, size: 23 }));
    const list = ['HORSE', 'DOG', 'TREE'].map((word, at) =>
      lettering(word, { x: 312, y: 74 + at * 36, size: 24, colour: at === 0 ? tones.leaf.dark : palette.ink }),
    );
    return (
      board(width, height) +
      letters +
      line('M89,42H237', tones.leaf.base, 30, 'opacity="0.45"') +
      list.join('') +
      line('M282,74H342', tones.leaf.dark, 3) +
      pointing(172, 44)
    );
  },
};

/** A frame in the stripes of the fun house around a sheet of paper. */
export function stripedFrame(width: number, height: number, pointRight = false): string {
  // The pattern's name is used twice, in its definition and in the fill of the outline, and both
  // must agree for the stripes to appear.
  const key = id('stripes');
  // A frame with a point gives up 20 more at its right side to make room for the tip.
  const edge = pointRight ? 34 : 14;
  const outline = box(14, 12, width - 14 - edge, height - 28, 30);
  // The sheet lies 17 inside the outline on all four sides, which is the width of the striped
  // band.
  const sheet = box(31, 29, width - 48 - edge, height - 62, 18);
  const y = height / 2;
  // The base of the triangle lies 6 inside the outline. The dark rim is drawn around both shapes
  // first, and the fills then cover the lines where they overlap, so that point and frame look
  // like one piece.
  const point = pointRight ? `M${width - edge - 6},${y - 24}L${width - 8},${y}L${width - edge - 6},${y + 20}Z` : '';
  return (
    `<pattern id="${key}" width="40" height="40" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><rect width="20" height="40" fill="${tones.ruby.base}"/><rect x="20" width="20" height="40" fill="${palette.cream}"/></pattern>` +
    lifted(line(outline + point, tones.ruby.edge, 6), 4) +
    area(outline, `url(#${key})`) +
    (point ? area(point, tones.ruby.base) : '') +
    goldLine(outline, 4) +
    paper(sheet) +
    sunken(sheet, 5, 0.45) +
    goldLine(sheet, 3)
  );
}
