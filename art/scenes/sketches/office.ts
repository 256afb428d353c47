/*
 * Composes an office room as one `Scene`: a record of named pieces of scenery, a string of light
 * laid together from four effects, and an empty list of things. Each piece comes from a drawing
 * helper that is given fixed coordinates, and `+` joins several drawings under one name, the later
 * over the earlier. Neighbouring pieces agree only through their numbers, so moving one means
 * checking those around it.
 */
import { palette } from '../../kit/palette';
import { bookPile, books, boxes } from '../lib/clutter';
import { mix } from '../lib/colour';
import { table } from '../lib/furniture';
import { door, windowFrame } from '../lib/house';
import { bookcase, drawers, framed, houseplant, lamp, wallClock } from '../lib/interior';
import { cast, pool, slantedLight, vignette } from '../lib/light';
import { blinds, computer, partition, skyline, swivelChair } from '../lib/office';
import { sky } from '../lib/outdoor';
import { floorTiles, panelling, wallpaper } from '../lib/room';
import { canvas, type Scene } from '../lib/scene';
import { softShadow } from '../lib/shading';

/** A first lay-out for the rooms of the office building; it has no things to find yet. */
const steel = mix(palette.teal, palette.stoneDark, 0.6);
/**
 * The opening of the window, shared by the frame, the sky and the sides of the skyline. The
 * skyline sets its own top, and 106 + 120 = 226 meets the lower edge at 46 + 180. The blinds and
 * the patch of light in `light` have numbers of their own and do not follow a change here.
 */
const view = { x: 404, y: 46, width: 300, height: 180 };

const scenery = {
  wall: wallpaper({ x: 0, y: 0, width: 1024, height: 310, colour: mix(palette.paperEdge, palette.teal, 0.25), figure: 'dot', size: 26 }),
  panelling: panelling({ x: 0, y: 300, width: 1024, height: 92, colour: mix(palette.woodDark, palette.wood, 0.5), panel: 90 }),
  floor: floorTiles({ x: 0, y: 390, width: 1024, height: 186, colour: mix(palette.stone, palette.cream, 0.4) }),
  window:
    windowFrame({
      ...view,
      view: sky({ ...view, seed: 5 }) + skyline({ ...view, y: 106, height: 120 }),
      columns: 3,
      rows: 1,
      colour: palette.stone,
    }) + blinds({ x: 412, y: 54, width: 284, height: 170, drawn: 0.45 }),
  door: door({ x: 34, y: 106, width: 112, height: 284, colour: palette.wood, frame: palette.woodDark }),
  clock: wallClock({ x: 218, y: 50, width: 64, height: 124 }),
  map: framed({ x: 726, y: 70, width: 64, height: 84, view: (area) => sky(area) + skyline(area), frame: 6 }),
  cabinets:
    drawers({ x: 170, y: 246, width: 96, height: 162, columns: 1, rows: 4, colour: steel, knob: palette.cream, open: [1] }) +
    boxes({ x: 176, y: 256, width: 84, height: 40, seed: 4 }),
  bookcase: bookcase({
    x: 810,
    y: 76,
    width: 200,
    height: 326,
    shelves: 5,
    colour: palette.woodDark,
    // Odd shelves get boxes and even ones books. The lower edge of the shelf's area is passed as
    // `y`: an area at y 100 with height 50 gives y 150 and height 41. The index also shifts the
    // seed, so no two shelves share one.
    contents: (area, index) =>
      (index % 2 ? boxes : books)({ ...area, y: area.y + area.height, height: area.height * 0.82, seed: index + 20 }),
  }),
  partition: partition({ x: 290, y: 250, width: 230, height: 140 }),
  chair: softShadow(596, 486, 90, 14) + swivelChair({ x: 550, y: 312, width: 92, height: 172 }),
  desk:
    softShadow(500, 522, 420, 26) +
    table({ x: 300, y: 400, width: 400, height: 124, depth: 30, lower: 0.66 }) +
    computer({ x: 392, y: 414, size: 96 }) +
    bookPile({ x: 316, y: 424, width: 62, seed: 4 }) +
    lamp({ x: 660, y: 424, height: 92, foot: palette.goldDark }),
  plant: softShadow(766, 500, 90, 14) + houseplant({ x: 760, y: 500, width: 120, height: 180, pot: palette.cream }),
};

/**
 * The second layer begins at y 230, just under the window, and widens from 290 units there to 430
 * at y 576.
 */
const light =
  slantedLight(canvas, '#a09684', '#665e80') +
  cast('M410 230H700L860 576H430Z', '#ffe2a8', 0.35, 20) +
  pool(560, 130, 420, '#fff0d0', 0.5) +
  vignette(canvas);

export const scene: Scene = { name: 'office', scenery, light, things: [] };
