/*
 * Shows the grid of a word search and turns the finger's way across it into strokes. Each touch
 * near a letter is passed to the search, which owns the path; the board then redraws from that
 * path and keeps no copy of its own. When the finger lifts, the search judges the stroke, and a
 * found word gets a lasting line and is told to the listeners of onWord.
 */
import { Graphics, type PointData, Rectangle } from 'pixi.js';
import { circularOverlap } from '../../../engine/distanceHelpers';
import { Group, type Placement } from '../../../engine/Group';
import { Label } from '../../../engine/Label';
import { Signal } from '../../../engine/Signal';
import type { Game } from '../../../Game';
import { Color } from '../../../ui/enums';
import { followFinger } from '../followFinger';
import type { Cell } from './layWords';
import type { WordSearch } from './WordSearch';

/** From the middle of one letter to the next. */
const pitch = 67;
/** How near a finger must come to a letter's middle: so near that it can pass between two on its way to a third. */
const reach = 28;

const pencils = ['#c1283f', '#2f7fb8', '#4c8f2f', '#b0651d', '#7a3f8f'];

/** The letters, and the player's pencil on them. */
export class LetterBoard extends Group {
  readonly onWord = new Signal<[word: string]>();
  private readonly letters: Label[][];
  /**
   * Both drawings join the board before the constructor's body adds the letters, so the lines lie
   * beneath them. This one is not cleared, and gathers the line of each found word.
   */
  private readonly found = new Graphics({ parent: this });
  private readonly line = new Graphics({ parent: this });

  constructor(
    private readonly game: Game,
    private readonly search: WordSearch,
    placement: Placement,
  ) {
    super(placement);
    this.letters = search.grid.letters.map((line, row) =>
      line.map((letter, column) => {
        const place = this.placeOf({ row, column });
        return new Label(letter, { ...place, size: 58, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this });
      }),
    );
    const [{ length: columns }] = this.letters;
    // Reaches one pitch beyond the middles of the outer letters. With 11 columns it runs from -67
    // to 737, the last middle being at 670.
    const area = new Rectangle(-pitch, -pitch, pitch * (columns + 1), pitch * (this.letters.length + 1));
    followFinger(game, this, area, { onTouch: (at) => this.touch(at), onEnd: () => this.end() });
  }

  placeOf({ row, column }: Cell): { x: number; y: number } {
    return { x: pitch * column, y: pitch * row };
  }

  private end(): void {
    // Taken before the release, which gives the search a new, empty path.
    const { path } = this.search;
    const word = this.search.release();
    if (word) {
      this.mark(path);
      this.onWord.dispatch(word);
    }
    this.draw();
  }

  private touch({ x, y }: PointData): void {
    // The nearest cell, which at the rim of the area may lie outside the grid, such as row -1;
    // letterAt then gives undefined.
    const cell = { row: Math.round(y / pitch), column: Math.round(x / pitch) };
    const middle = this.placeOf(cell);
    // A slanting stroke passes the two letters beside it at about 47, well outside the reach of
    // 28, so they are not taken. A touch that is refused leaves the path as it was.
    if (!this.letterAt(cell) || !circularOverlap(middle.x, middle.y, x, y, reach)) return;
    this.search.enter(cell);
    this.draw();
  }

  private letterAt({ row, column }: Cell): Label | undefined {
    return this.letters[row]?.[column];
  }

  /** The letters under the line, and the line. */
  private draw(): void {
    const { path } = this.search;
    // All are restored first, because a jump empties the path and its letters must not stay faint.
    for (const letter of this.letters.flat()) letter.alpha = 1;
    for (const cell of path) this.letterAt(cell)!.alpha = 0.3;
    this.drawLine(this.line.clear(), path, pencils[this.search.found.size % pencils.length]);
  }

  /** A found word keeps its line, and its letters hop for joy. */
  private mark(path: readonly Cell[]): void {
    // The release has already counted this word, hence the 1 less: a stroke drawn with two words
    // found used colour 2, and its lasting line, with three found, uses 2 again.
    this.drawLine(this.found, path, pencils[(this.search.found.size - 1) % pencils.length]);
    for (const [at, cell] of path.entries()) {
      const letter = this.letterAt(cell)!;
      this.game.clock.tween<Label>(letter, { scale: { x: 1.3, y: 1.3 } }, 120, { delay: 40 * at, yoyo: true, repeat: 1 });
    }
  }

  private drawLine(line: Graphics, path: readonly Cell[], color: string): void {
    const [first, ...others] = path.map((cell) => this.placeOf(cell));
    // After a jump or a release the path is empty, and there is nothing to stroke.
    if (!first) return;
    line.moveTo(first.x, first.y);
    for (const { x, y } of others) line.lineTo(x, y);
    line.stroke({ width: 7, color, cap: 'round', join: 'round' });
  }
}
