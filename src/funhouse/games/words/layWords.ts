import { pick, type Random, shuffle } from '../../../record/random';

export interface Cell {
  row: number;
  column: number;
}

/** A word in the grid: where it begins, and one step along it. */
export interface LaidWord {
  word: string;
  start: Cell;
  step: Cell;
}

export interface LetterGrid {
  /** Row by row. */
  letters: string[][];
  /** Longest first. */
  words: LaidWord[];
}

interface Size {
  columns: number;
  rows: number;
}

/** A straight line through the whole grid. It takes one word, forwards or backwards. */
interface Line {
  start: Cell;
  step: Cell;
  length: number;
}

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** Right, down, and the two that fall and rise. */
const directions: readonly Cell[] = [
  { row: 0, column: 1 },
  { row: 1, column: 0 },
  { row: 1, column: 1 },
  { row: -1, column: 1 },
];

/** So many words are laid, also again after a dead end, before the search begins anew with other lines. */
const patience = 60;
const attempts = 200;

/** Hides words in a grid of letters: each on a line of its own, crossing others only where the letters agree. */
export function layWords(words: readonly string[], size: Size, random: Random): LetterGrid | undefined {
  const longestFirst = [...words].sort((a, b) => b.length - a.length);
  for (let attempt = 0; attempt < attempts; attempt += 1) {
    const laid = new WordLayer(longestFirst, size, random).lay();
    if (!laid) continue;
    const written = write(laid, size);
    return { words: laid, letters: written.map((row) => row.map((letter) => letter || pick([...alphabet], random))) };
  }
  return undefined;
}

/** Lays one word after the other, and takes back the last one when the next finds no place. */
class WordLayer {
  private readonly lines: readonly Line[];
  private left = patience;

  constructor(
    private readonly words: readonly string[],
    private readonly size: Size,
    private readonly random: Random,
  ) {
    this.lines = linesOf(size);
  }

  lay(laid: readonly LaidWord[] = [], free = this.lines): LaidWord[] | undefined {
    const word = this.words[laid.length];
    if (word === undefined) return [...laid];
    const written = write(laid, this.size);
    const places = free.flatMap((line) => placesOn(line, word).map((place) => ({ line, place })));
    for (const { line, place } of shuffle(places, this.random)) {
      if (!fits(place, written)) continue;
      if (this.left-- <= 0) return undefined;
      const others = free.filter((other) => other !== line);
      const all = this.lay([...laid, place], others);
      if (all) return all;
    }
    return undefined;
  }
}

export const cellAt = ({ start, step }: Pick<LaidWord, 'start' | 'step'>, letter: number): Cell => ({
  row: start.row + letter * step.row,
  column: start.column + letter * step.column,
});

/** Every line of at least two cells, in one reading direction. */
function linesOf({ columns, rows }: Size): Line[] {
  const isInside = ({ row, column }: Cell) => row >= 0 && row < rows && column >= 0 && column < columns;
  const lines: Line[] = [];
  for (const step of directions) {
    for (let row = 0; row < rows; row += 1) {
      for (let column = 0; column < columns; column += 1) {
        const start = { row, column };
        if (isInside(cellAt({ start, step }, -1))) continue; // the line began earlier
        let length = 1;
        while (isInside(cellAt({ start, step }, length))) length += 1;
        if (length > 1) lines.push({ start, step, length });
      }
    }
  }
  return lines;
}

/** Everywhere on a line that a word has room, in both directions. */
function placesOn(line: Line, word: string): LaidWord[] {
  const places: LaidWord[] = [];
  const back = { row: -line.step.row, column: -line.step.column };
  for (let from = 0; from + word.length <= line.length; from += 1) {
    places.push({ word, start: cellAt(line, from), step: line.step });
    places.push({ word, start: cellAt(line, line.length - 1 - from), step: back });
  }
  return places;
}

function fits(place: LaidWord, written: readonly string[][]): boolean {
  return [...place.word].every((letter, at) => {
    const { row, column } = cellAt(place, at);
    return written[row][column] === '' || written[row][column] === letter;
  });
}

/** The letters of the words alone. */
function write(laid: readonly LaidWord[], { columns, rows }: Size): string[][] {
  const grid = Array.from({ length: rows }, () => Array.from({ length: columns }, () => ''));
  for (const place of laid) {
    for (const [at, letter] of [...place.word].entries()) {
      const { row, column } = cellAt(place, at);
      grid[row][column] = letter;
    }
  }
  return grid;
}
