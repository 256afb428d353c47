import { row } from '../record';
import { HintArrow } from '../valley/guidance/HintArrow';
import { showHint } from '../valley/guidance/hintCards';
import { ranchHint } from '../valley/guidance/hints';
import type { Ranch } from './Ranch';
import { doors } from './ranchBar';
import { storyPart } from './story';

/** So long a player rests before she is shown what she could do. */
const patience = 3000;

/** Points at whoever waits for the player, and back to the valley when nobody does. */
export class Guide {
  private readonly arrow: HintArrow;
  private rest = 0;
  /** One hint for each rest. */
  private hasHinted = false;

  constructor(private readonly ranch: Ranch) {
    const { game } = ranch;
    this.arrow = new HintArrow(game);
    game.input.onDown.add(this.wake, this);
  }

  update(milliseconds: number): void {
    const { game } = this.ranch;
    const isExplaining = Boolean(this.ranch.getComponent('walkthrough')?.shownStep);
    if (game.popUps.isOpen || game.input.isLocked || isExplaining || storyPart(game) !== 'over') {
      this.wake();
      return;
    }
    this.rest += milliseconds;
    if (this.rest < patience || this.hasHinted) return;
    this.hasHinted = true;
    this.hint();
  }

  private hint(): void {
    const { bar, game, yard } = this.ranch;
    const { global } = game.config;
    const hint = ranchHint(game.config);
    if (hint === 'valley') {
      const door = bar.button(doors.valley);
      if (door) this.arrow.pointAt(door, 'right');
    } else if ('horse' in hint && 'hasGift' in hint) {
      const view = yard.viewOf(row(global.horses, Number(hint.horse)));
      if (view) this.arrow.pointAt(view.gift ?? view, 'right');
    } else if ('card' in hint) showHint(game, hint);
  }

  private wake(): void {
    this.rest = 0;
    this.hasHinted = false;
    this.arrow.hide();
  }
}
