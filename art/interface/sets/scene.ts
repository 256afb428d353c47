/*
 * Builds the picture set and the animation strips for a hidden-object scene. Entries in the still
 * set pair a fixed canvas size with a drawing function that is given that size, while strip
 * entries state their size and frame count and draw from a time value. Larger artwork comes from
 * shared helpers, and the small functions here add what is particular to this screen. The dog's
 * still moods and its barking strip take their measurements from the same dogBar object, so they
 * stay equal in size when it changes.
 */
import { mix } from '../../kit/colour';
import { across, area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { dogFaces } from '../../people/dog';
import { groove, woodPlate } from '../bars';
import { hangingBoard, hintArc, hintRivets, wordBar } from '../boards';
import { dogBubble } from '../bubbles';
import { barking, dogMovesIn, foundBurst, hintFlash, lightAround, lightFromAbove, motes, rain } from '../effects/scene';
import { dogAtBar, dogBar } from '../icons/dogAtBar';
import * as goods from '../icons/goods';
import { goldShine, tones, volume } from '../paint';
import { type Pictures, sized } from '../picture';
import { box, oval, polygon } from '../shapes';
import { fleeting, type Strips } from '../strips';

/** Slanted stripes that show how a filling moves. */
function stripes(width: number, height: number): string {
  const { sun, clay } = tones;
  // Bars are 10 wide and start every 18 units, leaning 14 to the right from bottom to top. The
  // first runs from -12..-2 at the bottom to 2..12 at the top, so the pattern has no bare patch at
  // the left edge. On the 200-wide canvas the twelfth bar (at = 11) still shows its foot at
  // 186..196.
  const bars = Array.from({ length: 14 }, (_, at) =>
    polygon(`${at * 18 - 12},${height} ${at * 18 - 2},${height} ${at * 18 + 12},0 ${at * 18 + 2},0`),
  );
  // Order matters: the colour run is the ground, the white bars lie on it, and the light-to-dark
  // veil comes last so that it shades ground and bars alike. The bars need the clip because the
  // outer ones reach past both sides.
  return (
    area(box(0, 0, width, height), across(clay.base, tones.gold.base, sun.base)) +
    clipped(box(0, 0, width, height), area(bars.join(''), '#ffffff', 'opacity="0.28"')) +
    area(box(0, 0, width, height), down('rgba(255,255,255,0.3)', 'rgba(255,255,255,0)', 'rgba(120,40,20,0.3)'))
  );
}

/** Marks the name of the thing that tells the story: a golden field that lies exactly on a field of the word bar. */
function clueField(width: number, height: number): string {
  // The field keeps its 178 by 35 whatever the canvas, and is centred across but fixed at y = 5.
  // At width 210 it covers 16..194 and 5..40. A new size or position here has to be matched in the
  // word bar.
  const field = box(width / 2 - 89, 5, 178, 35, 9);
  const { gold, sun } = tones;
  return (
    area(oval(width / 2, 22, width / 2, height * 0.45), fading(sun.base, 0.55, 0.8)) +
    area(field, down(gold.dark, mix(gold.dark, palette.rubyDark, 0.35))) +
    volume(field, sun.base, gold.edge, 5, 0.7) +
    line(field, sun.light, 2)
  );
}

/**
 * The name is checked against the keys of dogFaces, so a misspelt mood does not compile. The
 * drawing takes no size of its own and relies on dogBar for the canvas.
 */
const lookingOverBar = (face: keyof typeof dogFaces) => sized(dogBar.width, dogBar.height, () => dogAtBar(dogFaces[face]));

/** The interface of a hidden-object scene. */
export const scene: Pictures = {
  gui_bottom_bg: sized(1400, 60, wordBar),
  gui_clue_item_bg: sized(210, 70, clueField),
  gui_task_points: sized(
    202,
    46,
    (width, height) => woodPlate(width, height, height / 2) + goods.clue({ x: 24, y: height / 2 - 1, size: 42 }),
  ),

  timer_display_panel: sized(
    156,
    56,
    (width, height) => woodPlate(width, height, 16) + goods.stopwatch({ x: 32, y: height / 2 - 2, size: 44 }),
  ),
  combo_panel: sized(250, 60, (width, height) => hangingBoard(width, height) + groove(width / 2 - 102, height / 2 - 10, 204, 28)),
  combo_stripe_texture: sized(200, 26, stripes),
  combo_bar_glow: sized(
    30,
    44,
    (width, height) =>
      area(oval(width / 2, height / 2, width / 2, height / 2), fading(goldShine, 0.1)) +
      area(oval(width / 2, height / 2, 3.5, height * 0.42), fading('#ffffff', 0.5)),
  ),

  hint_autorefill_line_bg: sized(304, 72, hintArc),
  hint_autorefill_dots: sized(292, 16, hintRivets),
  hint_autorefill_mood1: lookingOverBar('sad'),
  hint_autorefill_mood2: lookingOverBar('content'),
  hint_autorefill_mood3: lookingOverBar('happy'),
  hint_help: sized(330, 110, (width, height) => dogBubble(width, height, 'I’m resting! Wait until the bar is full or buy me a treat.')),
};

/**
 * The draw functions written out here receive just the time, so width and height appear twice in
 * an entry, once for the frame and once as arguments; change both together. The barking strip
 * avoids this by spreading dogBar, with density written after the spread so that its 1.5 wins.
 */
export const sceneStrips: Strips = {
  item_found_animation: { density: fleeting, width: 170, height: 170, frames: 20, draw: (time) => foundBurst(170, time) },
  hint_animation: { density: fleeting, width: 170, height: 170, frames: 14, draw: (time) => hintFlash(170, time) },
  animation_particles: {
    density: fleeting,
    width: 1024,
    height: 576,
    frames: 10,
    loop: true,
    hold: 9,
    draw: (time) => motes(1024, 576, time),
  },
  animation_rain: { density: fleeting, width: 1024, height: 576, frames: 6, loop: true, draw: (time) => rain(1024, 576, time) },
  hint_autorefill_barking_normal: { ...dogBar, density: 1.5, frames: 15, draw: barking },
  hint_odozgora_animation: { density: fleeting, width: 330, height: 190, frames: 15, draw: (time) => lightFromAbove(330, 190, time) },
  hint_odokolu_animation: { density: fleeting, width: 330, height: 190, frames: 15, draw: (time) => lightAround(330, 190, time) },
  pop_up_dog_found_animation2: { width: 300, height: 170, frames: 15, draw: (time) => dogMovesIn(300, 170, time) },
};
