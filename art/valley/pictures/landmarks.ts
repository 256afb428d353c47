/*
 * Draws one lakeside dock in two states, a ruin and its restored form. Both start from the same
 * frame and the same boathouse block, and put the quay and the pier in the same places, so that
 * one picture can take the place of the other without a jump. They differ in colours, roof,
 * openings and the things that stand around. Each function returns its pieces joined in painting
 * order.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, house, type Roof, solid } from '../lib/building';
import { colours, foliage, sunlit } from '../lib/colour';
import { walkway, weeds } from '../lib/garden';
import { pier, rowboat } from '../lib/landing';
import { doorOn, ivyOn, signOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush } from '../lib/plants';
import { type Spot, stand, toPicture } from '../lib/projection';
import { barrel, figure, flag } from '../lib/props';
import { post } from '../lib/round';
import { flat, holed, planks, tiles } from '../lib/surfaces';

/*
 * The Lake Dock. The shore runs through the middle of the picture: the boathouse stands on land, the pier reaches
 * over the water to the upper right, where ships arrive.
 */

const dock = { width: 330, height: 230, footprint: [-150, 21, -20, 100, 150, -3, 20, -82] } as const;
/**
 * The block ends at a = 88 and b = 148. The weeds of the ruin run just outside these edges, at 90
 * and 149, and would end up inside the walls if the block grew.
 */
const boathouse: Block = { a: 16, b: 92, w: 72, d: 56, h: 44, base: 5 };

function dockRestored(): string {
  const roof: Roof = { shape: 'gable', ridge: 'b', rise: 34, cover: tiles(colours.terracotta) };
  const bunting = [palette.ruby, palette.gold, palette.teal, colours.white];
  // The line is strung at height 46, one below the tops of its two posts, which stand at 9 + 38
  // and 5 + 42, both 47. The points are projected first because the line is drawn straight in
  // picture coordinates.
  const [from, to] = [toPicture({ a: 92, b: 2, h: 46 }), toPicture({ a: 92, b: 84, h: 46 })];
  const pennants = Array.from({ length: 9 }, (_, i) => {
    // The half step centres the nine pennants in equal parts of the line: the first sits at 0.06
    // of the way, the fifth at exactly 0.5.
    const share = (i + 0.5) / 9;
    // The sine lets the pennants sag with the line, by nothing at the ends and 8 in the middle.
    // The curve itself hangs 7 there, as a quadratic curve reaches half the offset of its control
    // point, here 14.
    const [x, y] = [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share + Math.sin(share * Math.PI) * 8];
    return `<path d="M${x - 4} ${y + 1.6}l7 -4.4l-2.4 10z" fill="${bunting[i % 4]}"/>`;
  });
  // The pier starts at b = -8 and ends at 90, so it overlaps the quay, which begins at 84, and
  // leaves no gap. The line and its pennants come after the house and before the posts that hold
  // them.
  return [
    walkway({ a: 8, b: 84, w: 92, d: 76 }, planks(mix(palette.woodLight, colours.sand, 0.45), false, 7), 3),
    pier({ a: 62, b: -8, w: 34, d: 98 }, mix(palette.woodLight, colours.sand, 0.3)),
    rowboat({ a: 112, b: 44 }),
    flag({ a: 64, b: -4, h: 9 }, 44, palette.ruby),
    blockShadow(boathouse, 16),
    house(boathouse, {
      walls: planks(mix(palette.teal, palette.cream, 0.35), true, 7),
      seed: 3,
      roof,
      sunny:
        doorOn({ x: 10, width: 26, height: 34, colour: palette.wood }) +
        windowOn({ x: 47, up: 15, width: 13, height: 15 }) +
        signOn({ x: 25, up: 47, width: 22, height: 16, picture: 'anchor' }),
      shady:
        windowOn({ x: 8, up: 15, width: 14, height: 15, flowers: palette.ruby }) +
        windowOn({ x: 33, up: 15, width: 14, height: 15, flowers: palette.ruby }),
    }),
    `<path d="M${from.x} ${from.y}Q${(from.x + to.x) / 2} ${(from.y + to.y) / 2 + 14} ${to.x} ${to.y}" fill="none" stroke="${palette.paperEdge}" stroke-width="1.2"/>${pennants.join('')}`,
    post({ a: 92, b: 2, h: 9 }, 38, 2.6, palette.woodLight),
    post({ a: 92, b: 84, h: 5 }, 42, 2.6, palette.woodLight),
    figure({ a: 96, b: 100, h: 3 }, 'ring-buoy', 17),
    barrel({ a: 98, b: 116 }),
    barrel({ a: 96, b: 130 }),
    crate({ a: 34, b: 152 }),
    weeds({ a: 6, b: 162 }, { a: 96, b: 162 }, 3, 7, colours.white),
  ].join('');
}

/**
 * The boathouse is 4 lower than in the restored picture and its group is turned by -3 degrees.
 * That turn is about the origin of the surrounding coordinates, not the middle of the house, so it
 * shifts the house a little as well. The dark opening keeps the x of 10 and the width of 26 that
 * the restored door has.
 */
function dockRuin(): string {
  const grey = mix(palette.wood, palette.stone, 0.42);
  const roof: Roof = {
    shape: 'gable',
    ridge: 'b',
    rise: 32,
    cover: holed(tiles(mix(colours.terracotta, palette.stoneDark, 0.6)), 3),
    trim: grey,
  };
  // Each loose plank is a row of a, b and turn. The plank and its light upper edge take the same
  // turn, so they stay together; a row with fewer than three numbers would write a broken
  // transform.
  return [
    walkway({ a: 8, b: 84, w: 92, d: 76 }, flat(mix(colours.soil, colours.sand, 0.55)), 3),
    pier({ a: 62, b: -8, w: 34, d: 98 }, grey, [1, 2, 4, 7, 8]),
    `<g transform="rotate(-3)">${house(
      { ...boathouse, h: 40 },
      {
        walls: planks(grey, true, 7),
        seed: 3,
        roof,
        sunny: `<rect x="10" y="-32" width="26" height="32" fill="${palette.night}" opacity="0.8"/>${windowOn({ x: 47, up: 14, width: 13, height: 14, frame: palette.woodDark, boarded: true })}${ivyOn(68, 20, 42, 4)}`,
        shady: windowOn({ x: 20, up: 14, width: 14, height: 14, frame: palette.woodDark, boarded: true }) + ivyOn(50, 24, 38, 8),
      },
    )}</g>`,
    barrel({ a: 100, b: 112 }),
    ...[
      [30, 156, 12],
      [62, 154, -24],
      [84, 150, 30],
    ].map(([a, b, turn]) =>
      stand(
        { a: a!, b: b! },
        `<rect x="-18" y="-2" width="36" height="5" rx="1" fill="${grey}" transform="rotate(${turn})"/><rect x="-18" y="-2" width="36" height="1.4" fill="${sunlit(grey, 0.3)}" transform="rotate(${turn})"/>`,
      ),
    ),
    weeds({ a: 12, b: 149 }, { a: 90, b: 149 }, 3, 12),
    weeds({ a: 90, b: 92 }, { a: 90, b: 148 }, 4, 12),
    stand({ a: 12, b: 146 }, bush({ height: 16, seed: 5, tones: foliage.olive })),
  ].join('');
}

/**
 * Both pictures are built by calls in the export below, so this const has to be set before that
 * line in case they are drawn at once.
 */
const crate = ({ a, b }: Spot) =>
  solid({ a, b, w: 13, d: 11, h: 11 }, planks(palette.woodLight, false, 3.7), planks(sunlit(palette.woodLight, 0.15), false, 3.7), 4);

export const landmarks: Record<string, MapPicture> = {
  special_building_1: mapPicture(dock, dockRuin),
  special_building_1_completed: mapPicture(dock, dockRestored),
};
