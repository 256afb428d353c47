import { area } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { solid, type Tone, tones } from '../paint';
import { box, circle } from '../shapes';
import { icon } from './icon';

const glove: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood };

/** A gloved hand that points upwards; the tip of its finger lies at 40, 0. */
const pointing = () => {
  const fingers = [box(31, 0, 19, 62, 9.5), box(47, 34, 17, 36, 8.5), box(61, 37, 17, 34, 8.5), box(74, 42, 16, 30, 8)].join('');
  const palm = 'M31,44H88V66C88,82 80,90 66,90H52C42,90 38,84 32,74L14,54C8,46 18,38 26,44L34,52Z';
  return (
    solid(box(40, 84, 42, 18, 5), tones.teal, { edge: 3, depth: 4 }) +
    solid(palm + fingers, glove, { edge: 3.4, depth: 4 }) +
    area(circle(61, 93, 2.6), tones.gold.light)
  );
};

/** A hand that shows what to tap: the tip of its finger lies near the upper left corner. */
export const hand = icon(() => `<g transform="translate(14 2) rotate(-24 40 0) scale(0.92) translate(-26 0)">${pointing()}</g>`);
