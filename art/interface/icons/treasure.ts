/*
 * Draws shop goods as strings of SVG, where whatever is joined later paints over what came before.
 * Both exports hold functions, so no picture is built until one is called. A pack heaps a single
 * icon, bare or inside a chest, while the energy offers place their bolts and other icons by hand.
 */
import { area, slant } from '../../kit/paint';
import { sparkles } from '../effects/light';
import { solid, tones } from '../paint';
import { box, circle, polygon } from '../shapes';
import { energy, freePlay } from './goods';
import type { Icon } from './icon';
import { pile } from './piles';
import { film } from './signs';

/** Goods as a shop shows them: from a handful to an overflowing chest. All are drawn in a square of 240. */

const width = 240;

function chest(content: string): string {
  const { oak, gold } = tones;
  const lid = polygon('38,92 202,92 216,36 24,36', 14);
  const front = polygon('26,138 214,138 204,222 36,222', 8);
  // The two bands mirror each other about the middle at 120: one covers 52 to 70, the other 170 to
  // 188.
  const band = (x: number) => solid(box(x, 136, 18, 88, 4), gold, { edge: 2.4, depth: 4 });
  // The content goes between the dark inside and the front, so the front board hides what reaches
  // below its top edge at 138. Heaps for the chest have their foot at 158 or 160, which lets their
  // lowest part vanish behind the wood.
  return (
    solid(lid, oak, { edge: 4, depth: 8 }) +
    solid(box(22, 84, 196, 12, 5), gold, { edge: 2.4, depth: 3 }) +
    area(polygon('34,98 206,98 214,140 26,140', 4), slant(tones.wood.dark, tones.wood.edge)) +
    content +
    solid(front, oak, { edge: 4, depth: 10 }) +
    band(52) +
    band(170) +
    solid(box(22, 132, 196, 14, 5), gold, { edge: 2.4, depth: 4 }) +
    solid(circle(120, 158, 17), gold, { edge: 3, depth: 5 }) +
    area(`${circle(120, 154, 4.5)}M117.500,156h5l2,12h-9Z`, gold.edge)
  );
}

const heap = (good: Icon, wide: number, high: number, size: number, foot = 216, seed = 1) =>
  pile(good, { x: width / 2, y: foot, width: wide, height: high, size, seed });

/** Five packs of one good, each richer than the last. */
export const packs = (good: Icon): readonly (() => string)[] => [
  () => heap(good, 130, 62, 62),
  () => heap(good, 172, 100, 62, 216, 2),
  () => heap(good, 218, 156, 58, 222, 3),
  () => chest(heap(good, 170, 84, 50, 158, 4)),
  () =>
    heap(good, 232, 52, 44, 236, 6) +
    chest(heap(good, 190, 122, 50, 160, 5)) +
    heap(good, 228, 40, 40, 238, 7) +
    sparkles([46, 60, 16], [196, 44, 20], [120, 26, 12]),
];

/**
 * Later places lie over earlier ones: where there are three bolts, the large middle one comes last
 * and overlaps both others.
 */
const bolts = (...places: readonly (readonly [x: number, y: number, size: number, rotation: number])[]) =>
  places.map(([x, y, size, rotation]) => energy({ x, y, size, rotation })).join('');

/** The four offers of the energy shop: for an advert, one bolt, many, and free plays. */
export const energyOffers: readonly (() => string)[] = [
  () => bolts([132, 104, 150, 0]) + solid(circle(72, 172, 46), tones.teal, { edge: 4, depth: 7 }) + film({ x: 72, y: 172, size: 62 }),
  () => bolts([120, 124, 176, 0]),
  () => bolts([58, 142, 130, -16], [182, 142, 130, 16], [120, 112, 172, 0]) + sparkles([44, 62, 14], [204, 58, 18]),
  () => freePlay({ x: 120, y: 124, size: 210 }) + bolts([40, 66, 62, -18], [204, 186, 70, 14]) + sparkles([190, 52, 20], [52, 192, 14]),
];
