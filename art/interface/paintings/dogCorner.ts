/*
 * Paints a narrow corner of a room, 300 by 640, from the wall down to the rug, and passes it with
 * its light through lit. Each layer overlaps the one before by a little, such as the floor that
 * starts at y 446 while the panelling ends at 450, so no gaps show.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { box, fill } from '../../scenes/lib/brush';
import { wicker } from '../../scenes/lib/furniture';
import { windowFrame } from '../../scenes/lib/house';
import { cushion } from '../../scenes/lib/interior';
import { hills, sky } from '../../scenes/lib/outdoor';
import { floorboards, ovalRug, panelling, wallpaper } from '../../scenes/lib/room';
import { softShadow } from '../../scenes/lib/shading';
import { lit, shine } from './lit';
import type { Painting } from './painting';

const size = { x: 0, y: 0, width: 300, height: 640 };

function corner(): string {
  // The opening is shared by the frame and what is seen through it. The sky fills y 60 to 150 and
  // the hills 130 to 210, which is just the lower edge of the window.
  const view = { x: 40, y: 60, width: 120, height: 150 };
  const scenery =
    wallpaper({ ...size, height: 380, colour: mix(palette.tealLight, palette.cream, 0.45), seed: 4 }) +
    windowFrame({ ...view, view: sky({ ...view, height: 90 }) + hills({ ...view, y: 130, height: 80, seed: 3 }) }) +
    panelling({ x: 0, y: 340, width: 300, height: 110, colour: palette.cream, panel: 74 }) +
    floorboards({ x: 0, y: 446, width: 300, height: 194, colour: palette.woodLight }) +
    softShadow(226, 452, 130, 18) +
    cushion(229, 424, 90, palette.ruby) +
    wicker({ x: 170, y: 410, width: 118, height: 46 }) +
    ovalRug({ x: 14, y: 498, width: 272, height: 112 });
  return lit(
    size,
    scenery,
    fill(box(size), '#84807c') + shine(size, 80, 120, 380, '#ffe6b0', 0.5) + shine(size, 300, 640, 300, '#3a2440', 0.5),
  );
}

/** Where the dog lives: her basket, her rug and a window to look out of. */
export const dogCorner: Painting = { width: size.width, height: size.height, draw: corner };
