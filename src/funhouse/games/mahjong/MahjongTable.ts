import { type Random, shuffle } from '../../../record/random';
import type { Place } from './layouts';

/** How many pictures the tiles have. */
export const faces = 43;

export interface Tile extends Place {
  face: number;
}

export type Pair = readonly [Tile, Tile];

/** What a tap on a tile does. */
type Answer = 'blocked' | 'selected' | 'dropped' | 'different' | 'matched';

/** The tiles of one play, and all that can happen to them. */
export class MahjongTable {
  /** What is left, in the order in which it was laid: later tiles lie above earlier ones. */
  tiles: Tile[];
  selected?: Tile;

  constructor(
    places: readonly Place[],
    private readonly random: Random,
  ) {
    this.tiles = places.map((place) => ({ ...place, face: 0 }));
    this.deal(Array.from({ length: places.length / 2 }, () => Math.floor(random() * faces)));
  }

  get free(): Tile[] {
    return freeOf(this.tiles);
  }

  /** Every two free tiles of one face; three of a face make three pairs. */
  get matches(): Pair[] {
    const { free } = this;
    return free.flatMap((tile, at) => free.slice(at + 1).flatMap((other) => (other.face === tile.face ? [[tile, other] as const] : [])));
  }

  /** What is left stands in one stack: only its uppermost tile is free, and no shuffle helps. */
  get isLoneStack(): boolean {
    const [first, ...others] = this.tiles;
    return others.length > 0 && others.every(({ column, row }) => column === first.column && row === first.row);
  }

  tap(tile: Tile): Answer {
    if (!this.free.includes(tile)) return 'blocked';
    const { selected } = this;
    this.selected = selected ? undefined : tile;
    if (!selected) return 'selected';
    if (selected === tile) return 'dropped';
    if (selected.face !== tile.face) return 'different';
    this.tiles = without(this.tiles, [tile, selected]);
    return 'matched';
  }

  /** Gives the tiles that are left each other's faces. */
  reshuffle(): void {
    this.selected = undefined;
    const sorted = this.tiles.map(({ face }) => face).sort((a, b) => a - b);
    this.deal(sorted.filter((_, at) => at % 2 === 0));
  }

  /** Lays the tiles of a lone stack beside each other. */
  split(): void {
    for (const [at, tile] of this.tiles.entries()) Object.assign(tile, { column: 2 * at, row: 0, layer: 0 });
  }

  /** Takes the tiles away in pairs and gives both of a pair the same face: so there is a way to clear the table. */
  private deal(pairs: readonly number[]): void {
    let left = this.tiles;
    for (const face of shuffle(pairs, this.random)) {
      const free = freeOf(left);
      // One free tile alone lies on a stack, which is split when the player comes to it.
      const pair = shuffle(free.length > 1 ? free : left, this.random).slice(0, 2);
      for (const tile of pair) tile.face = face;
      left = without(left, pair);
    }
  }
}

const without = (tiles: readonly Tile[], gone: readonly Tile[]): Tile[] => tiles.filter((tile) => !gone.includes(tile));

/** Nothing lies on a free tile, and one of its sides is open. */
function freeOf(tiles: readonly Tile[]): Tile[] {
  const taken = new Set(tiles.map(({ column, row, layer }) => spot(column, row, layer)));
  const tops = new Map<number, number>();
  for (const { column, row, layer } of tiles) {
    const cell = spot(column, row, 0);
    tops.set(cell, Math.max(layer, tops.get(cell) ?? 0));
  }
  return tiles.filter(
    ({ column, row, layer }) =>
      tops.get(spot(column, row, 0)) === layer && !(taken.has(spot(column - 1, row, layer)) && taken.has(spot(column + 1, row, layer))),
  );
}

/** One number for each place on the table. */
const spot = (column: number, row: number, layer: number): number => (layer * 100 + row) * 100 + column;
