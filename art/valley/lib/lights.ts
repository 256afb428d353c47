import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { shaded, sunlit } from './colour';
import { type Point, type Spot, toPicture } from './projection';

/** A coloured bulb; its place is counted in the picture. */
export interface Bulb extends Point {
  colour: string;
}

export const festive = [palette.gold, palette.ruby, palette.tealLight, palette.cream] as const;

const short = (value: number) => Number(value.toFixed(1));
const circle = ({ x, y }: Point, radius: number) =>
  `M${short(x - radius)} ${short(y)}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** Bulbs at some places, their colours in turn. */
export const bulbsAt = (places: readonly Point[], colours: readonly string[] = festive): Bulb[] =>
  places.map((place, at) => ({ ...place, colour: colours[at % colours.length]! }));

interface Chain {
  wire: string;
  bulbs: Bulb[];
}

/** Bulbs on a wire that hangs between two places. */
export function chain(from: Spot, to: Spot, sag: number, count: number, colours: readonly string[] = festive): Chain {
  const [start, end] = [toPicture(from), toPicture(to)];
  const places = Array.from({ length: count }, (_, at) => {
    const share = (at + 0.5) / count;
    return { x: start.x + (end.x - start.x) * share, y: start.y + (end.y - start.y) * share + 4 * sag * share * (1 - share) + 2.4 };
  });
  const middle = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 + 2 * sag };
  return {
    wire: line(`M${start.x} ${start.y}Q${middle.x} ${middle.y} ${end.x} ${end.y}`, palette.woodDark, 1),
    bulbs: bulbsAt(places, colours),
  };
}

/** Bulbs as they look by day. */
export const bulbs = (all: readonly Bulb[], radius = 2.2) =>
  all
    .map(
      (bulb) =>
        area(circle(bulb, radius), shaded(bulb.colour, 0.12)) +
        area(circle({ x: bulb.x - 0.6, y: bulb.y - 0.7 }, radius * 0.4), palette.cream),
    )
    .join('');

/** The same bulbs at a moment: every third one shines, and the light runs on. Time turns from 0 to 1. */
export function twinkling(all: readonly Bulb[], time: number, radius = 2.2): string {
  return all
    .map((bulb, at) => {
      const light = Math.max(0, Math.cos((time - at / 3) * Math.PI * 2)) ** 0.7;
      if (light < 0.1) return '';
      const halo = area(circle(bulb, radius * 3.4), fading(bulb.colour, 0.1, 0.9 * light));
      return halo + area(circle(bulb, radius), sunlit(bulb.colour, 0.55 * light), `opacity="${short(light)}"`);
    })
    .join('');
}
