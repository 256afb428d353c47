/*
 * Joins a table that knows the rules with a board that shows the tiles. A tap goes from the board
 * to the table, and the table's answer decides whether a pair is taken off the board. Whenever
 * tiles or faces change, the matches are counted again, which sets the text and the reshuffle
 * button. The table changes first and the board follows, so the two must be kept in step.
 */
import type { Running } from '../../../engine/Clock';
import { pressable } from '../../../engine/input/Pressable';
import type { Label } from '../../../engine/Label';
import type { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { row } from '../../../record';
import { addButton } from '../../../ui/addButton';
import { HintButton } from '../HintButton';
import { MiniGame } from '../MiniGame';
import { chooseLayout, type LayoutText } from './layouts';
import { MahjongTable, type Pair, type Tile } from './MahjongTable';
import { showMatch } from './showMatch';
import { TileBoard } from './TileBoard';

/** When the last pair has come together, the reward follows. */
const pairFlight = 600;
/** The tiles of a hint are lit for so long, and then plain as long. */
const blink = 500;

/** Mahjong solitaire: the player takes away pairs of free tiles until the table is empty. */
export class Mahjong extends MiniGame {
  readonly table: MahjongTable;
  readonly board: TileBoard;
  private readonly count: Label;
  private readonly btn_reshuffle: Picture;
  private readonly btn_hint: HintButton;
  /** The tiles of a hint that the player hasn't tapped yet: they blink. */
  private readonly hinted = new Set<Tile>();
  /**
   * One flag for all hinted tiles, so that they blink together.
   */
  private isBlinkLit = false;
  private blinking?: Running;

  constructor(game: Game, id: number) {
    const { config, cache, game_height: height } = game;
    const { level_completed: won = 0 } = row(config.global.fun_house_games, id);
    const layout = chooseLayout(cache.table<LayoutText[]>('mahjong_levels'), won, Math.random);
    super(game, id);
    this.table = new MahjongTable(layout.places, Math.random);
    this.count = this.addScore('', { x: game.game_width / 2 - 468 * this.background.scale.x, y: 47, anchor: { x: 0, y: 0.5 } });
    const right = centred(game, 933, 0).x;
    const reshuffle = () => this.reshuffle();
    this.btn_reshuffle = addButton(game, 'mahjongg_btn_reshuffle', { x: right, y: height - 67, parent: this, onPress: reshuffle });
    this.btn_hint = new HintButton(game, 3, { x: right, y: height - 168, parent: this, onPress: () => this.hint() });
    // The board must hand back these same objects: the table looks a tapped tile up by identity.
    this.board = new TileBoard(game, layout, this.table.tiles, (tile) => this.tap(tile));
    this.addChild(this.board);
    this.countMatches();
  }

  private tap(tile: Tile): void {
    const { game, hinted, table } = this;
    game.sounds.play('tile_click_sound');
    // Tapping a hinted tile keeps the rest of the hint alive; tapping another one ends it.
    if (!hinted.delete(tile)) hinted.clear();
    // Read before the tap, because table.tap clears it when it answers 'matched'.
    const { selected } = table;
    if (table.tap(tile) === 'matched') this.match([selected!, tile]);
    this.show();
  }

  private match(pair: Pair): void {
    const { board, game, hinted, table } = this;
    this.markScored();
    hinted.clear();
    board.remove(pair);
    showMatch(game, this, pair);
    if (table.tiles.length === 0) this.win(pairFlight);
    this.countMatches();
    if (!table.isLoneStack) return;
    // The tiles go to columns 0, 2, 4 and so on. None has a neighbour at its side, so all are
    // free, and the matches must be counted again.
    table.split();
    board.spread(table.tiles);
    this.countMatches();
  }

  private reshuffle(): void {
    // Only the faces change hands; the tiles keep their places.
    this.table.reshuffle();
    this.board.turn();
    this.countMatches();
  }

  private hint(): void {
    const { btn_hint, game, hinted, table } = this;
    if (!btn_hint.hasHints) return;
    game.sounds.play('hint_click_sound');
    // With a tile still selected, the first tap on the hinted pair would be compared with that
    // tile instead of beginning the pair.
    table.selected = undefined;
    const [pair] = table.matches;
    if (pair) {
      btn_hint.use();
      for (const tile of pair) hinted.add(tile);
      this.isBlinkLit = true;
      // Two timers would both flip the one flag and spoil the rhythm.
      this.blinking?.stop();
      this.blinking = this.every(blink, () => {
        this.isBlinkLit = !this.isBlinkLit;
        this.show();
      });
    } else {
      // An earlier swing may have been cut short halfway. The button now swings by 20 degrees and
      // back, and no hint is used up.
      this.btn_reshuffle.rotation = 0;
      game.clock.tween(this.btn_reshuffle, { rotation: Math.PI / 9 }, 300, { yoyo: true, repeat: 1 });
    }
    this.show();
  }

  /** Shuffling is for who finds no pair, and then it calls. */
  private countMatches(): void {
    const { length } = this.table.matches;
    // An empty table has no matches either, but it is won and not stuck.
    const isStuck = length === 0 && this.table.tiles.length > 0;
    this.count.text = length === 1 ? '1 possible match' : `${length} possible matches`;
    pressable(this.btn_reshuffle).enabled = isStuck;
    this.btn_reshuffle.alpha = isStuck ? 1 : 0.5;
    if (isStuck) this.game.sounds.play('locked_audio');
  }

  private show(): void {
    const { board, btn_hint, hinted, table } = this;
    board.show((tile) => tile === table.selected || (this.isBlinkLit && hinted.has(tile)));
    // The button also rests while a hint still waits for its taps.
    btn_hint.rest(hinted.size > 0 || !btn_hint.hasHints);
  }
}
