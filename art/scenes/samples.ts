/*
 * Draws a contact sheet of the scenery library and writes it as one PNG. Every sample is built as
 * a markup string while the table of pieces is evaluated, grouped under the name of its library
 * file. The loop then places each group under a heading in a grid of eight columns, adding to a
 * shared body and moving a shared top edge downwards. Rendering has to come last, because the
 * final top edge is the height of the picture.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { png } from '../kit/render';
import { clipped } from '../kit/svg';
import { aquarium } from './lib/aquarium';
import * as attic from './lib/attic';
import * as backyard from './lib/backyard';
import * as boardroom from './lib/boardroom';
import { type Area, box, fill } from './lib/brush';
import * as cloakroom from './lib/cloakroom';
import { bookPile, books, boxes, toyBlocks, vessels } from './lib/clutter';
import * as cubicle from './lib/cubicle';
import * as den from './lib/den';
import { bench, clothTable, pouf, shelf, table, wicker } from './lib/furniture';
import { cobweb, gableRoom, roundWindow, tieBeam } from './lib/gable';
import { birdhouse, blanket, bunting, climber, hangingBasket, potRow, stump, swing, wheelbarrow, woodpile } from './lib/garden';
import { archFrame, butterflyFanlight, latticeGlass } from './lib/glass';
import { gramophone } from './lib/gramophone';
import * as hall from './lib/hall';
import { curtainedRoom, door, post, shutters, steps, windowFrame } from './lib/house';
import * as houseClues from './lib/houseClues';
import { armchair, bookcase, cushion, drawers, fireplace, framed, houseplant, lamp, trunk, wallClock, wallPlate } from './lib/interior';
import * as keepsakes from './lib/keepsakes';
import { lift, liftDial } from './lib/lift';
import * as lobby from './lib/lobby';
import { bricks, planks, roofTiles, siding } from './lib/materials';
import { bankersLamp } from './lib/metal';
import * as music from './lib/music';
import { partition, skyline, swivelChair } from './lib/office';
import * as officeClues from './lib/officeClues';
import * as officeThings from './lib/officeThings';
import { hours, oldTown } from './lib/oldTown';
import { barrel, crate, fountain, hills, picketFence, pot, pottedBush, sky, stonePath } from './lib/outdoor';
import { bust, fringedLamp, silhouette } from './lib/parlour';
import { flowerBed, foliage, grass, greens, limb, meadowFlowers, tree } from './lib/plants';
import { mailCart, pigeonholes, postTube } from './lib/post';
import { postcard } from './lib/postcards';
import * as prague from './lib/prague';
import { roofRow, tiledRoof } from './lib/roofs';
import { drape, floorboards, floorTiles, ovalRug, panelling, parquet, valance, wallpaper } from './lib/room';
import { shadingDefs, solid } from './lib/shading';
import * as study from './lib/study';
import * as toys from './lib/toys';
import * as trinkets from './lib/trinkets';

/** npx tsx samples.ts: draws every piece of scenery with its name into out/samples.png. */
const cell: Area = { x: 12, y: 10, width: 156, height: 120 };
/**
 * Taken out of the cell for the books, vessels and boxes, which keep its left edge and width but
 * set their own y and height. Their y is the line they stand on, 110, and not a top edge as in the
 * cell.
 */
const { x, width } = cell;
/**
 * A narrower area for upright pieces, from 50 to 130. Its middle is 90, the same as that of the
 * cell (12 + 156 / 2), which is why so many samples below are placed at x 90.
 */
const half = { x: 50, y: 20, width: 80, height: 105 };
/**
 * A function and not a finished string, since a view has to be drawn for the area it fills. Some
 * pieces receive the function itself and call it with their own area, others receive the result
 * for an area known here. For the cell the hills start at 10 + 60 = 70 and end at 130, level with
 * the bottom of the sky.
 */
const view = (area: Area) => sky({ ...area }) + hills({ ...area, y: area.y + area.height / 2, height: area.height / 2 });

/**
 * The churches, towers, castle and roofs all get this one value, so their samples can be compared
 * under equal conditions. The type annotation reports a changed shape here instead of at each
 * call.
 */
const air: prague.Air = { air: palette.skyWarm, far: 0.1 };

/** Every thing of a file by its name, each drawn without arguments. */
const things = (file: Record<string, () => string>) =>
  Object.fromEntries(Object.entries(file).map(([name, draw]) => [name, solid(`<g transform="translate(36 8) scale(0.92)">${draw()}</g>`)]));

/**
 * The outer key becomes the heading and the inner key the caption; a key with a comma covers
 * several functions or files in one place. Most samples are called by hand with coordinates inside
 * the cell, so a new function in those files needs a new entry. The modules passed whole to things
 * need none: each of their exports is called, which requires that all of them are functions
 * without arguments that return markup. A module's exports are listed alphabetically, not as
 * written. The transform in things takes a point (100, 100) to (128, 100). Four samples are
 * clipped to the cell so that they cannot spill over their neighbours.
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
      // The books stand on the bottom of the shelf, so y is the lower edge of the area, and 15 per
      // cent of the height stays free above them. A shelf with y 20 and height 40 gives y 60 and
      // height 34. The seed follows the index, 2 for index 0 and 3 for index 1, so that the
      // shelves do not repeat the same row.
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
  'lobby, lift': {
    marble: lobby.marble({ ...cell, colour: palette.leafDark, slab: 50 }),
    'cornice, pilaster': lobby.cornice({ ...cell, y: 10, height: 24 }) + lobby.pilaster({ x: 76, y: 36, width: 26, height: 94 }),
    'corridor, archway':
      lobby.corridor({ x: 62, y: 22, width: 56, height: 108, view }) + lobby.archway({ x: 62, y: 22, width: 56, height: 108, frame: 9 }),
    counter: lobby.counter({ x: 14, y: 40, width: 152, height: 88 }),
    runner: lobby.runner({ from: [90, 12, 40], to: [90, 128, 130] }),
    lift: lift({ x: 56, y: 8, width: 68, height: 122 }),
    liftDial: liftDial({ x: 90, y: 100, width: 140 }),
  },
  'post, metal': {
    postTube: postTube([
      [12, 40],
      [140, 40],
      [140, 126],
    ]),
    pigeonholes: pigeonholes({ x: 16, y: 20, width: 148, height: 108, columns: 4, rows: 3 }),
    mailCart: mailCart({ x: 40, y: 16, width: 100, height: 112 }),
    bankersLamp: bankersLamp({ x: 90, y: 126, size: 116 }),
  },
  cloakroom: {
    coatStand: cloakroom.coatStand({ x: 90, y: 128, height: 118 }),
    parcels: cloakroom.parcels({ x: 40, y: 126, width: 100, height: 100 }),
    globeLamp: cloakroom.globeLamp({ x: 90, y: 10, drop: 80, size: 56 }),
    cleaningStick:
      cloakroom.cleaningStick({ x: 66, y: 128, height: 118 }) + cloakroom.cleaningStick({ x: 118, y: 128, height: 118, kind: 'mop' }),
  },
  boardroom: {
    conferenceTable: boardroom.conferenceTable({ x: 14, y: 36, width: 152, height: 44 }),
    coffeeCup: boardroom.coffeeCup({ x: 90, y: 100, size: 80 }),
    boardChair:
      boardroom.boardChair({ x: 24, y: 16, width: 58, height: 112 }) +
      boardroom.boardChair({ x: 98, y: 16, width: 58, height: 112, behind: true }),
    chandelier: boardroom.chandelier({ x: 90, y: 10, width: 130, drop: 60 }),
    valleyMap: boardroom.valleyMap(cell),
    paddedDoor: boardroom.paddedDoor({ x: 52, y: 24, width: 76, height: 106 }),
    coffeeUrn: boardroom.coffeeUrn({ x: 90, y: 128, height: 114 }),
    vitrine: boardroom.vitrine({ x: 46, y: 8, width: 88, height: 122 }),
    blueprint: boardroom.blueprint({ ...cell, y: 40, height: 66 }),
  },
  study: {
    nightTown: study.nightTown(cell),
    aquarium: aquarium({ x: 20, y: 24, width: 140, height: 98 }),
    writingDesk: study.writingDesk({ x: 12, y: 40, width: 156, height: 88 }),
    namePlate: study.namePlate(90, 80, 'SENATOR FOSTER', 140),
    floorGlobe: study.floorGlobe({ x: 90, y: 128, height: 116 }),
    doorAjar: study.doorAjar({ x: 62, y: 22, width: 56, height: 104 }),
    libraryLadder: study.libraryLadder({ x: 60, y: 12, width: 40, height: 112 }),
    trophyFish: study.trophyFish({ x: 16, y: 36, width: 148, height: 66 }),
    knottedCarpet: study.knottedCarpet({ x: 12, y: 40, width: 156, height: 70, lean: 20 }),
  },
  den: {
    underStairs: clipped(box(cell), den.underStairs({ x: 30, y: 30, width: 150, height: 80, steps: 5 })),
    chalkDrawings: fill(box(cell), palette.wood) + den.chalkDrawings(74, 74, 50),
    bareBulb: den.bareBulb({ x: 90, y: 12, drop: 76 }),
    linens: den.linens({ x: 20, y: 120, width: 140, height: 70 }),
    makeshiftBed: den.makeshiftBed({ x: 18, y: 50, width: 148, height: 66 }),
    paintTins: den.paintTins({ x: 36, y: 126, size: 52 }),
  },
  cubicle: {
    glassHall: cubicle.glassHall({ ...cell, arches: 2, view: view(cell) }),
    cubicle: cubicle.cubicle({ x: 14, y: 20, width: 152, height: 110, number: '27', open: 1 }),
    cardCabinet: cubicle.cardCabinet({ x: 34, y: 12, width: 112, height: 116, open: [9] }),
    paperStack: cubicle.paperStack({ x: 50, y: 120, width: 80, count: 26 }),
    enamelLamp: cubicle.enamelLamp({ x: 90, y: 10, drop: 90, size: 96 }),
    fishingHat: cubicle.fishingHat(90, 30, 110),
    anglers: cubicle.anglers(cell),
    climbingChart: cubicle.climbingChart({ ...cell, height: 104 }),
  },
  trinkets: {
    deepDrawer: trinkets.deepDrawer({ ...cell, floor: trinkets.felt(cell), rim: 8, sunk: 8 }),
    notebook: trinkets.notebook({ x: 90, y: 70, width: 80, height: 104, turn: -6 }),
    'print, prague': trinkets.print({ x: 90, y: 70, width: 136, height: 96, turn: 4, view: trinkets.prague }),
    musicSheet: trinkets.musicSheet({ x: 90, y: 70, width: 92, height: 116, turn: -4 }),
    buttons: trinkets.buttons(cell),
    pencilRow: trinkets.pencilRow(cell),
    lidTin: trinkets.lidTin(90, 70, 104),
    lace: trinkets.lace(90, 70, 116),
    foldedCloth: trinkets.foldedCloth({ x: 90, y: 70, width: 112, height: 92 }),
    'stamps, pressedFern': trinkets.stamps({ x: 20, y: 70, width: 140, height: 40, count: 6 }) + trinkets.pressedFern(90, 76, 66, 70),
  },
  'prague, roofs': {
    tynChurch: prague.tynChurch(90, 130, 118, air),
    greenDome: prague.greenDome(70, 130, 76, air),
    gateTower: prague.gateTower(90, 130, 116, air),
    castle: clipped(box(cell), prague.castle({ ...cell, y: 40, height: 90 }, air)),
    tiledRoof: tiledRoof({ ...cell, y: 50, height: 70 }, air, random(2)),
    roofRow: clipped(box(cell), roofRow({ ...cell, y: 60, height: 70 }, air)),
  },
  oldTown: {
    'oldTown, honey': oldTown({ ...cell, hour: hours.honey }),
    'oldTown, dusk': oldTown({ ...cell, hour: hours.dusk }),
  },
  postcards: things({
    // Wrapped in a function because things calls its entries without arguments, while postcard
    // needs the name of a place. The key is only the caption; the string in the call decides which
    // card is drawn.
    Prague: () => postcard('Prague'),
    Athens: () => postcard('Athens'),
    Bavaria: () => postcard('Bavaria'),
    Riviera: () => postcard('Riviera'),
  }),
  officeClues: things(officeClues),
  officeThings: things(officeThings),
  houseClues: things(houseClues),
  keepsakes: things(keepsakes),
  toys: things(toys),
};

/**
 * Sets the width of the sheet as well as the wrapping: 8 columns of 180 make 1440.
 */
const columns = 8;
/**
 * The pitch of the grid, tied to the cell. The cell ends at x 168, which leaves 12 on the right
 * like the 12 on its left, and at y 130, which leaves room for the caption at 148. A larger cell
 * needs a larger step, or neighbours will touch.
 */
const step = { x: 180, y: 160 };
/**
 * Headings and captions both go through here. The start anchor makes left the point where the text
 * begins, so names of different lengths line up on their left side.
 */
const title = (text: string, left: number, top: number, size: number) => lettering(text, { x: left, y: top, size, anchor: 'start' });

/**
 * The upper edge of the group being placed. After the loop it is the full height of the sheet, so
 * it must not be used for that any earlier.
 */
let top = 0;
let body = '';
// String keys come back in the order they were written, so the sheet follows the table above from
// top to bottom.
for (const [file, drawings] of Object.entries(pieces)) {
  // The heading sits at 26 below the top of the group, just above the first row of drawings, which
  // starts at 36.
  body += title(`lib/${file}.ts`, 12, top + 26, 17);
  Object.entries(drawings).forEach(([name, drawing], index) => {
    // The remainder gives the column and the whole quotient gives the row. Index 10 is column 2 of
    // row 1, so it lands at x 360 and y top + 36 + 160.
    const place = `translate(${(index % columns) * step.x} ${top + 36 + Math.floor(index / columns) * step.y})`;
    // The group moves drawing and caption together, which is what lets every sample be drawn as if
    // it were alone near the origin. The caption's 14 and 148 are therefore measured from the grid
    // place and not from the sheet.
    body += `<g transform="${place}">${drawing}${title(name, 14, 148, 12)}</g>`;
  });
  // Counts started rows, so a part-filled row takes its full height. The garden has 10 drawings,
  // hence 2 rows and 40 + 320 = 360. The 40 covers the 36 above the first row and leaves 4 before
  // the next group; a group without drawings would take just its heading.
  top += 40 + Math.ceil(Object.keys(drawings).length / columns) * step.y;
}
/**
 * Relative to this script and not to the folder the command is run from, so the picture lands in
 * the same place either way.
 */
const out = `${import.meta.dirname}/out`;
// With the recursive option an existing folder is no error, so the script can be run again and
// again.
mkdirSync(out, { recursive: true });
writeFileSync(
  `${out}/samples.png`,
  await png({ width: columns * step.x, height: top, body: shadingDefs + fill(`M0 0H${columns * step.x}V${top}H0Z`, palette.paper) + body }),
);
