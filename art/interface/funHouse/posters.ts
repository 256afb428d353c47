/*
 * Makes functions that draw a door's poster for a given width and height. The picture of each game
 * is put together once, when the module loads, from the icons of the games themselves, and handed
 * to a common frame that adds sheet, paper band, gold line and name. The frame follows the width
 * and height, but the pictures keep fixed coordinates centred around x = 70, so they suit a door
 * about 140 wide. The wheel's sign stands apart and is composed anew from the size it gets.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { goldLine } from '../materials';
import { lifted, type Tone, tones } from '../paint';
import { ribbon } from '../ribbons';
import { box, oval } from '../shapes';
import { cannon } from './cannon';
import { cardIcon } from './cards';
import { mahjongTile } from './mahjong';
import { bubbles, dungeonBalls, gems, litDungeonBalls } from './pieces';
import { wheelIcon } from './wheel';

/** The posters on the doors: what each game is played with, and its name. */

const poster = (name: string, tone: Tone, picture: string) => (width: number, height: number) => {
  // Ends at width - 6 and height - 8, the same limits that the band uses, so the two must change
  // together.
  const sheet = box(5, 4, width - 11, height - 12, 9);
  // The control point lies 8 above the ends, so the curve rises by half of that, 4 units, in the
  // middle. Its square lower corners are rounded by the clip to the sheet.
  const band = `M5,${height - 43}Q${width / 2},${height - 51} ${width - 6},${height - 43}V${height - 8}H5Z`;
  return (
    lifted(area(sheet, tone.edge), 3) +
    clipped(
      sheet,
      area(sheet, down(mix(tone.light, tone.base, 0.25), tone.base, tone.dark)) +
        area(oval(width / 2, 50, 78, 60), fading('#ffffff', 0.1, 0.6)) +
        picture +
        area(band, slant(palette.cream, palette.paper, palette.paperEdge)) +
        line(`M5,${height - 43}Q${width / 2},${height - 51} ${width - 6},${height - 43}`, tones.gold.dark, 2.4),
    ) +
    goldLine(sheet, 3.4) +
    lettering(name, { x: width / 2 - 0.5, y: height - 27, size: 25, colour: mix(tone.dark, tone.edge, 0.5), maxWidth: width - 30 })
  );
};

const matchThree = [gems[1]!, gems[0]!, gems[0]!, gems[0]!, gems[3]!, gems[2]!, gems[4]!];
/**
 * Holds x, y and size, and takes the gem at the same index of matchThree. The three rubies at y =
 * 66 with size 44 span 44 to 88, exactly the height of the light bar behind them.
 */
const matchPlaces = [
  [34, 28, 32],
  [26, 66, 44],
  [70, 66, 44],
  [114, 66, 44],
  [70, 25, 32],
  [106, 28, 32],
] as const;

/**
 * Bricks of 32 by 25 with joints of 2. Odd rows start 17 further left, half a step, and what
 * sticks out is cut by the poster's clip.
 */
const vault = Array.from({ length: 4 }, (_, row) =>
  Array.from({ length: 5 }, (_, at) => box(at * 34 - (row % 2) * 17, row * 27, 32, 25, 5)).join(''),
).join('');
/**
 * Serves both the white line and the lit balls, which are drawn over it, so the chain stays joined
 * when a place moves.
 */
const linked = [
  [26, 78],
  [54, 42],
  [92, 54],
  [117, 25],
] as const;

const letterRows = ['FUNKA', 'OSWET', 'PLAYS'];
/**
 * Column 4 of row 2 gives [114, 81]. The ruby ring from x = 15 to 105 and y = 68 to 95 therefore
 * takes in PLAY and leaves the S outside.
 */
const letterCell = (column: number, row: number) => [26 + column * 22, 25 + row * 28] as const;

export const posters = {
  matchThree: poster(
    'Match 3',
    tones.blue,
    `${area(box(6, 44, 128, 44, 12), tones.sun.light, 'opacity="0.55"')}${matchPlaces.map(([x, y, size], at) => matchThree[at]!({ x, y, size })).join('')}`,
  ),
  mahjong: poster(
    'Mahjong',
    tones.leaf,
    [mahjongTile(36, true)({ x: 37, y: 53, size: 80 }), mahjongTile(36, true)({ x: 99, y: 53, size: 80 })].join(''),
  ),
  dungeon: poster(
    'Dungeon',
    tones.violet,
    area(vault, tones.violet.edge, 'opacity="0.35"') +
      line(`M${linked.map((place) => place.join(',')).join('L')}`, '#ffffff', 7) +
      dungeonBalls[2]!({ x: 92, y: 92, size: 38 }) +
      dungeonBalls[4]!({ x: 22, y: 32, size: 38 }) +
      linked.map(([x, y]) => litDungeonBalls[1]!({ x, y, size: 40 })).join(''),
  ),
  memory: poster(
    'Memory',
    tones.rosy,
    cardIcon()({ x: 70, y: 31, size: 56 }) +
      cardIcon(1)({ x: 39, y: 65, size: 68, rotation: -6 }) +
      cardIcon(1)({ x: 101, y: 65, size: 68, rotation: 6 }),
  ),
  crossWords: poster(
    'Cross Words',
    tones.clay,
    area(box(10, 9, 120, 88, 6), palette.cream) +
      letterRows
        .flatMap((row, y) =>
          [...row].map((letter, x) => {
            const [left, top] = letterCell(x, y);
            return lettering(letter, { x: left, y: top, size: 23 });
          }),
        )
        .join('') +
      line(box(15, 68, 90, 27, 13), tones.ruby.base, 3.6),
  ),
  bubbleShooter: poster(
    'Bubble Shooter',
    tones.teal,
    [0, 1, 2, 3, 4, 0, 1, 2, 3, 4]
      .map((_, at) => {
        // The second row moves right by 13.5, half a bubble, and down by 23.5, about 27 × 0.866,
        // so that the bubbles nest. For at = 7 that gives x = 84.5 and y = 44.5.
        const row = Math.floor(at / 5);
        return bubbles[[0, 0, 2, 4, 5, 3, 0, 4, 2][at % 9]!]!({ x: 17 + (at % 5) * 27 + row * 13.5, y: 21 + row * 23.5, size: 27 });
      })
      .join('') +
      line('M78,76L88,64', '#ffffff', 4, 'stroke-dasharray="0.1 8"') +
      `<g transform="translate(70 96) rotate(24) scale(0.62) translate(-37 -79.5)">${cannon()}</g>`,
  ),
};

/** The wheel on its way to be spun. */
export const wheelSign = (width: number, height: number) =>
  lifted(wheelIcon({ x: width / 2, y: 88, size: 168 }), 3) +
  ribbon({ x: width / 2, y: height - 29, width: width - 34, height: 34, text: 'Spin', tone: tones.ruby });
