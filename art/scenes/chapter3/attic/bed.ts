import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, type Point, pen, smooth, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { slab } from '../../lib/furniture';
import { drape } from '../../lib/room';
import { blend, blurred, shadeDown, softShadow, solid } from '../../lib/shading';
import { peppermint } from '../peppermint';

/** Where the guests sleep: an iron bed under what was once the night sky of an opera. */
const night = '#2f3f78';

/** A star with five points. */
const star = (x: number, y: number, size: number, turn = 0) =>
  `M${Array.from({ length: 10 }, (_, corner) => {
    const [angle, reach] = [turn + (corner / 10) * Math.PI * 2 - Math.PI / 2, corner % 2 ? size * 0.42 : size];
    return pen`${x + Math.cos(angle) * reach} ${y + Math.sin(angle) * reach}`;
  }).join('L')}Z`;

/** The cloths of old costumes. */
export const patches = ['#c65a5f', '#e9b552', '#5f9a94', '#efe0c2', '#7a6aa6', '#d98a6a', '#8fae6a', '#4f7aa0', '#e7a9a4'];

/** One patch of cloth with dots, stripes, checks or a flower on it. */
function patch(corners: readonly Point[], colour: string, kind: number): string {
  const outline = `M${corners.map(([x, y]) => pen`${x} ${y}`).join('L')}Z`;
  const [x, y] = [0, 1].map((axis) => corners.reduce((sum, corner) => sum + corner[axis]!, 0) / corners.length) as [number, number];
  const print = [
    () =>
      fill(
        times(9, (dot) => oval(x - 10 + (dot % 3) * 10, y - 9 + Math.floor(dot / 3) * 9, 3.4)),
        lighter(colour, 0.65),
        0.9,
      ),
    () =>
      line(
        times(7, (stripe) => pen`M${x - 18 + stripe * 6} ${y - 20}v40`),
        lighter(colour, 0.5),
        1.8,
        0.8,
      ),
    () =>
      fill(
        times(5, (petal) => dab(x + Math.cos(petal * 1.257) * 4.6, y + Math.sin(petal * 1.257) * 4, 8, petal * 1.257, 0.5)),
        lighter(colour, 0.6),
      ),
    () =>
      line(
        times(6, (bar) => pen`M${x - 18 + bar * 7} ${y - 20}v40M${x - 20} ${y - 18 + bar * 7}h40`),
        darker(colour, 0.35),
        1.6,
        0.5,
      ),
    () => '',
  ][kind % 5]!();
  return fill(outline, colour) + clipped(outline, print) + line(outline, lighter(colour, 0.5), 1, 0.8);
}

/** A quilt of old costumes on a mattress seen a little from above; things lie on it between y and y + height * 0.4. */
function quilt({ x, y, width, height }: Area): string {
  const chance = random(5);
  const [columns, deep, lean] = [9, height * 0.42, 22];
  const at = (column: number, row: number): Point => {
    const across = x + (column / columns) * width;
    if (row <= 2) return [across + lean * (1 - row / 2), y + (row / 2) * deep];
    return [
      across + Math.sin(column * 2.3) * 1.5,
      y + deep + ((row - 2) / 2) * (height - deep) + (row === 4 ? Math.sin(column * 3.1) * 4 : 0),
    ];
  };
  const cloth = times(columns * 4, (index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    const tone = patches[(column * 4 + row * 7 + chance.whole(0, 1)) % patches.length]!;
    return patch(
      [at(column, row), at(column + 1, row), at(column + 1, row + 1), at(column, row + 1)],
      row < 2 ? lighter(tone, 0.12) : darker(tone, 0.12),
      chance.whole(0, 4),
    );
  });
  const folds = times(8, (index) =>
    dab(x + ((index + 0.6) / 8) * width, y + height * 0.74, height * 0.5, 1.5 + Math.sin(index) * 0.1, 0.05),
  );
  return (
    solid(cloth) +
    blurred(fill(folds, '#2e1530', 0.35), 2) +
    line(pen`M${x} ${y + deep}h${width}`, '#fff3cf', 2, 0.4) +
    shadeDown({ x, y: y + deep + 2, width, height: 16 }, 0.22)
  );
}

const pillow = (x: number, y: number, width: number, height: number, colour: string) => {
  const shape = smooth([
    [x, y + height * 0.2],
    [x + width * 0.3, y],
    [x + width * 0.75, y + height * 0.04],
    [x + width, y + height * 0.3],
    [x + width * 0.96, y + height * 0.86],
    [x + width * 0.5, y + height],
    [x + width * 0.04, y + height * 0.9],
  ]);
  return solid(
    blend(shape, lighter(colour, 0.4), darker(colour, 0.14)) +
      line(
        pen`M${x + width * 0.2} ${y + height * 0.3}q${width * 0.1} ${height * 0.2} ${width * 0.05} ${height * 0.4}M${x + width * 0.8} ${y + height * 0.3}q${-width * 0.1} ${height * 0.14} ${-width * 0.04} ${height * 0.34}`,
        darker(colour, 0.28),
        1.6,
        0.6,
      ),
  );
};

/** The foot of the bed, seen from its side: two posts with brass knobs and a scroll between them. */
function footRail(x: number, y: number, height: number): string {
  const iron = '#3f4a58';
  const post = (left: number, top: number, long: number) => box({ x: left - 3, y: top, width: 6, height: long });
  const scroll = pen`M${x - 14} ${y + height * 0.3}Q${x - 6} ${y + height * 0.12} ${x + 2} ${y + height * 0.32}M${x - 14} ${y + height * 0.42}L${x + 2} ${y + height * 0.48}M${x - 9} ${y + height * 0.4}v${height * 0.34}M${x - 4} ${y + height * 0.42}v${height * 0.36}`;
  return (
    solid(fill(post(x - 16, y, height * 0.86), iron) + line(scroll, iron, 3.4) + fill(post(x + 3, y + 8, height - 8), lighter(iron, 0.1))) +
    solid(fill(oval(x - 16, y - 2, 12) + oval(x + 3, y + 5, 14), palette.gold))
  );
}

/** The whole bed; the area is that of its quilt. */
export function bed({ x, y, width, height }: Area): string {
  const linen = mix(palette.cream, '#e8d8e0', 0.3);
  return (
    softShadow(x + width * 0.5, y + height + 14, width * 1.05, 26, 0.5) +
    fill(box({ x, y: y + height * 0.5, width: width + 2, height: height * 0.62 }), '#4a3040') +
    quilt({ x, y, width, height }) +
    pillow(x + 34, y - 34, 96, 52, mix(palette.ruby, palette.cream, 0.55)) +
    pillow(x + 56, y - 20, 104, 50, linen) +
    solid(peppermint(x + 94, y - 13, 14)) +
    footRail(x + width + 6, y - 44, height + 62)
  );
}

/** A stage curtain with stars that hangs from the roof to the floor, held back by a cord with a tassel. */
export function starCurtain({ x, y, width, height }: Area): string {
  const chance = random(12);
  const tie = y + height * 0.58;
  const stars = times(34, () => {
    const down = chance.between(0.02, 0.98);
    // The cloth is widest at its top and narrowest at the cord.
    const wide = down < 0.34 ? 0.94 : down < 0.58 ? 0.94 - (down - 0.34) * 2.3 : 0.38 + (down - 0.58) * 0.5;
    return star(x + chance.between(0.06, 0.94) * width * wide, y + down * height, chance.between(3.2, 7), chance.between(0, 1));
  });
  const tassel = pen`M${x + width * 0.36} ${tie + 4}l-7 34q7 5 14 0Z`;
  return (
    drape({ x, y, width, height, colour: night, gather: 0.58, folds: 9 }) +
    fill(stars, palette.goldLight, 0.92) +
    solid(fill(tassel, palette.gold) + fill(oval(x + width * 0.36, tie + 4, 12), palette.goldDark)) +
    line(
      times(4, (index) => pen`M${x + width * 0.36 - 4 + index * 2.6} ${tie + 12}v24`),
      darker(palette.goldDark, 0.3),
      1,
      0.6,
    )
  );
}

/** The strip of stars and fringe along the top of the alcove. */
export function starValance({ x, y, width, height }: Area): string {
  const chance = random(3);
  const bows = Math.round(width / 46);
  const step = width / bows;
  const hem = times(bows, () => pen`q${-step / 2} ${height * 0.5} ${-step} 0`);
  const shape = pen`M${x} ${y}h${width}v${height * 0.6}${hem}Z`;
  const fringe = times(Math.round(width / 3.2), (index) => {
    const across = (index * 3.2) / step;
    return pen`M${x + index * 3.2} ${y + height * 0.6 + Math.sin((across % 1) * Math.PI) * height * 0.25}v8`;
  });
  return (
    line(fringe, palette.gold, 2) +
    solid(blend(shape, lighter(night, 0.16), darker(night, 0.2))) +
    clipped(
      shape,
      line(
        times(bows * 4, (index) => pen`M${x + (index + 0.5) * (step / 4)} ${y}v${height}`),
        darker(night, 0.5),
        2.4,
        0.4,
      ) +
        fill(
          times(bows * 2, (index) =>
            star(x + (index + 0.5) * (step / 2), y + height * chance.between(0.24, 0.6), chance.between(3, 6), index),
          ),
          palette.goldLight,
        ),
    ) +
    line(pen`M${x + width} ${y + height * 0.6}${hem}`, palette.gold, 3)
  );
}

/** A board on two cords that hang from the rafters; things stand at y + 5. */
export const hangingShelf = ({ x, y, width, height }: Area) =>
  line(pen`M${x + 10} ${y + 6}l8 ${-height}M${x + width - 10} ${y + 6}l8 ${-height}`, '#d9c08c', 2.6) +
  solid(slab({ x, y, width, height: 7 }, palette.wood, 6, 5)) +
  solid(fill(oval(x + 10, y + 16, 7) + oval(x + width - 10, y + 16, 7), '#d9c08c'));
