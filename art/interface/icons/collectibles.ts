/*
 * Turns motifs and paintings into icons, and the icons into two kinds of picture: fans of three
 * for a whole collection, and single items for the album. Items are stored under a set's key and a
 * number counted from 1, and all sets are spread into one record. The order within a set is
 * therefore part of the key, and two sets must not share a key, since the later one would replace
 * the items of the earlier. Stamps, coins and postcards differ in how their icon is made, but pass
 * through the same sizing and lifting.
 */
import { lettering } from '../../kit/lettering';
import { palette } from '../../kit/palette';
import { lifted, solid, type Tone, tones } from '../paint';
import { greetings } from '../paintings/greetings';
import { shown, type View } from '../paintings/painting';
import { sunnyValley } from '../paintings/sunnyValley';
import { oldCity } from '../paintings/teasers';
import { valleyAtDusk } from '../paintings/valleyAtDusk';
import { type Pictures, sized } from '../picture';
import { box } from '../shapes';
import { type Icon, icon } from './icon';
import { bronzeCoin, goldCoin, silverCoin } from './oldCoins';
import { type Motif, stamp } from './stamps';

/** What the album collects: stamps, old coins and postcards. */

const card: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood };

/** A postcard with its white border, and the name of the place that it comes from. */
const postcard = (view: View, place = '') =>
  icon(
    () =>
      solid(box(2, 18, 96, 66, 3), card, { edge: 1.5, depth: 2 }) +
      view({ x: 6.5, y: 22.5, width: 87, height: 57 }) +
      lettering(place, { x: 10, y: 72.5, size: 9, anchor: 'start', colour: palette.cream, outline: tones.ruby.edge }),
  );

/**
 * The key does two jobs: it finds the painting and is printed on the card. Renaming an entry of
 * greetings thus changes the text that players see.
 */
const greeting = (place: keyof typeof greetings) => postcard(shown(greetings[place]), place);

/** Three things fanned out like cards in a hand. */
const fan =
  ([left, middle, right]: readonly [Icon, Icon, Icon], size: number, spread: number, turn: number) =>
  (width: number, height: number) =>
    lifted(left({ x: width / 2 - spread, y: height / 2 + 6, size, rotation: -turn })) +
    lifted(right({ x: width / 2 + spread, y: height / 2 + 6, size, rotation: turn })) +
    lifted(middle({ x: width / 2, y: height / 2 - 4, size }));

/**
 * The order is left, middle, right, but the middle stamp is painted last, upright and on top. The
 * outer ones stand 44 to either side, 6 below the middle of the picture, and lean outwards by 16
 * degrees.
 */
export const stamps = fan(
  [
    stamp({ name: 'sailboat', setting: 'sea', value: 4 }, tones.blue),
    stamp({ name: 'butterfly', setting: 'land', value: 5 }, tones.ruby),
    stamp({ name: 'deer', setting: 'land', value: 1 }, tones.leaf),
  ],
  112,
  44,
  16,
);
/**
 * Neighbours stand 46 apart at size 82, so the squares of the coins overlap and the gold one
 * covers part of both others.
 */
export const coins = fan([silverCoin('crown'), goldCoin('star'), bronzeCoin('owl')], 82, 46, 10);
/**
 * sunnyValley is passed as a view just as it is, while the other two paintings must first go
 * through shown.
 */
export const postcards = fan([greeting('Riviera'), postcard(sunnyValley), postcard(shown(valleyAtDusk))], 116, 34, 13);

/**
 * The metal comes in as a function from motif name to icon, so one set has one metal. The first
 * motif of coin1, the owl, becomes coin1_1; putting a new one before it would shift every later
 * number.
 */
const coinSet = (key: string, coin: (name: string) => Icon, motifs: readonly string[]): Pictures =>
  Object.fromEntries(
    motifs.map((name, at) => [
      `${key}_${at + 1}`,
      sized(140, 140, (size) => lifted(coin(name)({ x: size / 2, y: size / 2 - 2, size: 130 }), 3)),
    ]),
  );

/**
 * Unlike a coin, a motif here carries its setting, value and sometimes its origin, while the tone
 * is shared by the whole set. The picture is higher than wide, so both measures are needed to find
 * the middle.
 */
const stampSet = (key: string, tone: Tone, motifs: readonly Motif[]): Pictures =>
  Object.fromEntries(
    motifs.map((motif, at) => [
      `${key}_${at + 1}`,
      sized(140, 174, (width, height) => lifted(stamp(motif, tone)({ x: width / 2, y: height / 2 - 1, size: 205 }), 2)),
    ]),
  );

/**
 * Takes finished icons, because the cards come from different sources: some from greetings, one
 * from a chosen part of a larger painting. The card sits 3 above the middle, which leaves more
 * room beneath it.
 */
const postcardSet = (key: string, cards: readonly Icon[]): Pictures =>
  Object.fromEntries(
    cards.map((sent, at) => [
      `${key}_${at + 1}`,
      sized(280, 190, (width, height) => lifted(sent({ x: width / 2, y: height / 2 - 3, size: 296 }), 3)),
    ]),
  );

/** Everything that the album's pages can hold. */
export const albumItems: Pictures = {
  ...coinSet('coin1', bronzeCoin, ['owl', 'horse-face', 'eagle', 'dolphin', 'elephant', 'snake', 'ship', 'classical-building']),
  ...coinSet('coin2', silverCoin, ['crown', 'lion', 'castle', 'unicorn', 'shield', 'key', 'rose', 'bell']),
  ...coinSet('coin3', goldCoin, ['eagle', 'statue-of-liberty', 'bison', 'ear-of-corn', 'locomotive', 'star', 'deciduous-tree', 'ship']),
  ...stampSet('stamp1', tones.ruby, [
    { name: 'dove', setting: 'land', value: 3, from: 'PRAHA' },
    { name: 'sailboat', setting: 'sea', value: 2 },
    { name: 'tulip', setting: 'land', value: 3 },
    { name: 'fox', setting: 'land', value: 8 },
    { name: 'swan', setting: 'sea', value: 10 },
    { name: 'hibiscus', setting: 'land', value: 1 },
    { name: 'rooster', setting: 'land', value: 4 },
    { name: 'locomotive', setting: 'land', value: 20 },
  ]),
  ...stampSet('stamp2', tones.blue, [
    { name: 'fish', setting: 'sea', value: 10 },
    { name: 'ship', setting: 'sea', value: 4 },
    { name: 'snow-capped-mountain', setting: 'land', value: 15 },
  ]),
  ...stampSet('stamp3', tones.leaf, [
    { name: 'deer', setting: 'land', value: 1 },
    { name: 'butterfly', setting: 'land', value: 6 },
    { name: 'deciduous-tree', setting: 'land', value: 12 },
  ]),
  ...postcardSet('postcard1', [
    postcard(shown(oldCity, { x: 512, y: 250, width: 560 }), 'Prague'),
    greeting('Athens'),
    greeting('Bavaria'),
    greeting('Riviera'),
  ]),
  ...postcardSet('postcard2', [greeting('New York'), greeting('The Rockies')]),
  ...postcardSet('postcard3', [greeting('Egypt'), greeting('Japan')]),
};
