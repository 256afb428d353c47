/*
 * Draws a domed library with a columned porch, as one string of markup painted from back to front.
 * The hall and porch blocks fix the ground plan, and most of the other parts take their positions
 * from them: the dome tower stacks upwards from the hall roof, and columns, lintel and steps
 * follow the porch. Windows full of books are made by a helper that uses a random sequence seeded
 * from the window's own measures.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { bookHeap } from '../lib/books';
import { type Block, blockShadow, house, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { column } from '../lib/columns';
import { flowerBed, lawn, walkway } from '../lib/garden';
import { doorOn, windowOn } from '../lib/openings';
import { type MapPicture, mapPicture } from '../lib/picture';
import { bush } from '../lib/plants';
import { type Plot, stand } from '../lib/projection';
import { bench } from '../lib/props';
import { ball, drum } from '../lib/round';
import { flat, paving, plaster, stripes, tiles } from '../lib/surfaces';
import { dome, moulding, onRoundWall } from '../lib/towers';

const bindings = [palette.ruby, palette.teal, palette.goldDark, palette.rubyDark, palette.tealDark, palette.wood];

/** A tall window behind which books stand on their shelves. */
function shelves(x: number, up: number, width: number, height: number): string {
  // The seed depends on x and height alone, so a window looks the same in each drawing, and two
  // windows with equal values share a seed: both walls have one at x = 8, with 24 + 30 = 54.
  const chance = random(x * 3 + height);
  const rows = [0, 1, 2].map((row) => {
    // Shelves lie 7.4 apart. With books 5.4 high and a board of 1.2 this leaves 0.8 of air above
    // each lower row. For up = 14 the feet are at 15, 22.4 and 29.8, so the top row ends at 35.2
    // and stays below the arched head of a window that reaches 44.
    const foot = up + 1 + row * 7.4;
    let books = '';
    // The loop has no step of its own; it ends because each book moves the position on by its
    // thickness and a small gap. No book starts within the last 2 units of the window.
    for (let at = x + 0.8; at < x + width - 2; ) {
      const thick = chance.between(1.4, 2.3);
      books += `<rect x="${at.toFixed(1)}" y="${(-foot - 5.4).toFixed(1)}" width="${thick.toFixed(1)}" height="5.4" fill="${chance.pick(bindings)}"/>`;
      at += thick + 0.15;
    }
    return `${books}<rect x="${x}" y="${(-foot).toFixed(1)}" width="${width}" height="1.2" fill="${palette.wood}"/>`;
  });
  // The window goes first, as its lit panes would otherwise cover the books.
  return windowOn({ x, up, width, height, arched: true, lit: true }) + rows.join('');
}

function library({ w, d }: Plot): string {
  const hall: Block = { a: 12, b: 12, w: 112, d: 60, h: 58 };
  const porch: Block = { a: 38, b: 72, w: 60, d: 22, h: 7 };
  const sandstone = mix(colours.plaster, palette.paperEdge, 0.45);
  const copper = mix(palette.teal, palette.tealLight, 0.25);
  const tall = { width: 11, height: 30 } as const;
  // The centre of the hall, at 68 and 42, carries the drum, the domes and the ball. The porch has
  // its middle at 68 too, which keeps the front symmetrical.
  const middle = { a: hall.a + hall.w / 2, b: hall.b + hall.d / 2 };
  // Six columns stand at a = 43 to 93. They start on the porch floor at 7 and are 44 high, and the
  // lintel repeats that 44 to rest on them at 51, so the two have to change together.
  const columns = [0, 1, 2, 3, 4, 5].map((i) => column({ a: porch.a + 5 + i * 10, b: porch.b + porch.d - 4, h: porch.h }, 44));
  const lintel: Block = { a: porch.a - 2, b: porch.b - 2, w: porch.w + 4, d: porch.d + 4, h: 6, base: porch.h + 44 };
  // Each step lies 5 further out and 2 lower than the last: step 0 is 5 high at b = 94, step 1 is
  // 3 high at b = 99.
  const step = (i: number) =>
    solid(
      { a: porch.a + 4, b: porch.b + porch.d + i * 5, w: porch.w - 8, d: 5, h: porch.h - 2 - i * 2 },
      flat(colours.white),
      flat(sunlit(palette.stone, 0.5)),
      1,
    );
  // The tower starts at 63. Its upper parts begin slightly below the end of the one beneath so
  // that no gap shows: the large dome runs from 81 to 110, and the small drum above it starts at
  // 108.
  const drumRing = { ...middle, radius: 23, base: hall.h + 5 };
  // Owl and cat sit on the book heaps, at 21 for three colours and 14 for two, so their height has
  // to change when a heap gains or loses a colour.
  return [
    lawn({ a: 0, b: 0, w, d }),
    walkway({ a: 34, b: 92, w: 68, d: d - 96 }, paving(mix(colours.sand, colours.white, 0.3), 11), 3),
    blockShadow(hall, 22),
    house(hall, {
      walls: plaster(sandstone, 0.1),
      seed: 3,
      roof: { shape: 'flat', rise: 0, cover: stripes([copper, shaded(copper, 0.09)], 8), overhang: 4 },
      sunny:
        [8, 92].map((x) => shelves(x, 14, tall.width, tall.height)).join('') +
        doorOn({ x: 47, width: 18, height: 36, colour: palette.wood, arched: true }),
      shady: [8, 25, 42].map((x) => shelves(x, 14, tall.width, tall.height)).join(''),
    }),
    drum(drumRing, 17, sandstone),
    ...[35, 62, 90, 118, 145].map((angle) =>
      onRoundWall({ ...drumRing, base: drumRing.base + 3 }, angle, windowOn({ x: -3, up: 0, width: 6, height: 10, arched: true })),
    ),
    moulding({ ...drumRing, radius: 25, base: drumRing.base + 15 }, 3.5, colours.white),
    dome({ ...drumRing, radius: 24, base: drumRing.base + 18 }, 29, copper, 11),
    drum({ ...middle, radius: 5, base: drumRing.base + 45 }, 8, colours.white),
    dome({ ...middle, radius: 6, base: drumRing.base + 53 }, 7, copper, 5),
    ball({ ...middle, h: drumRing.base + 62 }, 2.6, palette.gold),
    solid(porch, flat(colours.white), flat(sunlit(palette.stone, 0.5)), 2),
    ...columns,
    house(lintel, {
      walls: flat(colours.white),
      seed: 4,
      plinth: null,
      eaves: false,
      roof: { shape: 'gable', ridge: 'b', rise: 25, cover: tiles(copper, 6), overhang: 3 },
      sunny: noto('open-book', { x: lintel.w / 2, y: -13, size: 20 }),
    }),
    step(0),
    step(1),
    flowerBed({ a: 14, b: 75, w: 20, d: 8 }, [palette.ruby, colours.white], 4),
    flowerBed({ a: 102, b: 75, w: 22, d: 8 }, [palette.ruby, colours.white], 5),
    bookHeap({ a: 8, b: 100 }, [palette.ruby, palette.gold, palette.teal]),
    stand({ a: 20, b: 108, h: 21 }, noto('owl', { x: 0, y: -10, size: 23 })),
    bookHeap({ a: 106, b: 100 }, [palette.tealDark, palette.rubyDark]),
    stand({ a: 118, b: 108, h: 14 }, noto('cat', { x: 0, y: -9, size: 22, mirror: true })),
    bench({ a: 7, b: 136 }, 'sunny', 26),
    stand({ a: 144, b: 92 }, bush({ height: 12, seed: 3, fruit: palette.gold })),
  ].join('');
}

export const libraries: Record<string, MapPicture> = {
  map_build_item17: mapPicture({ width: 330, height: 290, footprint: [-152, 57, 0, 141, 152, 57, 0, -27] }, library),
};
