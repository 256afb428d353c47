import type { Random } from '../../../record/random';
import { type Cell, type LaidWord, type LetterGrid, layWords } from './layWords';

const rows = 7;
const wordsToFind = 10;

/** Ten different words of the record's list, in the order in which they are drawn. */
export function chooseWords(list: string, random: Random): string[] {
  const words = list.toUpperCase().match(/[^\s,;]+/g) ?? [];
  if (new Set(words).size < wordsToFind) throw new Error(`The word search needs ${wordsToFind} words: ${list}`);
  const chosen = new Set<string>();
  // Rounded: the first and the last word of the list come half as often as the others.
  while (chosen.size < wordsToFind) chosen.add(words[Math.round(random() * (words.length - 1))]);
  return [...chosen];
}

/** One play: what is hidden, what is found, and the letters under the player's finger. */
export class WordSearch {
  readonly grid: LetterGrid;
  readonly found = new Set<string>();
  /** The letters taken in this stroke. */
  path: Cell[] = [];
  /** The letter under the finger. */
  private last?: Cell;

  constructor(
    readonly words: readonly string[],
    columns: number,
    random: Random,
  ) {
    const grid = layWords(words, { columns, rows }, random);
    if (!grid) throw new Error(`No grid of ${columns} columns holds ${words}`);
    this.grid = grid;
  }

  get isSolved(): boolean {
    return this.found.size === this.words.length;
  }

  /** The longest word that is still hidden. */
  get hinted(): LaidWord | undefined {
    return this.grid.words.find(({ word }) => !this.found.has(word));
  }

  /** The finger comes to a letter: it is taken, or a jump breaks the stroke. */
  enter(cell: Cell): void {
    const { last } = this;
    if (last && last.row === cell.row && last.column === cell.column) return;
    this.last = cell;
    const isJump = last && Math.max(Math.abs(last.row - cell.row), Math.abs(last.column - cell.column)) > 1;
    this.path = isJump ? [] : [...this.path, cell];
  }

  /** The finger is lifted. Gives the word that it has found. */
  release(): string | undefined {
    const spelled = this.path.map(({ row, column }) => this.grid.letters[row][column]).join('');
    this.path = [];
    this.last = undefined;
    if (!this.words.includes(spelled) || this.found.has(spelled)) return undefined;
    this.found.add(spelled);
    return spelled;
  }
}
