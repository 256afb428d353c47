import type { Strip } from '../../interface/strips';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { shaded, sunlit } from '../lib/colour';
import { straw } from '../lib/harvest';
import { painted } from '../lib/picture';

const size = { width: 110, height: 90 };

/** How high the heap is at a place of its width. */
const heap = (x: number) => 74 - 34 * Math.max(0, 1 - ((x - 52) / 46) ** 2) ** 0.7;

function stalks(time: number): string {
  const chance = random(6);
  const tones = [shaded(straw, 0.22), straw, sunlit(straw, 0.3), sunlit(straw, 0.55)];
  return Array.from({ length: 190 }, (_, at) => {
    const x = chance.between(10, 94);
    const y = chance.between(heap(x) + 2, 78);
    // Those that stick out of the heap move in the wind.
    const isLoose = at > 172;
    const lean = chance.between(-9, 9) + (isLoose ? 3 * Math.sin(time * Math.PI * 2 + at) : 0);
    const [foot, rise] = isLoose ? [heap(x) + 5, -14] : [y, chance.between(-4, 4)];
    return line(
      `M${x.toFixed(1)} ${foot.toFixed(1)}q${(lean / 2).toFixed(1)} ${(rise * 0.7).toFixed(1)} ${lean.toFixed(1)} ${rise.toFixed(1)}`,
      chance.pick(tones),
      1.7,
    );
  }).join('');
}

/** A flag with a horse on it; its free end flies up and down. */
function flag(time: number): string {
  const wave = (share: number) => 2.6 * share * Math.sin((time - share * 0.6) * Math.PI * 2);
  const edge = (y: number) => `${66 + 14} ${y + wave(0.5)} ${66 + 30} ${y + wave(1)}`;
  const cloth = `M66 8Q${edge(8)}V${32 + wave(1)}Q${66 + 14} ${32 + wave(0.5)} 66 32Z`;
  return (
    line('M65 6V62', shaded(palette.wood, 0.3), 3.6) +
    line('M64.500 6V62', palette.woodLight, 2) +
    area(cloth, shaded(palette.teal, 0.2), 'transform="translate(0.6 1.2)"') +
    area(cloth, palette.teal) +
    noto('horse-face', { x: 80, y: 20 + wave(0.5), size: 18 })
  );
}

/** The place of a horse that is away: a heap of hay waits for it, and a flag tells that it will be back. */
export const hayOfAbsentHorse: Strip = {
  ...size,
  frames: 10,
  hold: 2,
  loop: true,
  draw: (time) =>
    painted(
      `<ellipse cx="58" cy="77" rx="46" ry="8" fill="${palette.night}" opacity="0.28"/>${flag(time)}${area(`M6 78Q8 66 20 58Q34 38 52 40Q72 38 84 58Q96 66 98 78Q52 86 6 78Z`, shaded(straw, 0.12))}${stalks(time)}`,
      size,
    ),
};
