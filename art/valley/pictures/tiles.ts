/*
 * Draws the ten path tiles and the marker for the selected one. A surface function paints a flat
 * square of 38 by 38 seen from above, which is then projected onto the ground; grass and flowers
 * are added afterwards in picture coordinates, so that they stay upright. Surface and growth draw
 * on one generator with a fixed seed, in that order, so a change in how many numbers a surface
 * uses also alters what grows on it. The finished tiles are keyed by their place in the list,
 * which makes that order part of the result.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { id, type Picture } from '../../kit/svg';
import { colours, shaded, sunlit } from '../lib/colour';
import { grass } from '../lib/garden';
import { flowers, tuft } from '../lib/plants';
import { onGround, toPicture } from '../lib/projection';
import { near } from '../lib/surfaces';

/*
 * Path tiles lie on a grid of 38 by 23. Seen from above a tile is a square of 38 by 38.
 * The pattern of every surface ends in a joint at the rim, so any two tiles fit.
 */

const side = 38;
/**
 * The projected tile is 76 by 46, which leaves 1 at either side and 3 above and below, where
 * blades at the back edge can rise.
 */
const size = { width: 78, height: 52 };

/** Art for the square of a tile, seen from above. */
type TileSurface = (chance: Random) => string;

/**
 * One decimal keeps the markup short and is fine enough for offsets such as 0.3 and 0.7.
 */
const short = (value: number) => value.toFixed(1);

/** A paving stone with a lit rim at the upper left and its shade at the lower right. */
function pavingStone(x: number, y: number, width: number, height: number, round: number, colour: string): string {
  const rect = (dx: number, dy: number, shrink: number, fill: string) =>
    `<rect x="${short(x + dx)}" y="${short(y + dy)}" width="${short(width - shrink)}" height="${short(height - shrink)}" rx="${round}" fill="${fill}"/>`;
  // Three rectangles on top of each other: the shade shifted to the right and down, the lit one at
  // the corner, and the smaller body last. What the body leaves uncovered becomes the two rims.
  return rect(0.9, 0.3, 0.9, shaded(colour, 0.42)) + rect(0, 0, 1.1, sunlit(colour, 0.38)) + rect(0.7, 0.7, 1.8, colour);
}

/** Slabs of one kind in rows. */
const rows =
  (across: number, down: number, colour: string, joint: string, round: number, range: number): TileSurface =>
  (chance) => {
    // Two across gives cells of 19. A stone starts 0.6 into its cell and ends 0.3 before the next,
    // so the joint between columns is 0.9, and the same 0.6 and 0.3 meet where two tiles touch.
    const [width, height] = [side / across, side / down];
    const stones = Array.from({ length: across * down }, (_, i) => {
      return pavingStone(
        (i % across) * width + 0.6,
        Math.floor(i / across) * height + 0.6,
        width - 0.9,
        height - 0.9,
        round,
        near(colour, chance, range),
      );
    });
    // The joint colour runs 0.7 past the square on all sides, so neighbouring tiles overlap
    // slightly and no seam shows between them. The other surfaces do the same.
    return `<rect x="-0.7" y="-0.7" width="${side + 1.4}" height="${side + 1.4}" fill="${joint}"/>${stones.join('')}`;
  };

/** Round field stones of many sizes, set close together in sand. */
const cobbles: TileSurface = (chance) => {
  const joint = mix(colours.sand, colours.soil, 0.42);
  const stones: string[] = [];
  const columns = [0, 9.5, 18, 28.5, side];
  for (let column = 0; column < 4; column += 1) {
    const [left, right] = [columns[column]!, columns[column + 1]!];
    // Odd columns break at other heights than even ones, so the cross joints do not line up into
    // straight rows.
    const heights = column % 2 ? [0, 11, 20, 29, side] : [0, 8, 19, 28, side];
    for (let row = 0; row < 4; row += 1) {
      const [top, bottom] = [heights[row]!, heights[row + 1]!];
      const colour = near(mix(palette.stone, colours.sand, chance.between(0.1, 0.6)), chance, 0.16);
      stones.push(pavingStone(left + 0.5, top + 0.5, right - left - 0.5, bottom - top - 0.5, 3.8, colour));
    }
  }
  return `<rect x="-0.7" y="-0.7" width="${side + 1.4}" height="${side + 1.4}" fill="${joint}"/>${stones.join('')}`;
};

/** Large stones of uneven size with grass between them. */
const flagstones: TileSurface = (chance) => {
  // Left, top, width and height of each stone. The outer ones keep 0.8 from the rim, for example
  // 23.6 + 13.6 = 37.2 of 38, so that two tiles meet in a grass joint of 1.6.
  const stones = [
    [0.8, 0.8, 22, 15],
    [23.6, 0.8, 13.6, 19],
    [0.8, 16.8, 13, 20.4],
    [14.8, 16.8, 8, 10],
    [23.6, 20.8, 13.6, 16.4],
    [14.8, 27.8, 8, 9.4],
  ] as const;
  const joint = mix(palette.leafDark, palette.leaf, 0.45);
  return `<rect x="-0.7" y="-0.7" width="${side + 1.4}" height="${side + 1.4}" fill="${joint}"/>${stones.map(([x, y, width, height]) => pavingStone(x, y, width, height, 3, near(palette.stone, chance, 0.16))).join('')}`;
};

/** Blocks in pairs that lie crosswise, as in a basket. */
const blockPaving: TileSurface = (chance) => {
  const colour = mix(colours.terracotta, colours.sand, 0.32);
  const half = side / 2;
  const blocks = [0, 1, 2, 3].flatMap((quarter) => {
    const [x, y] = [(quarter % 2) * half, Math.floor(quarter / 2) * half];
    // Quarters 0 and 3 lie on one diagonal and get three flat blocks of 19 by 6.3; the other two
    // get the same blocks upright.
    const lying = quarter === 0 || quarter === 3;
    return [0, 1, 2].map((i) => (lying ? [x, y + (i * half) / 3, half, half / 3] : [x + (i * half) / 3, y, half / 3, half]));
  });
  return `<rect x="-0.7" y="-0.7" width="${side + 1.4}" height="${side + 1.4}" fill="${shaded(colour, 0.35)}"/>${blocks.map(([x, y, width, height]) => pavingStone(x! + 0.3, y! + 0.3, width! - 0.4, height! - 0.4, 0.9, near(colour, chance, 0.2))).join('')}`;
};

const asphalt: TileSurface = (chance) => {
  const colour = mix(palette.stoneDark, palette.night, 0.38);
  const grains = Array.from(
    { length: 120 },
    () =>
      `<circle cx="${short(chance.between(0, side))}" cy="${short(chance.between(0, side))}" r="${short(chance.between(0.4, 0.9))}" fill="${near(colour, chance, 0.34)}"/>`,
  );
  return `<rect x="-0.7" y="-0.7" width="${side + 1.4}" height="${side + 1.4}" fill="${colour}"/>${grains.join('')}`;
};

/**
 * Takes no random numbers, so on these tiles the growth begins at the start of the sequence.
 */
const turf =
  (colour: string): TileSurface =>
  () =>
    `<rect x="-0.7" y="-0.7" width="${side + 1.4}" height="${side + 1.4}" fill="${colour}"/>`;

/** Things that grow on the tile and stand upright; they may rise a little above its back edge. */
function growth(chance: Random, blossom?: string): string {
  // Spots stay within 17 of the middle, 2 short of the rim at 19. They are sorted from back to
  // front, so within one path nearer tufts follow farther ones.
  const spots = Array.from({ length: blossom ? 46 : 60 }, () => toPicture({ a: chance.between(-17, 17), b: chance.between(-17, 17) })).sort(
    (one, other) => one.y - other.y,
  );
  // Alternate spots go into two paths, so two fills are enough for all the tufts. The second,
  // lighter path is painted over the first whatever the depth.
  const blades = [0, 1].map((half) =>
    spots
      .filter((_, i) => i % 2 === half)
      .map(({ x, y }) => tuft(x, y + 2, blossom ? 6 : 5, chance, 4))
      .join(''),
  );
  const green = `<path d="${blades[0]}" fill="${mix(palette.leafDark, palette.leaf, 0.4)}"/><path d="${blades[1]}" fill="${mix(palette.leaf, palette.leafLight, 0.6)}"/>`;
  // Blossoms sit on the even spots, the ones with the darker blades: 23 flowers for 46 tufts, each
  // raised by 3 to stand above its foot.
  return blossom
    ? green +
        flowers(
          spots.filter((_, i) => i % 2 === 0).map(({ x, y }) => ({ x, y: y - 3 })),
          2.3,
          blossom,
        )
    : green;
}

function tile(surface: TileSurface, seed: number, blossom?: string | true): Picture {
  const chance = random(seed);
  const ground = onGround({ a: -side / 2, b: -side / 2 }, surface(chance));
  // The value true asks for grass without flowers, a colour adds blossoms of that colour, and
  // nothing leaves the surface bare.
  const upright = blossom ? growth(chance, blossom === true ? undefined : blossom) : '';
  return { ...size, body: `<g transform="translate(${size.width / 2} ${size.height / 2})">${ground}${upright}</g>` };
}

/**
 * Shared by the three flower tiles, which differ in blossom colour and seed.
 */
const bedSoil = mix(palette.leafDark, colours.soil, 0.35);

/** The ten surfaces of the shop, in its order. */
export const pathTiles: Record<string, Picture> = Object.fromEntries(
  [
    tile(turf(grass), 1, true),
    tile(cobbles, 2),
    tile(flagstones, 3),
    tile(turf(bedSoil), 4, palette.gold),
    tile(turf(bedSoil), 5, colours.white),
    tile(blockPaving, 6),
    tile(asphalt, 7),
    tile(rows(2, 2, colours.sand, shaded(colours.sand, 0.4), 1.4, 0.1), 8),
    tile(rows(2, 2, mix(colours.white, palette.stone, 0.14), mix(palette.stone, palette.stoneDark, 0.5), 0.8, 0.05), 9),
    tile(turf(bedSoil), 10, palette.ruby),
  ].map((picture, i) => [`map_shop_group3_item${i + 1}`, picture]),
);

/** The glow round the selected tile. */
function selection(): Picture {
  const [width, height] = [92, 60];
  // The filter and the path that uses it must carry the same id, or the glow is lost.
  const glow = id('glow');
  // The factor 0.605 is 23 / 38, so a grown outline stays parallel to the tile: growing by 2 gives
  // 40 by about 24.2.
  const diamond = (grow: number) => `M${-38 - grow} 0L0 ${-23 - grow * 0.605}L${38 + grow} 0L0 ${23 + grow * 0.605}z`;
  const body = `<filter id="${glow}" x="-20%" y="-30%" width="140%" height="160%"><feGaussianBlur stdDeviation="2.2"/></filter><g transform="translate(${width / 2} ${height / 2})" fill="none" stroke-linejoin="round">
<path d="${diamond(2)}" stroke="${palette.gold}" stroke-width="7" opacity="0.85" filter="url(#${glow})"/><path d="${diamond(1)}" fill="${palette.goldLight}" fill-opacity="0.16" stroke="${palette.goldDark}" stroke-width="4"/><path d="${diamond(1)}" stroke="${palette.goldLight}" stroke-width="2"/></g>`;
  return { width, height, body };
}

export const tileSelected = selection();
