/*
 * Assembles the piano room as strings of drawing markup: a record of named scenery, one light
 * string and a list of fifty labelled things, joined in the exported scene. Helpers return markup
 * that is concatenated, so within one entry the later piece is painted over the earlier one.
 * Coordinates are absolute on a canvas about 1024 wide and 576 high, and pieces that belong
 * together share constants. The moving part of the gramophone is exported apart from the scene, as
 * a function of time drawn at the gramophone's own position.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { type Area, line, smooth } from './lib/brush';
import { books, boxes } from './lib/clutter';

import { clothTable, shelf } from './lib/furniture';
import { farCottage, potRow } from './lib/garden';
import { gramophone, record, risingNotes } from './lib/gramophone';
import { windowFrame } from './lib/house';
import { politicianList, workGloves } from './lib/houseClues';
import { armchair, bookcase, cushion } from './lib/interior';
import { harmonica, operaGlasses, tambourine, trebleClef, triangleBell, tuningFork, windChime } from './lib/keepsakes';
import { cast, pool, slantedLight, vignette } from './lib/light';
import { living } from './lib/living';
import { planks } from './lib/materials';
import { concertHarp, grandPiano, musicStand, pianoStool, sheetMusic, violinCase } from './lib/music';
import { object, tinted } from './lib/objects';
import { hills, sky } from './lib/outdoor';
import { bust, fringedLamp, silhouette } from './lib/parlour';
import { greens } from './lib/plants';
import { drape, ovalRug, panelling, parquet, valance, wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { blend, softShadow } from './lib/shading';
import type { Thing } from './lib/things';
import { xylophone } from './lib/toys';

const wine = mix(palette.rubyDark, '#4c3a66', 0.52);
/**
 * Both drapes and the valance take this one colour, so the curtain reads as a single cloth.
 */
const velvet = mix(palette.goldDark, palette.wood, 0.25);
const moss = mix(palette.leafDark, palette.tealDark, 0.55);

/** The valley in the last light: the lake, the hills and the lit cottages that this story is about. */
const valley = (area: Area) => {
  // Turns fractions of the area into canvas coordinates: for the pane below, at(0.5, 0.87) gives x
  // 58 + 85 = 143 and y 58 + 179.22 = 237.22. The const assertion keeps the result a pair, without
  // which it could not be spread into the farCottage arguments.
  const at = (across: number, down: number) => [area.x + across * area.width, area.y + down * area.height] as const;
  // The point at 1.04 lies past the right edge of the area, at 234.8 against 228 for the pane, so
  // the shore does not end inside the view.
  const lake = smooth([at(0.02, 0.84), at(0.3, 0.79), at(0.62, 0.81), at(0.98, 0.78), at(1.04, 0.88), at(0.6, 0.94), at(0.1, 0.92)]);
  // Each row is two fractions and a length. Only the start scales with the area; the length goes
  // into the path as it is, so the second row becomes "M143 237.22h34" and stays 34 units long in
  // a window of any size.
  const glints = [
    [0.42, 0.84, 24],
    [0.5, 0.87, 34],
    [0.44, 0.9, 20],
    [0.7, 0.85, 14],
  ]
    .map(([across, down, long]) => `M${at(across!, down!).join(' ')}h${long}`)
    .join('');
  // The order is the depth: sky, hills over its lower 54 per cent, then the lake, the glints on it
  // and the cottages. Moving the hills later would paint them over the water.
  return (
    sky({ ...area, colours: ['#2c3a78', '#7a5c9c', '#f0a070'], clouds: 2, seed: 6 }) +
    hills({ ...area, y: area.y + area.height * 0.46, height: area.height * 0.54, haze: '#b07a90', tones: greens.dusk, seed: 3 }) +
    blend(lake, '#e8a890', '#6f6aa8') +
    line(glints, '#ffe0b8', 1.6, 0.8) +
    farCottage(...at(0.2, 0.74), area.width * 0.12, '#7a5c9c') +
    farCottage(...at(0.72, 0.7), area.width * 0.09, '#7a5c9c')
  );
};

/**
 * Used for both the frame and the valley behind it, so the view is composed for exactly the
 * opening it fills.
 */
const pane = { x: 58, y: 58, width: 170, height: 206 };

/**
 * Called back by the bookcase with the space of one shelf and its index. All three fillings are
 * built and the index picks one: books on the left half, boxes on the right half, or books with
 * another seed.
 */
const shelfContents = (area: Area, index: number) => {
  // The y is the bottom of the shelf, because the contents stand on it and grow upwards; 16 per
  // cent of the height stays free above. An area with x 100 and width 80 gives a row from 103, 74
  // wide, whose right half starts at 140.
  const row = { x: area.x + 3, y: area.y + area.height, width: area.width - 6, height: area.height * 0.84 };
  const half = { ...row, width: row.width * 0.5 };
  // The exclamation mark only quiets the type check: an index above 2 would still give undefined,
  // so add an entry here before giving the cabinet more shelves.
  return [books({ ...half, seed: 3 }), boxes({ ...half, x: row.x + row.width * 0.5, seed: 6 }), books({ ...half, seed: 8 })][index]!;
};

/**
 * Shared by the still gramophone in the scenery and the record in the music, so the two stay
 * aligned. Its x of 940 is the middle of the cabinet, 852 + 176 / 2; move them together.
 */
const player = [940, 230, 140] as const;
/**
 * The callback draws the record and the notes anew for the time it is given. It is not part of the
 * scene object, so whoever shows the scene has to take this export as well.
 */
export const music = living(937, 155, '#b08a76', 36, (time) => record(...player, time) + risingNotes(920, 134, time));

/**
 * The bands overlap so that no gap shows between them: the wall ends at 300 and the panelling
 * starts at 292, the panelling ends at 394 and the floor starts at 392. Where a piece has a soft
 * shadow, the shadow comes first in the string and so lies beneath it. The lamp's x of 276 is also
 * the centre of two pools in the light below, which must follow if the lamp moves. The keys are
 * the names a thing may give in its "behind" list.
 */
const scenery = {
  wall: wallpaper({ x: 0, y: 0, width: 1024, height: 300, colour: wine, ink: palette.gold, size: 44 }),
  cornice: planks({ x: 0, y: 0, width: 1024, height: 16, colour: palette.woodDark, count: 1, upright: false }),
  panelling: panelling({ x: -4, y: 292, width: 1032, height: 102, colour: mix(palette.wood, palette.rubyDark, 0.2) }),
  floor: parquet({ x: 0, y: 392, width: 1024, height: 184 }),
  window: windowFrame({ ...pane, view: valley(pane), columns: 2, rows: 3, colour: palette.woodLight }),
  sill: potRow({ x: 116, y: 262, width: 60, size: 22, seed: 4 }),
  drapes:
    drape({ x: 22, y: 42, width: 84, height: 346, side: -1, colour: velvet }) +
    drape({ x: 180, y: 42, width: 84, height: 346, side: 1, colour: velvet }) +
    valance({ x: 20, y: 34, width: 246, height: 40, colour: velvet }),
  portraits: silhouette(330, 96, 78) + silhouette(720, 64, 62, true, true) + silhouette(792, 82, 74),
  highShelf: shelf({ x: 474, y: 66, width: 176 }) + bust(500, 72, 50) + books({ x: 566, y: 72, width: 40, height: 36, seed: 9 }),
  harp: softShadow(806, 412, 80, 14) + concertHarp(800, 414, 232),
  piano: softShadow(520, 402, 420, 20) + grandPiano({ x: 316, y: 84, width: 440, height: 336 }),
  onPiano: sheetMusic(640, 238, 42, 32, 6, 2),
  cabinet: softShadow(940, 402, 180, 14) + bookcase({ x: 852, y: 226, width: 176, height: 176, shelves: 2, contents: shelfContents }),
  gramophone: gramophone(...player),
  lamp: softShadow(276, 416, 60, 12) + fringedLamp({ x: 276, y: 418, height: 256 }),
  rug: ovalRug({ x: 330, y: 436, width: 420, height: 106, colour: mix(palette.tealDark, '#33406a', 0.4) }),
  sheets: sheetMusic(430, 470, 44, 32, -18, 5) + sheetMusic(470, 486, 44, 32, 12, 6),
  stool: softShadow(330, 448, 70, 12) + pianoStool({ x: 296, y: 358, width: 68, height: 92 }),
  case: softShadow(650, 516, 170, 16) + violinCase({ x: 566, y: 416, width: 172, height: 98 }),
  sofa:
    softShadow(116, 536, 240, 24) +
    armchair({ x: -30, y: 374, width: 264, height: 164, colour: moss, seats: 2 }) +
    cushion(40, 446, 46, palette.gold, -10) +
    cushion(166, 450, 42, '#b5637c', 12),
  table:
    softShadow(866, 530, 100, 14) + clothTable({ x: 822, y: 436, width: 92, height: 94, colour: palette.paperEdge, hem: palette.goldDark }),
  stand: softShadow(972, 538, 80, 14) + musicStand({ x: 968, y: 538, height: 134 }),
};

/** One amber lamp against the blue evening. */
const light =
  slantedLight(canvas, '#5e5480', '#463c66', '#5c5074') +
  pool(276, 240, 560, '#ffb860', 0.85) +
  pool(276, 220, 220, '#ffe0a0', 0.9) +
  pool(140, 150, 120, '#c0a8e0', 0.4) +
  pool(930, 150, 200, '#ffc880', 0.75) +
  pool(620, 480, 260, '#e0a070', 0.4, 0.6) +
  cast('M380 88L760 250V420H380Z', '#3a2a50', 0.12, 20) +
  vignette(canvas, '#1a1030', 0.7);

/**
 * Labels must differ, and the scene test expects fifty of them. Positions are canvas coordinates
 * with no link to the furniture: the Graduation Cap at y 228 goes with the cabinet whose top is at
 * 226, and would be left in the air if only the cabinet moved.
 */
const things: Thing[] = [
  { label: 'List of Politicians', art: politicianList(), x: 690, y: 246, size: 50, pose: 'leans', turn: -6 },
  { label: 'Black Cat', art: tinted(object('black-cat'), '#1d1428', 0.5), x: 104, y: 480, size: 62 },
  { label: 'Saxophone', art: object('saxophone'), x: 792, y: 512, size: 84 },
  { label: 'Violin', art: object('violin'), x: 652, y: 466, size: 88, pose: 'lies', turn: 42 },
  { label: 'Xylophone', art: xylophone(), x: 404, y: 513, size: 64 },
  { label: 'Balloon', art: object('balloon'), x: 694, y: 160, size: 70, pose: 'floats' },
  { label: 'Bouquet', art: object('bouquet'), x: 850, y: 448, size: 58 },
  { label: 'Banjo', art: object('banjo'), x: 256, y: 464, size: 84, pose: 'leans', turn: -30 },
  { label: 'Ship', art: object('ship'), x: 644, y: 74, size: 48 },
  { label: 'Wine Glass', art: object('wine-glass'), x: 560, y: 272, size: 48 },
  { label: 'Graduation Cap', art: object('graduation-cap'), x: 874, y: 228, size: 38 },
  { label: 'Tall Drum', art: object('long-drum'), x: 480, y: 420, size: 62 },
  { label: 'Popcorn', art: object('popcorn'), x: 888, y: 446, size: 46 },
  { label: 'Headphones', art: object('headphone'), x: 164, y: 378, size: 44 },
  { label: 'Gloves', art: workGloves(), x: 536, y: 410, size: 58, pose: 'lies', turn: -62 },
  { label: 'Maracas', art: object('maracas'), x: 446, y: 272, size: 46 },
  { label: 'Trombone', art: object('trombone'), x: 640, y: 372, size: 66, pose: 'leans' },
  { label: 'Tambourine', art: tambourine(), x: 722, y: 400, size: 48 },
  { label: 'Microphone', art: object('studio-microphone'), x: 986, y: 307, size: 48 },
  { label: 'Parrot', art: object('parrot'), x: 766, y: 190, size: 46 },
  { label: 'Cupcake', art: object('cupcake'), x: 332, y: 374, size: 38 },
  { label: 'Film Clapper', art: object('clapper-board'), x: 896, y: 383, size: 44 },
  { label: 'Triangle', art: triangleBell(), x: 652, y: 82, size: 40, pose: 'hangs' },
  { label: 'Tuning Fork', art: tuningFork(), x: 500, y: 260, size: 42, pose: 'lies', turn: 80 },
  { label: 'Opera Glasses', art: operaGlasses(), x: 212, y: 446, size: 44 },
  { label: 'Turtle', art: object('turtle'), x: 366, y: 470, size: 40 },
  { label: 'Flute', art: object('flute'), x: 342, y: 270, size: 48, pose: 'lies' },
  { label: 'Harmonica', art: harmonica(), x: 526, y: 470, size: 44, pose: 'lies', turn: -14 },
  { label: 'Fountain Pen', art: object('fountain-pen'), x: 466, y: 476, size: 38, pose: 'lies' },
  { label: 'Treble Clef', art: trebleClef(), x: 836, y: 134, size: 46, pose: 'leans' },
  { label: 'Lollipop', art: object('lollipop'), x: 152, y: 236, size: 36, pose: 'floats' },
  { label: 'Lipstick', art: object('lipstick'), x: 596, y: 272, size: 32 },
  { label: 'Carousel Horse', art: object('carousel-horse'), x: 322, y: 508, size: 44 },
  { label: 'Puzzle Piece', art: object('puzzle-piece'), x: 130, y: 496, size: 32, pose: 'leans' },
  { label: 'Diamond', art: object('gem-stone'), x: 600, y: 478, size: 32, pose: 'lies' },
  { label: 'Bat', art: object('bat'), x: 326, y: 38, size: 52, pose: 'leans' },
  { label: 'Wind Chime', art: windChime(), x: 143, y: 72, size: 64, pose: 'hangs' },
  { label: 'Lemon', art: object('lemon'), x: 40, y: 448, size: 30, pose: 'leans' },
  { label: 'Peach', art: object('peach'), x: 166, y: 452, size: 30, pose: 'leans' },
  { label: 'Crab', art: object('crab'), x: 616, y: 436, size: 34, pose: 'leans' },
  { label: 'Medal', art: object('military-medal'), x: 330, y: 134, size: 30, pose: 'hangs' },
  { label: 'Billiard Ball', art: object('pool-8-ball'), x: 436, y: 392, size: 30 },
  { label: 'Magic Wand', art: object('magic-wand'), x: 870, y: 490, size: 42, pose: 'leans' },
  { label: 'Cookie', art: object('cookie'), x: 488, y: 448, size: 34, pose: 'lies' },
  { label: 'Bee', art: object('honeybee'), x: 216, y: 128, size: 30, pose: 'leans' },
  { label: 'Clover', art: object('four-leaf-clover'), x: 52, y: 398, size: 30, pose: 'leans' },
  { label: 'Paper Clip', art: object('paperclip'), x: 640, y: 236, size: 28, pose: 'leans' },
  { label: 'Chestnut', art: object('chestnut'), x: 414, y: 432, size: 28 },
  { label: 'Spider Web', art: tinted(object('spider-web'), palette.cream, 0.75), x: 880, y: 336, size: 38, pose: 'leans' },
  { label: 'Lighthouse', art: object('lighthouse'), x: 948, y: 307, size: 44 },
];

export const scene: Scene = { name: 'pianoRoom', scenery, light, things };
