/*
 * Draws single moments of two effects as SVG strings built from the light helpers, later parts
 * lying over earlier ones. The swirl plays once and is empty at times 0 and 1, while the disc
 * loops.
 */
import { clue } from '../icons/goods';
import { fadeOut, flyingSparks, glow, rays, slowingDown, swell, twinkle } from './light';

/** Effects around clues and rewards, one drawing per moment. */

/** A clue is found: sparks swirl inwards and become a magnifying glass in a burst of light. */
export function clueSwirl(size: number, time: number): string {
  const middle = size / 2;
  const gather = Math.min(1, time / 0.45);
  const swirl = Array.from({ length: 42 }, (_, at) => {
    const arm = at % 3;
    const along = Math.floor(at / 3) / 14;
    // Inner sparks arrive first: at along 0.5 the reach hits 0 once gather is about 0.757. The
    // floor of 0 is needed because a negative base to the power 0.8 gives NaN.
    const reach = middle * 0.92 * Math.max(0, along - (gather - 0.4) * 1.4) ** 0.8;
    const angle = (arm / 3) * Math.PI * 2 + along * 3.2 + time * 7;
    const strength = Math.min(1, time * 8) * (1 - gather ** 3) * (1 - along * 0.4);
    return reach > 3 ? twinkle(middle + Math.cos(angle) * reach, middle + Math.sin(angle) * reach, 5 + 11 * (1 - along), strength) : '';
  });
  // The glass starts at time 0.38, before the swirl dies at 0.45, so the two overlap.
  const since = Math.max(0, (time - 0.38) / 0.62);
  const grown = size * 0.5 * slowingDown(Math.min(1, since * 2.4)) * (1 + 0.2 * Math.sin(Math.min(1, since * 2.4) * Math.PI));
  const strength = fadeOut(since, 0.72);
  return (
    glow(middle, middle, middle * 0.96, swell(time, 0.25, 1)) +
    rays(middle, middle, middle * 0.97 * slowingDown(since), time * 1.2, swell(since, 0, 1)) +
    swirl.join('') +
    (grown > 2 && strength > 0.02
      ? `<g opacity="${strength}">${clue({ x: middle, y: middle, size: grown, rotation: (1 - Math.min(1, since * 2)) * -50 })}</g>`
      : '') +
    (since > 0.1 ? flyingSparks(middle, middle, middle * 0.9, 16, (since - 0.1) / 0.9, 12) : '')
  );
}

/** Sparks that light up in turn inside a circle. Time 1 is time 0 again. */
export function twinklingDisc(size: number, time: number, count = 34): string {
  return Array.from({ length: count }, (_, at) => {
    const angle = at * 2.399963;
    // The square root spreads the sparks evenly over the area instead of crowding the middle.
    const reach = size * 0.45 * Math.sqrt((at + 0.5) / count);
    // Strength is 0 for the second half of age, which hides the jump back down when age wraps.
    const age = (time + at * 0.618034) % 1;
    return twinkle(
      size / 2 + Math.cos(angle) * reach,
      size / 2 + Math.sin(angle) * reach - age * 12,
      5 + (at % 5) * 2.4,
      Math.max(0, Math.sin(age * Math.PI * 2)),
    );
  }).join('');
}
