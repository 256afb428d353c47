import { Label } from '../../../engine/Label';
import { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { row } from '../../../record';
import { Color } from '../../../ui/enums';
import { HintButton } from '../HintButton';
import { MiniGame } from '../MiniGame';
import { LetterBoard } from './LetterBoard';
import { chooseWords, WordSearch } from './WordSearch';

const hints = 2;
/** A hint is followed by a while without one. */
const hintRest = 5000;

/** The words stand in a column of the page, above the buttons or, on a wide screen, beside them. */
const list = {
  narrow: { top: 25, step: 30, size: 28 },
  wide: { top: 38, step: 55, size: 32 },
} as const;
/** The page is stretched on screens that are wider than it; the middle of its column lies so far left of its own. */
const page = { width: 1280, column: 403 };

/** Word search: the player draws a line through the letters of ten hidden words. */
export class FindWords extends MiniGame {
  readonly search: WordSearch;
  readonly board: LetterBoard;
  private readonly words = new Map<string, Label>();
  private readonly mark: Picture;
  private readonly btn_hint: HintButton;

  constructor(game: Game, id: number) {
    const { columns, words } = row(game.config.global.fun_house_games, id).mode1!.levels[0];
    const search = new WordSearch(chooseWords(words, Math.random), columns, Math.random);
    const { game_height: height, game_width: width } = game;
    const column = width / 2 - page.column * Math.max(1, width / page.width);
    const isWide = width >= page.width;
    const buttons = isWide ? 92 : column;
    super(game, id, { x: buttons, y: height - 266 }, buttons);
    this.search = search;
    const { top, step, size } = isWide ? list.wide : list.narrow;
    for (const [at, word] of search.words.entries()) {
      const place = { x: column, y: top + step * at, anchor: { x: 0.5, y: 0 }, parent: this };
      this.words.set(word, new Label(word, { ...place, size, fill: Color.ORVIA_BROWN }));
    }
    this.btn_hint = new HintButton(game, hints, { x: buttons, y: height - 166, parent: this, onPress: () => this.hint() });
    this.board = new LetterBoard(game, search, { x: centred(game, 258, 0).x, y: 110, parent: this });
    this.mark = new Picture('crossword_mark', { anchor: 0.5, visible: false, parent: this.board });
    this.board.onWord.add(this.findWord, this);
  }

  private findWord(word: string): void {
    const { game, mark, search, words } = this;
    this.markScored();
    game.sounds.play('item_found_audio');
    game.clock.tween<Label>(words.get(word)!, { alpha: 0.2 }, 300);
    mark.visible = false;
    if (search.isSolved) this.win(800);
  }

  private hint(): void {
    const { board, btn_hint, game, mark, search } = this;
    if (!search.hinted) return;
    game.sounds.play('hint_click_sound');
    mark.position.copyFrom(board.placeOf(search.hinted.start));
    mark.visible = true;
    btn_hint.use();
    btn_hint.rest(true);
    if (btn_hint.hasHints) this.after(hintRest, () => btn_hint.rest(false));
  }
}
