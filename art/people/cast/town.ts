/*
 * Defines three left-facing characters, each a person with a small table of numbered poses. A pose
 * joins an expression and a slant of the body with one gesture for each arm, often taking just the
 * near half of a two-armed gesture. Where the far arm is holdingBoard, a prop goes with it to fill
 * the hand. In all three outfits the jacket is the last piece of the body layer, so shirt, belt
 * and jewellery show only through its opening.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { builds } from '../body';
import { bottom, gem, jacket, lapels, pearls, pointedCollar, tie, top } from '../clothes';
import { expressions as feel } from '../expression';
import type { Fabric } from '../fabric';
import {
  across,
  armsCrossed,
  atChin,
  atMouth,
  atNecklace,
  besideMouth,
  explaining,
  hanging,
  holdingBoard,
  onHeart,
  onHip,
  pointing,
} from '../gestures';
import { bob, short, underHat, wornUp } from '../hairstyles';
import { glasses, hat, hats } from '../headwear';
import { clipboard, letters } from '../props';
import type { Character } from '../puppet';
import { eyes, fabrics, faces, hair, lips, plain, skin } from '../tones';

/**
 * Jacket, skirt and sleeves share it; sleeves are given apart from the clothes, so a change in
 * only one place would split the suit.
 */
const wine = plain(palette.rubyDark);

/** Patricia: elegant, polite, and hiding something. */
export const patricia: Character = {
  number: 4,
  person: {
    facing: 'left',
    build: builds.slim,
    hair: bob(hair.plum),
    face: { ...faces.woman, skin: skin.pale, eyes: eyes.violet, brows: hair.plum, lips: lips.ruby, age: 0.15, nose: 0.95 },
    sleeve: { fabric: wine, cuff: wine, width: 21 },
    // The pearls come before the jacket so that its panels can cover their ends. With open at 30
    // the gap at y 290 runs from 189.5 to 223.5, 34 wide. The gem needs sewing.fit here because it
    // draws at the very point it is given, while the other pieces fit themselves to the body.
    clothes: (sewing) => ({
      body:
        top(sewing, plain(mix(palette.cream, palette.ruby, 0.08)), 'deep') +
        bottom(sewing, wine, hair.plum) +
        pearls(sewing) +
        jacket(sewing, wine, { hem: 480, open: 30 }),
      collar: lapels(sewing, plain(mix(palette.rubyDark, palette.ruby, 0.35)), 372) + gem(sewing.fit([158, 300]), palette.teal),
    }),
  },
  poses: {
    0: { expression: feel.smiling, tilt: 3, lean: -5, ...armsCrossed },
    1: { expression: feel.nervous, tilt: 8, lean: -4, shrug: 5, near: hanging.near, far: atNecklace },
    2: { expression: feel.sly, tilt: 3, lean: -6, near: across, far: atChin },
    3: { expression: feel.upset, tilt: 6, lean: -4, near: onHeart, far: explaining },
    4: { expression: feel.smiling, tilt: 4, lean: -4, near: hanging.near, far: holdingBoard, prop: letters },
    5: { expression: feel.nervous, tilt: 8, lean: -5, shrug: 5, near: hanging.near, far: holdingBoard, prop: letters },
  },
};

/**
 * Written out as an object because it needs a knit weave along with its colour.
 */
const mustard: Fabric = { colour: mix(palette.gold, palette.goldDark, 0.5), weave: 'knit' };

/** The secretary: bright, correct, knows more than she says. */
export const secretary: Character = {
  number: 5,
  person: {
    facing: 'left',
    build: builds.slim,
    hair: wornUp(hair.chestnut, [-30, -104], 24),
    extras: glasses(palette.tealDark),
    shorter: 14,
    face: { ...faces.woman, skin: skin.golden, eyes: eyes.brown, brows: '#4a2a20', lips: lips.brick, ear: true },
    sleeve: { fabric: mustard, cuff: mustard, width: 21 },
    // Teal here switches on the row of buttons, which stays visible because the jacket stands 48
    // open at y 290. Its hem at 448 is just below the top of the belt at 446, so most of the belt
    // shows.
    clothes: (sewing) => ({
      body:
        top(sewing, fabrics.linen, 'high', palette.teal) +
        bottom(sewing, plain(palette.tealDark), palette.woodDark) +
        jacket(sewing, mustard, { hem: 448, open: 44 }),
      collar: pointedCollar(sewing, fabrics.linen, 0.3),
    }),
  },
  poses: {
    0: { expression: feel.smiling, tilt: -3, lean: 3, near: hanging.near, far: holdingBoard, prop: clipboard },
    1: { expression: feel.surprised, tilt: 1, lean: -5, shrug: 4, near: hanging.near, far: atMouth },
    2: { expression: feel.whispering, tilt: 4, lean: 8, near: hanging.near, far: besideMouth },
  },
};

/**
 * The lapels use the same two colours with less wood, 0.18 against 0.3, which sets them off from
 * the coat.
 */
const trench = plain(mix(palette.paperEdge, palette.wood, 0.3));

/** Robert, who looks into things. */
export const robert: Character = {
  number: 6,
  person: {
    facing: 'left',
    build: builds.man,
    hair: underHat(short(hair.black)),
    extras: hat(hats.fedora, fabrics.felt, plain(palette.woodDark)),
    shorter: 10,
    strength: 1,
    face: { ...faces.man, skin: skin.tanned, eyes: eyes.blue, stubble: '#7a5a52' },
    sleeve: { fabric: trench, cuff: trench, width: 28 },
    // The tie must come before the jacket and after the shirt. Its blade spans x 201 to 222,
    // inside an opening that runs from about 182 to 230 at y 290, so the panels leave it free. The
    // stitching runs 4 outside each front edge, on the cloth of the panel. The lapels follow the
    // shirt collar to lie on top of it.
    clothes: (sewing) => ({
      body:
        top(sewing, fabrics.linen, 'high') +
        bottom(sewing, plain(mix(palette.night, palette.stoneDark, 0.4)), palette.woodDark) +
        tie(sewing, { colour: palette.rubyDark, weave: 'pinstripes' }) +
        jacket(sewing, trench, { hem: 560, open: 44, stitched: true }),
      collar: pointedCollar(sewing, fabrics.linen, 0.3) + lapels(sewing, plain(mix(palette.paperEdge, palette.wood, 0.18)), 360),
    }),
  },
  poses: {
    0: { expression: feel.serious, tilt: 3, lean: -4, ...armsCrossed },
    1: { expression: feel.talking, tilt: -2, lean: 4, near: hanging.near, far: explaining },
    2: { expression: feel.determined, tilt: -3, lean: 6, near: onHip.near, far: { ...pointing, wrist: [284, 274] } },
  },
};
