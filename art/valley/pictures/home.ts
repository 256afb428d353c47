/*
 * Paints a home as SVG markup in four stages, from a ruin to a manor. Each stage is a function
 * that takes the width and depth of the plot and returns its fragments joined in painting order,
 * so ground and shadow come first, then the house, then what stands before it. The first two
 * stages build on the same cottage and differ in its surfaces, openings and garden, while the
 * later two bring their own blocks and roofs. The table at the end ties the stages to their keys
 * and gives them one common frame.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, canopy, chimney, dormer, house, meet, type Roof, solid } from '../lib/building';
import { colours, foliage } from '../lib/colour';
import { fence, flowerBed, hedge, lawn, walkway, weeds } from '../lib/garden';
import { doorOn, ivyOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { birchTree, bush, leafyTree } from '../lib/plants';
import { type Plot, stand } from '../lib/projection';
import { bench, lamp, pot, roundWater, spotShadow } from '../lib/props';
import { disc, drum, post } from '../lib/round';
import { flat, holed, paving, plaster, stone, tiles } from '../lib/surfaces';

/*
 * The Home in its four stages. All stand on the same plot; the corner towards us stays free lawn for the dog.
 */

const home = { width: 450, height: 370, footprint: [-223, 24, 25, 171, 194, 71, -82, -56] } as const;

/** The cottage of the first two stages. */
const cottage: Block = { a: 52, b: 14, w: 138, d: 86, h: 62 };
/**
 * Shared by two stages: the ruin spreads it and adds a cover with holes, while the repaired
 * cottage uses it as it is and also hands it to the dormers, which must sit on the very roof that
 * the house carries.
 */
const cottageRoof: Roof = { shape: 'gable', rise: 52 };

function ruin({ w, d }: Plot): string {
  // The spread comes first, so cover and trim are added without touching the shared roof.
  const roof: Roof = { ...cottageRoof, cover: holed(tiles(mix(colours.terracotta, palette.stoneDark, 0.5)), 4), trim: palette.wood };
  const grey = mix(colours.plaster, palette.stone, 0.4);
  // The lawn of this stage alone is given its own colour, a leaf green mixed with some soil.
  const dry = mix(palette.leafLight, colours.soil, 0.26);
  // The weeds at b 102 stand just before the front wall, which lies at 14 + 86 = 100, and those at
  // a 193 just beyond the side wall at 52 + 138 = 190. If the cottage moves, these numbers must
  // move with it. Fences are placed from w and d instead and so follow the edges of the plot.
  return [
    lawn({ a: 0, b: 0, w, d }, dry, 3),
    walkway({ a: 112, b: 100, w: 20, d: 66 }, flat(mix(colours.soil, colours.sand, 0.5)), 2),
    stand({ a: 22, b: 26 }, leafyTree({ height: 118, seed: 8, tones: foliage.olive })),
    blockShadow(cottage),
    house(cottage, {
      walls: plaster(grey, 1.6),
      seed: 4,
      roof,
      sunny:
        windowOn({ x: 18, up: 23, width: 17, height: 21, frame: palette.wood, boarded: true }) +
        doorOn({ x: 59, width: 20, height: 37, colour: palette.wood, frame: palette.woodDark }) +
        windowOn({ x: 101, up: 23, width: 17, height: 21, frame: palette.wood, shutters: mix(palette.teal, palette.stoneDark, 0.6) }) +
        ivyOn(130, 30, 50, 5),
      shady: windowOn({ x: 33, up: 23, width: 17, height: 21, frame: palette.wood, boarded: true }) + ivyOn(76, 34, 74, 9),
    }),
    chimney(84, 44, 104, 14, 3),
    weeds({ a: 50, b: 102 }, { a: 110, b: 102 }, 5, 11),
    weeds({ a: 134, b: 102 }, { a: 192, b: 102 }, 7, 11, palette.gold),
    weeds({ a: 193, b: 18 }, { a: 193, b: 100 }, 6, 12),
    stand({ a: 30, b: 116 }, bush({ height: 22, seed: 4, tones: foliage.olive })),
    stand({ a: 214, b: 44 }, bush({ height: 26, seed: 7 })),
    fence({ a: 8, b: d - 8 }, 'a', 100, 4, { colour: palette.woodLight, broken: 0.45 }),
    fence({ a: w - 10, b: 92 }, 'b', 84, 5, { colour: palette.woodLight, broken: 0.45 }),
    weeds({ a: 8, b: d - 6 }, { a: 108, b: d - 6 }, 8, 9, colours.white),
  ].join('');
}

function repaired({ w, d }: Plot): string {
  // Measures common to the cottage's main windows, spread into each call. The name hides the
  // browser's global window within this function.
  const window = { up: 23, width: 17, height: 21, shutters: palette.teal } as const;
  // Door, canopy and path share one axis: the door begins at 52 + 60 = 112 and is 20 wide, the
  // walkway covers the same 112 to 132, and the canopy from 106 to 138 is centred on 122 too. The
  // small arched window has up 66, above the wall height of 62, and therefore sits in the gable.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 112, b: 100, w: 20, d: 68 }, paving(colours.sand, 10), 2),
    stand({ a: 22, b: 26 }, leafyTree({ height: 124, seed: 8, fruit: palette.ruby })),
    blockShadow(cottage),
    house(cottage, {
      walls: plaster(colours.plaster, 0.12),
      seed: 4,
      roof: cottageRoof,
      sunny:
        windowOn({ x: 18, ...window, flowers: palette.ruby }) +
        doorOn({ x: 60, width: 20, height: 37, arched: true }) +
        windowOn({ x: 102, ...window, flowers: palette.ruby }),
      shady: windowOn({ x: 34, ...window }) + windowOn({ x: 36, up: 66, width: 13, height: 16, arched: true }),
    }),
    dormer(cottage, cottageRoof, { side: 'sunny', at: 22, down: 27 }),
    dormer(cottage, cottageRoof, { side: 'sunny', at: 98, down: 27 }),
    chimney(158, 50, 104, 20, 3),
    canopy({ a: 106, b: 100, w: 32, d: 17, h: 38 }, { side: 'sunny', rise: 11, cover: tiles(), posts: colours.white }),
    flowerBed({ a: 50, b: 105, w: 52, d: 16 }, [palette.ruby, colours.white], 3),
    flowerBed({ a: 142, b: 105, w: 46, d: 14 }, [palette.gold, colours.white], 4),
    stand({ a: 214, b: 40 }, bush({ height: 24, seed: 7, fruit: mix(palette.ruby, palette.cream, 0.5) })),
    fence({ a: 8, b: d - 8 }, 'a', 98, 4),
    fence({ a: w - 10, b: 84 }, 'b', 76, 5),
    weeds({ a: 8, b: d - 6 }, { a: 106, b: d - 6 }, 8, 6, colours.white),
  ].join('');
}

function villa({ w, d }: Plot): string {
  // Its front lies at b 10 + 78 = 88, exactly where the wing begins, and both are 92 high so that
  // their eaves meet.
  const main: Block = { a: 40, b: 10, w: 158, d: 78, h: 92 };
  const mainRoof: Roof = { shape: 'gable', rise: 46 };
  const wing: Block = { a: 48, b: 88, w: 58, d: 20, h: 92 };
  // The wing's ridge runs along b, across that of the main house, and into tells how far its roof
  // continues over the main slope. The rise of 36 is written twice, for the roof and for meet, and
  // the two must stay equal. It is also less than the main rise of 46, which keeps the wing's
  // ridge below the main one.
  const wingRoof: Roof = { shape: 'gable', ridge: 'b', rise: 36, into: meet({ shape: 'gable', rise: 36 }, mainRoof, main.d) };
  // A key written after the spread wins, so single windows below can change the width or drop the
  // shutters with undefined. Written before the spread, the change would be lost.
  const upper = { up: 60, width: 14, height: 20, shutters: palette.teal } as const;
  const lower = { up: 18, width: 15, height: 22, shutters: palette.teal } as const;
  // One plaster for main house and wing, so that the two read as a single building.
  const walls = plaster(colours.plaster, 0.04);
  // The wing covers the main front from a 48 to 106, which is x 8 to 66 on that wall, so the
  // openings there start at x 74. The wing is painted after the main house, its chimney and its
  // dormer because it stands before them.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 128, b: 90, w: 24, d: 77 }, paving(colours.sand, 11), 2),
    stand({ a: 16, b: 18 }, leafyTree({ height: 116, seed: 8, fruit: palette.ruby })),
    blockShadow(main, 36),
    house(main, {
      walls,
      seed: 4,
      roof: mainRoof,
      sunny:
        windowOn({ x: 74, ...upper }) +
        windowOn({ x: 100, ...upper, shutters: undefined }) +
        windowOn({ x: 130, ...upper }) +
        doorOn({ x: 91, width: 19, height: 36, arched: true }) +
        windowOn({ x: 130, ...lower, flowers: palette.ruby }),
      shady:
        windowOn({ x: 14, ...upper }) +
        windowOn({ x: 50, ...upper }) +
        windowOn({ x: 14, ...lower }) +
        windowOn({ x: 50, ...lower }) +
        windowOn({ x: 33, up: 100, width: 12, height: 14, arched: true }),
    }),
    chimney(170, 44, 128, 20, 3),
    dormer(main, mainRoof, { side: 'sunny', at: 112, down: 24 }),
    house(wing, {
      walls,
      seed: 9,
      roof: wingRoof,
      sunny:
        windowOn({ x: 12, ...lower, flowers: palette.gold, shutters: undefined }) +
        windowOn({ x: 32, ...lower, flowers: palette.gold, shutters: undefined }) +
        windowOn({ x: 22, ...upper, width: 15 }) +
        windowOn({ x: 23, up: 98, width: 12, height: 14, arched: true }),
      shady: '',
    }),
    canopy({ a: 118, b: 88, w: 44, d: 20, h: 42 }, { side: 'sunny', rise: 11, cover: tiles(), posts: colours.white }),
    hedge({ a: 166, b: 92, w: 32, d: 9, h: 13 }, 4),
    flowerBed({ a: 44, b: 114, w: 70, d: 15 }, [palette.ruby, colours.white], 3),
    lamp({ a: 122, b: 150 }, 46),
    stand({ a: 220, b: 30 }, birchTree({ height: 104, seed: 7 })),
    bench({ a: 208, b: 66 }, 'shady', 28),
    hedge({ a: 8, b: d - 14, w: 100, d: 9, h: 13 }, 6),
    fence({ a: w - 10, b: 84 }, 'b', 76, 5),
  ].join('');
}

function manor({ w, d }: Plot): string {
  const main: Block = { a: 22, b: 8, w: 196, d: 74, h: 96 };
  const mainRoof: Roof = { shape: 'hip', rise: 44, cover: tiles(colours.slate) };
  // Stands before the middle of the main front, which ends at b 8 + 74 = 82, and hides x 66 to 128
  // of it.
  const centre: Block = { a: 88, b: 82, w: 62, d: 16, h: 96 };
  // Here the reach into the main roof is a plain number, so it does not follow when a rise or the
  // depth of the main house changes.
  const pediment: Roof = { shape: 'gable', ridge: 'b', rise: 32, cover: tiles(colours.slate), into: 30 };
  const upper = { up: 60, width: 14, height: 22 } as const;
  const lower = { up: 15, width: 14, height: 27, arched: true } as const;
  const walls = plaster(mix(colours.plaster, palette.goldLight, 0.22), 0);
  // Each x yields a pair, a shuttered window above an arched one. On the front the pairs at 14,
  // 42, 142 and 170 leave free the stretch that the centre covers.
  const across = (places: readonly number[]) =>
    places.map((x) => windowOn({ x, ...upper, shutters: palette.teal }) + windowOn({ x, ...lower })).join('');
  // Made ahead because the columns must be painted after the floor of the porch and before the
  // slab over them.
  const columns = [92, 108, 130, 146].map((a) => post({ a, b: 112 }, 50, 4.4, colours.white)).join('');
  // The porch is 2 broader than the centre on either side: 86 to 152 against 88 to 150. The
  // fountain at a 52 lies midway between the beds centred on 18 and 86, and is painted after the
  // first and before the second.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 106, b: 98, w: 28, d: 69 }, paving(colours.white, 11), 2),
    blockShadow(main, 30),
    house(main, { walls, seed: 4, roof: mainRoof, sunny: across([14, 42, 142, 170]), shady: across([12, 46]) }),
    chimney(70, 40, 134, 16, 3),
    chimney(164, 40, 134, 16, 4),
    dormer(main, mainRoof, { side: 'sunny', at: 30, down: 27 }),
    dormer(main, mainRoof, { side: 'sunny', at: 150, down: 27 }),
    house(centre, {
      walls,
      seed: 9,
      roof: pediment,
      sunny:
        doorOn({ x: 21, width: 20, height: 38, arched: true, colour: palette.ruby }) +
        windowOn({ x: 9, ...upper, width: 12 }) +
        windowOn({ x: 25, ...upper, width: 12 }) +
        windowOn({ x: 41, ...upper, width: 12 }) +
        windowOn({ x: 25, up: 101, width: 12, height: 12, arched: true }),
      shady: '',
    }),
    solid({ a: 86, b: 98, w: 66, d: 18, h: 4 }, stone(), flat(colours.white), 3),
    columns,
    solid({ a: 86, b: 98, w: 66, d: 18, h: 4, base: 52 }, flat(colours.white), paving(colours.white, 8), 5),
    flowerBed({ a: 24, b: 92, w: 58, d: 13 }, [palette.ruby, colours.white], 3),
    flowerBed({ a: 158, b: 88, w: 56, d: 12 }, [palette.ruby, colours.white], 4),
    flowerBed({ a: 12, b: 114, w: 12, d: 38 }, [palette.gold, colours.white], 6),
    fountain(52, 134),
    flowerBed({ a: 80, b: 118, w: 12, d: 34 }, [palette.gold, colours.white], 7),
    pot({ a: 98, b: 128 }, 8, colours.white, foliage.summer, palette.ruby),
    pot({ a: 142, b: 128 }, 8, colours.white, foliage.summer, palette.ruby),
    hedge({ a: 8, b: d - 13, w: 94, d: 8, h: 12 }, 6),
    stand({ a: 232, b: 24 }, birchTree({ height: 96, seed: 7 })),
    hedge({ a: w - 15, b: 52, w: 8, d: 50, h: 12 }, 8),
  ].join('');
}

/** The little fountain on the manor's lawn. */
function fountain(a: number, b: number): string {
  const marble = colours.white;
  // Painted from the ground upwards. The basin is 7 high and holds water of radius 13 within its
  // 16, which leaves a rim of 3. The stem rises from 7 to 20 and the bowl starts at 19, so they
  // overlap by one and no gap shows.
  return `${spotShadow({ a, b }, 17)}${drum({ a, b, radius: 16 }, 7, marble)}${roundWater({ a, b, radius: 13, base: 7 })}${drum({ a, b, radius: 2.6, base: 7 }, 13, marble)}${drum({ a, b, radius: 7, base: 19 }, 3, marble)}${disc({ a, b, radius: 5, base: 22 }, palette.sky)}`;
}

/**
 * The number in each key follows the stages upwards. Since they share one frame, a later stage
 * takes exactly the place of the earlier one.
 */
export const homes: Record<string, MapPicture> = {
  home_building_more_levels_0: mapPicture(home, ruin),
  home_building_more_levels_1: mapPicture(home, repaired),
  home_building_more_levels_2: mapPicture(home, villa),
  home_building_more_levels_3: mapPicture(home, manor),
};
