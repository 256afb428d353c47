/*
 * Draws one challenge with its icon, text, reward and buttons, and stamps it once it is completed.
 * The constructor leaves the card transparent and too large, so it can't be seen before `popIn` is
 * called. A challenge that is completed from the start gets no buttons and is stamped when its
 * card has come in. One completed while the board is open loses its buttons and is stamped at once
 * through `complete`.
 */
import { Rectangle } from 'pixi.js';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { ChallengeRecord } from '../record';
import { addButton, makeButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { playOnce } from '../ui/playOnce';
import { resizePicture } from '../ui/resizePic';
import { addRewards } from './addRewards';
import { challengeIcon } from './challengeIcon';

interface CardAnswers {
  onGo: () => void;
  /** Only while one of the three may be skipped. */
  onSkip?: () => void;
}

/** One task on the board, with the way to where it is done. */
export class ChallengeCard extends Picture {
  private readonly buttons: (Picture | Label)[] = [];
  private skipButton?: Label;

  constructor(
    private readonly game: Game,
    private readonly challenge: ChallengeRecord,
    { onGo, onSkip }: CardAnswers,
  ) {
    super('popup_daily_challenge_card', { anchor: 0.5, alpha: 0, scale: 1.5 });
    const { description, icon_key, count = 0, needed = 0, method } = challenge.properties;
    resizePicture(new Picture(challengeIcon(game, icon_key), { x: -264, anchor: 0.5, parent: this }), 150, 92);
    const written = { fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent: this };
    // Progress is written only for these two methods, and only while a goal of more than one is
    // still open.
    const isCounted = needed > 1 && !challenge.completed && ['HiddenObjects', 'BuildTiles'].includes(method);
    // A count beyond the goal is cut to it: 14 of 12 would read (12/12).
    const text = isCounted ? `${description} (${Math.min(count, needed)}/${needed})` : description;
    new Label(text, { ...written, x: -176, y: -22, size: 26 }).fitInto(400);
    new Label('Reward', { ...written, x: -176, y: 24, size: 20 });
    addRewards(challenge.reward, { x: -86, y: 24 }, this);
    if (challenge.completed) return;
    this.buttons.push(addButton(game, 'popup_daily_challenge_btn_goto', { x: 280, parent: this, onPress: onGo }));
    if (!onSkip) return;
    // Beside the way there and not under it: a thumb is wide.
    const skip = new Label('skip', { x: 176, y: 26, size: 22, fill: Color.ORVIA_PURPLE, anchor: 0.5, parent: this });
    this.skipButton = makeButton(game, skip, { onPress: onSkip });
    // The word alone would be hard to hit. The area reaches 44 to either side of its middle, so
    // from 132 to 220 across the card.
    pressable(skip, { area: new Rectangle(-44, -26, 88, 52) });
    // Listed with the other button, so that `complete` removes both.
    this.buttons.push(skip);
  }

  /** What was done since the last look at the board is celebrated once. */
  popIn(delay: number): void {
    const { challenge, game } = this;
    game.clock.tween<Picture>(this, { alpha: 1 }, 400, { delay });
    const onEnd = () => {
      if (!challenge.completed) return;
      // The mark has to be read before the next line sets it, or the stamp would never be played
      // as new.
      this.stamp(!challenge.finishAnimation);
      challenge.finishAnimation = true;
    };
    // The stamp hangs on the end of this tween, so it waits until the card has its size: with a
    // delay of 400 it comes at 800.
    game.clock.tween<Picture>(this, { scale: { x: 1, y: 0.96 } }, 400, { ease: 'Elastic.Out', delay, onEnd });
    game.clock.after(delay, () => game.sounds.play('popup_daily_challenge_card_popin'));
  }

  complete(): void {
    for (const button of this.buttons) if (!button.destroyed) button.destroy();
    this.stamp(true);
  }

  /**
   * The button is only hidden and switched off, not destroyed. Cards that never had one, or have
   * lost it, are left as they are.
   */
  endSkipping(): void {
    const { skipButton } = this;
    if (!skipButton || skipButton.destroyed) return;
    pressable(skipButton).enabled = false;
    skipButton.visible = false;
  }

  /**
   * A new stamp is played in two steps: the veil fades in, and only at its end does the mark grow,
   * with its animation and sound. An old one is drawn finished. Both are added after the card's
   * contents and so lie over them.
   */
  private stamp(isNew: boolean): void {
    const { clock, sounds, soundVolume: volume } = this.game;
    const veil = new Picture('popup_daily_challenge_card_transp', { anchor: 0.5, alpha: isNew ? 0 : 1, parent: this });
    const mark = new Picture('popup_daily_challenge_card_completed', { anchor: 0.5, scale: isNew ? 0 : 1, parent: this });
    if (!isNew) return;
    const press = () => {
      clock.tween(mark, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out' });
      playOnce('popup_daily_challenge_reward_animation', this, { x: 0, y: 0 }, 20);
      sounds.play('popup_daily_challenge_reward_item_sound', { volume });
    };
    clock.tween(veil, { alpha: 1 }, 500, { onEnd: press });
  }
}
