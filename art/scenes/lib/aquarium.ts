/*
 * Draws a fish tank as SVG, either as a still piece of furniture with its frame or as the water
 * alone at a given moment. The moving part depends on nothing but its area and the time, and its
 * motions complete whole cycles between 0 and 1, so it can repeat without a jump. The fish are
 * drawn around their own origin and then placed in the water.
 */
import { area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, blob, box, fill, line, oval, pen, times } from './brush';
import { lighter } from './colour';
import { metal } from './metal';
import { solid } from './shading';

/** A small fat goldfish that beats its tail; its head points to the right. */
function goldfish(x: number, y: number, size: number, colour: string, beat: number, flip = 1): string {
  // One unit of beat is one full tail stroke. At size 27 the tail swings at most 3.24 to either
  // side.
  const sway = Math.sin(beat * Math.PI * 2) * size * 0.12;
  const tail = pen`M${-size * 0.3} 0C${-size * 0.5} ${-size * 0.1} ${-size * 0.62 + sway} ${-size * 0.36} ${-size * 0.78 + sway} ${-size * 0.3}C${-size * 0.66 + sway} ${-size * 0.1} ${-size * 0.66 + sway} ${size * 0.1} ${-size * 0.8 + sway} ${size * 0.3}C${-size * 0.6 + sway} ${size * 0.34} ${-size * 0.46} ${size * 0.12} ${-size * 0.3} 0Z`;
  const bodyShape = pen`M${-size * 0.38} 0C${-size * 0.2} ${-size * 0.36} ${size * 0.3} ${-size * 0.34} ${size * 0.48} 0C${size * 0.3} ${size * 0.3} ${-size * 0.2} ${size * 0.32} ${-size * 0.38} 0Z`;
  // Mirroring happens after the move, around the fish itself, so a flip of -1 turns it without
  // changing its place. The tail is painted first so the body covers its root.
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${flip} 1)">${
    fill(tail, lighter(colour, 0.25), 0.9) +
    fill(pen`M${-size * 0.1} ${-size * 0.24}Q${size * 0.02} ${-size * 0.48} ${size * 0.2} ${-size * 0.22}Z`, lighter(colour, 0.1)) +
    area(bodyShape, down(lighter(colour, 0.1), colour, lighter(colour, 0.6))) +
    fill(
      pen`M0 ${size * 0.08}Q${-size * 0.2} ${size * 0.1} ${-size * 0.2 + sway} ${size * 0.26}Q${size * 0.02} ${size * 0.24} ${size * 0.06} ${size * 0.1}Z`,
      lighter(colour, 0.4),
    ) +
    fill(oval(size * 0.3, -size * 0.06, size * 0.13), '#fff8e6') +
    fill(oval(size * 0.32, -size * 0.06, size * 0.07), '#2a1a2c')
  }</g>`;
}

/** What lives behind the glass; time runs from 0 to 1 and the end leads back to the start. */
export function aquariumLife({ x, y, width, height }: Area, time = 0): string {
  // A fresh generator with a fixed seed on each call keeps weeds and pebbles the same from frame
  // to frame. They share its sequence, so an extra draw among the weeds would also change the
  // pebbles.
  const chance = random(31);
  const turn = time * Math.PI * 2;
  const floor = y + height;
  const weeds = times(11, (index) => {
    const left = x + width * (0.05 + (index / 11) * 0.95);
    const tall = height * chance.between(0.3, 0.74);
    // Adding the index puts neighbouring weeds one radian apart, so they do not swing in step.
    const sway = Math.sin(turn + index) * 4;
    const tone = chance.pick(['#3f8a4a', '#6fb052', '#2f7460', '#98c060']);
    return line(
      pen`M${left} ${floor - 4}C${left - 5 + sway * 0.3} ${floor - tall * 0.4} ${left + 6 + sway} ${floor - tall * 0.7} ${left + sway * 1.6} ${floor - tall}`,
      tone,
      chance.between(3, 5.5),
      0.95,
    );
  });
  const pebbles = times(Math.round(width / 6), (index) => {
    const size = chance.between(7, 13);
    return fill(
      blob(x + index * 6 + 3, floor - chance.between(1, 5), size, size * 0.7, chance),
      chance.pick(['#e6c58a', '#c99a6a', '#f2ddb0', '#a8b4b0']),
    );
  });
  const [towerX, towerY] = [x + width * 0.64, floor - 7];
  const castle =
    fill(pen`M${towerX - 15} ${towerY}v-24h5v4h5v-4h5v-10l7 -9l7 9v10h4v4h4v-4h4v24Z`, '#d99a84') +
    fill(pen`M${towerX - 4} ${towerY}v-9q5 -8 10 0v9Z`, '#6a3f58') +
    fill(pen`M${towerX} ${towerY - 34}l7 -9l7 9Z`, palette.ruby);
  const stream = (left: number, count: number, size: number, phase: number) =>
    times(count, (index) => {
      // The remainder sends a bubble that reaches the top back to the floor: with 5 bubbles, index
      // 4 at time 0.5 gives 0.8 + 0.5 = 1.3, hence 0.3.
      const rise = (index / count + time + phase) % 1;
      return oval(left + Math.sin(rise * 12) * 2.4, floor - 12 - rise * (height - 16), size * (0.6 + rise * 0.6));
    });
  const bubbles = stream(x + width * 0.24, 5, 5, 0) + stream(x + width * 0.86, 4, 4, 0.1);
  const bob = (phase: number) => Math.sin(turn + phase) * 2.6;
  const drift = (phase: number) => Math.cos(turn + phase) * 3.4;
  // The clip cuts off whatever leans past the glass. The fish beat 4, 5 and 6 times per cycle;
  // these must stay whole numbers, or the tails would jump at the repeat.
  return clipped(
    box({ x, y, width, height }),
    area(box({ x, y, width, height }), down('#c4f2ec', '#5fc0cc', '#2c7f9e')) +
      fill(
        [0.1, 0.36, 0.62]
          .map((share) => pen`M${x + width * share} ${y}h${width * 0.1}l${-width * 0.14 + bob(share * 9)} ${height}h${-width * 0.12}Z`)
          .join(''),
        '#ffffff',
        0.14,
      ) +
      weeds +
      castle +
      pebbles +
      line(bubbles, '#ffffff', 1.1, 0.9) +
      fill(bubbles, '#e8fffb', 0.35) +
      goldfish(x + width * 0.3 + drift(0), y + height * 0.36 + bob(0), 27, '#f0802e', time * 4) +
      goldfish(x + width * 0.74 + drift(2), y + height * 0.28 + bob(2), 21, '#e84f3a', time * 5 + 0.3, -1) +
      goldfish(x + width * 0.46 + drift(4), y + height * 0.68 + bob(4), 18, '#f4c04a', time * 6) +
      line(
        pen`M${x} ${y + 2 + bob(1) * 0.2}q${width / 8} 2.5 ${width / 4} 0t${width / 4} 0t${width / 4} 0t${width / 4} 0`,
        '#ffffff',
        2,
        0.8,
      ),
  );
}

/** A tank of fish with a brass frame and a lit hood. */
export function aquarium({ x, y, width, height }: Area): string {
  // The side bars come after the water and overlap it by 1, which hides its edges.
  return (
    solid(
      metal(box({ x: x - 5, y: y - 12, width: width + 10, height: 13 }), palette.tealDark) +
        metal(box({ x: x - 5, y: y + height, width: width + 10, height: 7 }), palette.goldDark),
    ) +
    aquariumLife({ x, y, width, height }) +
    solid(metal(box({ x: x - 4, y, width: 5, height }) + box({ x: x + width - 1, y, width: 5, height }), palette.goldDark, 'right'))
  );
}
