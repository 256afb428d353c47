/*
 * Draws a log cabin on a lake shore with a deck, a pier and a boat, as one string of markup
 * painted from back to front. The room block sets the scale: the house and its shadow take it
 * directly and the log ends are derived from it, while the chimney, deck and pier use plain
 * numbers that fit its edges. Things drawn on a wall use x from its left end and count heights
 * upwards from its foot.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, house, type Roof, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { pond, reeds } from '../lib/enclosure';
import { lawn } from '../lib/garden';
import { pier, rowboat } from '../lib/landing';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { firTree } from '../lib/plants';
import { onSunnyWall, type Plot, type Spot, stand } from '../lib/projection';
import { laid } from '../lib/props';
import { flat, logs, planks, stone, tiles } from '../lib/surfaces';

/**
 * Shared by the walls and the log ends, so that the ends match the logs they belong to.
 */
const timber = mix(palette.wood, palette.woodLight, 0.4);

function lakeCabin({ w, d }: Plot): string {
  // The front wall lies at b = 4 + 50 = 54 and the shady wall at a = 28 + 60 = 88. Pond, deck and
  // chimney repeat these numbers, so they have to be moved along with the room.
  const room: Block = { a: 28, b: 4, w: 60, d: 50, h: 40 };
  // The ridge runs along b, which puts a gable above the sunny wall. The arched window starts at
  // 46, over the wall height of 40, and its middle, 23 + 7 = 30, is half the width of the room.
  const roof: Roof = {
    shape: 'gable',
    ridge: 'b',
    rise: 46,
    cover: tiles(mix(palette.teal, colours.slate, 0.5)),
    trim: palette.woodLight,
    overhang: 8,
  };
  // The deck reaches from b = 54 to 71, where the pier takes over. The deck is painted after the
  // house and the boat after the pond, so that each lies over what is behind it.
  return [
    lawn({ a: 0, b: 0, w, d }),
    stand({ a: 12, b: 36 }, firTree({ height: 92, seed: 2 })),
    pond({ a: 1, b: 54, w: w - 2, d: d - 55 }, 4),
    blockShadow(room),
    house(room, {
      walls: logs(timber),
      seed: 3,
      roof,
      sunny:
        doorOn({ x: 8, width: 16, height: 31, colour: palette.ruby, frame: palette.woodLight }) +
        windowOn({ x: 33, up: 13, width: 18, height: 17, frame: palette.woodLight, lit: true }) +
        windowOn({ x: 23, up: 46, width: 14, height: 17, frame: palette.woodLight, arched: true, lit: true }),
      shady: windowOn({ x: 20, up: 13, width: 16, height: 16, frame: palette.woodLight, flowers: palette.ruby }),
    }),
    logEnds({ a: room.a, b: room.b + room.d }, room.w),
    chimney({ a: 88, b: 8 }),
    solid({ a: 22, b: 54, w: 72, d: 17, h: 6 }, planks(timber, true, 5), planks(mix(palette.woodLight, colours.sand, 0.3), false, 5), 3),
    pier({ a: 34, b: 71, w: 18, d: 30 }, mix(palette.woodLight, colours.sand, 0.3)),
    rowboat({ a: 76, b: 88 }),
    laid({ a: 18, b: 84 }, 'lotus', 14),
    reeds({ a: 110, b: 76 }, 20, 3),
    reeds({ a: 12, b: 104 }, 18, 5),
    stand({ a: 111, b: 28 }, firTree({ height: 80, seed: 5 })),
  ].join('');
}

/** The logs reach over the corners; the eaves hide the upper ones. */
function logEnds(leftEnd: Spot, width: number): string {
  const end = (x: number, y: number) =>
    `<circle cx="${x}" cy="${y}" r="4" fill="${shaded(timber, 0.3)}"/><circle cx="${x - 0.4}" cy="${y - 0.4}" r="3" fill="${sunlit(timber, 0.4)}"/><circle cx="${x - 0.4}" cy="${y - 0.4}" r="1.2" fill="${timber}"/>`;
  // The left corner gets four ends and the right one just the two lowest, at -4 and -12, since -20
  // and -28 fail the test.
  return onSunnyWall(leftEnd, [-4, -12, -20, -28].map((y) => end(0, y) + (y > -20 ? end(width, y) : '')).join(''));
}

/** A chimney of field stones that leans on the shady wall. */
const chimney = ({ a, b }: Spot) =>
  [
    solid({ a, b, w: 12, d: 18, h: 30 }, stone(), flat(palette.stone), 2),
    solid({ a, b: b + 3, w: 10, d: 12, h: 62, base: 30 }, stone(), flat(shaded(palette.stone, 0.6)), 4),
    solid({ a: a - 1.5, b: b + 1.5, w: 13, d: 15, h: 4, base: 92 }, flat(palette.stone), flat(palette.stoneDark), 5),
  ].join('');

/**
 * The chimney helper is a const, so this export has to stay below it in case mapPicture draws at
 * once.
 */
export const lakeCabins: Record<string, MapPicture> = {
  map_build_item3: mapPicture({ width: 260, height: 240, footprint: [-120, 50, 0, 116, 120, 50, 0, -16] }, lakeCabin),
};
