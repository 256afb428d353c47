import { raster } from '../kit/render';
import type { Picture } from '../kit/svg';
import { colours, shaded, sunlit } from './lib/colour';
import { buildingStrips, buildings, pathTiles } from './pictures';

/* The shop's cards, the notices and the calendar show what stands in the valley, drawn larger instead of stretched. */

interface Frame {
  width: number;
  height: number;
}

/** The same drawing, as large as fits. */
function enlarged({ width, height, body }: Picture, frame: Frame): Picture {
  const scale = Math.min(frame.width / width, frame.height / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale), body: `<g transform="scale(${scale})">${body}</g>` };
}

/** The drawing without the empty room round it. */
function trimmed(picture: Picture): Picture {
  const { pixels, width } = raster(picture);
  const drawn = Array.from({ length: pixels.length / 4 }, (_, i) => i).filter((i) => pixels[i * 4 + 3]! > 8);
  const ends = (values: number[]) => [values.reduce((a, b) => Math.min(a, b)), values.reduce((a, b) => Math.max(a, b)) + 1] as const;
  const [left, right] = ends(drawn.map((i) => i % width));
  const [top, bottom] = ends(drawn.map((i) => Math.floor(i / width)));
  return { width: right - left, height: bottom - top, body: `<g transform="translate(${-left} ${-top})">${picture.body}</g>` };
}

/** Four tiles laid together on a slab of earth. */
function patch({ width, height, body }: Picture): Picture {
  const [across, down, thick] = [38, 23, 6];
  const places = [
    [across, 0],
    [0, down],
    [2 * across, down],
    [across, 2 * down],
  ];
  const side = (turn: number, fill: string) =>
    `<path d="M${width / 2 + across} ${height / 2 + 3 * down}l${turn * 2 * across} ${-2 * down}v${thick}l${-turn * 2 * across} ${2 * down}z" fill="${fill}"/>`;
  const earth = side(-1, sunlit(colours.soil, 0.12)) + side(1, shaded(colours.soil, 0.3));
  const tiles = places.map(([x, y]) => `<g transform="translate(${x} ${y})">${body}</g>`);
  return { width: width + 2 * across, height: height + 2 * down + thick, body: earth + tiles.join('') };
}

/** A building with what moves on it: a windmill is none without its sails. */
function inMotion(key: string): Picture {
  const [picture, moving] = [buildings[key]!, buildingStrips[`${key}_animation`]];
  return moving ? { ...picture, body: picture.body + moving.draw(0) } : picture;
}

/** A card's picture flies to the map and turns into the building, so it keeps the building's proportions. */
const onCard = (picture: Picture) => enlarged(picture, { width: 270, height: 185 });

const inCalendar = (picture: Picture) => enlarged(trimmed(picture), { width: 190, height: 150 });

/** One for every building and tile, by the key under which the game loads it. */
export const thumbnails: Record<string, () => Picture> = Object.fromEntries([
  ...Object.keys(buildings).map((key) => [`${key}_thumbnail`, () => onCard(inMotion(key))]),
  ['map_build_item0_thumbnail', () => onCard(inMotion('map_build_funhouse'))],
  ...Object.entries(pathTiles).map(([key, tile]) => [`${key}_thumbnail`, () => onCard(patch(tile))]),
  ...[2, 3].map((level) => [
    `daily_reward_extra_building1_level${level}_thumbnail`,
    () => inCalendar(buildings[`map_build_extra_building1_level${level}`]!),
  ]),
]);
