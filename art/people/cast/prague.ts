/*
 * Describes one character as a drawable person plus a table of poses looked up by number. The
 * colours, the bun and the flour are prepared once at load, while the clothes are drawn when a
 * tailor is passed in. Poses borrow shared gestures by spreading them, and a wrist or turn written
 * after the spread replaces the borrowed value, so that order must stay.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { bib, bottom, gem, pointedCollar, tapeMeasure, top } from '../clothes';
import { expressions as feel } from '../expression';
import { atLips, besideMouth, explaining, handsClasped, handsUp, hanging, onHeart, onHip, presenting, showingFinger } from '../gestures';
import { wornUp } from '../hairstyles';
import { spot } from '../paint';
import { pencil, plumCake } from '../props';
import type { Character } from '../puppet';
import { eyes, faces, lips, plain, skin } from '../tones';

const silver = '#d9d2d6';
/**
 * The inner mix comes first, and the outer one then thins both of its colours with a little water;
 * swapping the amounts gives another shade.
 */
const velvet = plain(mix(mix(palette.night, palette.ruby, 0.42), palette.water, 0.16));
/**
 * Shared by cuffs, skirt and bib, so that they match.
 */
const apron = plain(mix(palette.cream, palette.gold, 0.08));
/**
 * Flattened to 0.7 of its width: a size of 24 gives a patch 24 by 16.8.
 */
const flour = (x: number, y: number, size: number) => spot(x, y, size, size * 0.7, '#fffdf6', 0.9);

/** Her bun is where she looks for her pencil last. */
const bun = wornUp(silver, [-4, -104], 34);

/** Adele, once wardrobe mistress at the opera in Prague. */
export const adele: Character = {
  number: 7,
  person: {
    facing: 'left',
    build: { shoulders: 1.14, chest: 1.32, waist: 1.66, hips: 1.3 },
    hair: { back: `<g transform="translate(-4 -112)">${pencil}</g>${bun.back}`, front: bun.front },
    shorter: 34,
    strength: 0.4,
    extras: flour(-30, 32, 24) + flour(-24, 27, 12) + gem([-60, 34], palette.teal, 6),
    face: {
      ...faces.woman,
      skin: skin.rosy,
      eyes: eyes.brown,
      brows: '#8f7f86',
      lips: lips.ruby,
      jaw: 0.5,
      age: 0.75,
      nose: 1.15,
      ear: true,
    },
    sleeve: { fabric: velvet, cuff: apron, width: 29 },
    // The skirt starts at 424 instead of the usual 446 because the lower corners of the bib end at
    // 432 and 434, and a later start would leave a gap. The undefined skips the belt. In the
    // collar layer the tape comes last, to hang over both bib and collar.
    clothes: (sewing) => ({
      body: top(sewing, velvet, 'high') + bottom(sewing, apron, undefined, 424),
      collar: bib(sewing, apron) + pointedCollar(sewing, plain(palette.cream), 0.6) + tapeMeasure(sewing),
    }),
  },
  poses: {
    0: { expression: feel.smiling, tilt: 3, lean: -2, ...handsClasped },
    1: { expression: feel.happy, tilt: -4, lean: 2, near: onHip.near, far: { ...presenting, wrist: [288, 304], turn: -4 }, prop: plumCake },
    2: { expression: feel.whispering, tilt: 5, lean: 7, near: hanging.near, far: besideMouth },
    3: { expression: { ...feel.upset, open: 0 }, tilt: -9, lean: -6, near: onHeart, far: explaining },
    4: { expression: feel.determined, tilt: -3, lean: 5, near: onHip.near, far: showingFinger },
    5: {
      expression: feel.surprised,
      tilt: 2,
      lean: -6,
      shrug: 5,
      near: { ...handsUp.near, wrist: [112, 296] },
      far: { ...handsUp.far, wrist: [292, 292] },
    },
    6: { expression: feel.winking, tilt: 5, lean: 4, near: onHip.near, far: atLips },
  },
};
