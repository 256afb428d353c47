import { mix } from '../../kit/colour';
import { area, down, line, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import type { Area } from '../../scenes/lib/brush';
import { tinted } from '../../scenes/lib/objects';
import { lifted, solid, type Tone, tones } from '../paint';
import { shown, type View } from '../paintings/painting';
import { sunnyValley } from '../paintings/sunnyValley';
import { oldCity } from '../paintings/teasers';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { object, type Pictures, sized } from '../picture';
import { box, circle } from '../shapes';
import { butterfly } from './goods';
import { type Icon, icon } from './icon';

/** What the album collects: stamps, old coins and postcards. */

/** A postage stamp with its toothed edge. */
export const stamp = (motif: Icon, tone: Tone = tones.ruby) =>
  icon(() => {
    const teeth = Array.from({ length: 9 }, (_, at) => 14 + at * 9);
    const holes = teeth.flatMap((at) => [circle(at + 0, 6, 3), circle(at, 94, 3), circle(14, at, 3), circle(86, at, 3)]).join('');
    const picture = box(21, 13, 58, 74, 2);
    return (
      `<path d="${box(14, 6, 72, 88)}${holes}" fill="#fffaf0" fill-rule="evenodd"/>` +
      area(picture, slant(tone.light, tone.base, tone.dark)) +
      motif({ x: 50, y: 47, size: 48 }) +
      line(picture, palette.cream, 1.6) +
      line('M28,79H50M62,79H72', palette.cream, 4)
    );
  });

/** A coin from far away or long ago. */
const oldCoin = (motif: Icon, tone: Tone = tones.gold) =>
  icon(
    () =>
      solid(circle(50, 50, 46), tone, { edge: 3, depth: 6 }) +
      line(circle(50, 50, 38), tone.edge, 1.6, 'stroke-dasharray="0.1 5" opacity="0.8"') +
      area(circle(50, 50, 33), round(tone.light, tone.base, tone.dark)) +
      `<g opacity="0.85">${motif({ x: 50, y: 50, size: 46 })}</g>`,
  );

/** A postcard with its white border. */
export const postcard = (view: (area: Area) => string) =>
  icon(
    () =>
      solid(
        box(2, 18, 96, 66, 3),
        { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood },
        { edge: 1.5, depth: 2 },
      ) + view({ x: 8, y: 24, width: 84, height: 54 }),
  );

const seaside = ({ x, y, width, height }: Area) =>
  clipped(
    box(x, y, width, height),
    area(box(x, y, width, height), down(palette.sky, palette.skyWarm)) +
      area(box(x, y + height * 0.5, width, height), down(palette.water, palette.tealLight)) +
      area(
        `M${x},${y + height}V${y + height * 0.8}Q${x + width * 0.5},${y + height * 0.66} ${x + width},${y + height * 0.86}V${y + height}Z`,
        palette.goldLight,
      ) +
      object('sailboat')({ x: x + width * 0.64, y: y + height * 0.45, size: height * 0.5 }) +
      object('palm-tree')({ x: x + width * 0.2, y: y + height * 0.5, size: height * 0.86 }),
  );

/** Three things fanned out like cards in a hand. */
const fan =
  ([left, middle, right]: readonly [Icon, Icon, Icon], size: number, spread: number, turn: number) =>
  (width: number, height: number) =>
    lifted(left({ x: width / 2 - spread, y: height / 2 + 6, size, rotation: -turn })) +
    lifted(right({ x: width / 2 + spread, y: height / 2 + 6, size, rotation: turn })) +
    lifted(middle({ x: width / 2, y: height / 2 - 4, size }));

export const stamps = fan(
  [stamp(object('dove'), tones.blue), stamp(butterfly, tones.ruby), stamp(object('horse-face'), tones.leaf)],
  112,
  44,
  16,
);
export const coins = fan([oldCoin(object('ship'), tones.stone), oldCoin(object('crown')), oldCoin(object('lion'), tones.clay)], 82, 46, 10);
export const postcards = fan([postcard(seaside), postcard(sunnyValley), postcard(shown(valleyAtDusk))], 116, 34, 13);

/** A motif in the metal of its coin. */
const struck =
  (name: string, tone: Tone): Icon =>
  (place) =>
    tinted(noto(name, place), mix(tone.dark, tone.edge, 0.35), 0.74);

const coinSet = (key: string, tone: Tone, motifs: readonly string[]): Pictures =>
  Object.fromEntries(
    motifs.map((name, at) => [
      `${key}_${at + 1}`,
      sized(140, 140, (size) => lifted(oldCoin(struck(name, tone), tone)({ x: size / 2, y: size / 2 - 2, size: 130 }), 3)),
    ]),
  );

const stampSet = (key: string, tone: Tone, motifs: readonly string[]): Pictures =>
  Object.fromEntries(
    motifs.map((name, at) => [
      `${key}_${at + 1}`,
      sized(140, 174, (width, height) => stamp(object(name), tone)({ x: width / 2, y: height / 2, size: 209 })),
    ]),
  );

/** A place to send greetings from: its sky, its ground and what stands there. */
const place =
  (sky: readonly string[], ground: Tone, ...sights: readonly (readonly [name: string, x: number, y: number, size: number])[]): View =>
  ({ x, y, width, height }) =>
    clipped(
      box(x, y, width, height),
      area(box(x, y, width, height), down(...sky)) +
        area(
          `M${x},${y + height}V${y + height * 0.78}Q${x + width * 0.4},${y + height * 0.68} ${x + width},${y + height * 0.8}V${y + height}Z`,
          slant(ground.light, ground.base),
        ) +
        sights
          .map(([name, shareX, shareY, share]) => object(name)({ x: x + width * shareX, y: y + height * shareY, size: height * share }))
          .join(''),
    );

const day = [palette.sky, palette.skyWarm];
const evening = ['#6d5590', '#ee9577', '#ffd28a'];

const pyramids: View = ({ x, y, width, height }) => {
  const pyramid = (left: number, foot: number, wide: number) =>
    area(`M${left},${foot}L${left + wide / 2},${foot - wide * 0.62}L${left + wide},${foot}Z`, tones.gold.light) +
    area(`M${left + wide / 2},${foot - wide * 0.62}L${left + wide},${foot}H${left + wide * 0.62}Z`, tones.gold.dark);
  return (
    place(evening, tones.gold, ['camel', 0.2, 0.78, 0.34], ['palm-tree', 0.9, 0.66, 0.5])({ x, y, width, height }) +
    pyramid(x + width * 0.3, y + height * 0.82, width * 0.34) +
    pyramid(x + width * 0.54, y + height * 0.84, width * 0.24)
  );
};

const postcardSet = (key: string, views: readonly View[]): Pictures =>
  Object.fromEntries(
    views.map((view, at) => [
      `${key}_${at + 1}`,
      sized(280, 190, (width, height) => postcard(view)({ x: width / 2, y: height / 2 - 3, size: 300 })),
    ]),
  );

/** Everything that the album's pages can hold. */
export const albumItems: Pictures = {
  ...coinSet('coin1', tones.clay, ['owl', 'horse-face', 'eagle', 'dolphin', 'elephant', 'snake', 'ship', 'classical-building']),
  ...coinSet('coin2', tones.stone, ['crown', 'lion', 'castle', 'unicorn', 'shield', 'key', 'rose', 'bell']),
  ...coinSet('coin3', tones.gold, ['eagle', 'statue-of-liberty', 'bison', 'ear-of-corn', 'locomotive', 'star', 'deciduous-tree', 'ship']),
  ...stampSet('stamp1', tones.ruby, ['dove', 'sailboat', 'tulip', 'fox', 'swan', 'hibiscus', 'rooster', 'locomotive']),
  ...stampSet('stamp2', tones.blue, ['fish', 'ship', 'snow-capped-mountain']),
  ...stampSet('stamp3', tones.leaf, ['deer', 'butterfly', 'deciduous-tree']),
  ...postcardSet('postcard1', [
    shown(oldCity, { x: 512, y: 250, width: 900 }),
    place(
      day,
      tones.leaf,
      ['classical-building', 0.5, 0.5, 0.72],
      ['deciduous-tree', 0.14, 0.62, 0.44],
      ['deciduous-tree', 0.88, 0.6, 0.5],
    ),
    place(evening, tones.leaf, ['castle', 0.52, 0.46, 0.8], ['evergreen-tree', 0.14, 0.6, 0.5], ['evergreen-tree', 0.9, 0.64, 0.42]),
    seaside,
  ]),
  ...postcardSet('postcard2', [
    place(day, tones.water, ['statue-of-liberty', 0.5, 0.44, 0.84], ['sailboat', 0.18, 0.72, 0.26]),
    place(evening, tones.clay, ['snow-capped-mountain', 0.6, 0.42, 0.82], ['bison', 0.24, 0.74, 0.36], ['cactus', 0.92, 0.66, 0.4]),
  ]),
  ...postcardSet('postcard3', [
    pyramids,
    place(day, tones.leaf, ['japanese-castle', 0.52, 0.46, 0.8], ['cherry-blossom', 0.14, 0.3, 0.2], ['cherry-blossom', 0.88, 0.22, 0.26]),
  ]),
};
