/*
 * Builds materials in two steps: the first call fixes colours and sizes, the second paints a
 * rectangle and returns it as SVG text. Pieces are joined in paint order, so later ones cover
 * earlier ones, and some run past the rectangle's edges. Variation comes from the chance passed
 * in; each draw moves it on, so adding or reordering draws alters whatever is painted afterwards
 * from the same source. Brick, stone and paving share one builder of courses, while a holed roof
 * wraps another surface.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import type { Random } from '../../kit/random';
import { id } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';

/** Fills a flat rectangle, from 0, 0 to width, height, with a material. */
export type Surface = (width: number, height: number, chance: Random) => string;

const short = (value: number) => Number(value.toFixed(1));
const block = (x: number, y: number, width: number, height: number, fill: string, extra = '') =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}" ${extra}/>`;

/** Tones close to a colour, some warmer and some cooler, as a painter would mix them. */
export const near = (colour: string, chance: Random, range = 0.16) =>
  chance.chance(0.5) ? sunlit(colour, chance.between(0, range)) : shaded(colour, chance.between(0, range));

/** Plain paint. */
export const flat =
  (colour: string): Surface =>
  (width, height) =>
    block(0, 0, width, height, colour);

/** Lime plaster with soft stains, and here and there a patch where the bricks show. */
export const plaster =
  (colour: string = colours.plaster, worn = 0.25): Surface =>
  (width, height, chance) => {
    const parts = [block(0, 0, width, height, colour)];
    // The count follows the area: 100 by 42 gives 10 stains, and even a tiny wall gets one.
    for (let i = 0; i < (width * height) / 420; i += 1) {
      parts.push(
        `<ellipse cx="${short(chance.between(0, width))}" cy="${short(chance.between(0, height))}" rx="${short(chance.between(5, 16))}" ry="${short(chance.between(3, 9))}" fill="${near(colour, chance, 0.2)}" opacity="0.45"/>`,
      );
    }
    // With worn at 0 no brick shows at all; at 0.25 a wall of 100 by 42 gives 1.5, hence two
    // patches. The limits leave room for both bricks of a pair, which reach 9.4 across and 5.9
    // down.
    for (let i = 0; i < (worn * width * height) / 700; i += 1) {
      const [x, y] = [chance.between(2, width - 12), chance.between(4, height - 6)];
      parts.push(
        block(x, y, 6, 2.6, colours.brick, 'rx="0.6" opacity="0.55"'),
        block(x + 3.4, y + 3.3, 6, 2.6, sunlit(colours.brick, 0.2), 'rx="0.6" opacity="0.55"'),
      );
    }
    return parts.join('');
  };

/**
 * Lays rows of stones on a ground of joint colour. Each stone is drawn 0.8 smaller than the room
 * it takes, and the ground shows through as the joint.
 */
const courses =
  (stoneWidth: number, stoneHeight: number, joint: string, colour: string, range: number, round: number): Surface =>
  (width, height, chance) => {
    const parts = [block(0, 0, width, height, joint)];
    for (let row = 0; row * stoneHeight < height; row += 1) {
      // Odd rows start half a stone further left, so that joints do not line up, and a small
      // random shift loosens the pattern. The step is missing here because each stone's length is
      // drawn in the body: 7 wide gives 5.25 to 8.75.
      for (let x = -(row % 2) * (stoneWidth / 2) - chance.between(0, 1); x < width; ) {
        const length = stoneWidth * chance.between(0.75, 1.25);
        parts.push(block(x, row * stoneHeight, length - 0.8, stoneHeight - 0.8, near(colour, chance, range), `rx="${round}"`));
        x += length;
      }
    }
    return parts.join('');
  };

export const brick = (colour: string = colours.brick): Surface => courses(7, 3.6, mix(colour, palette.paperEdge, 0.45), colour, 0.22, 0.5);

export const stone = (colour: string = palette.stone): Surface => courses(10, 6.5, shaded(colour, 0.34), colour, 0.24, 2.4);

/** Boards; they lie like clapboard or, when upright is set, stand side by side. */
export const planks =
  (colour: string = palette.wood, upright = false, board = 6): Surface =>
  (width, height, chance) => {
    // Boards are counted across and run along, so one loop serves both directions. The board width
    // must be above 0, or the loop would never end.
    const [across, along] = upright ? [width, height] : [height, width];
    const parts = [block(0, 0, width, height, shaded(colour, 0.45))];
    for (let at = 0; at < across; at += board) {
      const fill = near(colour, chance, 0.15);
      const size = board - 0.8;
      parts.push(upright ? block(at, 0, size, along, fill) : block(0, at, along, size, fill));
      parts.push(upright ? block(at, 0, 0.9, along, sunlit(fill, 0.35)) : block(0, at, along, 0.9, sunlit(fill, 0.35)));
      // Grain marks are spaced by a fresh draw each time. Their place keeps clear of the light
      // edge and the gap: for a board of 6 it lies 1.6 to 4 from the board's start.
      for (let grain = chance.between(0, 20); grain < along; grain += chance.between(14, 34)) {
        const length = chance.between(4, 12);
        const place = at + chance.between(1.6, board - 2);
        parts.push(upright ? block(place, grain, 0.7, length, shaded(fill, 0.22)) : block(grain, place, length, 0.7, shaded(fill, 0.22)));
      }
    }
    return parts.join('');
  };

/** Round logs that lie on one another. */
export const logs =
  (colour: string = palette.wood): Surface =>
  (width, height, chance) => {
    const parts: string[] = [];
    const thick = 8;
    // Logs are stacked from the ground up, so a cut one falls at the top: a height of 20 puts them
    // at 12, 4 and -4. Each has its own tone and therefore its own gradient.
    for (let y = height - thick; y > -thick; y -= thick) {
      const fill = near(colour, chance, 0.12);
      const key = id('l');
      parts.push(
        `<linearGradient id="${key}" x2="0" y2="1"><stop offset="0" stop-color="${sunlit(fill, 0.35)}"/><stop offset="0.5" stop-color="${fill}"/><stop offset="1" stop-color="${shaded(fill, 0.5)}"/></linearGradient>`,
        block(0, y, width, thick, `url(#${key})`),
      );
    }
    return parts.join('');
  };

/** Roof tiles with round ends. The rows are laid from the eave upwards, so each row covers the one below. */
export const tiles =
  (colour: string = colours.terracotta, tile = 7): Surface =>
  (width, height, chance) => {
    const row = tile * 0.78;
    const parts = [block(0, 0, width, height, shaded(colour, 0.3))];
    // Line -1 adds a row above the top edge. It also counts as odd in the shift below, since -1 %
    // 2 is -1 and not 0.
    for (let line = Math.floor(height / row); line >= -1; line -= 1) {
      const y = height - (Math.floor(height / row) - line) * row - row;
      for (let x = (line % 2 ? 0 : -tile / 2) - tile; x < width + tile; x += tile) {
        const fill = near(colour, chance, 0.17);
        // The curve sinks to half the depth of its control point, so a tile is 0.75 + 0.375 =
        // 1.125 rows tall and laps a little over the row beneath.
        const shape = `v${short(row * 0.75)}q${short(tile / 2)} ${short(row * 0.75)} ${short(tile)} 0v${short(-row * 0.75)}z`;
        parts.push(
          `<path d="M${short(x)} ${short(y + 1.1)}${shape}" fill="${shaded(colour, 0.42)}"/><path d="M${short(x)} ${short(y)}${shape}" fill="${fill}"/>`,
        );
      }
    }
    return parts.join('');
  };

/** Straw in thick layers. */
export const thatch =
  (colour: string = mix(palette.paperEdge, palette.gold, 0.3)): Surface =>
  (width, height, chance) => {
    const parts = [block(0, 0, width, height, shaded(colour, 0.15))];
    // Layers rise by 9 but straws start 11 above the layer's line and end within 2 of it, so each
    // layer hangs over the top of the one below.
    for (let y = height; y > -8; y -= 9) {
      let [light, dark] = ['', ''];
      for (let x = -2; x < width + 2; x += 1.7) {
        const straw = `M${short(x)} ${short(y - 11)}l${short(chance.between(-1.4, 1.4))} ${short(chance.between(9, 13))}`;
        if (chance.chance(0.5)) light += straw;
        else dark += straw;
      }
      parts.push(
        `<path d="${dark}" stroke="${shaded(colour, 0.32)}" stroke-width="1.3"/><path d="${light}" stroke="${sunlit(colour, 0.25)}" stroke-width="1.3"/>`,
      );
    }
    return parts.join('');
  };

/** Square or oblong slabs of paving, to be laid on the ground. */
export const paving = (colour: string = palette.stone, slab = 12): Surface => courses(slab, slab, shaded(colour, 0.22), colour, 0.12, 1.2);

/** Stripes of cloth or paint, from top to bottom. */
export const stripes =
  (cloth: readonly string[], stripe = 6): Surface =>
  (width, height) => {
    // Rounding makes whole stripes fill the width: 20 with stripes of 6 gives 3, each 6.67 wide.
    // The extra 0.2 on either side closes hairline seams between them.
    const count = Math.max(1, Math.round(width / stripe));
    return Array.from({ length: count }, (_, i) =>
      block((i * width) / count - 0.2, 0, width / count + 0.4, height, cloth[i % cloth.length]!),
    ).join('');
  };

/** An old roof: where tiles have slipped, one sees the laths and the dark loft behind them. */
export const holed =
  (whole: Surface, holes: number): Surface =>
  (width, height, chance) => {
    // The holes are drawn from chance before the roof itself, so changing their number also
    // changes the tones of the tiles.
    const wounds = Array.from({ length: holes }, (_, hole) => {
      // Each hole keeps to the middle half of its own share of the width, so they do not bunch up:
      // with 3 holes in 120, the second lies between 50 and 70. They alternate between a high and
      // a low band.
      const [x, y] = [
        (width * (hole + chance.between(0.25, 0.75))) / holes,
        (hole % 2 ? chance.between(0.5, 0.62) : chance.between(0.14, 0.3)) * height,
      ];
      // The default value of `all` is drawn anew for each row, as Array.from passes only two
      // arguments. A side reaches 2 to 15 from the middle, so even the narrowest row has room for
      // its lath.
      const rows = Array.from({ length: chance.whole(2, 5) }, (_, row, all = chance.between(5, 9)) => ({
        from: x - all - chance.between(-3, 6),
        to: x + all + chance.between(-3, 6),
        y: y + row * 5.5,
      }));
      const gap = rows.map(({ from, to, y: top }) => block(from, top, to - from, 5.8, shaded(palette.woodDark, 0.55), 'rx="2"')).join('');
      const laths = rows
        .map(({ from, to, y: top }) => block(from + 1, top + 3.6, to - from - 2, 1.5, mix(palette.woodDark, palette.wood, 0.5)))
        .join('');
      // The slipped tile turns about the top of the hole, not its own middle, so the angle also
      // swings it sideways.
      const slipped = block(
        x + chance.between(-12, 6),
        y + rows.length * 5.5 + 1,
        7,
        5,
        shaded(palette.wood, 0.1),
        `rx="2" transform="rotate(${short(chance.between(-25, 25))} ${short(x)} ${short(y)})"`,
      );
      return gap + laths + slipped;
    });
    return whole(width, height, chance) + wounds.join('');
  };
