import type { PointData } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { makeModal } from '../../engine/input/modals';
import { pressable } from '../../engine/input/Pressable';
import { Label, type LabelOptions } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { type FunHouseGameRecord, now, row } from '../../record';
import { startCoolDown } from '../../record/funHouseGames';
import { addButton } from '../../ui/addButton';
import { PopUpConfirm } from '../../ui/popUps/PopUpConfirm';
import { type DrawnReward, drawReward } from './drawReward';
import { type HowTo, showHowTo } from './showHowTo';
import { showReward } from './showReward';

export interface GamePlan {
  /** Its row in `fun_house_games`. */
  id: 2 | 3 | 4 | 5 | 6 | 7;
  /** "You completed ...". */
  title: string;
  howTo: HowTo;
  background: string;
  /** Where the question mark stands; left out, at the upper right. */
  help?: PointData;
}

const question = 'Are you sure you want to leave?\nIf you leave the game you will lose the reward.';

/**
 * What all small games of the fun house share: a picture that covers the hall, music, the first lesson, help, the way out,
 * and what a play brings. A game draws its board into it and tells it when the player has begun, won or lost.
 */
export abstract class MiniGame extends Group {
  /** The game is over and gone. What came of it stands in the record. */
  readonly onEnd = new Signal();
  /** Takes all presses that no button and no piece of the board takes. */
  protected readonly background: Picture;
  private readonly leaveButton?: Picture;
  private readonly musicBefore: string;
  private closeHelp?: () => void;
  private leaveQuestion?: PopUpConfirm;
  private hasStarted = false;
  private isOver = false;

  constructor(
    protected readonly game: Game,
    private readonly plan: GamePlan,
  ) {
    super({ parent: game.hud });
    const { game_width, game_height, loopSoundManager } = game;
    makeModal(this, true);
    this.background = new Picture(plan.background, { x: game_width / 2, anchor: { x: 0.5, y: 0 }, parent: this });
    this.background.width = Math.max(this.background.width, game_width);
    pressable(this.background);

    const help = plan.help ?? { x: game_width - 83, y: game_height / 2 - 243 };
    addButton(game, 'btn_question', { x: help.x, y: help.y, parent: this, onPress: () => this.explain() });
    if (this.record.skippable) {
      const place = { x: 92, y: game_height - 67, parent: this };
      this.leaveButton = addButton(game, 'findwordsgame_btn_leave', { ...place, onPress: () => this.leave() });
    }

    this.musicBefore = loopSoundManager.currentSong;
    loopSoundManager.playLoopMusic('loop_match3');
    if (!this.record.firstTimeOpen) {
      this.record.firstTimeOpen = true;
      this.explain();
    }
  }

  /** The player has done something: from now on leaving costs the reward and lets the game rest. */
  protected markStarted(): void {
    this.hasStarted = true;
  }

  /** The reward is the player's at once; she hears of it after so many milliseconds. */
  protected win(milliseconds = 0): void {
    if (this.isOver) return;
    const { game, record } = this;
    const reward = drawReward(game, Math.random);
    const change = () => {
      this.finish();
      if (record.level_completed !== undefined) record.level_completed += 1;
      if (reward.type === 'maps') game.remainMapNeeds -= reward.amount;
    };
    game.purse.earn({ [reward.type]: reward.amount }, { change });
    this.after(milliseconds, () => this.countPlay(() => this.hand(reward)));
  }

  /** The play is over without a reward; the game goes after so many milliseconds. */
  protected lose(milliseconds = 0): void {
    if (this.isOver) return;
    this.finish();
    this.game.saveGameManager.saveGame();
    this.after(milliseconds, () => this.countPlay(() => this.close()));
  }

  /** Runs later, if the game is still there. */
  protected after(milliseconds: number, run: () => void): Running {
    return this.every(milliseconds, run, 1);
  }

  /** Runs again and again for as long as the game is there. */
  protected every(milliseconds: number, run: () => void, times?: number): Running {
    const timer = this.game.clock.every(milliseconds, run, times);
    this.once('destroyed', () => timer.stop());
    return timer;
  }

  /** The figure in the plate above the board. */
  protected addScore(text: string, options: LabelOptions = {}): Label {
    return new Label(text, { x: this.game.game_width / 2, y: 55, size: 30, anchor: 0.5, parent: this, ...options });
  }

  protected get record(): FunHouseGameRecord {
    return row(this.game.config.global.fun_house_games, this.plan.id);
  }

  private explain(): void {
    if (!this.isOver) this.closeHelp = showHowTo(this.game, this.plan.howTo);
  }

  private leave(): void {
    if (!this.hasStarted) {
      this.close();
      return;
    }
    this.leaveQuestion = new PopUpConfirm();
    this.leaveQuestion.answerYes.addOnce(() => this.lose());
    this.leaveQuestion.show(question, this.game);
  }

  /** Nothing can be won, lost or left any more. */
  private finish(): void {
    this.isOver = true;
    startCoolDown(this.record, now());
    this.closeHelp?.();
    this.leaveQuestion?.closePopUp();
    if (this.leaveButton) pressable(this.leaveButton).enabled = false;
  }

  private countPlay(onEnd: () => void): void {
    this.game.challengeManager.did({ funhouse_game_id: this.plan.id }, onEnd);
  }

  private hand(reward: DrawnReward): void {
    showReward(this.game, reward, `You completed ${this.plan.title}`, () => this.close());
  }

  private close(): void {
    this.game.loopSoundManager.playLoopMusic(this.musicBefore);
    this.destroy();
    this.onEnd.dispatch();
  }
}
