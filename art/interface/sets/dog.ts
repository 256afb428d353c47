/*
 * Draws what belongs to the dog: her sitting portrait in different moods, the goods of her shop,
 * the things she wears or has lying about, and the mood bar with its hearts. One icon for a
 * product feeds both its shop card and its thumbnail, and the collars are built once and reused.
 * The sitting dog and her worn things share one set of measures, so that a collar drawn in a
 * separate picture still lands on her neck. Still pictures go into dog, the moving hearts into
 * dogStrips.
 */
import { across, area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { dogCollar, dogFaces, dogScarf, drawDog } from '../../people/dog';
import { filters } from '../../people/paint';
import { capsule, groove } from '../bars';
import { fadeOut, flyingSparks } from '../effects/light';
import { dogHead } from '../icons/dogHead';
import * as dogThings from '../icons/dogThings';
import * as goods from '../icons/goods';
import type { Icon } from '../icons/icon';
import * as signs from '../icons/signs';
import { goldLine, sunken } from '../materials';
import { lifted, tones } from '../paint';
import { dogCorner } from '../paintings/dogCorner';
import { shown } from '../paintings/painting';
import { alone, labelled, type Pictures, sized } from '../picture';
import { box, oval } from '../shapes';
import type { Strips } from '../strips';
import { tabs } from '../tabs';

/** The picture of the sitting dog; she stands in its middle. */
const dogPicture = { width: 290, height: 440 };
/**
 * Comes to -68, which brings the point at 213 in the dog's drawing to the middle of the picture at
 * 145. worn uses the same value, so changing it in one place only would pull collar and dog apart.
 */
const shift = dogPicture.width / 2 - 213;

/**
 * The shadow is painted first so that the dog sits on it, and only her drawing is shifted, because
 * the shadow is already centred at 145. The type of face admits just the names found in dogFaces,
 * so a mistyped mood fails to compile.
 */
const sitting = (face: keyof typeof dogFaces) =>
  sized(
    dogPicture.width,
    dogPicture.height,
    () =>
      area(oval(145, 424, 120, 14), palette.night, 'opacity="0.3"') +
      filters +
      `<g transform="translate(${shift} 0)">${drawDog(0, dogFaces[face])}</g>`,
  );

/** Something she wears. The game lays its middle on a point of her picture, so it is drawn at the same distance from there. */
const worn = (drawing: string, x: number, y: number) =>
  sized(
    340,
    340,
    (width, height) =>
      `${filters}<g transform="translate(${width / 2 - dogPicture.width / 2 - x + shift} ${height / 2 - dogPicture.height / 2 - y})">${drawing}</g>`,
  );

/**
 * The shadow comes before the icon and reaches up to 63, while the icon's square of 72 ends at 76.
 * This overlap makes the thing rest on the ground and not float above it.
 */
const lying = (icon: Icon) =>
  sized(
    130,
    84,
    (width, height) =>
      area(oval(width / 2, height - 12, 50, 9), palette.night, 'opacity="0.35"') + icon({ x: width / 2, y: height / 2 - 2, size: 72 }),
  );

/** A card shows the same picture as the notice that a thing can be bought. */
const ware = (key: string, icon: Icon): Pictures => {
  // Made once and stored under both keys, so card and thumbnail are the very same object and a
  // change to one is a change to both.
  const picture = sized(230, 170, (width, height) => lifted(icon({ x: width / 2, y: height / 2, size: 142 }), 4));
  return { [key]: picture, [`${key}_thumbnail`]: picture };
};
/**
 * The place in the list becomes the item number, counted from 1, so putting a new icon in the
 * middle renumbers those after it. In group 2 the order must also match the worn things: item 1 is
 * the green collar here and in petUpgrade_group2_item1a.
 */
const wares = (group: number, icons: readonly Icon[]): Pictures =>
  Object.assign({}, ...icons.map((icon, at) => ware(`petUpgrade_group${group}_item${at + 1}`, icon)));

/**
 * Used for the shop card and for the picture of accessories. The collar she wears is drawn
 * separately from tones.leaf.base, so a new colour has to be set there too.
 */
const greenCollar = dogThings.collarOf(tones.leaf);
/**
 * Also stands on the tab of the second group, so its colour shows in the tabs as well as on the
 * card.
 */
const blueCollar = dogThings.collarOf(tones.blue);

const accessories = (width: number, height: number) =>
  greenCollar({ x: width * 0.28, y: height * 0.4, size: 96 }) +
  dogThings.scarf({ x: width * 0.7, y: height * 0.38, size: 90 }) +
  dogThings.ball({ x: width * 0.5, y: height * 0.74, size: 62 });

/** The filling of the mood bar, the same along its whole length. */
const moodFilling = (width: number, height: number) =>
  area(box(0, 0, width, height, height / 2), across(tones.rosy.base, tones.ruby.base)) +
  area(box(height * 0.3, height * 0.14, width - height * 0.6, height * 0.26, height), '#ffffff', 'opacity="0.5"') +
  line(box(1, 1, width - 2, height - 2, height / 2), tones.ruby.dark, 2, 'opacity="0.6"');

/** The dog's shop and mood. */
export const dog: Pictures = {
  ...tabs('petUpgrade_btn_group', [dogThings.food, blueCollar, dogThings.ball]),
  ...wares(1, [dogThings.water, dogThings.soup, dogThings.can, dogThings.sandwich, dogThings.salami, dogThings.chickenLeg]),
  ...wares(2, [greenCollar, blueCollar, dogThings.scarf]),
  ...wares(3, [dogThings.bones, dogThings.ball, dogThings.chewToy]),
  petUpgrade_group2_item1a: worn(dogCollar(tones.leaf.base), 0, -98),
  petUpgrade_group2_item2a: worn(dogCollar(tones.blue.base), 0, -98),
  petUpgrade_group2_item3a: worn(dogScarf(palette.ruby), 20, -59),
  petUpgrade_group3_item1a: lying(dogThings.bones),
  petUpgrade_group3_item2a: lying(dogThings.ball),
  petUpgrade_group3_item3a: lying(dogThings.chewToy),

  petUpgrade_mood1: sitting('sad'),
  petUpgrade_mood2: sitting('content'),
  petUpgrade_mood3: sitting('happy'),
  petUpgrade_panel_dog: sized(300, 640, (width, height) => {
    // The painting fills the whole panel, and the sunken edge is laid over it. The gold line at
    // the left runs from 10 above to 10 below the picture, which keeps its ends out of sight.
    const all = { x: 0, y: 0, width, height };
    return shown(dogCorner)(all) + sunken(box(0, 0, width, height), 14, 0.5) + goldLine(`M4,-10V${height + 10}`, 6);
  }),

  petUpgrade_btn_equip: labelled(288, 60, { text: 'Equip', tone: tones.leaf }),
  petUpgrade_btn_equipped: labelled(288, 60, { text: 'Equipped', icon: signs.tick, tone: tones.stone }),
  petUpgrade_btn_locked: labelled(288, 64, { text: 'Locked', icon: goods.lock, tone: tones.stone }),
  petUpgrade_btn_preview: labelled(220, 52, { text: 'Preview', icon: signs.eye, tone: tones.blue }),

  petUpgrade_mood_panel: sized(
    270,
    54,
    (width, height) =>
      capsule(18, 7, width - 26, height - 17) +
      groove(width / 2 - 87, height / 2 - 11, 204, 22) +
      goods.heart({ x: 23, y: height / 2 - 2, size: 46 }),
  ),
  petUpgrade_mood_panel_texture: sized(204, 22, moodFilling),
  pet_energy_progress_bar: sized(204, 22, moodFilling),
  petUpgrade_heart: alone(36, 34, goods.heart),

  icon_dog: sized(200, 160, (width, height) => dogHead(dogFaces.content)({ x: width / 2, y: height / 2, size: 156 })),
  happy_dog: sized(
    200,
    160,
    (width, height) =>
      area(oval(width / 2, height / 2, 96, 78), fading(tones.sun.base, 0.1, 0.6)) +
      dogHead(dogFaces.happy)({ x: width / 2, y: height / 2, size: 150 }),
  ),
  icon_dog_food: alone(200, 160, dogThings.can),
  dog_accessories: sized(200, 160, accessories),
};

/** Hearts rise over the mood bar. */
const risingHearts = (width: number, height: number, time: number) =>
  Array.from({ length: 13 }, (_, at) => {
    // The hearts start one after another, with delays scattered between 0 and 0.7. Time runs 1.7
    // times as fast, so even the latest is done at time 1. The second heart waits 0.433 and so
    // rises from about time 0.25 to 0.84; before and after that the limits hold its age at 0 or 1.
    const age = Math.max(0, Math.min(1, time * 1.7 - ((at * 0.618034) % 1) * 0.7));
    // A heart comes in during the first sixth of its life, and fadeOut takes it away again. At age
    // 0 the product is 0, which hides the hearts still waiting for their turn.
    const strength = Math.min(1, age * 6) * fadeOut(age, 0.55);
    // Spread evenly from a tenth to nine tenths of the width, the 12 being the number of gaps
    // between 13 hearts. Over its life a heart climbs from 0.82 to 0.2 of the height, here from
    // about 90 to 22. Sizes cycle through 15, 20, 25 and 30, and neighbours lean opposite ways.
    const place = {
      x: width * (0.1 + (0.8 * at) / 12),
      y: height * (0.82 - age * 0.62),
      size: 15 + (at % 4) * 5,
      rotation: (at % 2 ? 1 : -1) * 14,
    };
    // Hearts too faint to see give an empty string, which keeps their markup out of the frame
    // without disturbing the join.
    return strength < 0.02 ? '' : `<g opacity="${strength}">${goods.heart(place)}</g>`;
  }).join('') + flyingSparks(width / 2, height / 2, height * 0.44, 8, time, 3);

/**
 * The size is given to the strip and again to the drawing, and the two must agree for the hearts
 * to spread over the full width.
 */
export const dogStrips: Strips = {
  dog_mood_animation: { width: 320, height: 110, frames: 12, draw: (time) => risingHearts(320, 110, time) },
};
