/*
 * Judges a painted scene by its pixels. One function lists in words what breaks the rules of size,
 * place, name and visibility, the other ranks the things by how much they stand out. Both derive
 * the density, pixels per unit of the scene, from the width of the background, since slots are
 * measured in units and pictures in pixels. The order of the things matters: a lower number lies
 * on top.
 */
import { canvas, type FinishedScene, type FinishedThing } from './scene';

/** The word bar covers the picture from here down. */
const wordBar = 520;

/** What lies over the picture on some screen or other: left, top, right, bottom. */
const panels = {
  clock: [0, 0, 166, 52],
  'combo bar': [387, 0, 637, 52],
  'pause button': [963, 8, 1017, 56],
  'arc over the dog': [440, 492, 584, wordBar],
} as const;

/** The two things that tell the story; their names are given. */
const clues = [0, 14];

/** Share of a thing's opaque pixels that lower-numbered things, which lie above it, leave free. */
function uncovered(index: number, things: readonly FinishedThing[], density: number): number {
  const { slot, pixels } = things[index]!;
  // A slot's x and y are its middle. Rounding to whole pixels lets two pictures be compared pixel
  // by pixel.
  const corner = (thing: FinishedThing) =>
    [Math.round((thing.slot.x - thing.slot.width / 2) * density), Math.round((thing.slot.y - thing.slot.height / 2) * density)] as const;
  const [left, top] = corner(things[index]!);
  // Keeps only things whose rectangles overlap this one, which spares the pixel loop needless
  // work. Rectangles that merely touch do not count.
  const above = things
    .slice(0, index)
    .filter(
      (other) =>
        Math.abs(other.slot.x - slot.x) * 2 < other.slot.width + slot.width &&
        Math.abs(other.slot.y - slot.y) * 2 < other.slot.height + slot.height,
    );
  let [all, free] = [0, 0];
  for (let y = 0; y < pixels.height; y += 1) {
    for (let x = 0; x < pixels.width; x += 1) {
      // The fourth byte is the opacity. Soft edges and shadows below 200 are not counted as part
      // of the thing, while a cover counts from 129 upwards.
      if (pixels.data[(y * pixels.width + x) * 4 + 3]! < 200) continue;
      all += 1;
      const covered = above.some((other) => {
        const [otherLeft, otherTop] = corner(other);
        const [otherX, otherY] = [x + left - otherLeft, y + top - otherTop];
        return (
          otherX >= 0 &&
          otherY >= 0 &&
          otherX < other.pixels.width &&
          otherY < other.pixels.height &&
          other.pixels.data[(otherY * other.pixels.width + otherX) * 4 + 3]! > 128
        );
      });
      if (!covered) free += 1;
    }
  }
  return free / all;
}

/** Everything that would make a thing unfair or the scene unusable, in words. */
export function problems({ background, things }: FinishedScene): string[] {
  const density = background.width / canvas.width;
  const found: string[] = things.length === 50 ? [] : [`There are ${things.length} things instead of 50`];
  things.forEach(({ slot, visible }, index) => {
    const { x, y, width, height, label } = slot;
    const say = (what: string) => found.push(`${index} ${label} ${what}`);
    // Both shares multiply: 0.9 visible and 0.7 uncovered give 0.63, which is reported as covered
    // by 37 %.
    const seen = visible() * uncovered(index, things, density);
    if (seen < 0.67) say(`is covered by ${Math.round((1 - seen) * 100)} %`);
    if (Math.max(width, height) < 28) say(`is tiny: ${width} x ${height}`);
    if (Math.max(width, height) > 142) say(`is huge: ${width} x ${height}`);
    if (x - width / 2 < 0 || x + width / 2 > canvas.width || y - height / 2 < 0) say('leaves the picture');
    if (y > 505 || y + height / 2 > wordBar) say('reaches under the word bar');
    for (const [panel, [left, top, right, bottom]] of Object.entries(panels)) {
      const wide = Math.min(right, x + width / 2) - Math.max(left, x - width / 2);
      const high = Math.min(bottom, y + height / 2) - Math.max(top, y - height / 2);
      // Both sides have to be positive, as two negative ones would multiply to a false overlap. Up
      // to a quarter of the rectangle may lie under a panel.
      if (wide > 0 && high > 0 && wide * high > 0.25 * width * height) say(`hides under the ${panel}`);
    }
    if (label.length > 16 && !clues.includes(index)) say('has too long a name');
    // Looking only at lower numbers reports a pair once, at the later thing.
    if (things.some((other, place) => place < index && other.slot.label === label)) say('has the name of another thing');
  });
  return found;
}

/** How much a thing differs from what lies behind it, times its size: high numbers are found first. */
export function easeOfFinding({ background, things }: FinishedScene): { index: number; label: string; ease: number }[] {
  const density = background.width / canvas.width;
  const ranked = things.map(({ slot, pixels }, index) => {
    const left = Math.round((slot.x - slot.width / 2) * density);
    const top = Math.round((slot.y - slot.height / 2) * density);
    const own = [0, 0, 0, 0];
    const around = [0, 0, 0];
    for (let y = 0; y < pixels.height; y += 1) {
      for (let x = 0; x < pixels.width; x += 1) {
        const at = (y * pixels.width + x) * 4;
        const behind = ((y + top) * background.width + x + left) * 4;
        // Thing and background are weighted with the same opacity, so clear pixels add nothing and
        // both sums can be divided by the same total.
        const weight = pixels.data[at + 3]! / 255;
        own[3]! += weight;
        for (let channel = 0; channel < 3; channel += 1) {
          own[channel]! += pixels.data[at + channel]! * weight;
          around[channel]! += background.data[behind + channel]! * weight;
        }
      }
    }
    const contrast = Math.hypot(...around.map((sum, channel) => (sum - own[channel]!) / own[3]!));
    // The 25 lets size count even where the colours match. An opacity sum of 3600 at density 2 is
    // 900 square units, root 30; with a contrast of 75 the ease is 3000.
    return { index, label: slot.label, ease: Math.round((25 + contrast) * Math.sqrt(own[3]! / density / density)) };
  });
  return ranked.sort((first, second) => second.ease - first.ease);
}
