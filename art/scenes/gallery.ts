/*
 * Draws samples of the scenery library and saves them as one captioned contact sheet. The samples
 * sit in a table keyed by library file and then by caption, and building that table already runs
 * the drawing functions and keeps their SVG strings. A loop then wraps each string in a shifted
 * group and adds up the height used. The background and the rendering come last because they need
 * that final height. Samples use the coordinates of a single cell, so they do not depend on their
 * place on the sheet.
 */
import { writeFileSync } from 'node:fs';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { png } from '../kit/render';
import * as attic from './lib/attic';
import * as backyard from './lib/backyard';
import { type Area, box, fill } from './lib/brush';
import { bookPile, books, boxes, toyBlocks, vessels } from './lib/clutter';
import { bench, clothTable, pouf, shelf, table, wicker } from './lib/furniture';
import { cobweb, gableRoom, roundWindow, tieBeam } from './lib/gable';
import { birdhouse, blanket, bunting, climber, hangingBasket, potRow, stump, swing, wheelbarrow, woodpile } from './lib/garden';
import { archFrame, butterflyFanlight, latticeGlass } from './lib/glass';
import { gramophone } from './lib/gramophone';
import * as hall from './lib/hall';
import { curtainedRoom, door, post, shutters, steps, windowFrame } from './lib/house';
import * as houseClues from './lib/houseClues';
import {
  armchair,
  bookcase,
  cushion,
  drawerInside,
  drawers,
  fireplace,
  framed,
  houseplant,
  lamp,
  staircase,
  trunk,
  wallClock,
  wallPlate,
} from './lib/interior';
import * as keepsakes from './lib/keepsakes';
import { bricks, planks, roofTiles, siding } from './lib/materials';
import * as music from './lib/music';
import { blinds, computer, partition, skyline, swivelChair } from './lib/office';
import { barrel, crate, fountain, hills, picketFence, pot, pottedBush, sky, stonePath } from './lib/outdoor';
import { bust, fringedLamp, silhouette } from './lib/parlour';
import { flowerBed, foliage, grass, greens, limb, meadowFlowers, tree } from './lib/plants';
import { drape, floorboards, floorTiles, ovalRug, panelling, parquet, valance, wallpaper } from './lib/room';
import { clipped, shadingDefs, solid } from './lib/shading';

/** npx tsx gallery.ts: draws every piece of scenery with its name into out/gallery.png. */
const cell: Area = { x: 12, y: 10, width: 156, height: 120 };
/**
 * For samples that span the cell's full width but set their own y, such as the clutter standing at
 * 110.
 */
const { x, width } = cell;
/**
 * Spans 50 to 130 across and 20 to 125 down, leaving room at the sides for frames and shutters.
 * The drapes reuse it with a width of 40, covering 50 to 90 and 92 to 132, and the valance reaches
 * past both.
 */
const half = { x: 50, y: 20, width: 80, height: 105 };
/**
 * The hills are joined after the sky, so they cover its lower half: in the full cell they start at
 * 10 + 60 = 70 and are 60 high. It is a function of the area because framed takes the function
 * itself, while windowFrame takes the finished string.
 */
const view = (area: Area) => sky({ ...area }) + hills({ ...area, y: area.y + area.height / 2, height: area.height / 2 });

/** Every thing of a file by its name, each drawn without arguments. */
const things = (file: Record<string, () => string>) =>
  Object.fromEntries(Object.entries(file).map(([name, draw]) => [name, solid(`<g transform="translate(36 8) scale(0.92)">${draw()}</g>`)]));

/**
 * Outer keys become headings and inner keys captions, in the order written here; a key with a
 * comma names functions shown together. Samples aim at the cell, 12 to 168 across and 10 to 130
 * down, and gableRoom is clipped to it. In joined strings the later part covers the earlier, so
 * grass precedes the path and the dark fill precedes the cobweb. The last two groups take whole
 * modules, so each export there must be a function callable without arguments.
 */
const pieces: Record<string, Record<string, string>> = {
  materials: { planks: planks(cell), siding: siding(cell), roofTiles: roofTiles(cell), bricks: bricks(cell) },
  room: {
    wallpaper: wallpaper(cell),
    panelling: panelling(cell),
    floorboards: floorboards(cell),
    floorTiles: floorTiles(cell),
    parquet: parquet(cell),
    ovalRug: ovalRug({ ...cell, y: 40, height: 60 }),
    'drape, valance':
      drape({ ...half, width: 40 }) +
      drape({ ...half, x: 92, width: 40, side: 1 }) +
      valance({ x: 46, y: 16, width: 90, height: 24, scallops: 4 }),
  },
  house: {
    windowFrame: windowFrame({ ...half, view: view(half) }),
    'shutters, curtainedRoom': shutters(half) + windowFrame({ ...half, view: curtainedRoom(half) }),
    door: door({ x: 62, y: 16, width: 56, height: 114 }),
    post: post(90, 10, 118),
    steps: steps({ x: 40, y: 40, width: 100 }),
  },
  furniture: {
    shelf: shelf({ x: 20, y: 60, width: 140 }),
    table: table({ x: 20, y: 50, width: 140, height: 76, lower: 0.6 }),
    bench: bench({ x: 36, y: 40, width: 110, height: 84 }),
    wicker: wicker({ x: 50, y: 60, width: 80, height: 60 }),
    clothTable: clothTable({ x: 46, y: 36, width: 88, height: 90 }),
    pouf: pouf({ x: 50, y: 66, width: 80, height: 54 }),
  },
  interior: {
    bookcase: bookcase({
      x: 30,
      y: 8,
      width: 120,
      height: 124,
      shelves: 3,
      // Books take the bottom edge of the compartment as their y, and 0.85 of the height leaves a
      // gap above them: a compartment at 20 that is 40 high gives y 60 and height 34. Adding the
      // index gives each compartment a different seed, starting at 2.
      contents: (area, index) => books({ ...area, y: area.y + area.height, height: area.height * 0.85, seed: index + 2 }),
    }),
    drawers: drawers({ x: 30, y: 30, width: 120, height: 96, open: [3] }),
    fireplace: fireplace({ x: 30, y: 14, width: 120, height: 110 }),
    armchair: armchair({ x: 38, y: 22, width: 104, height: 106 }),
    cushion: cushion(90, 70, 60, palette.gold, 10),
    lamp: lamp({ x: 60, y: 124, height: 90 }) + lamp({ x: 128, y: 128, height: 118, stand: true }),
    framed: framed({ x: 40, y: 24, width: 100, height: 84, view }),
    wallClock: wallClock({ x: 62, y: 8, width: 58, height: 118 }),
    wallPlate: wallPlate(90, 70, 70),
    trunk: trunk({ x: 26, y: 50, width: 130, height: 74 }),
    houseplant: houseplant({ x: 90, y: 128, width: 100, height: 120 }),
    staircase: staircase({ x: 16, y: 78, width: 148, height: 52, steps: 5 }),
    drawerInside: drawerInside({ ...cell, wall: 10 }),
  },
  clutter: {
    books: books({ x, y: 110, width, height: 60 }),
    vessels: vessels({ x, y: 110, width, height: 70, seed: 3 }),
    boxes: boxes({ x, y: 110, width, height: 60 }),
    bookPile: bookPile({ x: 50, y: 110, width: 80 }),
    toyBlocks: toyBlocks({ x: 70, y: 100, size: 20 }),
  },
  outdoor: {
    'sky, hills': view(cell),
    picketFence: picketFence({ ...cell, y: 40, height: 80 }),
    stonePath: grass(cell) + stonePath({ from: [90, 20, 40], to: [90, 128, 130], rows: 4 }),
    fountain: fountain({ x: 40, y: 8, width: 100, height: 122 }),
    barrel: barrel({ x: 58, y: 30, width: 66, height: 92 }),
    crate: crate({ x: 40, y: 50, width: 100, height: 70 }),
    pot: pot({ x: 62, y: 60, width: 56, height: 60 }),
    pottedBush: pottedBush({ x: 50, y: 20, width: 80, height: 108 }),
  },
  plants: {
    foliage: foliage(cell),
    'foliage autumn': foliage({ ...cell, tones: greens.autumn }),
    grass: grass(cell),
    flowerBed: flowerBed(cell),
    meadowFlowers: grass(cell) + meadowFlowers(cell),
    limb: limb([
      [50, 130, 50],
      [60, 70, 30],
      [140, 20, 14],
    ]),
    tree: tree({ x: 90, y: 130, height: 122 }),
  },
  garden: {
    climber: climber({ x: 20, y: 20, width: 140, height: 100 }),
    hangingBasket: hangingBasket({ x: 90, y: 14, size: 90 }),
    bunting: bunting({ x: 14, y: 40, width: 150, flags: 7 }),
    swing: swing({ x: 60, y: 10, width: 60, height: 100 }),
    woodpile: woodpile({ x: 30, y: 40, width: 120, height: 80 }),
    blanket: blanket({ x: 14, y: 50, width: 152, height: 60 }),
    stump: stump({ x: 60, y: 60, width: 60, height: 56 }),
    wheelbarrow: wheelbarrow({ x: 14, y: 24, width: 156, height: 98 }),
    potRow: potRow({ x: 20, y: 110, width: 140, size: 44 }),
    birdhouse: birdhouse({ x: 58, y: 24, width: 64, height: 84 }),
  },
  office: {
    skyline: sky(cell) + skyline(cell),
    blinds: blinds({ ...half, x: 30, width: 120 }),
    computer: computer({ x: 44, y: 110, size: 90 }),
    swivelChair: swivelChair({ x: 56, y: 14, width: 68, height: 116 }),
    partition: partition(cell),
  },
  hall: {
    'stairCupboard, railing':
      hall.railing({ ...cell, y: 60, height: 70, tall: 26, steps: 6 }) + hall.stairCupboard({ ...cell, y: 60, height: 70, steps: 6 }),
    hallBench: hall.hallBench({ x: 30, y: 10, width: 120, height: 118 }),
    hangingCoat: hall.hangingCoat({ x: 90, y: 14, width: 54, height: 112 }),
    birdCage: hall.birdCage({ x: 50, y: 20, width: 80, height: 110 }),
    ovalMirror: hall.ovalMirror(90, 72, 80, 104),
    fallenLetters: hall.fallenLetters({ ...cell, y: 50, height: 40 }),
    longStool: hall.longStool({ x: 20, y: 50, width: 140, height: 70 }),
    stickStand: hall.stickStand(90, 128, 116),
    brassLyre: hall.brassLyre(90, 70, 90),
  },
  glass: {
    'butterflyFanlight, archFrame': butterflyFanlight(90, 104, 70) + archFrame(90, 104, 70, palette.cream, 9),
    latticeGlass: latticeGlass(half),
  },
  music: {
    grandPiano: music.grandPiano({ x: 14, y: 8, width: 156, height: 122 }),
    pianoStool: music.pianoStool({ x: 50, y: 16, width: 80, height: 112 }),
    sheetMusic: music.sheetMusic(90, 70, 90, 70, -6),
    musicStand: music.musicStand({ x: 90, y: 128, height: 118 }),
    violinCase: music.violinCase({ x: 16, y: 30, width: 148, height: 86 }),
    concertHarp: music.concertHarp(90, 128, 116),
    'gramophone, record': gramophone(86, 128, 122),
  },
  parlour: {
    bust: bust(90, 126, 116),
    fringedLamp: fringedLamp({ x: 90, y: 128, height: 118, width: 60 }),
    silhouette: silhouette(56, 70, 90) + silhouette(126, 70, 90, true, true),
  },
  gable: {
    gableRoom: clipped(box(cell), gableRoom({ x: 50, y: 14, width: 84, height: 84 })),
    roundWindow: roundWindow(90, 70, 90, view({ ...cell, y: 20 })),
    tieBeam: tieBeam({ x: 14, y: 60, width: 150, height: 16 }),
    cobweb: fill(box(cell), palette.woodDark) + cobweb(12, 10, 100),
  },
  attic: {
    dollHouse: attic.dollHouse({ x: 34, y: 14, width: 112, height: 114 }),
    dressForm: attic.dressForm(90, 128, 118),
    openTrunk: attic.openTrunk({ x: 18, y: 24, width: 146, height: 96 }),
    driedBunch: attic.driedBunch(90, 10, 110),
    leaningPictures: attic.leaningPictures({ x: 34, y: 124, width: 90, height: 88, view: view({ x: 34, y: 36, width: 90, height: 88 }) }),
    carpetRolls: attic.carpetRolls(90, 126, 110),
    suitcases: attic.suitcases({ x: 20, y: 124, width: 140, height: 90 }),
    sheetedChair: attic.sheetedChair({ x: 34, y: 18, width: 112, height: 108 }),
    standingMirror: attic.standingMirror({ x: 56, y: 8, width: 68, height: 120 }),
  },
  backyard: {
    windPump: backyard.windPump(80, 50, 70, 128),
    doghouse: backyard.doghouse({ x: 24, y: 12, width: 130, height: 116, name: 'Reraza' }),
    washingLine: backyard.washingLine({
      x: 22,
      y: 14,
      width: 136,
      height: 114,
      laundry: [
        { kind: 'sheet', place: 0.24, width: 44, height: 60, colour: palette.cream },
        { kind: 'shirt', place: 0.56, width: 26, height: 36, colour: palette.water },
        { kind: 'trousers', place: 0.82, width: 24, height: 50, colour: palette.wood },
      ],
    }),
    fieldWall: backyard.fieldWall({ ...cell, y: 50, height: 60 }),
    vegetableBed: backyard.vegetableBed({ ...cell, y: 50, height: 66 }),
    scarecrow: backyard.scarecrow(90, 128, 120),
    beehives: backyard.beehives({ x: 26, y: 30, width: 128, height: 88 }),
    dogBowl: backyard.dogBowl(90, 100, 90),
  },
  houseClues: things(houseClues),
  keepsakes: things(keepsakes),
};

/**
 * Sets the cell placement, the row count and the image width together, so changing it reflows the
 * whole sheet.
 */
const columns = 8;
/**
 * Distance between cells, not the size of a drawing. The 180 leaves 12 on either side of the 156
 * wide cell, and the 160 leaves 30 below it, where the caption sits at 148.
 */
const step = { x: 180, y: 160 };
/**
 * Anchoring at the start aligns texts of different lengths on their left edge. The top parameter
 * hides the running total of the same name.
 */
const title = (text: string, left: number, top: number, size: number) => lettering(text, { x: left, y: top, size, anchor: 'start' });

/**
 * The upper edge of the next section while the loop runs, and the full image height once it ends.
 */
let top = 0;
let body = '';
for (const [file, drawings] of Object.entries(pieces)) {
  body += title(`lib/${file}.ts`, 12, top + 26, 17);
  // The index restarts for each file, so each section opens in the first column.
  Object.entries(drawings).forEach(([name, drawing], index) => {
    // The remainder gives the column and the whole division the row. The interior section starts
    // at 800, after four sections of 200, so its ninth drawing, index 8, lands at 0 across and 800
    // + 36 + 160 = 996 down.
    const place = `translate(${(index % columns) * step.x} ${top + 36 + Math.floor(index / columns) * step.y})`;
    // Drawing and caption share a group, so both keep cell coordinates and move together.
    body += `<g transform="${place}">${drawing}${title(name, 14, 148, 12)}</g>`;
  });
  // Rounding up counts a part-filled row as a whole one: 13 interior drawings need 2 rows and add
  // 40 + 320 = 360. The 40 holds the 36 above the cells and a gap of 4 below them.
  top += 40 + Math.ceil(Object.keys(drawings).length / columns) * step.y;
}
// Definitions and paper go before the drawings, since later SVG elements cover earlier ones. The
// render is awaited before the write begins, so if it fails an existing picture stays as it was.
// The path is relative to the working directory, and the out folder must already be there, because
// writeFileSync creates the file but no folder.
writeFileSync(
  'out/gallery.png',
  await png({ width: columns * step.x, height: top, body: shadingDefs + fill(`M0 0H${columns * step.x}V${top}H0Z`, palette.paper) + body }),
);
