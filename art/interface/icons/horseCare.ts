/*
 * Draws the tools and treats for looking after a horse, with a horse's head as the one icon whose
 * picture comes from elsewhere. Handles, straps and fingers are laid down first, and the solid
 * parts that follow cover their open ends. The food icon and the red cross are borrowed, so
 * changes to them show here too.
 */
import { mix } from '../../kit/colour';
import { area, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { drawHorseHead, type Horse } from '../../people/horse';
import { filters } from '../../people/paint';
import { solid, type Tone, tones } from '../paint';
import { box, circle } from '../shapes';
import { horseFoods, redCross } from './horseFoods';
import { icon } from './icon';

/** What a horse is cared for with. */

/** A wooden brush with a strap for the hand, its bristles downwards. */
export const brush = icon(() => {
  // The tops are 5 apart and the feet 5.4, so the bristles fan out from 10 to 90 at the top to 7
  // to 93.4 below. Every second one is 3 longer, which makes the ends uneven.
  const bristles = Array.from({ length: 17 }, (_, at) => `M${10 + at * 5},62L${7 + at * 5.4},${84 + (at % 2) * 3}`).join('');
  return (
    line('M22,44C26,4 74,4 78,44', tones.ruby.edge, 19) +
    line('M22,44C26,4 74,4 78,44', slant(tones.ruby.light, tones.ruby.base, tones.ruby.dark), 13) +
    line(bristles, tones.wood.edge, 6) +
    line(bristles, mix(palette.paperEdge, palette.woodLight, 0.3), 3.2) +
    solid('M8,46Q50,34 92,46Q100,50 98,60Q96,67 90,67H10Q4,67 2,60Q0,50 8,46Z', tones.oak, { edge: 3, depth: 6 }) +
    line('M14,55Q50,47 86,55', tones.oak.light, 2.4, 'opacity="0.8"') +
    area(circle(21, 47, 3) + circle(79, 47, 3), tones.gold.light)
  );
});

const glove: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood };

/** A gloved hand laid flat, its fingers together. */
export const openHand = icon(() => {
  // The height of 64 - top lets every finger end at 64, whatever its length, and the turn is made
  // near that root, so the palm can cover all of them.
  const finger = (x: number, top: number, turn: number) =>
    `<g transform="rotate(${turn} ${x} 60)">${solid(box(x - 9, top, 18, 64 - top, 9), glove, { edge: 3.2, depth: 3.5 })}</g>`;
  // The palm is filled without an edge, since a full outline would cut across the fingers. The
  // separate line after it follows only the sides and the foot.
  return (
    '<g transform="translate(50 52) rotate(-48) scale(0.98) translate(-52 -52)">' +
    solid(box(30, 84, 44, 20, 6), tones.teal, { edge: 3, depth: 4 }) +
    solid('M80,66C92,58 98,46 104,44C112,44 112,54 108,62C102,76 92,84 78,86Z', glove, { edge: 3.2, depth: 4 }) +
    finger(27, 20, -7) +
    finger(43, 7, -2) +
    finger(60, 6, 3) +
    finger(76, 16, 9) +
    solid('M18,54Q52,46 86,54V70Q84,90 66,91H38Q22,90 19,72Z', glove, { edge: 0, depth: 5 }) +
    line('M18,56V70Q20,90 38,91H66Q84,90 86,70V58', glove.edge, 3.2) +
    line('M35,56V66M52,54V66M69,56V66', palette.woodLight, 2.6, 'opacity="0.7"') +
    area(circle(52, 95, 2.6), tones.gold.light) +
    '</g>'
  );
});

export const firstAid = icon(
  () =>
    line('M34,30V18Q34,10 42,10H58Q66,10 66,18V30', tones.ruby.edge, 13) +
    line('M34,30V18Q34,10 42,10H58Q66,10 66,18V30', tones.ruby.light, 6.5) +
    solid(box(4, 28, 92, 64, 12), { ...tones.ruby, light: tones.rosy.base }, { edge: 3, depth: 8 }) +
    area(circle(50, 60, 23), slant('#ffffff', palette.cream)) +
    redCross(50, 60, 14),
);

/**
 * Picks by position: 1 has to be the carrot and 0 the apple. The apple comes second and lies in
 * front.
 */
export const appleAndCarrot = icon(
  () => horseFoods[1]!({ x: 60, y: 44, size: 104, rotation: 8 }) + horseFoods[0]!({ x: 34, y: 62, size: 78, rotation: -8 }),
);

/** The head and neck of a breed. */
export const horseHead = (horse: Horse) =>
  icon(() => `${filters}<g transform="translate(50 50) scale(0.43) translate(-186 -134)">${drawHorseHead(horse)}</g>`);
