import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from './brush';
import { darker, lighter } from './colour';
import { tinted } from './objects';
import { blurred, solid } from './shading';

/** Coloured glass in lead, bright because the day stands behind it. */
const glassColours = ['#f6c667', '#e8828b', '#8ccfc0', '#f7e6b4', '#a99bdc', '#f3a267'] as const;

const lead = '#5b4652';

/** One pane: brighter towards its middle, with the streaks of old glass. */
function pane(path: string, colour: string, { x, y, width, height }: Area, seed: number): string {
  const chance = random(seed);
  const streaks = times(4, () =>
    dab(
      x + chance.between(0.1, 0.9) * width,
      y + chance.between(0.1, 0.9) * height,
      chance.between(0.4, 0.9) * Math.max(width, height),
      chance.between(-1.3, -0.7),
      0.16,
    ),
  );
  return clipped(path, fill(path, colour) + fill(streaks, lighter(colour, 0.55), 0.5)) + line(path, lead, 2.2);
}

/** Lozenges in rows, with a border of small squares: for a tall narrow window. */
export function latticeGlass({ x, y, width, height, seed = 1 }: Area & { seed?: number }): string {
  const chance = random(seed);
  const columns = Math.max(1, Math.round(width / 17));
  const [wide, tall] = [width / columns, (width / columns) * 1.5];
  const rows = Math.ceil(height / (tall / 2)) + 1;
  const lozenges = times(rows * (columns + 1), (index) => {
    const [row, column] = [Math.floor(index / (columns + 1)), index % (columns + 1)];
    const [middleX, middleY] = [x + (column + (row % 2 ? 0 : 0.5)) * wide, y + (row * tall) / 2];
    const path = pen`M${middleX} ${middleY - tall / 2}L${middleX + wide / 2} ${middleY}L${middleX} ${middleY + tall / 2}L${middleX - wide / 2} ${middleY}Z`;
    const area = { x: middleX - wide / 2, y: middleY - tall / 2, width: wide, height: tall };
    return pane(path, chance.pick(glassColours), area, index + seed);
  });
  return clipped(box({ x, y, width, height }), lozenges);
}

/** The wing of a glass butterfly to the right of its body; the left one is its mirror image. */
const wings = [
  { path: 'M3 -20C8 -48 46 -70 72 -58C84 -44 62 -18 4 -15Z', colour: '#7fb6e6', spot: [46, -42, 20] },
  { path: 'M4 -15C38 -18 62 -10 58 2C50 16 16 10 3 -6Z', colour: '#e8828b', spot: [36, -4, 12] },
] as const;

/** A half-round window over a door, its foot in the middle at (x, y): a butterfly before the rays of the sun. */
export function butterflyFanlight(x: number, y: number, radius: number): string {
  const at = (angle: number, reach: number) => pen`${Math.cos(angle) * reach} ${-Math.sin(angle) * reach}`;
  const segments = (count: number, from: number, to: number, colour: (index: number) => string) =>
    times(count, (index) => {
      const [start, end] = [(index / count) * Math.PI, ((index + 1) / count) * Math.PI];
      const path = `M${at(start, from)}L${at(start, to)}A${to} ${to} 0 0 0 ${at(end, to)}L${at(end, from)}A${from} ${from} 0 0 1 ${at(start, from)}Z`;
      const middle = (start + end) / 2;
      const size = to - from;
      const area = {
        x: Math.cos(middle) * (from + size / 2) - size / 2,
        y: -Math.sin(middle) * (from + size / 2) - size / 2,
        width: size,
        height: size,
      };
      return pane(path, colour(index), area, index + count);
    });
  const half = wings
    .map(
      ({ path, colour, spot: [spotX, spotY, size] }, index) =>
        pane(path, colour, { x: 0, y: -60, width: 70, height: 70 }, index + 3) +
        fill(oval(spotX, spotY, size, size * 0.75), palette.goldLight) +
        line(oval(spotX, spotY, size, size * 0.75), lead, 1.8),
    )
    .join('');
  const scale = radius / 100;
  const butterfly =
    half +
    `<g transform="scale(-1 1)">${half}</g>` +
    line('M0 -24Q-6 -44 -20 -50M0 -24Q6 -44 20 -50', lead, 2.2) +
    fill('M0 -28Q7 -16 3 12H-3Q-7 -16 0 -28Z', '#6a4a3a');
  return placed(
    fill(pen`M-13 0a13 13 0 0 1 26 0Z`, '#fff3c8') +
      segments(11, 12, radius * 0.8, (index) => (index % 2 ? '#fbe3a4' : '#f7d27c')) +
      segments(13, radius * 0.8, radius, (index) => glassColours[(index * 2) % glassColours.length]!) +
      clipped(
        pen`M${-radius} 0A${radius} ${radius} 0 0 1 ${radius} 0Z`,
        `<g transform="translate(0 ${-20 * scale}) scale(${scale * 0.9})">${butterfly}</g>`,
      ),
    x,
    y,
  );
}

/** The wooden frame of a half-round window. */
export function archFrame(x: number, y: number, radius: number, colour: string = palette.cream, thick = 12): string {
  const outer = radius + thick;
  const ring = pen`M${x - outer} ${y}A${outer} ${outer} 0 0 1 ${x + outer} ${y}H${x + radius}A${radius} ${radius} 0 0 0 ${x - radius} ${y}Z`;
  const keystone = pen`M${x - 11} ${y - outer - 5}h22l-4 ${thick + 10}h-14Z`;
  return (
    solid(fill(ring, colour)) +
    line(pen`M${x - radius - 4} ${y}A${radius + 4} ${radius + 4} 0 0 1 ${x + radius + 4} ${y}`, darker(colour, 0.25), 1.2, 0.7) +
    solid(fill(keystone, lighter(colour, 0.1)))
  );
}

/**
 * The picture that a coloured window throws on the floor, for the light of a scene.
 * The glass is drawn with its foot at (0, 0); its top falls nearest to the viewer, "lean" to the right of its foot.
 */
export const thrownLight = (glass: string, x: number, y: number, lean = 0.6, length = 0.7, opacity = 0.85) =>
  blurred(`<g transform="matrix(1.15 0 ${-lean} ${-length} ${x} ${y})" opacity="${opacity}">${tinted(glass, '#000000', 0.17)}</g>`);
