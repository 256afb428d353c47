/*
 * Draws the moving water of the map as looping strips: glints on lake and river, streaks in the
 * current, and falls with foam. Shapes are placed in map coordinates, and a view cuts out its part
 * and shrinks it to the picture's size. Each drawing function starts its random numbers afresh
 * from a fixed seed, so every frame finds the same waves and threads, and time alone moves them.
 * Each motion fills a whole cycle as time goes from 0 to 1, which keeps the loop without a jump.
 */
import type { Strip, Strips } from '../../interface/strips';
import { area, fading } from '../../kit/paint';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { distanceTo, greatFall, isInside, islet, lake, river, smallFall, stream } from '../land/chart';
import { type Fall, shades, smooth } from '../land/water';
import { sunlit } from '../lib/colour';
import type { Point } from '../lib/projection';

/* What moves on the valley's painted water. Everything is drawn in the places of the map. */

/** The game shows these pictures so much larger than they are. */
const enlarged = 3.3;

/**
 * The corner is in map units, but width and height are in pixels of the picture. A width of 330
 * therefore covers 330 * 3.3 = 1089 units of the map.
 */
interface View extends Point {
  width: number;
  height: number;
}

const over = (view: View, frames: number, draw: (time: number) => string): Strip => ({
  width: view.width,
  height: view.height,
  frames,
  loop: true,
  // The shift is applied first and the scaling after it, so the view's corner lands at 0, 0.
  draw: (time) => `<g transform="scale(${1 / enlarged}) translate(${-view.x} ${-view.y})">${draw(time)}</g>`,
});

const short = (value: number) => Number(value.toFixed(1));
/**
 * Two half arcs, since a single arc that ends where it starts draws nothing.
 */
const circle = (x: number, y: number, rx: number, ry = rx) =>
  `M${short(x - rx)} ${short(y)}a${short(rx)} ${short(ry)} 0 1 0 ${short(2 * rx)} 0a${short(rx)} ${short(ry)} 0 1 0 ${short(-2 * rx)} 0z`;

/** Waves that catch the sun for a moment, each in its turn, while they drift. */
function glitter(water: readonly Point[], view: View, count: number, time: number): string {
  const chance = random(count);
  const [width, height] = [view.width * enlarged, view.height * enlarged];
  // Glints keep clear of the banks and of an ellipse around the islet, whose middle is set 20
  // above the islet's own.
  const isFree = (place: Point) =>
    isInside(place, water) &&
    distanceTo(place, water) > 36 &&
    Math.hypot((place.x - islet.x) / (islet.rx + 34), (place.y - islet.y + 20) / (islet.ry + 46)) > 1;
  return Array.from({ length: count }, () => {
    const place = { x: view.x + chance.between(30, width - 40), y: view.y + chance.between(6, height - 6) };
    // All random values are drawn before the first return. If a hidden wave skipped its draws, the
    // waves after it would change from frame to frame.
    const [phase, long, bright] = [chance.between(0, 1), chance.between(12, 40), chance.chance(0.22)];
    if (!isFree(place)) return '';
    const age = (time + phase) % 1;
    // The strength is 0 at both ends of a life, so nobody sees the wave jump back by its drift of
    // 16.
    const strength = Math.sin(age * Math.PI) ** 2;
    if (strength < 0.04) return '';
    const x = place.x + age * 16;
    const wave = `M${short(x - long / 2)} ${short(place.y)}q${short(long / 2)} -5 ${short(long)} 0q${short(-long / 2)} 5 ${short(-long)} 0z`;
    return (
      area(wave, '#ffffff', `opacity="${short(strength * (bright ? 1 : 0.6))}"`) +
      (bright ? area(circle(x, place.y, 19, 6), fading('#ffffff', 0, strength * 0.8)) : '')
    );
  }).join('');
}

/** Streaks that run with the current along lines. A line is as long as many steps, and each moment moves it on by one. */
function current(lines: readonly string[], time: number, seed: number): string {
  const chance = random(seed);
  return lines
    .map((way) => {
      // One dash and its gap make a step, and time moves the dashes by exactly one step per loop.
      // With a step of 80 they are 40 further on at time 0.5. The longest streak, 34, stays below
      // the shortest step, 60, so there is always a gap.
      const [step, streak, start] = [chance.whole(60, 110), chance.between(14, 34), chance.between(0, 100)];
      return `<path d="${way}" fill="none" stroke="#ffffff" stroke-width="${short(chance.between(3, 4.6))}" stroke-linecap="round" stroke-dasharray="${short(streak)} ${short(step - streak)}" stroke-dashoffset="${short(start - time * step)}" opacity="0.55"/>`;
    })
    .join('');
}

/** Falling water with foam that boils at its foot; it covers the painted fall. */
function falling({ x, foot, width, height }: Fall, seed: number, time: number): string {
  const chance = random(seed);
  const lip = foot - height;
  const outline = `M${x - width / 2} ${lip + 2}H${x + width / 2}L${x + width * 0.56} ${foot}H${x - width * 0.56}z`;
  const threads = Array.from({ length: Math.round(width / 3.2) }, () => {
    const share = chance.between(-0.48, 0.48);
    // The step is the height divided by a whole number. Threads with a longer step travel further
    // in one loop and so fall faster.
    const step = height / chance.whole(1, height > 200 ? 4 : 2);
    const drop = step * chance.between(0.3, 0.6);
    const isDark = chance.chance(0.25);
    return `<path d="M${short(x + share * width)} ${lip}L${short(x + share * width * 1.12)} ${foot}" stroke="${isDark ? shades.middle : '#ffffff'}" stroke-width="${short(chance.between(2.4, 5.4))}" stroke-linecap="round" stroke-dasharray="${short(drop)} ${short(step - drop)}" stroke-dashoffset="${short(chance.between(0, step) - time * step)}" opacity="${isDark ? 0.4 : 0.75}"/>`;
  });
  const foam = Array.from({ length: Math.round(width / 3) }, () => {
    const [out, phase, size] = [chance.between(-0.6, 0.6), chance.between(0, 1), chance.between(0.09, 0.17) * width + 2];
    const age = (time + phase) % 1;
    const puff = Math.sin(age * Math.PI);
    return area(
      circle(x + out * width, foot + 3 - age * size, size * (0.5 + 0.5 * puff), size * 0.6 * (0.5 + 0.5 * puff)),
      '#ffffff',
      `opacity="${short(puff * 0.85)}"`,
    );
  });
  // Threads are clipped to the fall, but the foam is added outside the clip, so it can spread
  // beyond the foot.
  return clipped(outline, area(outline, sunlit(shades.shallow, 0.35), 'opacity="0.3"') + threads.join('')) + foam.join('');
}

/**
 * The corner is reckoned from the middle of the picture, 1995, 310 on the map, by taking off half
 * of the enlarged size.
 */
const lakeView: View = { x: 1995 - (330 * enlarged) / 2, y: 310 - (110 * enlarged) / 2, width: 330, height: 110 };
const fallView: View = { x: 2919 - (48 * enlarged) / 2, y: 320 - (70 * enlarged) / 2, width: 48, height: 70 };
const eastView: View = { x: 4000, y: 0, width: 220, height: 275 };

/** Lines beside the middle of the small stream. */
const downStream = [-14, -4, 6, 15].map((aside) =>
  smooth(
    stream.middle.slice(1).map(({ x, y }) => ({ x: x + aside * 0.4, y: y + aside })),
    false,
  ),
);

/** Lines between the banks of the eastern river. */
const downRiver = [0.3, 0.42, 0.55, 0.68, 0.8].map((share) =>
  smooth(
    river.slice(1, 9).map((far, at) => {
      // The outline runs along one bank and returns along the other, so counting from its end
      // finds the point opposite: the second point is paired with the second last. Points added to
      // one bank only would skew the lines.
      const near = river[river.length - 2 - at]!;
      return { x: far.x + (near.x - far.x) * share, y: far.y + (near.y - far.y) * share };
    }),
    false,
  ),
);

/**
 * In the last strip the fall is drawn after streaks and glints, so that it covers them.
 */
export const movingWater: Strips = {
  animation_map_voda: over(lakeView, 12, (time) => glitter(lake, lakeView, 230, time)),
  animation_map_vodopad: over(fallView, 10, (time) => current(downStream, time, 3) + falling(smallFall, 5, time)),
  animation_map_nova_voda: over(
    eastView,
    10,
    (time) => current(downRiver, time, 8) + glitter(river, eastView, 160, time) + falling(greatFall, 7, time),
  ),
};
