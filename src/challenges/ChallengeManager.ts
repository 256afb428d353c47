import { Group } from '../engine/Group';
import type { Game } from '../Game';
import { Challenges } from './Challenges';
import type { Facts } from './countFacts';
import { showWin } from './showWin';

/** What the player has done can be seen before its reward covers it. */
const delay = 400;

/** Hears what the player does, and shows her what it has won. */
export class ChallengeManager extends Challenges {
  /** Is there while wins are shown; it goes with the screen. */
  private show?: Group;
  /** What goes on when all is shown. */
  private waiting: (() => void)[] = [];

  constructor(protected override readonly game: Game) {
    super(game);
  }

  /** Counts what was just done, shows what it has won, and goes on with `onEnd`. */
  did(facts: Facts, onEnd?: () => void): void {
    this.count(facts);
    const isShowing = this.show && !this.show.destroyed;
    if (!isShowing) this.waiting = [];
    if (onEnd) this.waiting.push(onEnd);
    if (isShowing) return;
    this.show = new Group({ parent: this.game.hud });
    this.showNext();
  }

  override passTime(seconds: number): void {
    const { config, screen } = this.game;
    const before = config.daily_challenges;
    super.passTime(seconds);
    if (config.daily_challenges !== before) screen?.getComponent('gui_top')?.refresh?.();
  }

  private showNext(): void {
    const { game, show } = this;
    const win = this.wins.shift();
    if (win) game.clock.after(delay, () => showWin(game, win, () => this.showNext()));
    else {
      show?.destroy();
      for (const goOn of this.waiting.splice(0)) goOn();
    }
  }
}
