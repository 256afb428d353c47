/*
 * Lays out a hallway from wall, floor and furniture, and adds light that matches the place of the
 * window. One small landscape function supplies everything seen through glass or inside a picture
 * frame, drawn afresh for each area.
 */
import { palette } from '../../kit/palette';
import type { Area } from '../lib/brush';
import { vessels } from '../lib/clutter';
import { mix } from '../lib/colour';
import { pouf, table } from '../lib/furniture';
import { door, windowFrame } from '../lib/house';
import { framed, houseplant, lamp, staircase, trunk } from '../lib/interior';
import { cast, pool, slantedLight, vignette } from '../lib/light';
import { hills, sky } from '../lib/outdoor';
import { floorboards, ovalRug, panelling, wallpaper } from '../lib/room';
import { canvas, type Scene } from '../lib/scene';
import { softShadow } from '../lib/shading';

/** A first lay-out for the hallway of the family house; it has no things to find yet. */
const outside = (area: Area) => sky(area) + hills({ ...area, y: area.y + area.height * 0.5, height: area.height * 0.5 });
/**
 * Shared by the window frame and its view. The light below repeats its numbers by hand, so a moved
 * window needs a new beam.
 */
const pane = { x: 300, y: 90, width: 110, height: 150 };

/**
 * Panelling from 286 to 394 overlaps the wall, which ends at 300, and the floor, which starts at
 * 392, so no gap shows. The door's glass covers the upper 140 of its 284. The framed pictures get
 * the landscape function itself, as their inner area is not known here.
 */
const scenery = {
  wall: wallpaper({
    x: 0,
    y: 0,
    width: 1024,
    height: 300,
    colour: mix(palette.paperEdge, palette.ruby, 0.35),
    figure: 'sprig',
    ink: palette.goldLight,
  }),
  panelling: panelling({ x: 0, y: 286, width: 1024, height: 108, colour: mix(palette.wood, palette.cream, 0.25) }),
  floor: floorboards({ x: 0, y: 392, width: 1024, height: 184, colour: palette.wood }),
  door: door({
    x: 90,
    y: 110,
    width: 128,
    height: 284,
    colour: palette.tealDark,
    glass: outside({ x: 90, y: 110, width: 128, height: 140 }),
  }),
  window: windowFrame({ ...pane, view: outside(pane) }),
  pictures:
    framed({ x: 446, y: 70, width: 80, height: 96, view: outside }) +
    framed({ x: 550, y: 110, width: 56, height: 60, view: outside, frame: 6 }),
  stairs: staircase({ x: 600, y: 96, width: 430, height: 330 }),
  rug: ovalRug({ x: 240, y: 440, width: 420, height: 110, colour: palette.tealDark }),
  console:
    softShadow(400, 402, 220, 16) +
    table({ x: 296, y: 300, width: 210, height: 100, lower: 0.7 }) +
    lamp({ x: 330, y: 312, height: 84 }) +
    vessels({ x: 400, y: 312, width: 96, height: 44, seed: 9 }),
  trunk: softShadow(150, 510, 200, 20) + trunk({ x: 50, y: 424, width: 180, height: 84 }),
  stool: softShadow(560, 470, 90, 14) + pouf({ x: 516, y: 420, width: 84, height: 50, colour: palette.rubyDark }),
  plant: softShadow(262, 410, 70, 12) + houseplant({ x: 258, y: 412, width: 80, height: 130, pot: palette.goldDark }),
};

/**
 * The cast shape starts on the lower edge of the window, from x 300 to 410 at y 90 + 150 = 240,
 * and widens to 380 to 620 at the bottom of the floor, 576. The pool at x 330 belongs to the lamp
 * on the console.
 */
const light =
  slantedLight(canvas, '#b09a78', '#5e5274') +
  cast('M300 240H410L620 576H380Z', '#ffe2a8', 0.4, 20) +
  pool(330, 250, 200, '#ffe6b0', 0.7) +
  vignette(canvas);

export const scene: Scene = { name: 'hallway', scenery, light, things: [] };
