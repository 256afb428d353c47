import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { colours, shaded, sunlit } from '../lib/colour';
import { reeds } from '../lib/enclosure';
import { lawn, weeds } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { onGround, type Plot, pathThrough, type Spot } from '../lib/projection';
import { laid } from '../lib/props';
import { ball, post } from '../lib/round';
import { stream } from '../lib/stream';

const span = { a: 5, b: 33, length: 82, width: 25, rise: 19 };

/** How high the boards lie, counted from the end at the upper left. */
const deck = (x: number) => 2 + span.rise * Math.sin((Math.PI * x) / span.length);

const lacquer = mix(palette.ruby, palette.wood, 0.12);

/** A line that follows the arch at a height over its boards. */
const arc = (b: number, over: number): Spot[] =>
  Array.from({ length: 25 }, (_, i) => {
    const x = (i / 24) * span.length;
    return { a: span.a + x, b, h: deck(x) + over };
  });

const open = (spots: readonly Spot[]) => pathThrough(spots).slice(0, -1);

function railing(b: number): string {
  const rail = (over: number, width: number) =>
    `<path d="${open(arc(b, over))}" fill="none" stroke="${shaded(lacquer, 0.25)}" stroke-width="${width}"/><path d="${open(arc(b, over + 0.7))}" fill="none" stroke="${sunlit(lacquer, 0.3)}" stroke-width="${width * 0.4}"/>`;
  const posts = [0, 1, 2, 3, 4, 5, 6].map((i) => {
    const x = (i / 6) * span.length;
    const foot = { a: span.a + x, b, h: deck(x) - 2 };
    const end = i % 6 === 0;
    return post(foot, end ? 21 : 17, end ? 4.4 : 3, lacquer) + (end ? ball({ ...foot, h: foot.h + 23 }, 3, palette.gold) : '');
  });
  return rail(8, 2) + posts.join('') + rail(15, 3.2);
}

function bridge({ w, d }: Plot): string {
  const far = span.b;
  const near = span.b + span.width;
  const boards = Array.from({ length: 24 }, (_, i) => {
    const [from, to] = [(i / 24) * span.length, ((i + 1) / 24) * span.length];
    const slope = (deck(to) - deck(from)) / (to - from);
    const wood = mix(palette.woodLight, colours.sand, 0.3 + (i % 3) * 0.12);
    const corner = (x: number, b: number) => ({ a: span.a + x, b, h: deck(x) });
    const path = pathThrough([corner(from, far), corner(to, far), corner(to, near), corner(from, near)]);
    return `<path d="${path}" fill="${slope > 0 ? sunlit(wood, slope * 0.35) : shaded(wood, -slope * 0.35)}" stroke="${shaded(wood, 0.35)}" stroke-width="0.8"/>`;
  });
  const beam = pathThrough([...arc(near, 1), ...arc(near, -6).toReversed()]);
  return [
    lawn({ a: 0, b: 0, w, d }),
    stream({ a: 24, b: 3, w: 42, d: d - 6 }, 4),
    onGround(
      { a: span.a + 8, b: far },
      `<rect width="${span.length - 12}" height="${span.width + 3}" rx="6" fill="${palette.night}" opacity="0.3"/>`,
    ),
    railing(far),
    boards.join(''),
    `<path d="${beam}" fill="${shaded(lacquer, 0.12)}"/><path d="${open(arc(near, 1))}" fill="none" stroke="${sunlit(lacquer, 0.4)}" stroke-width="1"/>`,
    railing(near),
    laid({ a: 46, b: d - 18 }, 'lotus', 13),
    reeds({ a: 23, b: d - 18 }, 15, 4),
    weeds({ a: 68, b: d - 20 }, { a: 72, b: d - 8 }, 6, 10, colours.white),
  ].join('');
}

export const bridges: Record<string, MapPicture> = {
  map_shop_group2_item20: mapPicture({ width: 200, height: 130, footprint: [-92, 10, 0, 61, 92, 10, 0, -41] }, bridge),
};
