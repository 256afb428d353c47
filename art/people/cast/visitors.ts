/*
 * Pairs three left-facing people with one fixed pose apiece and files them under the keys of their
 * pictures. A caller finds a visitor by key and gets both what to draw and how it stands; a key
 * with no entry gives undefined. All three rest the near hand on the hip, and the far arm does the
 * greeting or explaining.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { builds } from '../body';
import { bottom, furCollar, jacket, pointedCollar, toolBelt, top } from '../clothes';
import { expressions as feel } from '../expression';
import type { Fabric } from '../fabric';
import { explaining, onHip, saluting, waving } from '../gestures';
import { beard, curls, moustache, short, underHat } from '../hairstyles';
import { flyingCap, hat, hats } from '../headwear';
import type { Person, Pose } from '../puppet';
import { eyes, fabrics, faces, hair, lips, plain, skin } from '../tones';

interface Visitor {
  person: Person;
  /**
   * A single pose, not a numbered table as a Character has.
   */
  pose: Pose;
}

/**
 * Trousers, cuffs and the trimmings of the cap share it.
 */
const navy = plain(mix(palette.water, palette.night, 0.68));
/**
 * Used for both top and sleeve, so the rings carry on along the arms.
 */
const ringed: Fabric = { colour: palette.cream, weave: 'rings' };

/** The sailor who brings ships to the dock. */
const sailor: Visitor = {
  person: {
    facing: 'left',
    build: builds.stout,
    hair: underHat(short(hair.white)),
    shorter: 14,
    strength: 1.2,
    extras:
      beard(hair.white) +
      moustache(hair.white, 1.1) +
      hat(hats.peaked, fabrics.linen, navy, navy) +
      noto('anchor', { x: 10, y: -66, size: 20 }),
    face: { ...faces.man, eyes: eyes.blue, brows: '#d8ccba', age: 0.8, nose: 1.35 },
    sleeve: { fabric: ringed, cuff: navy, width: 29 },
    // The trousers go over the shirt, and the third argument adds a dark belt from y 446 to 459
    // with its buckle.
    clothes: (sewing) => ({ body: top(sewing, ringed, 'high') + bottom(sewing, navy, palette.woodDark), collar: '' }),
  },
  pose: { expression: feel.happy, tilt: -4, near: onHip.near, far: saluting },
};

/**
 * Jacket and sleeves must both use it to read as one garment; the cap has its own leather.
 */
const flightLeather = plain(mix(palette.wood, palette.rubyDark, 0.2));

/** The pilot who lands in the valley. */
const pilot: Visitor = {
  person: {
    facing: 'left',
    build: builds.woman,
    hair: underHat(curls(hair.black)),
    shorter: 14,
    extras: flyingCap(fabrics.leather),
    face: { ...faces.woman, skin: skin.golden, eyes: eyes.brown, brows: hair.black, lips: lips.brick },
    sleeve: { fabric: flightLeather, cuff: plain(palette.cream), width: 25 },
    // The hem at 456 falls within the belt, which ends at 459, so the belt shows mainly in the
    // opening. The fur takes a bare colour, not a Fabric, and its cream matches the cuffs.
    clothes: (sewing) => ({
      body:
        top(sewing, plain(palette.ruby), 'high') +
        bottom(sewing, plain(mix(palette.leafDark, palette.wood, 0.5)), palette.woodDark) +
        jacket(sewing, flightLeather, { hem: 456, open: 34, stitched: true }),
      collar: furCollar(sewing, palette.cream),
    }),
  },
  pose: { expression: feel.happy, tilt: -3, near: onHip.near, far: { ...waving, wrist: [306, 212], elbow: [298, 300] } },
};

/** The handyman, who lends a hand wherever something is built. */
const handyman: Visitor = {
  person: {
    facing: 'left',
    build: builds.man,
    hair: underHat(short(hair.chestnut)),
    shorter: 14,
    strength: 1.2,
    extras: moustache(hair.chestnut) + hat(hats.helmet, plain(palette.gold), plain(palette.goldDark)),
    face: { ...faces.man, skin: skin.tanned, eyes: eyes.green, brows: hair.chestnut },
    sleeve: { fabric: fabrics.paleDenim, cuff: fabrics.paleDenim, width: 28 },
    // The trousers get no belt of their own, since toolBelt brings a strap and buckle. It must
    // come last: its strap from y 432 to 450 covers the line at 446 where the trousers begin.
    clothes: (sewing) => ({
      body: top(sewing, fabrics.paleDenim, 'high', palette.cream) + bottom(sewing, fabrics.tweed) + toolBelt(sewing, fabrics.leather),
      collar: pointedCollar(sewing, fabrics.paleDenim, 0.5),
    }),
  },
  pose: { expression: feel.happy, tilt: -3, near: onHip.near, far: explaining },
};

/** Those who stand beside pop-ups, by the key of their picture. */
export const visitors: Readonly<Record<string, Visitor>> = {
  sailor_character: sailor,
  pilot_character: pilot,
  handyman_character: handyman,
};
