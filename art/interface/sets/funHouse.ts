/*
 * Paints the pictures of the fun house: its hall, the signs and doors in it, and the grounds,
 * pieces and buttons of its games. The record ties picture names to draw functions, each with a
 * fixed size, and the small helpers above it supply shapes that only this set needs. Series such
 * as gems and bubbles are spread into the record from lists, so their names follow the order of
 * those lists. Moving effects are kept apart as strips, whose draw functions take a time and give
 * one frame. The drawings are strings of SVG, so whatever is joined later lies on top.
 */
import { lettering } from '../../kit/lettering';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, type Picture } from '../../kit/svg';
import { badge, capsule } from '../bars';
import { roundButton } from '../buttons';
import { goldenWords } from '../effects/goldenWords';
import { flyingSparks, glow, rays, runningRing, slowingDown, swell } from '../effects/light';
import { cannon } from '../funHouse/cannon';
import { cardBack, cardFaces } from '../funHouse/cards';
import { around, bulbs, sideCurtain } from '../funHouse/carnival';
import { feltTable, gallery, newspaper, vault, wheelStage } from '../funHouse/grounds';
import { closedShutter, doorPlate, exitDoor, hall, lockedDoor, openDoor } from '../funHouse/hall';
import { tileSheet } from '../funHouse/mahjong';
import { bubbles, dungeonBalls, gems, litDungeonBalls } from '../funHouse/pieces';
import { posters, wheelSign } from '../funHouse/posters';
import { fortuneWheel } from '../funHouse/wheel';
import { building } from '../icons/buildings';
import { butterfly, star, stopwatch } from '../icons/goods';
import { hand } from '../icons/hand';
import type { Icon } from '../icons/icon';
import * as signs from '../icons/signs';
import { goldLine, sunken } from '../materials';
import { lifted, solid, type Tone, tones } from '../paint';
import { meadow } from '../paintings/meadow';
import { panel } from '../panels';
import { alone, type Pictures, roundOf, sized } from '../picture';
import { ribbon } from '../ribbons';
import { box, circle, oval, polygon } from '../shapes';
import type { Strips } from '../strips';

/** A round button of a game with its word beneath. */
const toolButton = (icon: Icon, word: string, tone: Tone = tones.teal, extra = '') =>
  sized(
    100,
    96,
    () =>
      `<g transform="translate(11 1)">${roundButton(icon, 78, tone)}</g>` +
      lettering(word, { x: 50, y: 83, size: 22, colour: palette.cream, outline: tone.edge, maxWidth: 92 }) +
      extra,
  );

/**
 * Flips a drawing left to right: scaling by -1 turns x into -x, and the shift by the full width
 * brings it back into view. At a width of 96, x = 0 lands at 96 and x = 96 at 0. Light and shade
 * painted into the drawing are flipped with it.
 */
const mirrored = (width: number, height: number, draw: (width: number, height: number) => string) =>
  sized(width, height, () => `<g transform="translate(${width} 0) scale(-1 1)">${draw(width, height)}</g>`);

/**
 * Centres every icon of a list in a square and names it by its place in that list. The key
 * function gets a place counted from 0, so the caller decides where the names begin: the gems
 * start at match3_item_0, the bubbles at bubbleshooterball1. Reordering a list therefore gives its
 * pictures other names.
 */
const numbered = (icons: readonly Icon[], size: number, share: number, key: (at: number) => string): Pictures =>
  Object.fromEntries(icons.map((icon, at) => [key(at), sized(size, size, () => icon({ x: size / 2, y: size / 2, size: size * share }))]));

/** The hub of the wheel. */
const spinButton = (size: number) =>
  roundButton(
    ({ x, y }) => lettering('SPIN', { x, y, size: size * 0.29, colour: palette.cream, outline: tones.ruby.edge }),
    size,
    tones.ruby,
  ) + bulbs(around(size / 2, size / 2, size * 0.428, 16), 2.3);

/**
 * The arrow beside the wheel, with its tip at the left and a round pin near its right end.
 */
const pointer = (width: number, height: number) => {
  // At 84 by 60 the corners are 5,30, 58,7, 68,30 and 58,53: a long point to the left and a blunt
  // end at the right.
  const tip = polygon(`5,${height / 2} ${width - 26},7 ${width - 16},${height / 2} ${width - 26},${height - 7}`, 4);
  // At a width of 84 the pin covers x from 45 to 75, so it hides the blunt end of the tip, which
  // stops at 68. It has to be joined after the tip for that.
  const pin = circle(width - 24, height / 2, 15);
  return lifted(
    solid(tip, tones.sun, { edge: 3, depth: 6 }) +
      solid(pin, tones.ruby, { edge: 3, depth: 4 }) +
      area(circle(width - 24, height / 2, 5), tones.sun.light),
    3,
  );
};

/**
 * The ribbon comes first, the stars over it and the words last, so nothing hides the lettering.
 * Stars shrink, sink and lean more the further they stand from the middle: the middle one has size
 * 62 at y = 34, those 128 away have 36.4 at y = 46.8 and lean about 14 degrees outwards.
 */
const excellent = (width: number, height: number) =>
  ribbon({ x: width / 2, y: height - 66, width: width - 16, height: 74, tone: tones.violet }) +
  lifted(
    [-128, -68, 0, 68, 128]
      .map((away) => star({ x: width / 2 + away, y: 34 + Math.abs(away) * 0.1, size: 62 - Math.abs(away) * 0.2, rotation: away / 9 }))
      .join(''),
    3,
  ) +
  goldenWords('Excellent!', { x: width / 2, y: height - 72, size: 84, arch: { span: 420, rise: 10 } });

/** A ring as a hurried pencil draws it: its ends cross. */
const pencilRing = (size: number) => {
  // All points of the ring are measured from the centre in shares of this reach, so the shape
  // keeps its form at any size.
  const [x, y, reach] = [size / 2, size / 2, size * 0.42];
  // The path starts left of the top, at -0.5 of the reach, runs round clockwise and ends right of
  // the top, at +0.6. Its last stretch therefore passes over its first. Each S takes its first
  // control point from the curve before it, which keeps the joints smooth; changing one control
  // point bends the next piece too.
  const ring = `M${x - reach * 0.5},${y - reach * 0.98}C${x + reach * 0.9},${y - reach * 1.15} ${x + reach * 1.2},${y + reach * 0.5} ${x + reach * 0.3},${y + reach * 0.95}S${x - reach * 1.15},${y + reach * 0.4} ${x - reach * 0.9},${y - reach * 0.3}S${x + reach * 0.1},${y - reach * 1.1} ${x + reach * 0.6},${y - reach * 0.75}`;
  // The thin light line repeats the same path on the broad one, as a gleam along its middle.
  return line(ring, tones.ruby.base, size * 0.062, 'opacity="0.9"') + line(ring, tones.ruby.light, size * 0.016, 'opacity="0.8"');
};

/** The showman invites: the fun house at the left, clean paper at the right. */
function invitation(width: number, height: number): string {
  const window = box(36, 36, 284, 270, 14);
  // Only the meadow is cut to the window. The house is drawn 310 wide from x = 24, so its frame is
  // larger than the window, which spans 36 to 320.
  const house =
    clipped(window, meadow({ x: 36, y: 36, width: 284, height: 270 })) +
    `<g transform="translate(24 8)">${building('map_build_funhouse')(310, 320)}</g>`;
  // The shaded edge and the gold line follow the house, so they run over whatever of it crosses
  // the window's border.
  return panel({
    width,
    height,
    flowers: ['bottomLeft', 'topLeft'],
    flowerSize: 84,
    content: house + sunken(window, 7) + goldLine(window, 4) + capsule(198, 290, 122, 46) + butterfly({ x: 290, y: 314, size: 50 }),
  });
}

/**
 * Shared by the handle and the head, which are separate pictures, so that both parts of the aiming
 * arrow match. It lets the ground shine through, so an overlap of the two would show as a denser
 * patch.
 */
const whiteArrow = 'rgba(255,255,255,0.75)';

/** The hall of the fun house and everything its seven games are played with. */
export const funHouse: Pictures = {
  funhouse_bg: sized(1280, 640, hall),
  funhouse_left_panel: sized(96, 640, sideCurtain),
  funhouse_right_panel: mirrored(96, 640, sideCurtain),
  funhouse_btn_1: sized(200, 190, wheelSign),
  funhouse_btn_2: sized(140, 150, posters.matchThree),
  funhouse_btn_3: sized(140, 150, posters.mahjong),
  funhouse_btn_4: sized(140, 150, posters.dungeon),
  funhouse_btn_5: sized(140, 150, posters.memory),
  funhouse_btn_6: sized(140, 150, posters.crossWords),
  funhouse_btn_7: sized(140, 150, posters.bubbleShooter),
  funhouse_door_locked: sized(190, 250, lockedDoor),
  funhouse_door_unlocked: sized(190, 250, openDoor),
  funhouse_close: sized(140, 150, closedShutter),
  funhouse_timer: sized(160, 64, doorPlate),
  funhouse_wheel_timer: sized(140, 42, doorPlate),
  funhouse_exit_door: sized(180, 240, exitDoor),
  funhouse_wheel_clock: alone(40, 40, stopwatch),
  popUpFunHouseCharacter_bg: sized(670, 416, invitation),

  // Buttons of the games
  mahjongg_btn_reshuffle: toolButton(signs.again, 'Shuffle'),
  btn_hint1: toolButton(signs.lightBulb, 'Hint', tones.teal, `<g transform="translate(67 -1)">${badge(32)}</g>`),
  findwordsgame_btn_leave: toolButton(signs.wayOut, 'Leave', tones.ruby),
  btn_question: roundOf(64, 64, signs.question),

  // Wheel of fortune
  wheel_bg: sized(1280, 640, wheelStage),
  wheel_game: sized(420, 420, fortuneWheel),
  wheel_spin_button: sized(116, 116, spinButton),
  wheel_arrow: sized(84, 60, pointer),

  // Mahjong
  mahjongg_bg: sized(1280, 640, feltTable),
  // Stands without a size of its own here, because the tile sheet already returns a finished
  // picture.
  modern: (): Picture => tileSheet(),

  // Match three, dungeon and memory
  dungeon_bg: sized(1280, 640, vault),
  ...numbered(gems, 80, 0.9, (at) => `match3_item_${at}`),
  ...numbered(dungeonBalls, 80, 0.95, (at) => `dungeon${at}`),
  ...numbered(litDungeonBalls, 80, 0.95, (at) => `dungeon${at}_blink`),
  memory_back: sized(156, 136, cardBack),
  ...Object.fromEntries(cardFaces.map((face, at) => [`memory_tile${at + 1}`, sized(156, 136, face)])),

  // Bubble shooter
  bubbleshooter_bg: sized(1280, 640, gallery),
  bubbleshooter_onlyCannon: sized(74, 112, cannon),
  bubbleshooter_arrowHandle: sized(16, 378, (width, height) => area(box(3, 0, width - 6, height), whiteArrow)),
  bubbleshooter_arrowHead: sized(44, 36, (width, height) =>
    area(polygon(`${width / 2},2 ${width - 2},${height} ${width / 2},${height - 9} 2,${height}`, 3), whiteArrow),
  ),
  ...numbered(bubbles, 32, 1, (at) => `bubbleshooterball${at + 1}`),
  bubbleshooter_match_excellent: sized(520, 178, excellent),

  // Word search
  crossword_bg: sized(1280, 640, newspaper),
  crossword_mark: sized(72, 72, pencilRing),
};

/** Light and splinters where pieces of a game vanish. */
const burst = (size: number, time: number): string =>
  glow(size / 2, size / 2, size * (0.24 + 0.22 * slowingDown(time)), swell(time, -0.3, 0.7)) +
  rays(size / 2, size / 2, size * 0.46 * slowingDown(time), time * 0.5, swell(time, -0.1, 0.6)) +
  runningRing(size / 2, size / 2, size * 0.38, time) +
  flyingSparks(size / 2, size / 2, size * 0.42, 12, time, 23);

/** A hand swings from side to side over an arc and shows how to aim. Time 1 is time 0 again. */
function aimingHand(width: number, height: number, time: number): string {
  // The swing in radians, from -0.5 to 0.5, or about 29 degrees to each side. It is 0 at time 0
  // and again at time 1, which closes the loop without a jump.
  const angle = Math.sin(time * Math.PI * 2) * 0.5;
  // The centre of the swing lies 60 below the picture, which gives a flat arc. At 300 by 180 it is
  // 134,240, and the upright position is 134,72.
  const [x, y, reach] = [width / 2 - 16, height + 60, 168];
  // Angles count from straight up, positive to the right; hence the sine for x and the cosine
  // taken from y.
  const at = (turn: number) => `${x + Math.sin(turn) * reach},${y - Math.cos(turn) * reach}`;
  // The arc reaches 0.62 to each side, beyond the swing of 0.5, so the line goes on past both
  // turning points.
  const arc = `M${at(-0.62)}A${reach},${reach} 0 0 1 ${at(0.62)}`;
  const [tipX, tipY] = [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach];
  return (
    line(arc, '#ffffff', 7, 'opacity="0.5" stroke-dasharray="0.1 14"') +
    area(oval(tipX, tipY, 26, 26), fading(tones.sun.light, 0.2, 0.9)) +
    lifted(hand({ x: tipX + 24, y: tipY + 32, size: 84 }), 3)
  );
}

/**
 * A draw function is given only the time, so the size stands twice in each entry; change both
 * together or the drawing no longer fits its frame.
 */
export const funHouseStrips: Strips = {
  matching_animation: { width: 170, height: 170, frames: 20, draw: (time) => burst(170, time) },
  bubble_shooter_finger: { width: 300, height: 180, frames: 14, loop: true, draw: (time) => aimingHand(300, 180, time) },
};
