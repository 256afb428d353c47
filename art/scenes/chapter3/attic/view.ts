/*
 * Paints a city view from back to front: sky, sun, the distant buildings, then rows of roofs with
 * mist and smoke between them. Places and most sizes are shares of the given area, so the view
 * scales with it.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { type Area, box, fill, oval } from '../../lib/brush';
import { sky } from '../../lib/outdoor';
import { type Air, castle, gateTower, greenDome, tynChurch } from '../../lib/prague';
import { mist, roofRow, smoke } from '../../lib/roofs';
import { blurred } from '../../lib/shading';

const rose = '#f0a99c';
const gold = '#ffd38c';

/** Early morning over the roofs: every row of houses stands in thinner mist than the one behind it. */
export function morningView({ x, y, width, height }: Area): string {
  const at = (across: number, down: number) => [x + across * width, y + down * height] as const;
  // A higher number means more haze. The rows go from 0.58 at the back to 0.04 at the front.
  const through = (far: number, air = rose): Air => ({ air, far });
  const row = (down: number, tall: number, far: number, seed: number) =>
    roofRow({ x, y: y + down * height, width, height: tall * height }, through(far, mix(rose, gold, 0.4)), seed);
  // The mist reaches a tenth of the width past either side, so its ends fall outside the view.
  // Nothing here clips it.
  const veil = (down: number, tall: number, colour: string, opacity: number) =>
    mist({ x: x - width * 0.1, y: y + down * height, width: width * 1.2, height: tall * height }, colour, opacity);
  // The sky stops at 0.75 of the height. The last row begins at 0.81 and runs to 1.07, past the
  // lower edge, so the roofs close the bottom of the view.
  return (
    sky({ x, y, width, height: height * 0.75, colours: ['#a48fd2', '#f09cb0', '#ffc48a', '#ffe8b0'], clouds: 3, seed: 8 }) +
    blurred(fill(oval(...at(0.62, 0.42), width * 0.34), '#fff6d0', 0.85), 14) +
    castle({ x: x + width * 0.01, y: y + height * 0.14, width: width * 0.52, height: height * 0.52 }, through(0.28), 3) +
    greenDome(...at(0.53, 0.56), width * 0.1, through(0.22)) +
    row(0.5, 0.09, 0.58, 4) +
    veil(0.47, 0.12, gold, 0.8) +
    gateTower(...at(0.12, 0.7), height * 0.4, through(0.18)) +
    tynChurch(...at(0.79, 0.74), height * 0.68, through(0.06)) +
    row(0.58, 0.12, 0.42, 7) +
    veil(0.6, 0.11, gold, 0.7) +
    smoke(...at(0.36, 0.7), height * 0.24, '#fff0dc') +
    row(0.68, 0.16, 0.2, 12) +
    veil(0.74, 0.1, gold, 0.55) +
    smoke(...at(0.9, 0.72), height * 0.2, '#fff0dc') +
    row(0.81, 0.26, 0.04, 23) +
    smoke(...at(0.58, 0.8), height * 0.3, '#fff6e6', 0.55) +
    fill(box({ x, y, width, height }), palette.skyWarm, 0.06)
  );
}
