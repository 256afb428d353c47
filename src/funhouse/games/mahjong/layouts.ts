import { pick, type Random } from '../../../record/random';

/** A place on the table: columns and rows from the upper left, layers from the bottom. */
export interface Place {
  column: number;
  row: number;
  layer: number;
}

/** As the file of layouts has it: a colon for each tile, and a line of "#" between the layers. */
export interface LayoutText {
  name: string;
  level: string;
}

export interface Layout {
  name: string;
  /** From the bottom layer up, row by row, each from its right end. */
  places: Place[];
  /** Of the lowest layer. */
  columns: number;
  rows: number;
}

/** So many first wins lead through the small layouts, one after the other. */
const firstLayouts = 6;

export function readLayout({ name, level }: LayoutText): Layout {
  const layers: string[][] = [[]];
  for (const line of level.split(/\r?\n/)) {
    if (line.startsWith('#')) layers.push([]);
    else layers.at(-1)!.push(line);
  }
  const places = layers.flatMap((rows, layer) =>
    rows.flatMap((line, row) => [...line].flatMap((sign, column) => (sign === ':' ? [{ column, row, layer }] : [])).reverse()),
  );
  const widest = Math.max(...layers[0].map((line) => line.length));
  return { name, places, columns: widest, rows: layers[0].length - 1 };
}

/** The layout of a player who has won so many games: first the small ones in turn, then any of the others. */
export function chooseLayout(texts: readonly LayoutText[], won: number, random: Random): Layout {
  const layouts = texts
    .map(readLayout)
    .filter(({ places }) => places.length % 2 === 0) // a tile without a partner would stay for ever
    .sort((a, b) => a.places.length - b.places.length);
  return layouts[won] && won < firstLayouts ? layouts[won] : pick(layouts.slice(firstLayouts), random);
}
