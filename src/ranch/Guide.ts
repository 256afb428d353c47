/*
 * Decides what to point at once the player has rested. The Prompter calls `hint` after the
 * patience has run out; a reminder of the story goes first, then the ranch's own hint, which is
 * either a place to point at or a card to show.
 */
import { showHint } from '../hints/hintCards';
import { type Hint, ranchHint } from '../hints/hints';
import { Prompter, peace } from '../hints/Prompter';
import { row } from '../record';
import { doors } from './ranchBar';
import { remindOfStory, storyPart } from './story';
import type { Visit } from './Visit';

/** So long a player rests before she is shown what she could do. */
const patience = 3000;

/** Points at whoever waits for the player, and back to the valley when nobody does. */
export class Guide {
  private readonly prompter: Prompter;
  /**
   * In the time of the game's clock. At 0 the first card is welcome at once.
   */
  private peaceUntil = 0;

  constructor(private readonly ranch: Visit) {
    this.prompter = new Prompter(ranch.game, patience, () => this.hint());
  }

  update(): void {
    this.prompter.update();
  }

  private hint(): void {
    const { bar, game, yard } = this.ranch;
    if (remindOfStory(this.ranch)) return;
    const { time } = game.clock;
    // Only cards have to wait for the peace to end; hints that merely point are welcome at any
    // time.
    const isWelcome = (hint: Hint) => time >= this.peaceUntil || !('card' in hint);
    // During the story's meal the hint is fixed to the first horse, whatever else may be waiting.
    const hint = storyPart(game) === 'meal' ? { horse: 1, hasGift: false } : ranchHint(game.config, Math.random, isWelcome);
    // This case has to come first: 'valley' is a plain string, and `in` throws on a string. A
    // building with a gift is preferred to the door to the valley.
    if (hint === 'valley') {
      const goal = yard.buildings.find(({ gift }) => gift)?.gift ?? bar.button(doors.valley);
      if (goal) this.prompter.pointAt(goal.getGlobalPosition(), 'right');
    } else if ('hasGift' in hint) this.pointAtHorse(hint.horse);
    else if ('upgrade' in hint) this.prompter.pointAt(yard.buildings[hint.upgrade === 'stable' ? 0 : 1].getGlobalPosition(), 'right');
    else if ('card' in hint) {
      showHint(game, hint);
      this.peaceUntil = time + peace;
    }
  }

  private pointAtHorse(place: number): void {
    const { game, yard } = this.ranch;
    const view = yard.viewOf(row(game.config.global.horses, place));
    // A horse without a view is passed over, and a gift is pointed at rather than its horse.
    if (view) this.prompter.pointAt((view.gift ?? view).getGlobalPosition(), 'right');
  }
}
