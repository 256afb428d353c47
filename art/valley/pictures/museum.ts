/*
 * Draws a museum with a copper dome, a columned porch and exhibits on the lawn, as one string of
 * markup painted from back to front. The hall is built first, then its cornice and roof, then the
 * tower of rings over its centre, and the porch in front after that. Heights are mostly plain
 * numbers that continue from one part to the next, so a change to one part has to be carried
 * through those above it.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { animal } from '../lib/animals';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, shaded } from '../lib/colour';
import { column, marble } from '../lib/columns';
import { flowerBed, hedge, lawn, walkway, weeds } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, type Plot } from '../lib/projection';
import { ball, drum } from '../lib/round';
import { flat, paving, plaster, tiles } from '../lib/surfaces';
import { dome, onRoundWall } from '../lib/towers';

/**
 * Used for both domes and the porch roof, and mixed into the paving of the flat roof, which ties
 * the roofs together.
 */
const copper = mix(palette.teal, palette.tealLight, 0.35);

/** A long cloth that hangs on a wall and shows what can be seen inside. */
const banner = (x: number, up: number, colour: string, picture: string) =>
  `<path d="M${x} ${-up}h14v29l-7 5l-7 -5z" fill="${colour}"/><path d="M${x + 1.4} ${-up}v27.6l5.6 4l5.6 -4V${-up}" fill="none" stroke="${palette.gold}" stroke-width="0.9"/><path d="M${x - 1.5} ${-up}h17" stroke="${palette.goldDark}" stroke-width="2.2"/>${noto(picture, { x: x + 7, y: -up + 14, size: 12.5 })}`;

function museum({ w, d }: Plot): string {
  // The middle of the hall is at a = 10 + 49 = 59 and b = 10 + 31 = 41. The rings and the ball on
  // top repeat these as numbers and do not follow if the block is changed.
  const hall: Block = { a: 10, b: 10, w: 98, d: 62, h: 56 };
  // Here h is the height of the columns and not of a solid block. They stand on the floor at 8, so
  // the gabled part above them begins at 52. The porch runs from 32 to 86 and shares the middle of
  // 59 with the hall and its door.
  const porch: Block = { a: 32, b: 72, w: 54, d: 18, h: 44 };
  const floor = 8;
  const walls = plaster(mix(colours.plaster, colours.sand, 0.45), 0);
  // The parts of the tower overlap a little in height to hide the joints: the wall of 18 from 65
  // ends at 83 and the ring over it starts at 82, and the large dome runs from 84 to 111 while the
  // small drum starts at 109.
  const ring = (radius: number, base: number) => ({ a: 59, b: 41, radius, base });
  // Inside this function the name hides the browser's global window. It holds what the three shady
  // windows share, and each call adds just its own x.
  const window = { width: 13, height: 26, arched: true, up: 16 } as const;
  // Three slabs, each 8 / 3 high, add up to the porch floor at 8, and their fronts draw back from
  // b = 102 to 98 to 94 to form steps. They come after the hall and so cover the lowest 8 of its
  // door. The roof slab has no height and lies at 60.3, just over the cornice that ends at 60. The
  // columns leave a gap of 17 before the door and 15.5 at the sides.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 40, b: 100, w: 38, d: 23 }, paving(colours.sand, 9), 3),
    blockShadow(hall, 24),
    house(hall, {
      walls,
      seed: 4,
      sunny:
        banner(4, 50, palette.ruby, 't-rex') +
        doorOn({ x: 39, width: 20, height: 44, colour: palette.wood, frame: marble }) +
        banner(80, 50, palette.teal, 'amphora'),
      shady: windowOn({ x: 6, ...window }) + windowOn({ x: 25, ...window }) + windowOn({ x: 44, ...window }),
    }),
    solid({ a: 7, b: 7, w: 104, d: 68, h: 6, base: 54 }, flat(marble), flat(mix(marble, palette.stone, 0.4)), 2),
    solid({ a: 12, b: 12, w: 94, d: 58, h: 0, base: 60.3 }, flat(palette.stone), paving(mix(palette.stone, copper, 0.3), 12), 2),
    drum(ring(25, 60), 5, marble),
    drum(ring(21.5, 65), 18, marble),
    ...[22, 50, 78, 106, 134, 160].map((angle) =>
      onRoundWall(ring(21.5, 65), angle, windowOn({ x: -4, up: 3, width: 8, height: 11, arched: true })),
    ),
    drum(ring(23.5, 82), 2.5, marble),
    dome(ring(21.5, 84), 27, copper),
    drum(ring(4.5, 109), 7, marble),
    dome(ring(4.5, 116), 5, copper, 3),
    ball({ a: 59, b: 41, h: 123 }, 2.4, palette.gold),
    ...[0, 1, 2].map((step) =>
      solid(
        { a: porch.a - 2 + step, b: porch.b, w: porch.w + 4 - step * 2, d: 30 - step * 4, h: floor / 3, base: (step * floor) / 3 },
        flat(marble),
        flat(marble),
        step,
      ),
    ),
    onGround({ a: porch.a, b: porch.b, h: floor }, `<rect width="${porch.w}" height="9" fill="${palette.night}" opacity="0.25"/>`),
    ...[35, 50.5, 67.5, 83].map((a) => column({ a, b: 88, h: floor }, porch.h)),
    house(
      { ...porch, h: 7, base: floor + porch.h, d: 20 },
      {
        walls: flat(marble),
        seed: 3,
        plinth: null,
        eaves: false,
        roof: { shape: 'gable', ridge: 'b', rise: 19, trim: marble, overhang: 3, cover: tiles(copper, 6) },
        sunny: `<path d="M7 -8L27 -22L47 -8z" fill="${shaded(marble, 0.16)}"/>${noto('classical-building', { x: 27, y: -13, size: 11 })}`,
      },
    ),
    hedge({ a: 112, b: 14, w: 7, d: 54, h: 10 }, 4),
    solid({ a: 6, b: 84, w: 20, d: 20, h: 5 }, flat(palette.stone), flat(marble), 2),
    animal({ a: 16, b: 94, h: 5 }, 'moai', 30),
    flowerBed({ a: 88, b: 80, w: 32, d: 32 }, [palette.gold, colours.white, palette.ruby], 6),
    animal({ a: 107, b: 97, h: 2 }, 'sauropod', 44),
    weeds({ a: 6, b: 108 }, { a: 30, b: 108 }, 2, 6, colours.white),
  ].join('');
}

export const museums: Record<string, MapPicture> = {
  map_shop_group2_item29: mapPicture({ width: 270, height: 230, footprint: [-124, 43, 0, 111, 124, 43, 0, -25] }, museum),
};
