/*
 * Draws an arched wooden bridge as one SVG string. A single sine curve gives the height of the
 * boards, and rails, posts, boards and side beam all take their heights from it, so they bend
 * together. Points are set by distance along and across the bridge, then turned into ground places
 * for either direction.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { colours, shaded, sunlit } from './colour';
import { onGround, pathThrough, type Spot } from './projection';
import { ball, post } from './round';

interface ArchedBridge {
  /** The way across it. */
  along: 'a' | 'b';
  length: number;
  width: number;
  rise: number;
  /** How high the railing stands over the boards. */
  railing: number;
  colour: string;
}

/** A wooden bridge that bends over the water. It begins at its far corner. */
export function archedBridge(corner: Spot, { along, length, width, rise, railing, colour }: ArchedBridge): string {
  // Height is 2 at both ends and 2 plus the rise in the middle. With length 120 and rise 20, x 30
  // gives about 16.1. The length must not be zero, as it divides.
  const deck = (x: number) => 2 + rise * Math.sin((Math.PI * x) / length);
  const at = (x: number, across: number, h: number): Spot =>
    along === 'a' ? { a: corner.a + x, b: corner.b + across, h } : { a: corner.a + across, b: corner.b + x, h };
  /** A line that follows the arch at a height over its boards. */
  const arc = (across: number, over: number): Spot[] =>
    Array.from({ length: 25 }, (_, i) => at((i / 24) * length, across, deck((i / 24) * length) + over));
  // Drops the closing letter at the end of the path; otherwise a straight line would join the
  // arch's two ends.
  const open = (spots: readonly Spot[]) => pathThrough(spots).slice(0, -1);

  const rails = (across: number) => {
    const rail = (over: number, thick: number) =>
      `<path d="${open(arc(across, over))}" fill="none" stroke="${shaded(colour, 0.25)}" stroke-width="${thick}"/><path d="${open(arc(across, over + 0.7))}" fill="none" stroke="${sunlit(colour, 0.3)}" stroke-width="${thick * 0.4}"/>`;
    const posts = [0, 1, 2, 3, 4, 5, 6].map((i) => {
      // Starts 2 below the boards, which puts the end posts exactly on the ground.
      const foot = at((i / 6) * length, across, deck((i / 6) * length) - 2);
      const end = i % 6 === 0;
      return (
        post(foot, end ? railing + 4 : railing, end ? 4.4 : 3, colour) +
        (end ? ball({ ...foot, h: (foot.h ?? 0) + railing + 6 }, 3, palette.gold) : '')
      );
    });
    // The top rail comes last and runs at the height where the inner posts end, so it covers their
    // tops.
    return rail(railing * 0.47, 2) + posts.join('') + rail(railing - 2, 3.2);
  };

  const boards = Array.from({ length: 24 }, (_, i) => {
    const [from, to] = [(i / 24) * length, ((i + 1) / 24) * length];
    // Positive on the first half, where boards rise and are lightened, and negative on the second,
    // where they are darkened.
    const slope = (deck(to) - deck(from)) / (to - from);
    const wood = mix(palette.woodLight, colours.sand, 0.3 + (i % 3) * 0.12);
    const path = pathThrough([at(from, 0, deck(from)), at(to, 0, deck(to)), at(to, width, deck(to)), at(from, width, deck(from))]);
    return `<path d="${path}" fill="${slope > 0 ? sunlit(wood, slope * 0.35) : shaded(wood, -slope * 0.35)}" stroke="${shaded(wood, 0.35)}" stroke-width="0.8"/>`;
  });
  // The lower edge is walked backwards so that the two arcs enclose a strip instead of crossing.
  const beam = pathThrough([...arc(width, 1), ...arc(width, -6).toReversed()]);
  const [shadeLong, shadeWide] = [length - 12, width + 3];
  const shade = along === 'a' ? `width="${shadeLong}" height="${shadeWide}"` : `width="${shadeWide}" height="${shadeLong}"`;
  // Painted from far to near: ground shade, far railing, boards, beam, near railing.
  return [
    onGround(at(8, 0, 0), `<rect ${shade} rx="6" fill="${palette.night}" opacity="0.3"/>`),
    rails(0),
    boards.join(''),
    `<path d="${beam}" fill="${shaded(colour, along === 'a' ? 0.12 : 0.38)}"/><path d="${open(arc(width, 1))}" fill="none" stroke="${sunlit(colour, 0.4)}" stroke-width="1"/>`,
    rails(width),
  ].join('');
}
