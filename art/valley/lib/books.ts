/*
 * Piles up books from the ground, one solid block per cover, and paints gold bands on one visible
 * side and page edges on the other. The first cover is the lowest book, and the shadow goes
 * beneath them all.
 */
import { palette } from '../../kit/palette';
import { type Block, solid } from './building';
import { shaded, sunlit } from './colour';
import { onShadyWall, onSunnyWall, type Spot } from './projection';
import { spotShadow } from './props';
import { flat } from './surfaces';

/** Giant books on a heap, each a little askew. */
export function bookHeap({ a, b }: Spot, covers: readonly string[]): string {
  const [thick, w, d] = [7, 24, 17];
  const books = covers.map((cover, i) => {
    // Shifts repeat after four books, while each book is smaller than the one below. The third
    // gets base 14, width 22 and depth 16.
    const book: Block = {
      a: a + [0, 2.5, -1, 1.5][i % 4]!,
      b: b + [0, -1, 1.5, 0][i % 4]!,
      w: w - i,
      d: d - i * 0.5,
      h: thick,
      base: i * thick,
    };
    // Leaves 1.4 of cover above and below the pages.
    const pages = `<rect x="1" y="${-thick + 1.4}" width="${book.d - 1}" height="${thick - 2.8}" fill="${shaded(palette.cream, 0.08)}"/><path d="M1 ${-thick / 2 - 0.8}h${book.d - 1}M1 ${-thick / 2 + 0.8}h${book.d - 1}" stroke="${palette.paperEdge}" stroke-width="0.6"/>`;
    const bands = `<path d="M4 0v${-thick}M${book.w - 4} 0v${-thick}" stroke="${palette.gold}" stroke-width="1.4"/>`;
    return [
      solid(book, flat(cover), flat(sunlit(cover, 0.12)), 1),
      onSunnyWall({ a: book.a, b: book.b + book.d, h: book.base }, bands),
      onShadyWall({ a: book.a + book.w, b: book.b + book.d, h: book.base }, pages),
    ].join('');
  });
  return spotShadow({ a: a + w / 2 + 4, b: b + d / 2 }, w * 0.55) + books.join('');
}
