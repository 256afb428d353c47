/*
 * Draws three planted plots as SVG strings: a fir wood with deer, a bamboo grove with pandas, and
 * a great tree full of monkeys. Each drawing function receives the plot's extent along a and b and
 * joins a list of pieces into one string. SVG paints later pieces over earlier ones, so a list
 * starts with the ground, goes on to trees and animals and closes with the near fences and weeds.
 * Many pieces stand at fixed spots while fences and ground follow w and d, so a changed footprint
 * affects both differently.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { animal, climber, panda } from '../lib/animals';
import { solid } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { crag, pond, railFence, reeds, sandyGround } from '../lib/enclosure';
import { grass, lawn, walkway, weeds } from '../lib/garden';
import { bamboo, oldTree } from '../lib/greatTrees';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush, firTree } from '../lib/plants';
import { onSunnyWall, type Plot, type Spot, stand, toPicture } from '../lib/projection';
import { post } from '../lib/round';
import { flat, planks } from '../lib/surfaces';

/* The zoo's green corners, where trees matter as much as the animals. */

const fir = (a: number, b: number, height: number) => stand({ a, b }, firTree({ height, seed: Math.round(a * 3 + b) }));

/**
 * The front fence comes in two runs, from 5 to 33 and from 66 to w - 5, which leaves the gap for
 * the gate posts at 34 and 64. Those runs and the gate come late in the list because they must
 * cover the feet of whatever stands behind them.
 */
function pines({ w, d }: Plot): string {
  // The height of 42 has to match the beam in the sign, which is drawn at y = -42.
  const gate = (a: number) => post({ a, b: d - 5 }, 42, 5, palette.wood);
  // Drawn from the left post: the beam runs from 0 to 30, exactly the distance between the posts
  // at 34 and 64. The board's middle is 3 + 12 = 15 across and -35 + 7.5 = -27.5 up, and the icon
  // takes that point. Move a post and the beam length, the hooks and the board must follow.
  const sign = `<path d="M0 -42H30" stroke="${palette.woodDark}" stroke-width="6" stroke-linecap="round"/><path d="M0 -43H30" stroke="${palette.woodLight}" stroke-width="3.6" stroke-linecap="round"/><path d="M9 -40v6M21 -40v6" stroke="${palette.woodDark}" stroke-width="1.2"/><rect x="3" y="-35" width="24" height="15" rx="2.5" fill="${palette.cream}" stroke="${palette.wood}" stroke-width="2"/>${noto('evergreen-tree', { x: 15, y: -27.5, size: 13 })}`;
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 4, b: 4, w: w - 8, d: d - 8 }, 5, mix(grass, palette.leafDark, 0.28)),
    railFence({ a: 5, b: 5 }, 'a', w - 10, 14),
    railFence({ a: 5, b: d - 5 }, 'b', d - 10, 14),
    fir(16, 16, 82),
    fir(46, 14, 96),
    fir(14, 46, 92),
    fir(76, 16, 84),
    fir(38, 38, 112),
    fir(14, 76, 78),
    fir(86, 40, 92),
    animal({ a: 60, b: 56 }, 'deer', 58),
    animal({ a: 84, b: 66 }, 'deer', 36, true),
    animal({ a: 60, b: 84 }, 'rabbit', 20),
    stand({ a: 88, b: 88 }, bush({ height: 9, seed: 5, fruit: palette.ruby })),
    climber({ a: 22, b: 79, h: 50 }, 'owl', 17),
    railFence({ a: 5, b: d - 5 }, 'a', 28, 14),
    gate(34),
    gate(64),
    onSunnyWall({ a: 34, b: d - 5 }, sign),
    climber({ a: 52, b: d - 5, h: 51 }, 'chipmunk', 18),
    railFence({ a: 66, b: d - 5 }, 'a', w - 71, 14),
    railFence({ a: w - 5, b: d - 5 }, 'b', d - 10, 14),
    weeds({ a: 66, b: d - 2 }, { a: w - 6, b: d - 2 }, 4, 7, colours.white),
    weeds({ a: 6, b: d - 2 }, { a: 30, b: d - 2 }, 7, 7, colours.white),
  ].join('');
}

/** A little arched bridge, red as in old gardens. It runs along b. */
function archedBridge({ a, b }: Spot, length: number): string {
  const red = palette.ruby;
  const count = 9;
  // Half a sine wave gives the arch: 0 at both ends and 9 in the middle, at i = 4.5. Boards and
  // rails both take their height from here, so they bend together.
  const rise = (i: number) => Math.sin((i / count) * Math.PI) * 9;
  // A board is level, so it takes the height at its own middle, hence i + 0.5. Board 4 gets
  // rise(4.5) = 9 and a base of 10, while board 0 starts at about 2.6.
  const boards = Array.from({ length: count }, (_, i) =>
    solid(
      { a, b: b + (i * length) / count, w: 13, d: length / count, h: 2, base: rise(i + 0.5) + 1 },
      flat(shaded(red, 0.25)),
      flat(i % 2 ? mix(red, palette.cream, 0.12) : red),
      2,
    ),
  );
  // The rail follows the edges between boards, so it needs one spot more than there are boards.
  // The extra 3 is the board's lift of 1 plus its thickness of 2, which sets the posts on the
  // deck.
  const rail = (side: number) => {
    const spots = Array.from({ length: count + 1 }, (_, i) => toPicture({ a: a + side, b: b + (i * length) / count, h: rise(i) + 3 }));
    const line = (up: number) => `M${spots.map(({ x, y }) => `${x} ${(y - up).toFixed(1)}`).join('L')}`;
    // Every third spot carries a post: 0, 3, 6 and 9. Because count is divisible by 3, both ends
    // of the bridge get one.
    const posts = spots.filter((_, i) => i % 3 === 0).map(({ x, y }) => `M${x} ${y.toFixed(1)}v-11`);
    // The same course is stroked twice, wide and dark first, then thin, light and 0.6 higher, so
    // the dark edge remains visible as an outline.
    return `<path d="${line(9)}${posts.join('')}" fill="none" stroke="${shaded(red, 0.35)}" stroke-width="3" stroke-linejoin="round"/><path d="${line(9.6)}${posts.join('')}" fill="none" stroke="${sunlit(red, 0.12)}" stroke-width="1.7"/>`;
  };
  // The far rail goes under the boards and the near one over them. The 13 is the width of a board,
  // so the two must change together.
  return rail(0) + boards.join('') + rail(13);
}

/**
 * The bridge spans b from 60 to 106 and the pond from 64 to 104, so both ends rest on land; it
 * must follow the pond in the list. The panda on the rock has h: 14 because the crag below it is
 * 14 high.
 */
function pandas({ w, d }: Plot): string {
  // The seed comes from the spot, so clumps differ without a number of their own: (14, 14) gives
  // 56 and (44, 11) gives 77. Moving a clump therefore changes its seed too.
  const grove = (a: number, b: number, height: number, canes = 6) =>
    stand({ a, b }, bamboo({ height, seed: Math.round(a + b * 3) }, canes));
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 3, b: 3, w: w - 6, d: d - 6 }, 9, mix(grass, palette.leafLight, 0.3)),
    grove(14, 14, 62, 7),
    grove(44, 11, 74),
    grove(12, 44, 74),
    grove(74, 12, 80, 7),
    grove(12, 76, 70, 5),
    grove(34, 32, 70, 5),
    grove(98, 14, 66, 5),
    crag({ a: 84, b: 34, radius: 14 }, 14, 4),
    panda({ a: 84, b: 34, h: 14 }, 44, true),
    panda({ a: 50, b: 56 }, 72),
    pond({ a: 60, b: 64, w: 46, d: 40 }, 6),
    archedBridge({ a: 78, b: 60 }, 46),
    panda({ a: 30, b: 90 }, 40),
    reeds({ a: 62, b: 100 }, 13, 4),
    railFence({ a: 5, b: d - 4 }, 'a', w - 10, 10, mix(palette.gold, palette.leaf, 0.35)),
    railFence({ a: w - 4, b: d - 5 }, 'b', d - 10, 10, mix(palette.gold, palette.leaf, 0.35)),
    weeds({ a: 6, b: d - 1 }, { a: w - 6, b: d - 1 }, 4, 6, mix(palette.ruby, palette.cream, 0.5)),
  ].join('');
}

/** A rope that hangs between two points of the picture. */
const rope = (from: readonly [number, number], to: readonly [number, number], sag: number) =>
  `<path d="M${from[0]} ${from[1]}Q${(from[0] + to[0]) / 2} ${(from[1] + to[1]) / 2 + sag} ${to[0]} ${to[1]}" fill="none" stroke="${palette.woodDark}" stroke-width="2.6"/><path d="M${from[0]} ${from[1] - 0.5}Q${(from[0] + to[0]) / 2} ${(from[1] + to[1]) / 2 + sag - 0.5} ${to[0]} ${to[1] - 0.5}" fill="none" stroke="${palette.paperEdge}" stroke-width="1.3" stroke-dasharray="2.4 1.2"/>`;

/**
 * Two kinds of coordinates meet here: the animals and fruit on the ground use a and b, while
 * everything in the crown uses picture units measured from the foot of the tree, with negative y
 * going up.
 */
function monkeyTree({ w, d }: Plot): string {
  const spot = { a: w / 2, b: d / 2 };
  const tyre = `<ellipse cx="42" cy="-33" rx="8.5" ry="10.5" fill="none" stroke="${mix(palette.night, palette.ink, 0.5)}" stroke-width="5"/><path d="M36 -40q5 -6 11 -1" fill="none" stroke="${palette.stoneDark}" stroke-width="1.4"/>`;
  // The climber is placed at ground zero and then shifted by the group, so that x and y can be
  // given in the tree's own picture units instead of as a spot on the plot.
  const monkey = (x: number, y: number, size: number, rotation = 0, mirror = false) =>
    `<g transform="translate(${x} ${y})">${climber({ a: 0, b: 0 }, 'monkey', size, rotation, mirror)}</g>`;
  // A rope's middle sinks by half its sag, since sag moves only the control point of the curve: 14
  // gives a dip of 7. With 0 the rope is straight, as for the tyre, whose ring has its top at -33
  // - 10.5 = -43.5, right where the rope ends. The tyre and the monkey on it must move along with
  // that rope.
  const inCrown = [
    rope([42, -76], [42, -44], 0),
    tyre,
    rope([-52, -78], [-44, -26], 3),
    rope([-9, -50], [30, -78], 14),
    monkey(42, -46, 27),
    monkey(-49, -50, 30, 8, true),
  ].join('');
  // One monkey is stood on the tree's spot after the tree, so it lies over the whole crown, unlike
  // those handed to oldTree. The second pile of fruit belongs to the plank platform: its spot is
  // the platform's middle, 66 + 6 and 56 + 6.
  return [
    lawn({ a: 0, b: 0, w, d }),
    sandyGround({ a: 6, b: 6, w: w - 12, d: d - 12 }, 3, mix(colours.sand, palette.gold, 0.15)),
    railFence({ a: 5, b: 5 }, 'a', w - 10, 11),
    railFence({ a: 5, b: d - 5 }, 'b', d - 10, 11),
    stand(spot, oldTree({ height: 144, seed: 4, tones: foliage.summer }, inCrown)),
    stand(spot, monkey(2, -62, 36)),
    animal({ a: 26, b: 70 }, 'monkey', 32, true),
    stand({ a: 38, b: 72 }, noto('banana', { x: 0, y: -6, size: 15 })),
    walkway({ a: 66, b: 56, w: 12, d: 12 }, planks(palette.woodLight, false, 4), 3),
    stand({ a: 72, b: 62 }, noto('watermelon', { x: -2, y: -7, size: 13 }) + noto('banana', { x: 5, y: -4, size: 13 })),
    railFence({ a: 5, b: d - 5 }, 'a', w - 10, 11),
    railFence({ a: w - 5, b: d - 5 }, 'b', d - 10, 11),
    weeds({ a: 6, b: d - 2 }, { a: w - 6, b: d - 2 }, 4, 6, palette.gold),
  ].join('');
}

/**
 * A footprint lists x and y of the left, bottom, right and top corners. The side corners lie
 * halfway between top and bottom, as in (96 - 16) / 2 = 40 for the first, and the shape stays
 * narrower than the picture.
 */
export const wildwood: Record<string, MapPicture> = {
  map_shop_group2_item54: mapPicture({ width: 220, height: 200, footprint: [-101, 40, 0, 96, 101, 40, 0, -16] }, pines),
  map_shop_group2_item55: mapPicture({ width: 240, height: 190, footprint: [-110, 30, 0, 91, 110, 30, 0, -31] }, pandas),
  map_shop_group2_item56: mapPicture({ width: 190, height: 210, footprint: [-87, 53, 0, 101, 87, 53, 0, 5] }, monkeyTree),
};
