/*
 * Builds walls, floors, a rug and window hangings as strings of SVG markup. A caller hands over a
 * rectangle with optional colours and settings; the function computes path data from them, paints
 * it through the brush and shading helpers, and joins the pieces in painting order, so later
 * pieces cover earlier ones. The wallpaper and the floors draw past their rectangle and rely on
 * clipped to cut the surplus. Random variation comes from a generator made inside the call, so the
 * order of draws within a call decides the result.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, type Point, pen, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { board } from './materials';
import { blend, shadeDown, softShadow, solid } from './shading';

/** Walls, floors and what hangs at windows. */
interface Coloured extends Area {
  colour?: string;
  seed?: number;
}

/** One figure of a wallpaper, drawn with a few dabs around its middle. */
const figures = {
  // Five dabs fan out above the middle and point away from it: lean 0 gives an angle of minus a
  // quarter turn, straight up, and 1.05 tilts about 60 degrees to the right. The other three form
  // the foot.
  damask: (x: number, y: number, size: number) =>
    [-1.05, -0.55, 0, 0.55, 1.05]
      .map((lean) => dab(x + Math.sin(lean) * size * 0.3, y - Math.cos(lean) * size * 0.3, size * 0.52, lean - Math.PI / 2, 0.3))
      .join('') +
    dab(x, y + size * 0.28, size * 0.5, Math.PI / 2, 0.4) +
    dab(x - size * 0.22, y + size * 0.22, size * 0.4, 0.7, 0.3) +
    dab(x + size * 0.22, y + size * 0.22, size * 0.4, -0.7, 0.3),
  sprig: (x: number, y: number, size: number) =>
    [0, 1.26, 2.51, 3.77, 5.03]
      .map((angle) => dab(x + Math.cos(angle) * size * 0.14, y - size * 0.12 + Math.sin(angle) * size * 0.14, size * 0.24, angle, 0.5))
      .join('') +
    dab(x + size * 0.04, y + size * 0.2, size * 0.4, 1.45, 0.12) +
    dab(x + size * 0.16, y + size * 0.16, size * 0.24, -0.5, 0.4),
  dot: (x: number, y: number, size: number) => dab(x, y, size * 0.3, 0.8, 0.5) + dab(x, y, size * 0.3, -0.8, 0.5),
} as const;
/**
 * Taken from the keys of the table, so a new entry there becomes a valid figure for wallpaper at
 * once; it has to accept the same x, y and size.
 */
type Figure = keyof typeof figures;

/** Papered wall: stripes, figures, and the unevenness of old paper. */
export function wallpaper({
  x,
  y,
  width,
  height,
  colour = palette.tealDark,
  ink = lighter(colour, 0.28),
  figure = 'damask',
  size = 40,
  stripes = true,
  seed = 1,
}: Coloured & { ink?: string; figure?: Figure | 'none'; size?: number; stripes?: boolean }): string {
  const chance = random(seed);
  const columns = Math.ceil(width / size);
  // The extra row starts at or below the bottom edge and fills in what pokes up from there. Height
  // 200 at size 40 gives 4 + 1 = 5 rows.
  const rows = Math.ceil(height / (size * 1.25)) + 1;
  const spots =
    figure === 'none'
      ? ''
      : times(columns * rows, (index) => {
          const column = index % columns;
          // Odd columns hang half a row lower than even ones, so neighbours interlock. With size
          // 40 a row is 50 high, and the first figures sit 12.5 and 37.5 below the top.
          return figures[figure](
            x + (column + 0.5) * size,
            y + (Math.floor(index / columns) + (column % 2 ? 0.75 : 0.25)) * size * 1.25,
            size * 0.8,
          );
        });
  const bands = stripes ? times(Math.ceil(columns / 2), (index) => pen`M${x + index * 2 * size} ${y}h${size}v${height}h${-size}Z`) : '';
  const age = times(Math.round((width * height) / 700), () =>
    dab(x + chance.between(0, width), y + chance.between(0, height), chance.between(10, 40), chance.between(1.2, 1.9), 0.2),
  );
  return clipped(
    box({ x, y, width, height }),
    blend(box({ x, y, width, height }), lighter(colour, 0.06), darker(colour, 0.12)) +
      fill(bands, ink, 0.1) +
      fill(spots, ink, 0.42) +
      fill(age, darker(colour, 0.3), 0.09),
  );
}

/** Wooden panelling for the lower wall, with a rail above and a skirting board below. */
export function panelling({ x, y, width, height, colour = palette.wood, panel = 64, seed = 1 }: Coloured & { panel?: number }): string {
  const chance = random(seed);
  // Rounding the count and dividing again makes the panels fill the width exactly: 300 at panel 64
  // gives 4.69, so 5 panels of 60. The minimum of one avoids a division by zero on a narrow wall.
  const count = Math.max(1, Math.round(width / panel));
  const step = width / count;
  const panels = times(count, (index) => {
    const area = { x: x + index * step + 8, y: y + 18, width: step - 16, height: height - 44 };
    // Dark left and top edges with light bottom and right ones make the panel look sunken, since
    // the light comes from the upper left.
    const corner = pen`M${area.x} ${area.y + area.height}V${area.y}H${area.x + area.width}`;
    const opposite = pen`M${area.x} ${area.y + area.height}H${area.x + area.width}V${area.y}`;
    return (
      board(area, darker(colour, 0.12), chance) +
      line(corner, darker(colour, 0.55), 2.2, 0.8) +
      line(opposite, lighter(colour, 0.35), 1.6, 0.7)
    );
  });
  // The panels have already drawn from chance, so their number also shifts the draws for the
  // boards here. The wall must still stand first in the string, or it would cover them.
  return (
    board({ x, y, width, height }, colour, chance) +
    panels +
    solid(board({ x, y: y - 3, width, height: 10 }, lighter(colour, 0.14), chance)) +
    solid(board({ x, y: y + height - 16, width, height: 16 }, lighter(colour, 0.05), chance))
  );
}

/** Floorboards that run towards the back wall. */
export function floorboards({
  x,
  y,
  width,
  height,
  colour = palette.woodLight,
  count = 22,
  narrowing = 0.62,
  seed = 1,
}: Coloured & { count?: number; narrowing?: number }): string {
  const chance = random(seed);
  const middle = x + width / 2;
  // The boards together span 2 * 0.66 = 1.32 widths at the back wall, whatever narrowing is, and
  // 1.32 / 0.62, about 2.13 widths, at the front. This overhang keeps both sides covered.
  const spread = width * (1 / narrowing) * 0.66;
  const edge = (index: number, down: number) => middle + (index / count - 0.5) * 2 * spread * (narrowing + (1 - narrowing) * down);
  let drawing = fill(box({ x, y, width, height }), darker(colour, 0.5));
  for (let index = 0; index < count; index += 1) {
    const tone = chance.chance(0.5) ? lighter(colour, chance.between(0, 0.14)) : darker(colour, chance.between(0, 0.18));
    const at = (share: number, down: number) => pen`${edge(index + share, down)} ${y + down * height}`;
    const joint = chance.between(0.15, 0.85);
    const grain = times(6, () => {
      const side = chance.between(0.1, 0.9);
      const from = chance.between(0, 0.6);
      // The drift keeps the grain between 0.04 and 0.96 across the board, and its end at 0.6 + 0.4
      // = 1 at most, so it stays inside its own board.
      return `M${at(side, from)}L${at(side + chance.between(-0.06, 0.06), from + chance.between(0.15, 0.4))}`;
    });
    drawing +=
      fill(`M${at(0.008, 0)}L${at(0.992, 0)}L${at(0.992, 1)}L${at(0.008, 1)}Z`, tone) +
      fill(`M${at(0.02, joint)}L${at(0.98, joint)}L${at(0.98, 1)}L${at(0.02, 1)}Z`, darker(tone, 0.1), 0.6) +
      line(`M${at(0.02, joint)}L${at(0.98, joint)}`, darker(tone, 0.5), 1.1) +
      line(grain, darker(tone, 0.4), 1, 0.45) +
      line(`M${at(0.05, 0)}L${at(0.05, 1)}`, lighter(tone, 0.45), 1, 0.5);
  }
  return clipped(box({ x, y, width, height }), drawing + shadeDown({ x, y, width, height: height * 0.3 }, 0.45));
}

/** An oval rug with rings of ornament. */
export function ovalRug({
  x,
  y,
  width,
  height,
  colour = palette.rubyDark,
  second = palette.gold,
  third = palette.cream,
}: Coloured & { second?: string; third?: string }): string {
  const middleX = x + width / 2;
  const middleY = y + height / 2;
  const scale = width / 560;
  const layer = (share: number, tone: string) => fill(oval(middleX, middleY, width * share, height * share), tone);
  const ring = (share: number, count: number, size: number, tone: string, turn: number) =>
    fill(
      times(count, (index) => {
        const angle = (index / count) * Math.PI * 2;
        const flat = height / width;
        // The direction from the centre to the dab on the flattened oval, so that turn 0 points
        // outward and 1.57 lies crosswise. On a rug of 400 by 100, 45 degrees becomes about 14.
        const along = Math.atan2(Math.sin(angle) * flat, Math.cos(angle));
        return dab(
          middleX + Math.cos(angle) * (width / 2) * share,
          middleY + Math.sin(angle) * (height / 2) * share,
          size * scale * (0.7 + 0.3 * Math.abs(Math.cos(angle))),
          along + turn,
          0.35,
        );
      }),
      tone,
      0.85,
    );
  // Painted from the outside in: a layer covers the middle of the one before and leaves a rim, as
  // 0.76 over 0.78 leaves a stripe of 0.01 widths at either side. Rings with equal share and count
  // put their dabs on the same points, so turns of 0.9 and -0.9 cross.
  return (
    softShadow(middleX + 3, middleY + 5, width, height, 0.45) +
    solid(layer(1, darker(second, 0.25)) + ring(0.985, 90, 9, third, 0)) +
    layer(0.95, colour) +
    ring(0.87, 44, 17, second, 0) +
    ring(0.87, 44, 9, third, 1.57) +
    layer(0.78, darker(second, 0.12)) +
    layer(0.76, mix(colour, palette.tealDark, 0.8)) +
    ring(0.66, 30, 22, second, 0.9) +
    ring(0.66, 30, 22, third, -0.9) +
    layer(0.55, third) +
    layer(0.53, colour) +
    ring(0.4, 18, 26, second, 0) +
    ring(0.24, 10, 26, third, 0.5) +
    ring(0.08, 5, 20, second, 0)
  );
}

/** One drape, gathered to its side by a band; side -1 hangs left of the window, 1 right of it. */
export function drape({
  x,
  y,
  width,
  height,
  colour = palette.ruby,
  side = -1,
  gather = 0.62,
  folds = 7,
}: Coloured & { side?: -1 | 1; gather?: number; folds?: number }): string {
  const outer = side < 0 ? x : x + width;
  // The levels of a fold keep their downward order only while gather lies between 0.46 and 0.72;
  // at 0.62 the points around the band are at 0.5 and 0.76 of the height.
  const tie = y + height * gather;
  /** The points a fold runs through: wide at the rod, narrow at the band, half open at the floor. */
  const fold = (share: number) =>
    (
      [
        [1, y],
        [1, y + height * 0.34],
        [0.5, tie - height * 0.12],
        [0.4, tie],
        [0.5, tie + height * 0.14],
        [0.62, y + height * 0.86],
        [0.62, y + height],
      ] as const
    ).map(([narrow, level]): Point => [outer - side * share * width * narrow, level]);
  // Needs exactly seven points: two cubic curves touch the first, fourth and seventh, and the
  // others only pull. The band is fourth from either end, so a reversed fold works too. The result
  // starts with bare coordinates, ready for an M or an L in front.
  const curve = ([start, ...rest]: Point[]) => {
    const [a, b, c, d, e, f] = rest.map(([left, level]) => pen`${left} ${level}`);
    return pen`${start![0]} ${start![1]}C${a!} ${b!} ${c!}C${d!} ${e!} ${f!}`;
  };
  const strips = times(folds, (index) => {
    // The pair is the left and the right colour of a strip. Swapping it on odd strips lets dark
    // meet dark and light meet light at the seams, which reads as round folds.
    const [light, dark] = index % 2 ? [lighter(colour, 0.16), darker(colour, 0.3)] : [darker(colour, 0.3), lighter(colour, 0.05)];
    return blend(`M${curve(fold(index / folds))}L${curve(fold((index + 1) / folds).reverse())}Z`, light, dark, 'right');
  });
  // For side 1 the ends come out right to left, so sorting keeps the width of the band positive.
  // At x 0 and width 100 they are 56.8 and 101.6, just beyond the gathered cloth from 60 to 100.
  const [bandStart, bandEnd] = [-0.04, 1.08].map((share) => outer - side * share * width * 0.4).sort((first, second) => first - second);
  const band = fill(wobblyBox(bandStart!, tie - 5, bandEnd! - bandStart!, 9, random(7), 0.6), palette.gold);
  return solid(strips) + solid(band);
}

/** A scalloped strip of cloth above a window or a bed. */
export function valance({ x, y, width, height, colour = palette.ruby, scallops = 6 }: Coloured & { scallops?: number }): string {
  const step = width / scallops;
  // Relative curves that run from right to left, so they must follow a point at the right end of
  // the hem. A quadratic curve reaches half the depth of its control point: 0.78 + 0.21 puts the
  // lowest point at 0.99 of the height.
  const hem = times(scallops, () => pen`q${-step / 2} ${height * 0.42} ${-step} 0`);
  const folds = times(scallops * 3, (index) => pen`M${x + (index + 0.5) * (step / 3)} ${y + 4}v${height * 0.72}`);
  const shape = pen`M${x} ${y}h${width}v${height * 0.78}${hem}Z`;
  return (
    solid(
      blend(shape, lighter(colour, 0.1), darker(colour, 0.25)) +
        line(folds, darker(colour, 0.5), 1.8, 0.4) +
        line(pen`M${x + width} ${y + height * 0.78}${hem}`, palette.gold, 3),
    ) + solid(board({ x: x - 6, y: y - 5, width: width + 12, height: 8 }, palette.woodDark, random(3)))
  );
}

/** Square tiles that run towards the back wall, in one colour or two. */
export function floorTiles({
  x,
  y,
  width,
  height,
  colour = palette.cream,
  second = darker(colour, 0.14),
  columns = 12,
  rows = 6,
  narrowing = 0.6,
  seed = 1,
}: Coloured & { second?: string; columns?: number; rows?: number; narrowing?: number }): string {
  const chance = random(seed);
  const middle = x + width / 2;
  const at = (column: number, row: number) => {
    // The power makes rows deeper towards the viewer: of 6 rows the first takes about 7 percent of
    // the height and the last about 24.
    const down = (row / rows) ** 1.5;
    return pen`${middle + (column / columns - 0.5) * (width / narrowing) * 1.1 * (narrowing + (1 - narrowing) * down)} ${y + down * height}`;
  };
  const tiles = times(columns * rows, (index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    const tone = (column + row) % 2 ? colour : second;
    const shape = `M${at(column, row)}L${at(column + 1, row)}L${at(column + 1, row + 1)}L${at(column, row + 1)}Z`;
    return (
      fill(shape, darker(tone, chance.between(0, 0.07))) +
      line(`M${at(column, row + 1)}L${at(column, row)}L${at(column + 1, row)}`, lighter(tone, 0.5), 1, 0.5)
    );
  });
  return clipped(
    box({ x, y, width, height }),
    fill(box({ x, y, width, height }), darker(colour, 0.4)) + tiles + shadeDown({ x, y, width, height: height * 0.3 }, 0.35),
  );
}

/** Fishbone parquet that grows towards the viewer. */
export function parquet({ x, y, width, height, colour = palette.woodLight, seed = 1 }: Coloured): string {
  const chance = random(seed);
  const rows = 9;
  const down = (row: number) => y + height * (row / rows) ** 1.45;
  const blocks = times(rows, (row) => {
    const [top, foot] = [down(row), down(row + 1)];
    const wide = 16 + row * 4.2;
    const lean = (row % 2 ? 1 : -1) * (foot - top) * 1.15;
    // Gives two spare blocks on either side, since a leaning row would otherwise leave a bare
    // wedge at the edge.
    const count = Math.ceil(width / wide) + 4;
    return times(count, (index) => {
      const left = x - wide * 2 + index * wide;
      const tone = chance.pick([lighter(colour, 0.14), colour, darker(colour, 0.12), lighter(colour, 0.05)]);
      return (
        fill(pen`M${left} ${top}h${wide - 0.8}l${lean} ${foot - top}h${0.8 - wide}Z`, tone) +
        line(pen`M${left + wide * 0.4} ${top + 1}l${lean * 0.9} ${(foot - top) * 0.9}`, darker(tone, 0.3), 0.8, 0.35) +
        line(pen`M${left + 0.8} ${top}l${lean} ${foot - top}`, lighter(tone, 0.4), 0.8, 0.5)
      );
    });
  });
  return clipped(box({ x, y, width, height }), fill(box({ x, y, width, height }), darker(colour, 0.5)) + blocks);
}
