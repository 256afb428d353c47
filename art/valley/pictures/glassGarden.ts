/*
 * Draws a glass garden: a tall palm house with a lower orangery on either side, set in a lawn with
 * beds, pots and hedges. The plants are drawn first as finished strings and handed to the glass
 * house, which paints them between a solid shape and a see-through copy of it. The end of each
 * house exists twice, as an outline for the solid form and as lines for the iron bars, and both
 * must follow the same width, height and rise.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Block, blockShadow, house } from '../lib/building';
import { colours, foliage } from '../lib/colour';
import { flowerBed, lawn, walkway } from '../lib/garden';
import { palmTree } from '../lib/greatTrees';
import { doorOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush, leafyTree } from '../lib/plants';
import { type Outline, prism } from '../lib/prism';
import { onSunnyWall, type Plot, stand } from '../lib/projection';
import { bench, pot } from '../lib/props';
import { brick, paving } from '../lib/surfaces';
import { clippedHedge } from '../lib/topiary';

const pane = mix(mix(palette.sky, palette.tealLight, 0.35), palette.leafLight, 0.18);
const iron = colours.white;

/** The end of a glass house: upright walls under a round roof. */
function gable(width: number, height: number, rise: number): Outline {
  // Eleven points trace half an ellipse from the left wall to the right one. With width 48, height
  // 52 and rise 28 it starts at (0, 52), peaks at (24, 80) and ends at (48, 52). Heights count
  // upwards here, while the bars below use negative y.
  const arch = Array.from({ length: 11 }, (_, i) => {
    const angle = (i / 10) * Math.PI;
    return [(width / 2) * (1 - Math.cos(angle)), height + rise * Math.sin(angle)] as const;
  });
  return [[0, 0], ...arch, [width, 0]];
}

/** The bars in the end of a glass house: upright below, a fan above. */
function bars(width: number, height: number, rise: number): string {
  const upright = [0.2, 0.4, 0.6, 0.8].map((share) => `M${width * share} 0V${-height}`);
  // The fan has rays 30 degrees apart and leaves out 0 and 180, where the level bar already runs;
  // ray 3 points straight up.
  const fan = [1, 2, 3, 4, 5].map((i) => {
    const angle = (i / 6) * Math.PI;
    return `M${width / 2} ${-height}L${width / 2 - (width / 2) * Math.cos(angle)} ${-height - rise * Math.sin(angle)}`;
  });
  const inner = `M${width / 4} ${-height}A${width / 4} ${rise / 2} 0 0 1 ${width * 0.75} ${-height}`;
  const edge = `M0 0V${-height}A${width / 2} ${rise} 0 0 1 ${width} ${-height}V0`;
  return `<path d="${upright.join('')}${fan.join('')}${inner}M0 ${-height}H${width}" fill="none" stroke="${iron}" stroke-width="1.2"/><path d="${edge}" fill="none" stroke="${iron}" stroke-width="2.6"/>`;
}

/** A house of glass: what grows in it is seen through its near panes. */
function glassHouse(block: Block, rise: number, side: 'sunny' | 'shady', plants: string): string {
  const { a, b, w, d, h } = block;
  const [width, depth] = side === 'sunny' ? [w, d] : [d, w];
  // This is the lower left corner of the near end as seen in the picture. A sunny end runs from
  // there along a, a shady one back along b.
  const leftEnd = side === 'sunny' ? { a, b: b + d } : { a: a + w, b: b + d };
  const look = { side, depth, colour: pane };
  const seams = { colour: iron, width: 1.2, rows: Math.round(depth / 11) };
  const outline = gable(width, h, rise);
  // Only the fill of the second shape is thinned, so the plants show through the panes while the
  // iron lines keep their full strength; thinning the whole group would fade the bars too. The low
  // brick base comes last and covers the feet of plants and glass. Nothing here moves or clips the
  // plants, so callers must place them inside the block.
  return [
    prism(leftEnd, outline, look),
    plants,
    `<g fill-opacity="0.24">${prism(leftEnd, outline, { ...look, seams, front: bars(width, h, rise) })}</g>`,
    house({ ...block, h: 7 }, { walls: brick(), seed: 3, plinth: null, eaves: false }),
  ].join('');
}

/** Bushes side by side along a; those with a colour are in bloom. */
const bushes = (a: number, b: number, height: number, blossoms: readonly (string | undefined)[]) =>
  blossoms.map((fruit, i) => stand({ a: a + i * height * 1.05, b }, bush({ height, seed: i + Math.round(a), fruit }))).join('');

const pink = mix(palette.ruby, palette.cream, 0.45);

/** An orange tree among flowers. */
const orangery = (a: number, seed: number) =>
  [
    bushes(a + 8, 28, 19, [undefined, undefined]),
    stand({ a: a + 19, b: 40 }, leafyTree({ height: 50, seed, fruit: palette.gold })),
    bushes(a + 5, 60, 12, [palette.ruby, colours.white, pink]),
  ].join('');

/**
 * Positions are fixed for the middle house, a 40 to 88 and b 6 to 84, and would have to move with
 * it. Rows run from b 18 to b 76, so the nearer plants cover the farther ones.
 */
const palmHouse = () =>
  [
    bushes(50, 18, 24, [undefined, undefined]),
    stand({ a: 68, b: 28 }, palmTree({ height: 84, seed: 3 })),
    bushes(76, 38, 22, [palette.gold]),
    stand({ a: 52, b: 50 }, palmTree({ height: 64, seed: 5 })),
    bushes(76, 58, 20, [pink]),
    bushes(46, 76, 13, [palette.gold, pink, palette.ruby]),
  ].join('');

function glassGarden({ w, d }: Plot): string {
  const wing = { b: 16, d: 50, h: 31 };
  const middle: Block = { a: 40, b: 6, w: 48, d: 78, h: 52 };
  // The left wing reaches a 42, two units into the middle house, which is painted after it and
  // hides the joint. Door and path share a centre line at a 64: 40 + 15 + 9 for the door, 50 + 14
  // for the path.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 50, b: 84, w: 28, d: 40 }, paving(colours.sand, 10), 3),
    blockShadow({ a: 6, w: 118, ...wing }, 14),
    glassHouse({ a: 4, w: 38, ...wing }, 23, 'shady', orangery(4, 3)),
    glassHouse(middle, 28, 'sunny', palmHouse()),
    onSunnyWall({ a: middle.a, b: middle.b + middle.d }, doorOn({ x: 15, width: 18, height: 33, arched: true, glazed: true })),
    glassHouse({ a: 88, w: 36, ...wing }, 23, 'shady', orangery(87, 5)),
    flowerBed({ a: 8, b: 70, w: 30, d: 10 }, [palette.ruby, colours.white], 3),
    flowerBed({ a: 92, b: 70, w: 30, d: 10 }, [palette.gold, colours.white], 4),
    pot({ a: 43, b: 98 }, 11, colours.terracotta, foliage.summer, palette.gold),
    pot({ a: 88, b: 102 }, 11, colours.terracotta, foliage.summer, palette.gold),
    bench({ a: 94, b: 94 }, 'sunny', 26, colours.white),
    clippedHedge({ a: 6, b: 108, w: 36, d: 9, h: 10 }, 4),
    clippedHedge({ a: 90, b: 112, w: 34, d: 9, h: 10 }, 5),
  ].join('');
}

export const glassGardens: Record<string, MapPicture> = {
  map_build_item5: mapPicture({ width: 280, height: 240, footprint: [-129, 45, 0, 116, 129, 45, 0, -26] }, glassGarden),
};
