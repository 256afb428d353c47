/*
 * Builds the balloon pictures from one shape in different pairs of tones, three of them with an
 * emblem. The emblems are plain strings, put together once when the module loads and laid out
 * around 50 across.
 */
import { mix } from '../../kit/colour';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { balloon, balloonOf } from '../icons/things';
import { solid, type Tone, toneOf, tones } from '../paint';
import { alone, type Pictures } from '../picture';
import { circle, oval, polygon } from '../shapes';

const { ruby, rosy, clay, stone, violet, blue, paper } = tones;
/**
 * The spread comes first, so the given light and edge replace the derived ones while the other
 * shades stay.
 */
const black: Tone = { ...toneOf(mix(palette.night, palette.stoneDark, 0.25)), light: palette.stoneDark, edge: palette.night };
const white: Tone = { ...paper, light: '#ffffff', base: palette.cream };

const heart = solid('M50,60C28,46 26,22 40,21C46,21 50,27 50,30C50,27 54,21 60,21C74,22 72,46 50,60Z', ruby, { edge: 2.4, depth: 4 });

/**
 * The mouth holds two smaller outlines, and the even-odd rule leaves them empty, so the balloon
 * shows through as teeth.
 */
const pumpkinFace =
  area(`${polygon('30,32 42,32 36,20', 2)}${polygon('58,32 70,32 64,20', 2)}${polygon('46,40 54,40 50,34', 1)}`, clay.edge) +
  area('M26,42Q50,54 74,42Q68,62 50,62Q32,62 26,42ZM42,48V54H48V49ZM53,56V61.5H58V56Z', clay.edge, 'fill-rule="evenodd"');

/**
 * The bones are drawn twice, 9 wide and then 5.5, which leaves a rim of 1.75 on each side.
 */
const skull =
  line('M30,28L70,60M70,28L30,60', white.edge, 9) +
  line('M30,28L70,60M70,28L30,60', white.base, 5.5) +
  solid('M50,16C64,16 70,26 68,36C67,42 62,43 61,46V52H39V46C38,43 33,42 32,36C30,26 36,16 50,16Z', white, { edge: 2.4, depth: 4 }) +
  area(`${oval(43, 34, 5, 6)}${oval(57, 34, 5, 6)}${circle(50, 43, 2)}`, black.edge);

const skin = (icon: typeof balloon) => alone(200, 200, icon);

/** The balloons of the social store. */
export const balloons: Pictures = {
  balloon_body_red: skin(balloon),
  balloon_body_blue: skin(balloonOf(blue, white)),
  balloon_body_black: skin(balloonOf(black, stone)),
  balloon_body_white: skin(balloonOf(white, rosy)),
  balloon_body_orange: skin(balloonOf(clay, white)),
  balloon_body_halloween: skin(balloonOf(clay, violet, pumpkinFace)),
  balloon_body_valentine: skin(balloonOf(rosy, white, heart)),
  balloon_body_pirate: skin(balloonOf(black, ruby, skull)),
};
