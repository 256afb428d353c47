/*
 * Draws two birds in flight as looping strips that differ only in plumage and tail. For each
 * moment `flying` turns the time into a beat from 0 to 1, and `wing` uses that beat for both
 * wings. The bird is drawn with its beak along positive x, then turned as a whole.
 */
import type { Strip } from '../../interface/strips';
import { mix } from '../../kit/colour';
import { area, down, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { colours, shaded } from '../lib/colour';

interface Plumage {
  body: string;
  wing: string;
  tip: string;
  beak: string;
  /** A swallow's tail has two long points. */
  forked?: boolean;
}

/** One wing from its root; a beat folds and spreads it. */
function wing({ wing: colour, tip }: Plumage, side: 1 | -1, beat: number): string {
  // A full beat gives the whole span; at beat 0 the wing shrinks to 0.58 of it and its tip slides
  // 7 towards the tail. The root points do not move, so the wing stays attached.
  const spread = 0.58 + 0.42 * beat;
  const back = (1 - beat) * 7;
  const outline = `M10,0C12,-14 ${10 - back},-26 ${-2 - back},-41C${-9 - back},-38 ${-13 - back},-28 -12,-16C-12,-9 -12,-4 -12,0Z`;
  const feathers = `M4,-8C5,-18 ${2 - back},-28 ${-4 - back},-37M-3,-6C-3,-16 ${-6 - back},-24 ${-9 - back},-31`;
  const end = `M${4 - back},-30Q${1 - back},-36 ${-2 - back},-41C${-9 - back},-38 ${-13 - back},-30 -12.500,-23Z`;
  // A negative scale mirrors the wing to the other side of the body, where it is also a little
  // darker. The outline comes last to cover the edges of the tip.
  return `<g transform="scale(1 ${(side * spread).toFixed(3)})">${area(outline, side === 1 ? colour : shaded(colour, 0.16))}${area(end, tip)}${line(feathers, shaded(colour, 0.3), 1.2, 'opacity="0.6"')}${line(outline, shaded(colour, 0.4), 1)}</g>`;
}

/** A bird that climbs to the upper right, seen from above. */
const flying = (plumage: Plumage): Strip => ({
  width: 120,
  height: 90,
  frames: 10,
  loop: true,
  draw: (time) => {
    // The cosine is the same at time 0 and 1, so the loop closes without a jump; it starts with
    // the wings spread.
    const beat = 0.5 + 0.5 * Math.cos(time * Math.PI * 2);
    const { body, beak, forked } = plumage;
    const tail = forked ? 'M-16,-3L-42,-11L-30,0L-42,11L-16,3Z' : 'M-16,-4L-36,-9Q-39,0 -36,9L-16,4Z';
    // The body rises by 3 as the wings spread. It is painted after the wings and beak to hide
    // where they join.
    return `<g transform="translate(60 ${(46 - 3 * beat).toFixed(2)}) rotate(-38)">
      ${area(tail, shaded(body, 0.12))}${line(tail, shaded(body, 0.4), 1)}${wing(plumage, -1, beat)}${wing(plumage, 1, beat)}
      ${area('M32,-2.500L41,0.500L32,3Z', beak)}${area('M-20,0C-12,-9 10,-9 20,-7C30,-9 35,-3 34,1C32,7 24,7 18,6C6,9 -12,8 -20,0Z', down(body, shaded(body, 0.18)))}
      ${line('M-20,0C-12,-9 10,-9 20,-7C30,-9 35,-3 34,1C32,7 24,7 18,6C6,9 -12,8 -20,0Z', shaded(body, 0.4), 1)}<circle cx="28" cy="-3" r="1.7" fill="${palette.night}"/></g>`;
  },
});

const brown = mix(palette.stoneDark, palette.wood, 0.45);

export const whiteBird = flying({
  body: colours.white,
  wing: mix(colours.white, palette.sky, 0.35),
  tip: palette.stoneDark,
  beak: palette.gold,
});
export const darkBird = flying({
  body: mix(brown, palette.paperEdge, 0.25),
  wing: brown,
  tip: shaded(brown, 0.4),
  beak: palette.goldDark,
  forked: true,
});
