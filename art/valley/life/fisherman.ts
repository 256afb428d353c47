/*
 * Draws an angler who casts, waits, feels a bite and pulls out a fish, as one strip of 59 numbered
 * steps for each of two banks. Time is turned into a step, and the step alone decides the moment:
 * the rod's angle and the float's way are read from lists of keys, and hand, rod tip, line and
 * catch are placed from them. The man is drawn looking to the right and mirrored as a whole, while
 * rod and line are worked out in picture coordinates with the side as a factor. A change to the
 * hand must therefore fit both.
 */
import type { Strip } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { noto } from '../../kit/svg';
import { colours, shaded, sunlit } from '../lib/colour';
import { painted } from '../lib/picture';
import type { Point } from '../lib/projection';

const size = { width: 150, height: 130 };

/** The game plays these steps by their numbers: casting 0 to 19, waiting 20 to 30, pulling in 30 to 58. */
const steps = 59;
/**
 * The float touches the water at this step: its flight ends and the first splash starts, so both
 * follow when the number moves.
 */
const landed = 14;
/**
 * The rod jerks around this step, with 58 degrees at 31, 64 at 34 and 60 here. The taut line, the
 * second splash and the fish are counted from it too.
 */
const bite = 36;
/**
 * The rod is back at 8 degrees here, and the float is back at its tip three steps earlier. It has
 * to stay between 44 and 58, or the rod's keys are no longer in rising order.
 */
const caught = 50;

/**
 * Both places are in pixels of the strip's picture. The water has to lie on the side that is
 * named, 1 for right and -1 for left, or the rod leans away from its float.
 */
interface Bank {
  side: 1 | -1;
  feet: Point;
  /** Where the float lies on the water. */
  water: Point;
}

const skin = mix(colours.brick, palette.cream, 0.6);
const cloth = { shirt: palette.cream, vest: palette.teal, trousers: mix(palette.wood, palette.stoneDark, 0.35), boots: palette.leafDark };

const between = (from: number, to: number, share: number) => from + (to - from) * Math.min(1, Math.max(0, share));
/** A value that goes from key to key; each key is a step and what holds there. */
function along(keys: readonly (readonly [step: number, value: number])[], step: number): number {
  // Finds the first key at or after the step, which works only while the keys are in rising order.
  const next = keys.findIndex(([at]) => at >= step);
  // Before the first key its value holds, and after the last key (index -1) the last value does.
  if (next <= 0) return keys.at(next === 0 ? 0 : -1)![1];
  const [[from, start], [to, end]] = [keys[next - 1]!, keys[next]!];
  // The share is eased, so the value starts and stops gently at each key. For the rod at step 6, a
  // quarter of the way from -48 to 66, the eased share is 0.156 and the lean about -30 degrees.
  const share = (step - from) / (to - from);
  return between(start, end, share * share * (3 - 2 * share));
}

/** How far the rod leans towards the water, in degrees from upright. */
const lean = (step: number) =>
  along(
    [
      [0, 8],
      [5, -48],
      [9, 66],
      [13, 58],
      [bite - 5, 58],
      [bite - 2, 64],
      [bite, 60],
      [44, -14],
      [caught, 8],
      [58, 8],
    ],
    step,
  );

/** One stroke with a darker edge: an arm, a leg. */
const limb = (way: string, colour: string, width: number) => line(way, shaded(colour, 0.35), width + 1.4) + line(way, colour, width);

/** He stands with his feet at 0, 0 and looks to the right; the hands hold the rod. */
function man(hand: Point, back: number): string {
  const [x, y] = [hand.x, hand.y];
  return (
    `<g transform="rotate(${back.toFixed(1)})">` +
    limb('M-3,-19L-4,-3', cloth.trousers, 4.6) +
    limb('M3,-19L4.500,-3', cloth.trousers, 4.6) +
    limb('M-3.800,-8L-4,-2.500H-1', cloth.boots, 4.2) +
    limb('M4.200,-8L4.500,-2.500H8', cloth.boots, 4.2) +
    limb(`M2,-33Q7,-27 ${x - 1},${y + 1}`, shaded(cloth.shirt, 0.16), 4) +
    area('M-6.500,-35Q0,-38 6,-35Q8,-26 6.500,-17H-6.500Q-8,-26 -6.500,-35Z', cloth.vest) +
    line('M-6.500,-35Q0,-38 6,-35Q8,-26 6.500,-17H-6.500Q-8,-26 -6.500,-35Z', shaded(cloth.vest, 0.4), 1) +
    area('M2,-27h4v4h-4zM2.500,-35L6,-33V-29Z', sunlit(cloth.vest, 0.35)) +
    limb(`M-3,-32Q0,-24 ${x - 3},${y + 2}`, cloth.shirt, 4.2) +
    `<circle cx="${x - 1.5}" cy="${y + 1}" r="2.4" fill="${skin}"/>` +
    `<circle cx="1.500" cy="-41" r="5.600" fill="${skin}" stroke="${shaded(skin, 0.35)}" stroke-width="0.8"/>` +
    area('M-1,-40Q1,-34.500 5,-34.500Q8.500,-36 7.500,-40.500Q3,-38.500 -1,-40Z', colours.white) +
    `<circle cx="4.600" cy="-42.500" r="0.9" fill="${palette.night}"/>` +
    area('M-9,-44Q1,-48 12,-43.500Q1,-40.500 -9,-44Z', mix(palette.gold, palette.paperEdge, 0.5)) +
    area('M-5,-44.500Q-4,-52 1.500,-52Q7,-52 8,-44.500Q1,-42.500 -5,-44.500Z', mix(palette.gold, palette.cream, 0.45)) +
    line('M-5,-45.200Q1.500,-43.200 8,-45.200', palette.ruby, 1.8) +
    line('M-9,-44Q1,-40.500 12,-43.500', shaded(palette.gold, 0.35), 0.8) +
    '</g>'
  );
}

const bucket = ({ x, y }: Point) =>
  `<ellipse cx="${x + 2}" cy="${y}" rx="8" ry="3.500" fill="${palette.night}" opacity="0.25"/>` +
  area(`M${x - 6},${y - 10}L${x - 4.5},${y}Q${x},${y + 2.6} ${x + 4.5},${y}L${x + 6},${y - 10}Z`, mix(palette.stone, palette.sky, 0.4)) +
  `<ellipse cx="${x}" cy="${y - 10}" rx="6" ry="2.600" fill="${shaded(palette.water, 0.25)}" stroke="${sunlit(palette.stone, 0.5)}" stroke-width="1"/>`;

/** Rings and drops where something meets the water. */
function splash({ x, y }: Point, age: number): string {
  // Outside its short life a splash is empty, so it can be asked for at every step.
  if (age <= 0 || age >= 1) return '';
  const drops = [-1, -0.5, 0.4, 1].map(
    (out) =>
      `<circle cx="${x + out * 9 * age}" cy="${y - Math.sin(age * Math.PI) * (13 - Math.abs(out) * 6)}" r="1.500" fill="${colours.white}"/>`,
  );
  return `<ellipse cx="${x}" cy="${y}" rx="${3 + age * 12}" ry="${1.5 + age * 5}" fill="none" stroke="${colours.white}" stroke-width="1.500" opacity="${(1 - age).toFixed(2)}"/>${age < 0.6 ? drops.join('') : ''}`;
}

function moment({ side, feet, water }: Bank, step: number): string {
  const turn = (lean(step) * Math.PI) / 180;
  // The grip shifts a little with the rod. It is measured from his feet, before mirroring, because
  // the sleeves are drawn to the same point.
  const hand = { x: 10 + Math.sin(turn) * 3, y: -27 - Math.cos(turn) * 2 };
  const reach = 43;
  const tip = { x: feet.x + side * (hand.x + Math.sin(turn) * reach), y: feet.y + hand.y - Math.cos(turn) * reach };
  const butt = { x: feet.x + side * (hand.x - Math.sin(turn) * 8), y: feet.y + hand.y + Math.cos(turn) * 8 };

  const loose = { x: tip.x - side * 3, y: tip.y + 17 };
  // While he waits the float bobs with a period of 11 steps, so step 20 follows step 30 without a
  // jump. After 30 it is tugged down harder until the bite.
  const dips = step > 30 && step < bite ? 2.4 * Math.abs(Math.sin((step - 30) * 1.05)) : 0.8 * Math.sin(((step - 20) / 11) * Math.PI * 2);
  // Where the float is: 0 at the rod, 1 on the water. It flies out from step 7 to 14, lies there
  // until 38 and is back at 47.
  const out = along(
    [
      [0, 0],
      [7, 0],
      [landed, 1],
      [bite + 2, 1],
      [caught - 3, 0],
      [58, 0],
    ],
    step,
  );
  // In flight the float is lifted in an arc, 16 pixels at the middle. The keys give exactly 0 and
  // 1 at rest, which the comparisons here and below rely on.
  const isFlying = out > 0 && out < 1;
  const end = {
    x: between(loose.x, water.x, out),
    y: between(loose.y, water.y, out) - (isFlying ? Math.sin(out * Math.PI) * 16 : 0) + (out === 1 ? dips : 0),
  };
  const slack = out === 1 && step < bite - 2 ? 9 : 1;
  // From step 39 to 56 the fish hangs in place of the float; the float is back for the last two
  // steps.
  const fish = step > bite + 2 && step < 57;
  // Later parts cover earlier ones, so the rod lies over his hands. The splashes show at steps 14
  // to 19 and 38 to 43.
  return (
    splash(water, (step - landed + 1) / 7) +
    splash(water, (step - bite - 1) / 7) +
    `<ellipse cx="${feet.x + 5}" cy="${feet.y + 1}" rx="13" ry="5" fill="${palette.night}" opacity="0.28"/>` +
    bucket({ x: feet.x + side * 17, y: feet.y + 5 }) +
    `<g transform="translate(${feet.x} ${feet.y}) scale(${side} 1)">${man(hand, Math.max(-6, -3 + lean(step) * 0.06))}</g>` +
    line(`M${butt.x},${butt.y}L${tip.x},${tip.y}`, shaded(palette.wood, 0.3), 2.2) +
    line(`M${butt.x},${butt.y}L${tip.x},${tip.y}`, palette.woodLight, 1.2) +
    line(
      `M${tip.x},${tip.y}Q${(tip.x + end.x) / 2},${(tip.y + end.y) / 2 + slack} ${end.x},${end.y}`,
      colours.white,
      0.9,
      'opacity="0.9"',
    ) +
    (fish
      ? noto('fish', { x: end.x, y: end.y + 6, size: 15, rotation: 90 + Math.sin(step * 1.7) * 22 })
      : `<circle cx="${end.x}" cy="${end.y}" r="2.600" fill="${colours.white}"/><path d="M${end.x - 2.6} ${end.y}a2.600 2.600 0 0 1 5.200 0z" fill="${palette.ruby}"/>`)
  );
}

const fishing = (bank: Bank): Strip => ({
  ...size,
  frames: steps,
  // Rounding gives whole steps: time 0 is step 0, 0.5 is 29 and 1 is 58.
  draw: (time) => painted(moment(bank, Math.round(time * (steps - 1))), size),
});

/** He fishes from the near bank of the stream, clear of the balloon, or from the far one. */
export const fishermen = {
  animation_fisherman_left: fishing({ side: -1, feet: { x: 77, y: 92 }, water: { x: 18, y: 32 } }),
  animation_fisherman_right: fishing({ side: 1, feet: { x: 50, y: 76 }, water: { x: 118, y: 117 } }),
};
