import type { Container } from 'pixi.js';
import { Group } from '../engine/Group';
import { topModal } from '../engine/input/modals';
import type { Game } from '../Game';
import { Challenges } from './Challenges';
import type { Facts, Win } from './countFacts';
import { showWin } from './showWin';

/** What the player has done can be seen before its reward covers it. */
const delay = 400;

type OnShown = (hasWon: boolean) => void;

/** Hears what the player does, and shows her what it has won. */
export class ChallengeManager extends Challenges {
  /** Is there while wins are shown; it goes with the screen. */
  private show?: Group;
  /** Where the deed was done: a shop, a game. */
  private place?: Container;
  /** So many earlier wins wait for a better moment: a scene's for its end. */
  private earlier = 0;
  /** What goes on when all is shown. */
  private waiting: OnShown[] = [];

  constructor(protected override readonly game: Game) {
    super(game);
  }

  /** Something that was won is still to be shown. */
  get hasWins(): boolean {
    return this.wins.length > 0;
  }

  /** Counts what was just done, shows what it has won, and goes on with `onEnd`, which hears whether that was anything. */
  did(facts: Facts, onEnd?: OnShown): void {
    const earlier = this.wins.length;
    this.count(facts);
    this.showFrom(earlier, onEnd);
  }

  /** The same for all that was won and not shown yet. */
  showWins(onEnd?: OnShown): void {
    this.count({}); // her first challenges may be due
    this.showFrom(0, onEnd);
  }

  override passTime(seconds: number): void {
    const { config, screen } = this.game;
    const before = config.daily_challenges;
    super.passTime(seconds);
    if (config.daily_challenges !== before) screen?.getComponent('gui_top')?.refresh?.();
  }

  private showFrom(earlier: number, onEnd?: OnShown): void {
    const isShowing = this.show && !this.show.destroyed;
    this.earlier = isShowing ? Math.min(earlier, this.earlier) : earlier;
    if (!isShowing) this.waiting = [];
    if (onEnd) this.waiting.push(onEnd);
    if (isShowing) return;
    this.show = new Group({ parent: this.game.hud });
    this.place = topModal();
    this.showNext(false);
  }

  /** A win whose screen ends before it is shown waits for the end of a scene, or for her valley. */
  private showNext(hasWon: boolean): void {
    const { earlier, game, place, show, waiting, wins } = this;
    const present = () => this.present(wins.splice(earlier, 1)[0]!);
    if (wins.length > earlier) game.clock.after(delay, () => game.attention.ask(present, { place }));
    else {
      show?.destroy();
      for (const goOn of waiting.splice(0)) goOn(hasWon);
    }
  }

  private present(win: Win): void {
    const { game } = this;
    showWin(game, win, () => {
      game.purse.changed.dispatch(win.reward);
      this.showNext(true);
    });
  }
}
