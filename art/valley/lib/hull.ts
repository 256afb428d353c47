import { shaded, sunlit } from './colour';
import { pathThrough, type Spot } from './projection';

/* Ships sail along `a`, to the lower right, as vehicles drive. */

export interface Hull {
  length: number;
  width: number;
}

/** How far the side lies from the middle line: a round stern, a pointed bow. */
const halfWidth = (share: number) =>
  0.5 *
  (share < 0.14 ? 0.66 + 0.34 * Math.sin((share / 0.14) * 1.57) : share < 0.55 ? 1 : Math.cos(((share - 0.55) / 0.45) * 1.52) ** 0.72);

/** The outline of a hull at one height: 0 the water, 1 the rail. It rises towards the bow and grows wider upwards. */
export function outline({ length, width }: Hull, up: number): Spot[] {
  const steps = 24;
  const side = (sign: number, share: number): Spot => ({
    a: (share - 0.5) * (length - 12 * (1 - up)) + length / 2 - 3 * (1 - up),
    b: width / 2 + sign * halfWidth(share) * width * (0.84 + 0.16 * up),
    h: up * (15 + 9 * share ** 3 + 3 * (1 - share) ** 4),
  });
  const way = Array.from({ length: steps + 1 }, (_, at) => at / steps);
  return [...way.map((share) => side(1, share)), ...way.toReversed().map((share) => side(-1, share))];
}

/** The bands of a hull from the water to the rail: colour and upper edge. */
export function hull(size: Hull, bands: readonly (readonly [colour: string, upTo: number])[]): string {
  let from = 0;
  return bands
    .flatMap(([colour, to]) => {
      const [low, high] = [outline(size, from), outline(size, to)];
      from = to;
      return low.map((spot, at) => {
        const next = (at + 1) % low.length;
        const [along, across] = [low[next]!.a - spot.a, low[next]!.b - spot.b];
        const length = Math.hypot(along, across) || 1;
        const [toA, toB] = [-across / length, along / length];
        if (toA + toB < 0.05) return '';
        const light = toB * 0.45 - toA * 0.75;
        const fill = light > 0 ? sunlit(colour, light * 0.5) : shaded(colour, -light * 0.5);
        return `<path d="${pathThrough([spot, low[next]!, high[next]!, high[at]!])}" fill="${fill}" stroke="${fill}" stroke-width="0.7"/>`;
      });
    })
    .join('');
}
