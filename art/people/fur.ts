/*
 * Covers a body outline with painted tufts that spread from a root point. Edge tufts are drawn
 * first, the smooth body over their bases, then rows of inner tufts clipped to it. One roll()
 * serves them all, so adding or moving a draw changes the tufts after it.
 */
import { mix } from '../kit/colour';
import { kept } from '../kit/kept';
import { numbers } from '../kit/random';
import { clipped } from '../kit/svg';
import { darker, lighter, sunlit } from './colour';
import { along, angleOf, between, blob, type Point, tube, walk } from './geometry';

export interface Fur {
  colour: string;
  /** from where the hairs spread */
  root: Point;
  /** length of a tuft in pixels */
  length: number;
  /** how strongly the hairs hang down: 0 not at all, 1 straight down */
  hang?: number;
  seed?: number;
}

const tuft = (from: Point, angle: number, length: number, colour: string, opacity: number, bend: number) => {
  const middle = along(from, angle, length * 0.55);
  const path = tube([from, middle, along(middle, angle + bend, length * 0.5)], [length * 0.1, length * 0.095, 0]);
  return `<path d="${path}" fill="${colour}" opacity="${opacity.toFixed(2)}"/>`;
};

/** A furry body part: tufts over the edge, and rows of lighter and darker tufts inside. */
export const fur = kept((outline: readonly Point[], { colour, root, length, hang = 0.4, seed = 1 }: Fur): string => {
  const roll = numbers(seed);
  const round = [...outline, outline[0]!];
  const flowAt = (point: Point) => {
    // Hang shrinks the outward direction and adds a pull down the page. For a hair pointing
    // straight up, 0.4 gives -0.6 + 0.4 = -0.2, still up; above 0.5 it turns downwards.
    const away = angleOf(root, point);
    return Math.atan2(Math.sin(away) * (1 - hang) + hang, Math.cos(away) * (1 - hang)) + (roll() - 0.5) * 0.5;
  };
  const edge = walk(round, Math.round(170 - length)).map((point) =>
    tuft(
      between(point, root, 0.06),
      flowAt(point),
      length * (0.7 + roll() * 0.5),
      mix(colour, darker(colour, 0.3), roll()),
      1,
      (roll() - 0.5) * 0.8,
    ),
  );
  // Shares of the way from root to edge. Outer rows are longer and ask for more tufts, 80 at 0.86
  // against 30 at 0.14. Sorting puts the lowest first, so higher tufts lie over those below.
  const rows = [0.86, 0.76, 0.65, 0.53, 0.41, 0.28, 0.14]
    .flatMap((reach) =>
      walk(round, Math.round(20 + reach * 70)).map((rim) => {
        const point = between(root, rim, reach + (roll() - 0.5) * 0.12);
        const tone = roll();
        const shade = tone < 0.4 ? darker(colour, 0.32) : tone < 0.75 ? lighter(colour, 0.28) : sunlit(colour, 0.35);
        return {
          y: point[1],
          drawing: tuft(point, flowAt(point), length * (0.6 + roll() * 0.5), shade, 0.3 + roll() * 0.3, (roll() - 0.5) * 0.8),
        };
      }),
    )
    .sort((a, b) => b.y - a.y)
    .map(({ drawing }) => drawing);
  return `${edge.join('')}<path d="${blob(outline)}" fill="${colour}"/>${clipped(blob(outline), rows.join(''))}`;
});
