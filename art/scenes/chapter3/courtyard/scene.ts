/*
 * Puts the courtyard together from three parts: the scenery as named layers, one string of light,
 * and the things with their places. Yard metres are used for what stands or hangs in depth, screen
 * units for the rest. The walls, cords and near lanterns are constants read by both scenery and
 * light, so a change there moves the object and its glow together. The moon, the table candles and
 * the dark shape of the cat are written out again as numbers in the light, and have to be changed
 * in both places.
 */
import { clipped } from '../../../kit/svg';
import { box, fill, line, oval, pen } from '../../lib/brush';
import { cast, pool, slantedLight, vignette } from '../../lib/light';
import { living, swinging } from '../../lib/living';
import { object } from '../../lib/objects';
import { barrel, pottedBush } from '../../lib/outdoor';
import { foliage, greens, limb } from '../../lib/plants';
import { postcard } from '../../lib/postcards';
import { canvas, type Scene } from '../../lib/scene';
import { softShadow } from '../../lib/shading';
import type { Thing } from '../../lib/things';
import { barrelOrgan } from './clues';
import { cafeTable, candle, candleLight, cobbles, hopscotch, petals, ringOfCandles, stool, well } from './ground';
import { backGlow, backHouse, backRoof, moon, nightCity } from './house';
import { lanternCord, lanternLight, paperLantern } from './lanterns';
import { blossomCandles, carpetRack, catTail, ownRail, railFlowers, saucer, sittingCat, washing } from './props';
import { sides } from './space';
import {
  acorn,
  bowlerHat,
  chameleon,
  chimneyBrush,
  fireflies,
  flatCap,
  fox,
  funnel,
  gnome,
  hen,
  longJohns,
  skis,
  streetSign,
  sundial,
  trowel,
  weathervane,
} from './things';
import { butterflyNet, candyApple, hotAirBalloon, loveLock, musicRoll, pennyFarthing, pinwheel, stilts, tricycle } from './toys';
import { onRail, windowGlow, wing } from './wing';

/**
 * These constants must stand above the scenery and the light, which read them while the module
 * loads; a read before the declaration would throw. Each side goes whole to the wing and to its
 * window glow, and its rail gives the flower boxes their places.
 */
const left = { side: -1, wall: sides.left, colour: '#d9a468', seed: 3 } as const;
const right = { side: 1, wall: sides.right, colour: '#c98f86', seed: 8 } as const;
/**
 * The night city is clipped to this area, so roofs and towers that pass its edges are cut off
 * there.
 */
const city = { x: 180, y: 0, width: 720, height: 134 };
/**
 * Shared by the house and its glow, whose windows are shares of the same width. The roof has its
 * own area in the scenery: it ends at y = 180, 4 below the top of this wall, and stands out 8 on
 * the left and 6 on the right. Moving the wall means moving the roof and the two potted bushes by
 * hand.
 */
const backWall = { x: 294, y: 176, width: 466, height: 110 };

/**
 * From the farthest to the nearest, because they are joined in this order and a nearer cord has to
 * cover the ones behind it. The middle one hangs from 5.2 metres at both ends and, with a sag of
 * 1.1, comes down to 4.1 in its middle.
 */
const cords = [
  { from: [-5.9, 5, 14.8], to: [5, 4.6, 14.8], count: 11, first: 1 },
  { from: [-5.9, 5.2, 11.6], to: [5, 5.2, 12.4], count: 10, sag: 1.1, first: 4 },
  { from: [-5.9, 5.3, 8.8], to: [5, 5.3, 8.8], count: 9, sag: 1.3, first: 2 },
] as const;

/** Two lanterns of our own gallery, close enough to touch. */
const near = [
  { at: [46, 74], size: 74, colour: '#f0644a', kind: 0 },
  { at: [968, 84], size: 78, colour: '#ffb83c', kind: 1 },
] as const;

/** She has come for the moon. */
const cat = [290, 58, 46, '#241d3c'] as const;
/**
 * Only the tail and the head follow the time, the head from a doubled time and with 0.6 of the
 * strength. The tail is drawn first so that the body covers its root. The cat among the scenery
 * uses the same numbers but has no tail, so the two stay in the same place only while they share
 * the constant.
 */
export const moonCat = living(
  290,
  52,
  '#8a8496',
  24,
  (time) => catTail(...cat, swinging(time)) + sittingCat(...cat, swinging(time * 2) * 0.6),
);

/**
 * The layers begin with the dusk and end with our own rail, and an object keeps string keys in the
 * order in which they are written, so a new layer belongs where its depth puts it. The ring of
 * candles is made in two calls, one before the well and one after it, which lets the second part
 * lie over the well. Each cafe table is joined between or before its stools, and its candle last,
 * so that the flame is not covered.
 */
const scenery = {
  dusk: fill(box(canvas), '#3a4580'),
  city: clipped(box(city), nightCity(city)),
  moon: moon(296, 28, 58),
  backHouse:
    backHouse(backWall) +
    pottedBush({ x: 458, y: 240, width: 26, height: 52, seed: 4 }) +
    pottedBush({ x: 566, y: 240, width: 26, height: 52, seed: 6 }),
  backRoof: backRoof({ x: 286, y: 100, width: 480, height: 80 }),
  cobbles: cobbles() + hopscotch(-4.6, 11.6) + petals(4.3, 11, 3),
  rightWing: wing(right),
  leftWing: wing(left),
  barrels:
    softShadow(322, 302, 60, 12) + barrel({ x: 300, y: 258, width: 30, height: 42 }) + barrel({ x: 328, y: 264, width: 30, height: 42 }),
  well: ringOfCandles(true) + well(),
  candles: ringOfCandles(false),
  rack: carpetRack({ x: 806, y: 366, width: 92, height: 86 }),
  farTable: cafeTable(1.5, 13.2) + stool(0.3, 13) + stool(2.6, 13.6) + candle(598, 308, 12),
  leftTable: stool(-5.2, 9.6) + cafeTable(-4.1, 9.3, '#2f7f86') + stool(-3, 8.8) + candle(290, 400, 16),
  rightTable: stool(1, 8.3) + cafeTable(2.2, 8.2) + stool(3.3, 8.6) + candle(690, 440, 18),
  milk: saucer(432, 472, 26) + catTail(398, 478, 44, '#d98a3d', 0.4) + sittingCat(398, 478, 44, '#d98a3d', 1),
  trunk:
    softShadow(770, 392, 120, 34) +
    limb(
      [
        [768, 396, 52],
        [766, 340, 30],
        [772, 250, 26],
        [760, 150, 18],
      ],
      '#6a4a3c',
      4,
    ),
  crown:
    foliage({ x: 640, y: -20, width: 270, height: 240, clumps: 26, leaf: 9, tones: greens.summer, seed: 18 }) +
    blossomCandles({ x: 640, y: -20, width: 270, height: 240 }),
  washing: washing([-5.9, 5.9, 14], [4.6, 5.9, 14]),
  cat: sittingCat(...cat),
  rails: [8, 11.8, 14.2]
    .flatMap((far, index) =>
      [left, right].map((side) => {
        const { x, y, size } = onRail(side, far);
        // The seed depends on the distance alone and is 3, 5 or 7, so the two boxes facing each
        // other across the yard share one.
        return railFlowers(x, y, size, index * 2 + 3);
      }),
    )
    .join(''),
  lanterns: cords.map(lanternCord).join(''),
  near: near.map((lantern) => line(pen`M${lantern.at[0]} 0V${lantern.at[1]}`, '#e8d3ae', 2) + paperLantern(lantern)).join(''),
  foreground: ownRail(),
};

/** Night, and dozens of small warm lights in it. */
const light =
  slantedLight(canvas, '#6e6a9c', '#4c467e', '#5e5a90') +
  pool(500, 430, 400, '#ffb870', 0.4, 0.5) +
  [left, right].map(windowGlow).join('') +
  backGlow(backWall) +
  cords.map(lanternLight).join('') +
  candleLight() +
  [
    [290, 400],
    [598, 308],
    [690, 440],
  ]
    .map(([x, y]) => pool(x!, y!, 90, '#ffc880', 0.6, 0.6))
    .join('') +
  near
    .map(
      ({ at: [x, y], size }) => pool(x, y + size * 0.6, size * 1.9, '#ffc880', 0.5) + pool(x, y + size * 0.6, size * 0.8, '#ffe8b8', 0.8),
    )
    .join('') +
  fill(oval(296, 28, 58), '#fff4dc', 0.85) +
  // The cat stays dark before the moon.
  cast(oval(290, 46, 32, 30) + oval(290, 24, 22, 20), '#625e92', 1, 1) +
  vignette(canvas, '#1c1440', 0.55);

/**
 * Places are screen units and are not tied to the scenery: whoever moves a table must move what
 * lies on it too. The hamburger at (662, 444) and the cocktail at (712, 440), for example, stand
 * on either side of the candle at (690, 440). A turn is given only together with the leaning pose,
 * and a thing without a pose leaves that choice to the code that draws it.
 */
const things: Thing[] = [
  { label: 'Prague Postcard', art: postcard('Prague'), x: 768, y: 312, size: 56, pose: 'leans', turn: -9 },
  { label: 'Candy Apple', art: candyApple(), x: 264, y: 408, size: 42 },
  { label: 'Tricycle', art: tricycle(), x: 172, y: 470, size: 82 },
  { label: 'Gnome', art: gnome(), x: 716, y: 390, size: 60 },
  { label: 'Butterfly Net', art: butterflyNet(), x: 868, y: 400, size: 72, pose: 'leans', turn: -8 },
  { label: 'Penny-Farthing', art: pennyFarthing(), x: 634, y: 402, size: 84 },
  { label: 'Weathervane', art: weathervane(), x: 552, y: 106, size: 52 },
  { label: 'Hamburger', art: object('hamburger'), x: 662, y: 444, size: 36 },
  { label: 'Orangutan', art: object('orangutan'), x: 720, y: 206, size: 58, pose: 'leans' },
  { label: 'Skis', art: skis(), x: 154, y: 226, size: 78, pose: 'leans' },
  { label: 'Carp Flag', art: object('carp-streamer'), x: 880, y: 262, size: 60, pose: 'hangs' },
  { label: 'Bowler Hat', art: bowlerHat(), x: 594, y: 486, size: 46 },
  { label: 'Mailbox', art: object('postbox'), x: 612, y: 284, size: 44 },
  { label: 'Flying Saucer', art: object('flying-saucer'), x: 662, y: 30, size: 38, pose: 'floats' },
  { label: 'Barrel Organ', art: barrelOrgan(), x: 520, y: 484, size: 108 },
  { label: 'Fox', art: fox(), x: 204, y: 88, size: 56 },
  { label: 'Hen', art: hen(), x: 548, y: 346, size: 44 },
  { label: 'Spaghetti', art: object('spaghetti'), x: 618, y: 310, size: 32 },
  { label: 'Cocktail', art: object('cocktail-glass'), x: 712, y: 440, size: 36 },
  { label: 'Street Sign', art: streetSign(), x: 466, y: 374, size: 40, pose: 'leans', turn: -3 },
  { label: 'Chimney Brush', art: chimneyBrush(), x: 444, y: 142, size: 40, pose: 'leans' },
  { label: 'Sheep', art: object('ewe'), x: 392, y: 350, size: 46 },
  { label: 'Hot-Air Balloon', art: hotAirBalloon(), x: 392, y: 212, size: 52, pose: 'floats' },
  { label: 'Blowfish', art: object('blowfish'), x: 548, y: 196, size: 36, pose: 'floats' },
  { label: 'Taxi', art: object('taxi'), x: 525, y: 286, size: 36 },
  { label: 'Bikini', art: object('bikini'), x: 500, y: 106, size: 34, pose: 'hangs' },
  { label: 'Long Johns', art: longJohns(), x: 608, y: 100, size: 42, pose: 'hangs' },
  { label: 'Fireflies', art: fireflies(), x: 236, y: 398, size: 32 },
  { label: 'Melon', art: object('melon'), x: 302, y: 486, size: 34 },
  { label: 'Stilts', art: stilts(), x: 790, y: 352, size: 96, pose: 'leans', turn: -6 },
  { label: 'Sundial', art: sundial(), x: 186, y: 304, size: 38, pose: 'leans' },
  { label: 'Music Roll', art: musicRoll(), x: 754, y: 444, size: 34 },
  { label: 'Skull', art: object('skull'), x: 440, y: 424, size: 30, pose: 'leans' },
  { label: 'Flat Cap', art: flatCap(), x: 348, y: 434, size: 34 },
  { label: 'Oyster', art: object('oyster'), x: 800, y: 484, size: 34, pose: 'lies' },
  { label: 'Acorn', art: acorn(), x: 860, y: 150, size: 28, pose: 'floats' },
  { label: 'Pinwheel', art: pinwheel(), x: 112, y: 190, size: 42, pose: 'floats' },
  { label: 'Chameleon', art: chameleon(), x: 930, y: 494, size: 42, pose: 'floats' },
  { label: 'Lettuce', art: object('leafy-green'), x: 110, y: 494, size: 32, pose: 'floats' },
  { label: 'Sushi', art: object('sushi'), x: 318, y: 398, size: 30, pose: 'lies' },
  { label: 'Love Lock', art: loveLock(), x: 60, y: 296, size: 32, pose: 'leans' },
  { label: 'Trowel', art: trowel(), x: 116, y: 342, size: 34, pose: 'leans' },
  { label: 'Raven', art: object('black-bird'), x: 920, y: 58, size: 40 },
  { label: 'Wastebasket', art: object('wastebasket'), x: 914, y: 452, size: 40 },
  { label: 'Funnel', art: funnel(), x: 374, y: 302, size: 32 },
  { label: 'Sweet Potato', art: object('roasted-sweet-potato'), x: 690, y: 350, size: 32, pose: 'lies' },
  { label: 'Lotus', art: object('lotus'), x: 880, y: 206, size: 30, pose: 'floats' },
  { label: 'Saturn', art: object('ringed-planet'), x: 366, y: 30, size: 30, pose: 'floats' },
  { label: 'Curling Stone', art: object('curling-stone'), x: 260, y: 486, size: 32 },
  { label: 'Moon Cake', art: object('moon-cake'), x: 566, y: 420, size: 32, pose: 'lies' },
];

/**
 * All three parts are finished when the module has loaded; only the moon cat, exported separately,
 * still takes a time.
 */
export const scene: Scene = { name: 'courtyard', scenery, light, things };
