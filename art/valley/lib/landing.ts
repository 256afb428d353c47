/*
 * Draws a wooden pier and a rowing boat for the edge of the water. The pier is built from solid
 * parts in ground measures and joined from back to front: its shade, the far posts, the boards,
 * the near posts. The boat is one flat drawing that `stand` puts at its place, with its own shade
 * included.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { solid } from './building';
import { shaded, sunlit } from './colour';
import type { Ground } from './garden';
import { type Spot, stand, toPicture } from './projection';
import { post } from './round';
import { flat, planks } from './surfaces';

/** A pier of boards on posts; it runs along b from the shore. `gaps` names boards that are missing. */
export function pier({ a, b, w, d }: Ground, colour: string, gaps: readonly number[] = []): string {
  // The upper side of the deck: the boards start at 6 and are 3 thick.
  const height = 9;
  // Posts start 2 units from the shore and follow every 26; a pier of 60 has them at 2, 28 and 54.
  // They begin at -5, below the level of the ground.
  const posts = (side: number) =>
    Array.from({ length: Math.floor(d / 26) + 1 }, (_, i) =>
      post({ a: a + side, b: b + 2 + i * 26, h: -5 }, height + 11, 5, shaded(colour, 0.25)),
    );
  // Boards are 6.2 deep and lie 7 apart, which leaves narrow slits. Only whole steps count, so 60
  // gives 8 boards. `gaps` counts from 0 at the shore, and a missing board leaves the others in
  // place.
  const boards = Array.from({ length: Math.floor(d / 7) }, (_, i) =>
    gaps.includes(i)
      ? ''
      : solid(
          { a, b: b + i * 7, w, d: 6.2, h: 3, base: height - 3 },
          flat(shaded(colour, 0.2)),
          planks(i % 3 ? colour : sunlit(colour, 0.14), false, 6.2),
          i + 1,
        ),
  );
  // The four corners are projected first and then moved down 4 in the picture, so the shade lies
  // below the deck. It is 9 wider than the pier along `a`.
  const shade = `<path d="M${[
    { a, b },
    { a: a + w + 9, b },
    { a: a + w + 9, b: b + d },
    { a, b: b + d },
  ]
    .map((spot) => toPicture(spot))
    .map(({ x, y }) => `${x} ${y + 4}`)
    .join('L')}z" fill="${palette.tealDark}" opacity="0.35"/>`;
  // The posts at `w` stand in front and must come after the boards, while the deck hides part of
  // those at 1.
  return shade + posts(1).join('') + boards.join('') + posts(w).join('');
}

/** A rowing boat that lies along a pier. */
export function rowboat(spot: Spot): string {
  const hull = mix(palette.ruby, palette.wood, 0.2);
  // Painted in order: shade, hull, dark inside, light rim, benches. The rim repeats the upper edge
  // of the inside, so both must change together.
  return stand(
    spot,
    `<ellipse cx="5" cy="6" rx="30" ry="9" fill="${palette.tealDark}" opacity="0.35"/><path d="M-27 8Q-30 -2 -18 -3L20 -22Q29 -22 28 -12Q20 4 -6 14Q-22 17 -27 8z" fill="${hull}"/><path d="M-25 3Q-24 -2 -16 -4L20 -21Q26 -20 25 -15Q14 -1 -8 8Q-22 11 -25 3z" fill="${shaded(palette.wood, 0.3)}"/><path d="M-25 3Q-24 -2 -16 -4L20 -21Q26 -20 25 -15" fill="none" stroke="${sunlit(hull, 0.5)}" stroke-width="2.4"/><path d="M-12 -5l8 10M4 -13l8 9" stroke="${palette.woodLight}" stroke-width="4.4"/>`,
  );
}
