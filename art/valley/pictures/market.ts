/*
 * Draws a market square with an open hall, two stalls, flower pots and heaps of produce, as one
 * string of markup. The scene function places the large pieces from back to front and each helper
 * does the same for its own parts, since later markup covers earlier. Fruit colours come from one
 * table, and a stall is given names from it instead of colours.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, canopy, cupola, house, type Roof, solid } from '../lib/building';
import { colours, foliage } from '../lib/colour';
import { lawn, walkway } from '../lib/garden';
import { pile, sack } from '../lib/harvest';
import { clockOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import type { Plot, Spot } from '../lib/projection';
import { figure, pot, spotShadow } from '../lib/props';
import { post } from '../lib/round';
import { flat, paving, planks, stripes } from '../lib/surfaces';

/**
 * The literal keys form the type of a stall's goods, so a name that is not listed here fails to
 * compile. A wider annotation such as a record of strings would lose that check.
 */
const fruit = {
  apples: palette.ruby,
  oranges: mix(palette.gold, palette.ruby, 0.35),
  lemons: palette.gold,
  limes: palette.leaf,
  plums: mix(palette.night, palette.ruby, 0.35),
  cabbages: palette.leafLight,
  melons: mix(palette.leafDark, palette.leaf, 0.5),
  pumpkins: mix(palette.gold, palette.ruby, 0.25),
} as const;

function market({ w, d }: Plot): string {
  const cobbles = paving(mix(palette.stone, colours.sand, 0.5), 9);
  const blossoms = [palette.ruby, palette.gold, colours.white, mix(palette.night, palette.sky, 0.5)];
  // The four pots stand 13 apart from b = 74 to 113, beside the stalls; a fifth blossom would
  // continue the row to 126.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 6, b: 6, w: w - 12, d: d - 12 }, cobbles, 4),
    hall({ a: 18, b: 12, w: 106, d: 42, h: 46 }),
    stall({ a: 10, b: 74 }, [palette.ruby, colours.white], ['apples', 'lemons', 'limes']),
    stall({ a: 68, b: 74 }, [palette.teal, colours.white], ['oranges', 'cabbages', 'plums']),
    blossoms.map((blossom, i) => pot({ a: 122, b: 74 + i * 13 }, 7, palette.stone, foliage.summer, blossom)).join(''),
    heap({ a: 16, b: 112 }, fruit.melons, 4),
    heap({ a: 33, b: 113 }, fruit.pumpkins, 5),
    sack({ a: 62, b: 122 }, 17, palette.goldLight),
    sack({ a: 76, b: 124 }, 15, fruit.plums),
    figure({ a: 106, b: 124 }, 'basket', 20),
  ].join('');
}

/** The old market hall: a roof on posts, open to all sides. */
function hall({ a, b, w, d, h }: Block): string {
  // Four posts share the length evenly, set in by 2 at both ends. For the hall at a = 18 with w =
  // 106 they stand at 20, 54, 88 and 122.
  const places = [0, 1, 2, 3].map((i) => a + 2 + (i * (w - 4)) / 3);
  const row = (y: number) => places.map((x) => post({ a: x, b: y }, h, 4.6, palette.wood)).join('');
  const roof: Roof = { shape: 'gable', rise: 30 };
  // The table is painted between the back and the front row of posts, so that the front posts
  // cross it. The beam and roof rest on the posts at h, and the cupola starts at h + 29, which is
  // 6 below the ridge at h + 5 + 30, so it sits astride the roof.
  return [
    blockShadow({ a, b, w, d, h }),
    row(b + 2),
    solid({ a: a + 8, b: b + 14, w: w - 16, d: 14, h: 14 }, planks(palette.wood, true, 5), planks(palette.woodLight), 2),
    row(b + d - 2),
    house({ a, b, w, d, h: 5, base: h }, { walls: flat(palette.wood), seed: 2, plinth: null, roof }),
    cupola(
      { a: a + w / 2, b: b + d / 2, h: h + 29 },
      { size: 22, height: 25, roof: colours.terracotta, face: clockOn(11, 11, 6.5), rise: 22 },
    ),
  ].join('');
}

/** A stall with its awning; the goods lie in boxes on the counter. */
function stall({ a, b }: Spot, cloth: readonly string[], goods: readonly (keyof typeof fruit)[]): string {
  // Boxes are 14 wide and placed 15 apart, so three fill the width of 46; a fourth would start at
  // the very end of the counter.
  const [w, d] = [46, 20];
  // The only posts are at the back. The boxes stand at 14, the height of the counter, and the
  // awning comes last because it hangs over the goods. Inside a box the pile starts 1 below the
  // rim, which makes the fruit look as if it lies in it.
  return [
    post({ a: a + 1, b }, 46, 2.8, palette.woodLight),
    post({ a: a + w - 1, b }, 46, 2.8, palette.woodLight),
    solid({ a, b: b + 4, w, d, h: 14 }, planks(palette.woodLight, true, 5), planks(palette.wood), 2),
    goods.map((name, i) => box({ a: a + 1 + i * 15, b: b + 8, h: 14 }, fruit[name], i + 1)).join(''),
    canopy({ a: a - 2, b: b - 2, w: w + 4, d: 22, h: 40 }, { side: 'sunny', rise: 9, cover: stripes(cloth), scallops: cloth }),
  ].join('');
}

/** Melons and pumpkins are heaped on the ground. */
const heap = ({ a, b }: Spot, colour: string, seed: number) =>
  spotShadow({ a: a + 9, b: b + 7 }, 11) +
  pile({ a, b }, 3, 2, 4.6, colour, seed) +
  pile({ a: a + 4, b: b + 2, h: 5 }, 2, 1, 4.6, colour, seed + 1);

/** A box of fruit on a counter. */
const box = ({ a, b, h = 0 }: Spot, colour: string, seed: number) =>
  solid({ a, b, w: 14, d: 16, h: 4, base: h }, planks(palette.woodLight, false, 2), flat(palette.woodDark), 1) +
  pile({ a: a + 1, b: b + 1, h: h + 3 }, 4, 5, 2.4, colour, seed);

/**
 * This stays at the end because heap and box are consts that have to be set before market can run.
 */
export const markets: Record<string, MapPicture> = {
  map_build_item9: mapPicture({ width: 300, height: 240, footprint: [-138, 40, 0, 116, 138, 40, 0, -36] }, market),
};
