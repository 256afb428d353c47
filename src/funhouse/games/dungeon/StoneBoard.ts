import type { Random } from '../../../record/random';
import { winningPoints } from '../winningPoints';

export const columns = 8;
export const rows = 5;
const kinds = 5;
const shortestPath = 3;

export interface Cell {
  column: number;
  row: number;
}

const isSame = (one: Cell, other: Cell | undefined): boolean => one.column === other?.column && one.row === other.row;

/** The stones of one play, and the path that the player draws over stones of one kind. */
export class StoneBoard {
  points = 0;
  path: readonly Cell[] = [];
  /** From 1 on, column by column, each from the top down. */
  private stones: number[][] = [];

  constructor(private readonly random: Random) {
    this.deal();
  }

  get isWon(): boolean {
    return this.points === winningPoints;
  }

  /** None beside the board. */
  kindAt({ column, row }: Cell): number | undefined {
    return this.stones[column]?.[row];
  }

  isInPath(cell: Cell): boolean {
    return this.path.some((other) => isSame(cell, other));
  }

  deal(): void {
    this.path = [];
    this.stones = Array.from({ length: columns }, () => Array.from({ length: rows }, () => this.draw()));
  }

  /** The finger is on a stone: it begins a path, joins it, or takes the last step back. Says whether the path has changed. */
  enter(cell: Cell): 'longer' | 'shorter' | undefined {
    const { path } = this;
    const last = path.at(-1);
    const kind = this.kindAt(cell);
    if (!kind || isSame(cell, last)) return undefined;
    const isNeighbour = !last || (Math.abs(cell.column - last.column) <= 1 && Math.abs(cell.row - last.row) <= 1);
    if (!isNeighbour) return undefined;
    if (isSame(cell, path.at(-2))) {
      this.path = path.slice(0, -1);
      return 'shorter';
    }
    if (last && (this.isInPath(cell) || kind !== this.kindAt(last))) return undefined;
    this.path = [...path, cell];
    return 'longer';
  }

  /** A path that is long enough brings points for every step and new stones; these are their places. */
  release(): readonly Cell[] {
    const { path } = this;
    this.path = [];
    if (path.length < shortestPath) return [];
    this.points = Math.min(winningPoints, this.points + 2 * (path.length - 1));
    for (const { column, row } of path) this.stones[column][row] = this.draw();
    return path;
  }

  private draw(): number {
    return 1 + Math.floor(kinds * this.random());
  }
}
