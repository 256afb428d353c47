import { row } from '../record';
import { HintArrow } from '../valley/guidance/HintArrow';
import { showHint } from '../valley/guidance/hintCards';
import { ranchHint } from '../valley/guidance/hints';
import { doors } from './ranchBar';
import { remindOfStory, storyPart } from './story';
import type { Visit } from './Visit';

/** So long a player rests before she is shown what she could do. */
const patience = 3000;

/** Points at whoever waits for the player, and back to the valley when nobody does. */
export class Guide {
  private readonly arrow: HintArrow;
  private rest = 0;
  /** One hint for each rest. */
  private hasHinted = false;

  constructor(private readonly ranch: Visit) {
    const { game } = ranch;
    this.arrow = new HintArrow(game);
    game.input.onDown.add(this.wake, this);
  }

  update(milliseconds: number): void {
    const { game } = this.ranch;
    const isExplaining = Boolean(game.screen?.getComponent('walkthrough')?.shownStep);
    if (game.popUps.isOpen || game.input.isLocked || isExplaining) {
      this.wake();
      return;
    }
    this.rest += milliseconds;
    if (this.rest < patience || this.hasHinted) return;
    this.hasHinted = true;
    this.hint();
  }

  private hint(): void {
    const { bar, game } = this.ranch;
    if (remindOfStory(this.ranch)) return;
    const hint = storyPart(game) === 'meal' ? { horse: 1, hasGift: false } : ranchHint(game.config);
    if (hint === 'valley') {
      const door = bar.button(doors.valley);
      if (door) this.arrow.pointAt(door.getGlobalPosition(), 'right');
    } else if ('hasGift' in hint) this.pointAtHorse(hint.horse);
    else if ('slot' in hint && hint.slot) this.pointAtHorse(hint.slot);
    else if ('card' in hint) showHint(game, hint);
  }

  private pointAtHorse(place: number): void {
    const { game, yard } = this.ranch;
    const view = yard.viewOf(row(game.config.global.horses, place));
    if (view) this.arrow.pointAt((view.gift ?? view).getGlobalPosition(), 'right');
  }

  private wake(): void {
    this.rest = 0;
    this.hasHinted = false;
    this.arrow.hide();
  }
}
