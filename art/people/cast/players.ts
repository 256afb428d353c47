/*
 * Turns eight short descriptions into complete figures that differ in hair, face, fabric and
 * collar but share a right-facing stance, a high neckline and jeans. The list is built once, when
 * the module loads. The garments wait: clothes is a function, so a figure's top, jeans and collar
 * are drawn only when it is called with a tailor.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Build, builds } from '../body';
import { bib, bottom, lapels, pearls, pointedCollar, shawl, top } from '../clothes';
import type { Fabric } from '../fabric';
import type { Face } from '../face';
import { beard, bob, curls, gathered, type Hair, moustache, short, underHat, wornUp } from '../hairstyles';
import { glasses, hat, hats } from '../headwear';
import type { Person } from '../puppet';
import { eyes, fabrics, faces, hair, lips, plain, skin } from '../tones';

/** The eight faces a player may choose for herself: four women, four men. */

interface Look {
  hair: Hair;
  face: Face;
  fabric: Fabric;
  /**
   * When left out, player falls back to builds.slim.
   */
  build?: Build;
  extras?: string;
  /**
   * The parameter type is read off Person, so a change to what clothes receives reaches these
   * callbacks too.
   */
  collar: (sewing: Parameters<Person['clothes']>[0]) => string;
}

/**
 * The field hair is renamed to worn so that it does not hide the imported hair colours.
 */
const player = ({ hair: worn, face, fabric, build = builds.slim, extras, collar }: Look): Person => ({
  facing: 'right',
  build,
  hair: worn,
  face,
  extras,
  sleeve: { fabric, cuff: fabric, width: 23 },
  // Later pieces paint over earlier ones, so the jeans cover the end of the top. Without a belt
  // argument, bottom draws neither strip nor buckle.
  clothes: (sewing) => ({ body: top(sewing, fabric, 'high') + bottom(sewing, fabrics.jeans), collar: collar(sewing) }),
});

const rose = plain(mix(palette.ruby, palette.cream, 0.35));
const moss = plain(mix(palette.leafDark, palette.teal, 0.3));

/** The leaderboard gives them names, so their order counts: 2 is a man; 6, 7 and 8 are women. */
export const players: readonly Person[] = [
  player({
    hair: bob('#d9a441'),
    face: { ...faces.woman, eyes: eyes.blue, brows: '#b07f34', lips: lips.rose },
    fabric: { colour: palette.teal, weave: 'knit' },
    collar: (sewing) => pearls(sewing),
  }),
  player({
    build: builds.man,
    hair: short('#b5632e'),
    extras: glasses(palette.woodDark),
    face: { ...faces.man, skin: skin.pale, eyes: eyes.green, brows: '#8f4b22', jaw: 0.5, freckles: true, age: 0 },
    fabric: { colour: palette.water, weave: 'stripes' },
    // The length moves the tips: at 0.5 the near one ends at y 258 + 26 * 0.5 = 271, at 1 it would
    // reach 284.
    collar: (sewing) => pointedCollar(sewing, fabrics.linen, 0.5),
  }),
  player({
    build: builds.man,
    hair: short(hair.black),
    face: { ...faces.man, skin: skin.brown, eyes: eyes.brown, brows: hair.black, lips: '#9a5648', age: 0 },
    fabric: moss,
    collar: (sewing) => lapels(sewing, plain(palette.gold), 330),
  }),
  player({
    build: builds.stout,
    hair: underHat(short(hair.white)),
    extras: moustache(hair.white, 1.2) + hat(hats.straw, fabrics.straw, plain(palette.teal)),
    face: { ...faces.man, eyes: eyes.blue, brows: '#d8ccba', age: 1, nose: 1.3 },
    fabric: fabrics.denim,
    // Cut from the same jeans fabric that player gives to the trousers.
    collar: (sewing) => bib(sewing, fabrics.jeans),
  }),
  player({
    build: builds.man,
    hair: short(hair.chestnut),
    extras: beard(hair.chestnut),
    face: { ...faces.man, skin: skin.rosy, eyes: eyes.green, brows: hair.chestnut },
    fabric: fabrics.flannel,
    collar: (sewing) => pointedCollar(sewing, fabrics.flannel, 0.5),
  }),
  player({
    hair: gathered(hair.black),
    face: { ...faces.woman, skin: skin.golden, eyes: eyes.brown, brows: hair.black, lips: lips.brick, freckles: true },
    fabric: { colour: palette.ruby, weave: 'dots' },
    collar: (sewing) => pointedCollar(sewing, fabrics.linen, 0.4),
  }),
  player({
    hair: curls('#2d1c1c'),
    face: { ...faces.woman, skin: skin.brown, eyes: eyes.brown, brows: '#2d1c1c', lips: '#a8483f', eyeSize: 1 },
    fabric: plain(palette.gold),
    collar: (sewing) => pointedCollar(sewing, fabrics.linen, 0.5),
  }),
  player({
    hair: wornUp(hair.silver),
    extras: glasses(palette.rubyDark),
    face: { ...faces.woman, skin: skin.pale, eyes: eyes.teal, brows: '#a59a90', lips: lips.ruby, age: 0.8 },
    fabric: rose,
    // The last argument colours the stone of the brooch; its golden rim is fixed in gem.
    collar: (sewing) => shawl(sewing, { colour: palette.tealLight, weave: 'knit' }, palette.gold),
  }),
];
