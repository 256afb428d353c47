/*
 * Shows the cards of a table and turns taps into tries. A tap asks the table first and turns the
 * picture only if the table agrees; the second card of a try starts the judging after a short
 * look. A pair scores and may win the game, while a miss turns both pictures back before the table
 * takes new cards.
 */
import { pressable } from '../../../engine/input/Pressable';
import type { Label } from '../../../engine/Label';
import { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { playOnce } from '../../../ui/playOnce';
import { MiniGame } from '../MiniGame';
import { CardTable } from './CardTable';

const rows = 3;
/** A card turns over in this time, and until then no other does. */
const turnTime = 200;
/** The player sees both cards before they are judged. */
const lookTime = 500;
const pause = 800;

/** Memory: the player turns up two cards at a time and looks for pairs. */
export class Memory extends MiniGame {
  readonly table = new CardTable(Math.random);
  readonly cards: readonly Picture[];
  private readonly score: Label;
  /**
   * Set by a tap for the length of one turn, even when the table then refuses the card.
   */
  private isTurning = false;

  constructor(game: Game, id: number) {
    super(game, id);
    this.score = this.addScore('0');
    this.cards = this.table.faces.map((_, card) => {
      // Cards fill one column after the other: card 7 lies in column 2 and row 1, so its y is 174
      // + 142 = 316.
      const { x } = centred(game, 269 + 162 * Math.floor(card / rows), 0);
      const picture = new Picture('memory_back', { x, y: 174 + 142 * (card % rows), anchor: 0.5, scale: 0, parent: this });
      game.clock.tween<Picture>(picture, { scale: { x: 1, y: 1 } }, 250, { delay: 30 * card, ease: 'Back.Out' });
      pressable(picture).onDown.add(() => this.tap(card));
      return picture;
    });
  }

  private tap(card: number): void {
    const { game, table } = this;
    if (this.isTurning || table.found.has(card)) return;
    game.sounds.play('tile_click_sound');
    this.isTurning = true;
    this.after(turnTime, () => {
      this.isTurning = false;
    });
    if (!table.turn(card)) return;
    this.turn(card, `memory_tile${table.faces[card]}`);
    // Counted from the tap: the second card needs 200 of the 500 milliseconds to turn over, which
    // leaves 300 to see both.
    if (table.tried.length === 2) this.after(lookTime, () => this.judge());
  }

  private judge(): void {
    const { cards, game, score, table } = this;
    // Taken before judging, since a pair makes the table put an empty list in its place.
    const { tried } = table;
    if (!table.judge()) {
      game.sounds.play('match_getaway_sound');
      for (const card of tried) this.turn(card, 'memory_back');
      // Until the cards are back the table still holds two tried ones, and so refuses any other.
      this.after(turnTime, () => table.turnBack());
      return;
    }
    this.markScored();
    score.text = table.points;
    game.sounds.play('match_sound');
    for (const card of tried) {
      playOnce('matching_animation', this, cards[card], 30);
      game.clock.tween<Picture>(cards[card], { scale: { x: 1.08, y: 1.08 } }, 120, { yoyo: true, repeat: 1 });
    }
    if (table.isWon) this.win(pause);
  }

  /** Turns a card over to this side. */
  private turn(card: number, side: string): void {
    const { clock } = this.game;
    const picture = this.cards[card];
    // The side changes while the picture has no width, so the swap itself isn't seen. Both halves
    // take 100 milliseconds, together one turnTime.
    const rise = () => {
      picture.show(side);
      clock.tween<Picture>(picture, { scale: { x: 1 } }, turnTime / 2, { ease: 'Quadratic.Out' });
    };
    clock.tween<Picture>(picture, { scale: { x: 0 } }, turnTime / 2, { ease: 'Quadratic.In', onEnd: rise });
  }
}
