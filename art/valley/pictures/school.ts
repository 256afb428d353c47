/*
 * Joins SVG fragments into the picture of a school, from the lawn up to the fence in the
 * foreground. The order of the list is the order of painting, so a later fragment covers an
 * earlier one where they overlap. Hall and porch are plain blocks whose numbers also fix where the
 * steps, path and roof turret go, so moving a block means moving those by hand. The table at the
 * end hands the drawing function to mapPicture together with a canvas size and footprint.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { bookHeap } from '../lib/books';
import { type Block, blockShadow, cupola, house, type Roof, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { flowerBed, lawn, walkway } from '../lib/garden';
import { clockOn, doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { leafyTree } from '../lib/plants';
import { onGround, onShadyWall, onSunnyWall, type Plot, type Spot, stand } from '../lib/projection';
import { figure } from '../lib/props';
import { brick, flat, paving, tiles } from '../lib/surfaces';

const crayons = [palette.ruby, palette.gold, palette.teal, mix(palette.water, palette.night, 0.2), palette.leaf, palette.goldDark];

function school({ w, d }: Plot): string {
  const hall: Block = { a: 14, b: 10, w: 120, d: 60, h: 58 };
  const roof: Roof = { shape: 'gable', rise: 38, cover: tiles(colours.slate) };
  // Starts where the hall ends, at b 10 + 60 = 70, and ends at 85, where the path and the white
  // step begin.
  const porch: Block = { a: 50, b: 70, w: 46, d: 15, h: 62 };
  // Copies shape and tiles from the hall, then turns the ridge. Its top, 62 + 27 = 89, must stay
  // under the hall's 58 + 38 = 96.
  const porchRoof: Roof = { ...roof, ridge: 'b', rise: 27, overhang: 3, into: 26 };
  const window = { up: 15, width: 16, height: 30 } as const;
  const walls = brick(mix(colours.brick, palette.gold, 0.16));
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 26, b: 85, w: 86, d: 54 }, paving(colours.sand, 10), 3),
    blockShadow(hall, 18),
    house(hall, {
      walls,
      seed: 3,
      roof,
      sunny: windowOn({ x: 9, ...window }) + windowOn({ x: 94, ...window }),
      shady:
        windowOn({ x: 10, ...window }) + windowOn({ x: 34, ...window }) + windowOn({ x: 23, up: 62, width: 14, height: 16, arched: true }),
    }),
    cupola({ a: 73, b: 40, h: 89 }, { size: 20, height: 27, roof: colours.slate, face: bell }),
    house(porch, {
      walls,
      seed: 5,
      roof: porchRoof,
      sunny: doorOn({ x: 12, width: 22, height: 36, arched: true, colour: palette.teal }) + clockOn(23, 55, 10),
    }),
    solid({ a: 54, b: 85, w: 38, d: 9, h: 3 }, flat(palette.stone), flat(colours.white), 3),
    flowerBed({ a: 16, b: 73, w: 30, d: 9 }, [palette.gold, colours.white], 3),
    flowerBed({ a: 100, b: 73, w: 32, d: 9 }, [palette.ruby, colours.white], 4),
    hopscotch({ a: 40, b: 104 }),
    stand({ a: 10, b: 96 }, leafyTree({ height: 78, seed: 4, fruit: palette.ruby })),
    pencilFence({ a: 6, b: d - 6 }, 'a', 47),
    bookHeap({ a: 107, b: 98 }, [palette.teal, palette.gold, palette.ruby]),
    stand({ a: 118, b: 106, h: 21 }, noto('red-apple', { x: 0, y: -8, size: 20 })),
    figure({ a: 82, b: 124 }, 'soccer-ball', 10),
    pencilFence({ a: 94, b: d - 6 }, 'a', 47),
    pencilFence({ a: w - 6, b: d - 7 }, 'b', 53),
  ].join('');
}

/** A bell in a round-topped opening. */
const bell = `<path d="M5 -5v-9a5 5 0 0 1 10 0v9z" fill="${shaded(colours.slate, 0.5)}"/><path d="M7 -8q2 -1 2 -5a1.4 1.4 0 0 1 3 0q0 4 2 5z" fill="${palette.gold}"/><circle cx="10.5" cy="-7.4" r="1.2" fill="${palette.goldDark}"/>`;

/** Chalk squares for hopping. */
function hopscotch(spot: Spot): string {
  const squares = [
    'M0 5h9v9h-9z',
    'M9 0h9v9h-9zM9 10h9v9h-9z',
    'M18 5h9v9h-9z',
    'M27 0h9v9h-9zM27 10h9v9h-9z',
    'M36 5a6 4.5 0 0 1 0 9z',
  ].join('');
  return onGround(spot, `<path d="${squares}" fill="none" stroke="${palette.ruby}" stroke-width="1.6"/>`);
}

/** A fence of sharpened pencils. */
function pencilFence(from: Spot, along: 'a' | 'b', length: number): string {
  // Rounds down, so 47 gives 7 pencils and 53 gives 8; a length under 6.6 gives none.
  const pencils = Array.from({ length: Math.floor(length / 6.6) }, (_, i) => {
    // Six crayons and two alternating heights keep each colour at one height: the ruby pencils are
    // all 17 high, the gold ones 20.
    const [x, height, colour] = [i * 6.6, 17 + (i % 2) * 3, crayons[i % crayons.length]!];
    // The lead starts 3.6 up the 6 high wooden tip, where 5 × (1 − 0.6) = 2 units of width remain,
    // just the width of its own base.
    return `<path d="M${x} 0v${-height}h5v${height}z" fill="${colour}"/><path d="M${x} 0v${-height}h1.7v${height}z" fill="${sunlit(colour, 0.4)}"/><path d="M${x + 3.6} 0v${-height}h1.4v${height}z" fill="${shaded(colour, 0.25)}"/><path d="M${x} ${-height}l2.5 -6l2.5 6z" fill="${palette.paperEdge}"/><path d="M${x + 1.5} ${-height - 3.6}l1 -2.4l1 2.4z" fill="${shaded(colour, 0.2)}"/>`;
  });
  return (along === 'a' ? onSunnyWall : onShadyWall)(from, pencils.join(''));
}

/**
 * Must stay below the bell constant, which would not be initialised yet if mapPicture drew at
 * once.
 */
export const schools: Record<string, MapPicture> = {
  map_build_item11: mapPicture({ width: 320, height: 270, footprint: [-147, 50, 0, 131, 147, 50, 0, -31] }, school),
};
