/*
 * Paints a box hedge as up to three leafy parallelograms that meet at the corner nearest the
 * viewer. Each face projects three corners and scatters leaves in the skewed frame they span. All
 * faces draw from one seeded chance in turn, so leaving out a side also changes the leaves of the
 * faces after it.
 */
import { mix } from '../../kit/colour';
import { type Random, random } from '../../kit/random';
import { foliage } from './colour';
import { type Point, type Spot, toPicture } from './projection';
import type { Block } from './walls';

const [deep, dark, shade, middle] = foliage.wild as [string, string, string, string];
const sunlitTop = [5, 4, 6].map((step) => mix(foliage.summer[step]!, foliage.wild[step]!, 0.55));

/** A clipped face of leaves between a corner and its two neighbours; the first tone lies under the others. */
function clippedFace(corner: Spot, along: Spot, up: Spot, tones: readonly string[], chance: Random): string {
  const [from, right, top] = [corner, along, up].map((spot) => toPicture(spot)) as [Point, Point, Point];
  // Turns shares of the two edges into a picture point: 0, 0 is the corner, 1, 0 its neighbour
  // along, and 1, 1 the fourth corner, which is never projected.
  const at = (s: number, t: number) => {
    const [x, y] = [from.x + (right.x - from.x) * s + (top.x - from.x) * t, from.y + (right.y - from.y) * s + (top.y - from.y) * t];
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  };
  // The cross product gives the face's area in the picture, so leaves stay equally dense: 880
  // yields 80 for each tone.
  const size = Math.abs((right.x - from.x) * (top.y - from.y) - (right.y - from.y) * (top.x - from.x));
  const leaves = tones.slice(1).map((tone) => {
    const path = Array.from(
      { length: Math.round(size / 11) },
      () =>
        `M${at(chance.between(-0.06, 1.06), chance.between(-0.06, 1.06))}q${chance.between(0.5, 1.8).toFixed(1)} -1 ${chance.between(2, 3.2).toFixed(1)} 0.6q-1.6 1.4 -2.6 -0.6z`,
    );
    return `<path d="${path.join('')}" fill="${tone}"/>`;
  });
  return `<path d="M${at(0, 0)}L${at(1, 0)}L${at(1, 1)}L${at(0, 1)}z" fill="${tones[0]}" stroke="${tones[0]}" stroke-width="0.6"/>${leaves.join('')}`;
}

/** A hedge clipped to a box with sharp edges. Where another one goes on, its side can be left out. */
export function clippedHedge({ a, b, w, d, h }: Block, seed: number, { sunny = true, shady = true } = {}): string {
  const chance = random(seed);
  const foot: Spot = { a: a + w, b: b + d };
  const top: Spot = { ...foot, h };
  // The top comes last and covers leaves that stick up from the sides.
  return [
    sunny ? clippedFace(foot, { ...foot, a }, top, [shade, dark, middle], chance) : '',
    shady ? clippedFace(foot, { ...foot, b }, top, [dark, deep, shade], chance) : '',
    clippedFace(top, { ...top, a }, { ...top, b }, sunlitTop, chance),
  ].join('');
}
