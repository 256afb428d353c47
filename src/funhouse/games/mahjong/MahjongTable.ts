import { pick, type Random, shuffle } from '../../../record/random';
import type { Place } from './layouts';

/** How many pictures the tiles have. */
export const faces = 43;

export interface Tile extends Place {
  face: number;
}

export type Pair = readonly [Tile, Tile];

/** What a tap on a tile does. */
export type Answer = 'blocked' | 'selected' | 'dropped' | 'different' | 'matched';

/** The tiles of one play, and all that can happen to them. */
export class MahjongTable {
  /** What is left, in the order in which it was laid: later tiles lie above earlier ones. */
  tiles: Tile[];
  selected?: Tile;

  constructor(
    places: readonly Place[],
    private readonly random: Random,
  ) {
    const pairs = Array.from({ length: places.length / 2 }, () => Math.floor(random() * faces));
    const pool = shuffle([...pairs, ...pairs], random);
    this.tiles = places.map((place, at) => ({ ...place, face: pool[at] }));
  }

  /** Nothing lies on a free tile, and one of its sides is open. */
  get free(): Tile[] {
    const taken = new Set(this.tiles.map(({ column, row, layer }) => spot(column, row, layer)));
    const tops = new Map<number, number>();
    for (const { column, row, layer } of this.tiles) {
      const cell = spot(column, row, 0);
      tops.set(cell, Math.max(layer, tops.get(cell) ?? 0));
    }
    return this.tiles.filter(
      ({ column, row, layer }) =>
        tops.get(spot(column, row, 0)) === layer && !(taken.has(spot(column - 1, row, layer)) && taken.has(spot(column + 1, row, layer))),
    );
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
    this.tiles = this.tiles.filter((other) => other !== tile && other !== selected);
    return 'matched';
  }

  /** Mixes the faces of all tiles that are left, so that at least one pair is free. */
  reshuffle(): void {
    this.selected = undefined;
    const mixed = shuffle(
      this.tiles.map(({ face }) => face),
      this.random,
    );
    for (const [at, tile] of this.tiles.entries()) tile.face = mixed[at];
    if (this.matches.length === 0) this.freePair();
  }

  /** Lays the tiles of a lone stack beside each other. */
  split(): void {
    for (const [at, tile] of this.tiles.entries()) Object.assign(tile, { column: 2 * at, row: 0, layer: 0 });
  }

  /** Two tiles swap their faces, and two free ones are alike. */
  private freePair(): void {
    const [kept, given] = shuffle(this.free, this.random);
    const partner = pick(
      this.tiles.filter((tile) => tile !== kept && tile.face === kept.face),
      this.random,
    );
    [given.face, partner.face] = [partner.face, given.face];
  }
}

/** One number for each place on the table. */
const spot = (column: number, row: number, layer: number): number => (layer * 100 + row) * 100 + column;
