import type { Random } from '../../../record/random';
import { winningPoints } from '../winningPoints';

export const columns = 8;
export const rows = 5;
const pointsPerGem = 2;
const kinds = 5;
const ways = [
  [1, 0],
  [0, 1],
] as const;

export interface Gem {
  kind: number;
  /** It lies in a row of three, and goes with the next that are cleared, wherever it lies by then. */
  isMarked: boolean;
}

/** Rows count from the bottom. */
export interface Cell {
  column: number;
  row: number;
}

/** Which way a finger has swiped; undefined when it has hardly moved. */
export function swipe(x: number, y: number): Cell | undefined {
  if (Math.max(Math.abs(x), Math.abs(y)) <= 30) return undefined;
  return Math.abs(x) >= Math.abs(y) ? { column: Math.sign(x), row: 0 } : { column: 0, row: -Math.sign(y) };
}

/** The gems of one play. Three or more of a kind in a line are cleared, and others fall into their places. */
export class GemBoard {
  points = 0;
  /** From left to right, each from the bottom up. */
  private columns: Gem[][] = [];

  constructor(private readonly random: Random) {
    this.deal();
  }

  get gems(): Gem[] {
    return this.columns.flat();
  }

  get isWon(): boolean {
    return this.points === winningPoints;
  }

  /** Nothing waits to be cleared. */
  get isSettled(): boolean {
    return !this.gems.some(({ isMarked }) => isMarked);
  }

  get hasRun(): boolean {
    return this.runs().length > 0;
  }

  at({ column, row }: Cell): Gem | undefined {
    return this.columns[column]?.[row];
  }

  placeOf(gem: Gem): Cell {
    const column = this.columns.findIndex((gems) => gems.includes(gem));
    return { column, row: this.columns[column].indexOf(gem) };
  }

  /** New gems everywhere, none of them in a line yet. */
  deal(): void {
    this.columns = Array.from({ length: columns }, () => []);
    for (const column of this.columns) {
      while (column.length < rows) {
        const gem = this.draw();
        column.push(gem);
        while (this.hasRun) gem.kind = (gem.kind + 1) % kinds;
      }
    }
  }

  swap(one: Gem, other: Gem): void {
    const [from, to] = [this.placeOf(one), this.placeOf(other)];
    this.columns[from.column][from.row] = other;
    this.columns[to.column][to.row] = one;
  }

  /** Marks all lines. False when nothing is to be cleared. */
  mark(): boolean {
    for (const gem of this.runs().flat()) gem.isMarked = true;
    return !this.isSettled;
  }

  /** Takes the marked gems away for points and closes the gaps from above. */
  clear(): void {
    const { length } = this.gems.filter(({ isMarked }) => isMarked);
    this.points = Math.min(winningPoints, this.points + pointsPerGem * length);
    this.columns = this.columns.map((gems) => {
      const left = gems.filter(({ isMarked }) => !isMarked);
      return [...left, ...Array.from({ length: rows - left.length }, () => this.draw())];
    });
  }

  /** All threes of a kind that lie in a line; longer lines hold several. */
  private runs(): Gem[][] {
    const runs: Gem[][] = [];
    for (const [column, gems] of this.columns.entries()) {
      for (const [row, gem] of gems.entries()) {
        for (const [across, up] of ways) {
          const second = this.columns[column + across]?.[row + up];
          const third = this.columns[column + 2 * across]?.[row + 2 * up];
          if (second?.kind === gem.kind && third?.kind === gem.kind) runs.push([gem, second, third]);
        }
      }
    }
    return runs;
  }

  /** The first and the last kind come half as often as the others. */
  private draw(): Gem {
    return { kind: Math.round((kinds - 1) * this.random()), isMarked: false };
  }
}
