/*
 * Draws the wheel as one SVG string, built outwards from the table of prizes: twelve sectors of 30
 * degrees, then spokes, rim and bulbs, and the hub discs last. The layers rely on this order,
 * since later ones hide the raw ends of earlier ones. The place of a prize in the table fixes its
 * angle, so sector n stands at the top once the wheel has turned clockwise by 255 - 30n degrees.
 * The small icon reuses the whole drawing and adds a ruby knob.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { coin, energy, map, moodHeart, ruby } from '../icons/goods';
import type { Icon } from '../icons/icon';
import { surpriseBox } from '../icons/presents';
import { again } from '../icons/signs';
import { solid, type Tone, tones } from '../paint';
import { circle } from '../shapes';
import { around, bulbs } from './carnival';

/** The wheel of fortune. The game turns it, so nothing on it may show where the light comes from. */

/** Clockwise, beginning at three o'clock. */
const prizes: readonly (readonly [good: Icon, amount: string, tone: Tone])[] = [
  [coin, '180', tones.ruby],
  [ruby, '10', tones.paper],
  [energy, '60', tones.teal],
  [surpriseBox, '3', tones.violet],
  [map, '1', tones.leaf],
  [moodHeart, '50', tones.blue],
  [coin, '540', tones.ruby],
  [ruby, '30', tones.paper],
  [energy, '30', tones.teal],
  [surpriseBox, '1', tones.violet],
  [moodHeart, '100', tones.blue],
  [again, 'Again', tones.clay],
];

/** The wheel in a square of 420 units, its axis in the middle. */
export function fortuneWheel(): string {
  const middle = 210;
  const reach = 184;
  // Zero degrees points right and angles grow clockwise, as y runs downwards: at(0, 184) gives
  // 394,210.
  const at = (degrees: number, radius: number) => {
    const angle = (degrees / 180) * Math.PI;
    return `${middle + Math.cos(angle) * radius},${middle + Math.sin(angle) * radius}`;
  };
  const sectors = prizes.map(([good, amount, tone], number) => {
    const [from, to] = [number * 30, number * 30 + 30];
    // The arc flags ask for the short way round, clockwise, which holds while a sector is narrower
    // than 180 degrees.
    const wedge = `M${middle},${middle}L${at(from, reach)}A${reach},${reach} 0 0 1 ${at(to, reach)}Z`;
    const inner = `M${middle},${middle}L${at(from, 92)}A92,92 0 0 1 ${at(to, 92)}Z`;
    // Anything above three characters gets the smaller letters and icon, so a prize of 1000 would
    // too.
    const isWord = amount.length > 3;
    // The prize is drawn as it stands when its sector is at the top.
    const prize =
      lettering(amount, {
        x: middle,
        y: middle - 161,
        size: isWord ? 25 : 30,
        colour: palette.cream,
        outline: tone === tones.paper ? tones.ruby.edge : tone.edge,
        maxWidth: 72,
      }) + good({ x: middle, y: middle - 116, size: isWord ? 50 : 54 });
    // The paper sectors are recognised by the very object tones.paper; a copy with equal colours
    // would miss these cases. The turn adds 90 because the prize is drawn at the top: sector 0
    // turns by 105 and ends at 15 degrees, its middle.
    return (
      area(wedge, tone === tones.paper ? palette.paper : tone.base) +
      area(inner, tone === tones.paper ? palette.paperEdge : tone.dark, 'opacity="0.5"') +
      `<g transform="rotate(${from + 15 + 90} ${middle} ${middle})">${prize}</g>`
    );
  });
  // Starting at 50 is enough, as the hub disc of radius 64 covers the inner ends.
  const spokes = prizes.map((_, number) => `M${at(number * 30, 50)}L${at(number * 30, reach)}`).join('');
  // With a stroke of 21 this ring covers radii 183.5 to 204.5, hiding the outer ends of sectors
  // and spokes but leaving the gold border visible.
  const rim = circle(middle, middle, reach + 10);
  return (
    area(circle(middle, middle, 208), tones.gold.edge) +
    area(circle(middle, middle, 206), tones.gold.base) +
    sectors.join('') +
    line(spokes, tones.gold.edge, 5) +
    line(spokes, tones.gold.light, 2.6) +
    line(rim, tones.ruby.edge, 21) +
    line(rim, tones.ruby.base, 16) +
    line(circle(middle, middle, reach), tones.gold.edge, 5) +
    line(circle(middle, middle, reach), tones.gold.light, 2.6) +
    bulbs(around(middle, middle, reach + 10, 24), 5) +
    area(circle(middle, middle, 64), tones.gold.edge) +
    area(circle(middle, middle, 61), mix(tones.gold.base, tones.gold.dark, 0.3))
  );
}

/** The wheel with its hub, small. */
export const wheelIcon: Icon = ({ x, y, size }) =>
  `<g transform="translate(${x} ${y}) scale(${size / 420}) translate(-210 -210)">${fortuneWheel()}${solid(circle(210, 210, 52), tones.ruby, { edge: 6, depth: 9 })}</g>`;
