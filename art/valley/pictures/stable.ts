/*
 * Draws three stages of a horse stable as SVG markup for a map. Each drawing function takes the
 * size of its plot and returns one string, joined from ground, shadows, buildings and props in
 * paint order, so a later item covers an earlier one where they overlap. The stable doors come
 * from one shared helper, whose markup is handed to the house as art for its sunny wall. The table
 * at the end turns the three drawings into pictures and files each at two sizes.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { type Block, blockShadow, house, type Roof, solid } from '../lib/building';
import { colours, foliage, shaded } from '../lib/colour';
import { fence, flowerBed, lawn, walkway, weeds } from '../lib/garden';
import { hayBale, straw } from '../lib/harvest';
import { clockOn, ivyOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture, resized } from '../lib/picture';
import { type Plot, type Spot, toPicture } from '../lib/projection';
import { lamp, pot, spotShadow } from '../lib/props';
import { ball, pointedRoof } from '../lib/round';
import { flat, paving, planks, stone, thatch } from '../lib/surfaces';

/* The stable of the ranch in its three stages: horses look out over the lower halves of their doors. */

const place = { width: 240, height: 190, footprint: [-111, 18, 11, 91, 111, 31, -11, -43] } as const;

/**
 * Measured on the wall itself, with x at the left edge of the opening. The frame reaches 2 further
 * on both sides, so a door at x 9 takes up 7 to 31.
 */
interface Box {
  x: number;
  colour: string;
  frame?: string;
  horse?: boolean;
}

/** The door of a horse's box, its upper half open. */
export function boxDoor({ x, colour, frame = colours.white, horse = true }: Box): string {
  // The ground line is y 0 and up is negative: the opening runs from -34 to 0, its closed lower
  // half from -14 to 0.
  const [width, height, half] = [20, 34, 14];
  const dark = shaded(palette.woodDark, 0.55);
  // Two diagonals brace the lower half, held 1.5 off its edges: at x 9 the first runs from (10.5,
  // -1.5) to (27.5, -12.5).
  const cross = `M${x + 1.5} ${-1.5}L${x + width - 1.5} ${1.5 - half}M${x + 1.5} ${1.5 - half}L${x + width - 1.5} -1.5`;
  // The order matters: frame, dark opening, horse, lower half. The lower half comes after the head
  // and hides whatever of it hangs below -14, so the horse seems to stand behind the door.
  return `<rect x="${x - 2}" y="${-height - 2}" width="${width + 4}" height="${height + 2}" fill="${frame}"/><rect x="${x}" y="${-height}" width="${width}" height="${height}" fill="${dark}"/>${
    horse ? noto('horse-face', { x: x + width / 2 - 0.5, y: -half - 5.5, size: 22 }) : ''
  }<rect x="${x}" y="${-half}" width="${width}" height="${half}" fill="${colour}"/><path d="${cross}M${x + 0.8} 0v${-half}h${width - 1.6}v${half}" fill="none" stroke="${frame}" stroke-width="1.7"/>`;
}

/** A trough full of water. */
export const trough = ({ a, b }: Spot, length: number, colour: string) =>
  spotShadow({ a: a + length / 2, b: b + 5 }, length * 0.4) +
  solid({ a, b, w: length, d: 9, h: 7 }, planks(colour, false, 3.5), flat(shaded(colour, 0.2)), 2) +
  solid(
    { a: a + 1.6, b: b + 1.6, w: length - 3.2, d: 5.8, h: 0, base: 7 },
    flat(palette.water),
    flat(mix(palette.water, palette.tealLight, 0.3)),
    2,
  );

function shed({ w, d }: Plot): string {
  const barn: Block = { a: 14, b: 20, w: 86, d: 38, h: 43 };
  const boards = mix(palette.woodLight, palette.stone, 0.35);
  const roof: Roof = { shape: 'gable', ridge: 'a', rise: 24, cover: thatch(), trim: palette.wood, overhang: 4 };
  // Spread into all three doors; the middle one sets horse to false after the spread and so shows
  // an empty box.
  const door = { colour: palette.wood, frame: palette.woodDark };
  // Just the lawn and the fence follow w and d. On a plot of another depth the fence would move,
  // while the building and the other props would stay where they are.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 10, b: 58, w: 92, d: 30 }, flat(mix(colours.soil, colours.sand, 0.6)), 3),
    blockShadow(barn),
    house(barn, {
      walls: planks(boards, true, 6),
      seed: 3,
      roof,
      sunny: boxDoor({ x: 9, ...door }) + boxDoor({ x: 34, ...door, horse: false }) + boxDoor({ x: 58, ...door }),
      shady: windowOn({ x: 13, up: 14, width: 12, height: 12, frame: palette.wood }),
    }),
    hayBale({ a: 102, b: 40 }),
    hayBale({ a: 103, b: 52 }),
    hayBale({ a: 102, b: 46, h: 8 }),
    trough({ a: 30, b: 76 }, 26, palette.wood),
    fence({ a: 6, b: d - 6 }, 'a', 22, 3, { colour: palette.woodLight, broken: 0.2 }),
    weeds({ a: 14, b: 60 }, { a: 22, b: 60 }, 3, 8),
    weeds({ a: 99, b: 22 }, { a: 99, b: 40 }, 4, 8, colours.white),
  ].join('');
}

const red = mix(palette.ruby, palette.wood, 0.34);

function barn({ w, d }: Plot): string {
  const hall: Block = { a: 8, b: 18, w: 104, d: 42, h: 45 };
  const roof: Roof = { shape: 'gable', ridge: 'a', rise: 25, overhang: 4 };
  // Stands against the front of the hall, whose b 18 plus d 42 gives 60, so the two must move
  // together. It covers a 43 to 77, between the hall's door frames at 14 to 38 and 83 to 107.
  const loft: Block = { a: 43, b: 60, w: 34, d: 8, h: 49 };
  // The hatch in the loft tops out at 58, above the wall height of 49, and so reaches into the
  // gable. With a rise of 20 over a width of 34 the gable is still about 18.7 wide there, enough
  // for the hatch's 14.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 6, b: 62, w: 106, d: 28 }, paving(colours.sand, 10), 3),
    blockShadow(hall),
    house(hall, {
      walls: planks(red, true, 6),
      seed: 3,
      roof,
      sunny: boxDoor({ x: 8, colour: red }) + boxDoor({ x: 77, colour: red }),
      shady: windowOn({ x: 8, up: 14, width: 12, height: 13 }) + windowOn({ x: 26, up: 14, width: 12, height: 13 }),
    }),
    house(loft, {
      walls: planks(red, true, 6),
      seed: 5,
      roof: { shape: 'gable', ridge: 'b', rise: 20, into: 18, overhang: 3 },
      sunny: `${boxDoor({ x: 7, colour: red })}<rect x="10" y="-58" width="14" height="13" fill="${colours.white}"/><rect x="11.5" y="-56.5" width="11" height="11.5" fill="${shaded(palette.woodDark, 0.5)}"/><path d="M11.5 -45q2 -7 5.5 -6t5.5 6z" fill="${straw}"/>`,
    }),
    hayBale({ a: 92, b: 76 }),
    trough({ a: 12, b: 78 }, 24, palette.woodLight),
    pot({ a: 40, b: 76 }, 6, colours.terracotta, foliage.summer, palette.gold),
    pot({ a: 78, b: 76 }, 6, colours.terracotta, foliage.summer, palette.gold),
    weeds({ a: 111, b: 20 }, { a: 111, b: 60 }, 4, 7, colours.white),
  ].join('');
}

function stud({ w, d }: Plot): string {
  const hall: Block = { a: 6, b: 16, w: 90, d: 44, h: 46 };
  // Overlaps the end of the hall, which reaches a 96, and stands further forward, at b 64 against
  // 60, so it has to be painted after the hall. The hall's last door frame ends at a 86, just
  // short of it.
  const tower: Block = { a: 88, b: 34, w: 30, d: 30, h: 80 };
  const stones = stone(mix(palette.stone, colours.plaster, 0.45));
  const oak = { colour: palette.teal, frame: colours.white };
  // The middle of the 30 by 30 tower, which roof, ball and vane share; another tower size needs
  // another offset than 15.
  const top = { a: tower.a + 15, b: tower.b + 15 };
  const vane = toPicture({ ...top, h: tower.h + 44 });
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 4, b: 60, w: 114, d: 32 }, paving(palette.stone, 9), 3),
    blockShadow(hall),
    house(hall, {
      walls: stones,
      seed: 3,
      roof: { shape: 'gable', ridge: 'a', rise: 26, overhang: 4 },
      sunny: boxDoor({ x: 6, ...oak }) + boxDoor({ x: 32, ...oak }) + boxDoor({ x: 58, ...oak }),
    }),
    blockShadow(tower, 16),
    house(tower, {
      walls: stones,
      seed: 7,
      eaves: false,
      sunny: clockOn(15, 63, 9) + windowOn({ x: 9.5, up: 14, width: 11, height: 20, arched: true, flowers: palette.ruby }),
      shady: windowOn({ x: 9.5, up: 52, width: 11, height: 18, arched: true }) + ivyOn(21, 12, 44, 4),
    }),
    pointedRoof({ ...top, radius: 25, base: tower.h }, 34, 4, [colours.terracotta]),
    ball({ ...top, h: tower.h + 34 }, 2, palette.gold),
    noto('horse', { x: vane.x, y: vane.y, size: 19 }),
    flowerBed({ a: 38, b: 80, w: 42, d: 10 }, [palette.ruby, colours.white], 4),
    lamp({ a: 88, b: 84 }, 42),
    trough({ a: 8, b: 78 }, 24, palette.stone),
  ].join('');
}

/** Small on the valley, and as large as they stand on the ranch itself. */
export const stables: Record<string, MapPicture> = Object.fromEntries(
  [shed, barn, stud].flatMap((draw, at) => {
    // The place in the list gives the stage number: the shed, at 0, becomes ranch_mirror_stable_1
    // and, enlarged by 1.2, ranch_stable_1. Reordering the list would swap the pictures behind the
    // keys.
    const picture = mapPicture(place, draw);
    return [
      [`ranch_mirror_stable_${at + 1}`, picture],
      [`ranch_stable_${at + 1}`, resized(picture, 1.2)],
    ];
  }),
);
