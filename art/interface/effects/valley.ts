/*
 * Returns SVG markup for a single moment, worked out from a size and a time between 0 and 1, and
 * keeps nothing between calls. Turning, circling and pulsing use sines and cosines that complete
 * whole periods, so these drawings close as loops. The flight of the butterflies and the dust play
 * once instead: both begin at strength 0 and leave out what is too faint to see. Waiting and
 * fleeing butterflies share one helper for their wing beats. Markup later in a string lies on top
 * of what comes before.
 */
import { mix } from '../../kit/colour';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { leaf } from '../flowers';
import { butterfly, coin, ruby } from '../icons/goods';
import { surpriseBox } from '../icons/presents';
import { tones } from '../paint';
import { oval } from '../shapes';
import { fadeOut, flyingSparks, glow, slowingDown, swell, twinkle } from './light';

/** Effects on the map of the valley, one drawing per moment. In a loop time 1 is time 0 again. */

/** A coin that turns on its axis: its front, its edge, and its front again. */
export function spinningCoin(width: number, height: number, time: number, shadow = false): string {
  const turn = Math.cos(time * Math.PI * 2);
  const bob = shadow ? Math.sin(time * Math.PI * 2) * 4 : 0;
  // With a shadow, 26 units of height stay free for the ground and for the bob, which moves the
  // centre 4 up and down round size / 2 + 7.
  const size = Math.min(width, shadow ? height - 26 : height) * 0.92;
  const y = shadow ? size / 2 + 7 + bob : height / 2;
  // A tenth of the width always remains, so the coin does not vanish at time 0.25, where the
  // cosine is 0. The absolute value keeps the front from being mirrored while the cosine is
  // negative.
  const wide = Math.max(0.1, Math.abs(turn));
  // The rim is a dark disc behind the front, pushed aside by up to 3 * 0.9 = 2.7. From a width of
  // 0.85 on it would show by less than half a unit, so it is left out.
  const edge =
    wide < 0.85
      ? `<g transform="translate(${width / 2 + (turn > 0 ? 1 : -1) * 3 * (1 - wide)} ${y}) scale(${wide} 1)">${area(oval(0, 0, size * 0.46, size * 0.46), tones.gold.dark)}</g>`
      : '';
  return (
    (shadow ? area(oval(width / 2, height - 8, size * 0.3 * (1 + bob / 20), 5), palette.night, 'opacity="0.32"') : '') +
    edge +
    `<g transform="translate(${width / 2} ${y}) scale(${wide} 1)">${coin({ x: 0, y: 0, size })}</g>` +
    twinkle(width * 0.68, y - size * 0.26, size * 0.17, Math.max(0, Math.sin(time * Math.PI * 2 - 0.6)))
  );
}

/** A ruby that glints. */
export const glintingRuby = (width: number, height: number, time: number): string =>
  ruby({ x: width / 2, y: height / 2, size: width * 0.9, rotation: Math.sin(time * Math.PI * 2) * 10 }) +
  twinkle(width * (0.25 + 0.5 * time), height * 0.32, width * 0.2, Math.sin(time * Math.PI));

/**
 * Wings beat by squeezing the butterfly across its own axis, between 0.55 and 1 of its width. One
 * beat lasts as long as the beat value grows by 1, so a loop needs a whole number of beats: the
 * waiting ones make 4.
 */
const beating = (x: number, y: number, size: number, turn: number, beat: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${0.55 + 0.45 * Math.abs(Math.cos(beat * Math.PI))} 1)">${butterfly({ x: 0, y: 0, size })}</g>`;

/** Butterflies that flutter over a finished building and wait to be caught. */
export const waitingButterflies = (width: number, height: number, time: number): string =>
  glow(width / 2, height / 2, width * 0.44, 0.55) +
  [0, 1, 2]
    .map((at) => {
      const around = (time + at / 3) * Math.PI * 2;
      return beating(
        width / 2 + Math.cos(around) * width * 0.23,
        height / 2 + Math.sin(around) * height * 0.2,
        [46, 38, 32][at]!,
        Math.cos(around) * 18,
        time * 4 + at * 0.4,
      );
    })
    .join('');

/** They fly apart and are gone. */
export const fleeingButterflies = (size: number, time: number): string =>
  glow(size / 2, size / 2, size * 0.42, swell(time, -0.3, 0.6)) +
  Array.from({ length: 9 }, (_, at) => {
    const chance = random(at + 60);
    // Neighbours start 40 degrees apart and stray by at most 0.2 radians, about 11 degrees, so
    // they never change places.
    const angle = (at / 9) * Math.PI * 2 + chance.between(-0.2, 0.2);
    const reach = size * chance.between(0.28, 0.42) * slowingDown(time);
    const strength = Math.min(1, time * 8) * fadeOut(time, 0.5);
    return strength < 0.02
      ? ''
      : `<g opacity="${strength}">${beating(size / 2 + Math.cos(angle) * reach, size / 2 + Math.sin(angle) * reach - time * 20, chance.between(24, 40), (angle * 180) / Math.PI + 90, time * 6 + at)}</g>`;
  }).join('') +
  flyingSparks(size / 2, size / 2, size * 0.42, 12, time, 2);

/** Small sparks in a ring around something that waits to be tapped. */
export const ringOfTwinkles = (width: number, height: number, time: number): string =>
  Array.from({ length: 14 }, (_, at) => {
    const angle = (at / 14) * Math.PI * 2;
    const reach = 0.42 + (at % 3) * 0.02;
    // Each spark is lit for half of the loop and dark while its sine is negative. The step of
    // 0.382 scatters the phases, so that the light does not simply run round the ring.
    return twinkle(
      width / 2 + Math.cos(angle) * width * reach,
      height / 2 + Math.sin(angle) * height * reach,
      5 + (at % 4) * 1.6,
      Math.max(0, Math.sin((time + at * 0.382) * Math.PI * 2)),
    );
  }).join('');

/** Light on the ground under a chosen building. */
export function groundRing(width: number, height: number, time: number): string {
  const pulse = 0.75 + 0.25 * Math.cos(time * Math.PI * 2);
  const ring = oval(width / 2, height / 2, width * 0.41, height * 0.39);
  return (
    area(oval(width / 2, height / 2, width * 0.48, height * 0.47), fading(tones.sun.base, 0.35, 0.55 * pulse)) +
    line(ring, tones.sun.dark, 7, `opacity="${0.6 * pulse}"`) +
    line(ring, tones.sun.light, 3.6, `opacity="${pulse}"`)
  );
}

/** Dust where a tile is laid. */
export function dustPuff(width: number, height: number, time: number): string {
  const strength = Math.min(1, time * 10) * fadeOut(time, 0.3) * 0.85;
  return strength < 0.02
    ? ''
    : Array.from({ length: 9 }, (_, at) => {
        const angle = (at / 9) * Math.PI * 2;
        const reach = slowingDown(time);
        return area(
          oval(
            width / 2 + Math.cos(angle) * width * 0.32 * reach,
            height * 0.62 + Math.sin(angle) * height * 0.2 * reach - time * 6,
            4 + 6 * reach,
            3 + 5 * reach,
          ),
          mix(palette.paperEdge, palette.stone, 0.3),
          `opacity="${strength * (0.6 + (at % 3) * 0.2)}"`,
        );
      }).join('');
}

/** A surprise box in the bushes that cannot keep still. */
export function boxInBush(width: number, height: number, time?: number): string {
  // Three swings fit into a loop, but the second factor is 0 in its latter half, so the box shakes
  // and then rests. At time 1/12 the wobble is 7 * 0.5 = 3.5, at 0.25 it is -7. Without a time the
  // box stands still and has no twinkle.
  const wobble = time === undefined ? 0 : Math.sin(time * Math.PI * 6) * 7 * Math.max(0, Math.sin(time * Math.PI * 2));
  // Remainders stand in for chance, so the leaves stay the same from moment to moment; they lean
  // at most 0.56 radians from upright.
  const leaves = Array.from({ length: 11 }, (_, at) =>
    leaf(18 + at * ((width - 28) / 10), height - 8 - (at % 2) * 5, 26 + (at % 3) * 6, -Math.PI / 2 + ((at * 7) % 5) * 0.28 - 0.56),
  ).join('');
  return (
    surpriseBox({ x: width / 2, y: height / 2 - 4, size: width * 0.76, rotation: wobble }) +
    leaves +
    (time === undefined ? '' : twinkle(width * 0.74, height * 0.2, 13, Math.max(0, Math.sin(time * Math.PI * 2))))
  );
}
