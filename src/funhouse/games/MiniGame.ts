import type { PointData } from 'pixi.js';
import { pressable } from '../../engine/input/Pressable';
import { Label, type LabelOptions } from '../../engine/Label';
import type { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type FunHouseGameRecord, now } from '../../record';
import { startCoolDown } from '../../record/funHouseGames';
import { addButton } from '../../ui/addButton';
import { ask } from '../../ui/popUps/ask';
import type { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { tell } from '../../ui/popUps/tell';
import { durationText } from '../../ui/timeTexts';
import { Attraction } from './Attraction';
import { drawReward } from './drawReward';
import { showHowTo } from './showHowTo';

const question = 'Are you sure you want to leave?\nIf you leave the game you will lose the reward.';
const restOf = ({ unlockTime }: FunHouseGameRecord): string => durationText(unlockTime);

/**
 * What all small games behind the doors share: music, the first lesson, help, the way out, and what a play brings.
 * A game draws its board into it and tells it when the player has begun, won or lost.
 */
export abstract class MiniGame extends Attraction {
  private readonly leaveButton?: Picture;
  private readonly musicBefore: string;
  private closeHelp?: () => void;
  private leaveQuestion?: PopUpLayer;
  private hasScored = false;
  private isOver = false;

  /** `help` is where the question mark stands; left out, at the upper right. `left` is the middle of the buttons at the left. */
  constructor(game: Game, id: number, help: PointData = { x: game.game_width - 83, y: game.game_height / 2 - 243 }, left = 92) {
    super(game, id);
    const { game_height, loopSoundManager } = game;
    addButton(game, 'btn_question', { x: help.x, y: help.y, parent: this, onPress: () => this.explain() });
    if (this.record.skippable) {
      const place = { x: left, y: game_height - 67, parent: this };
      this.leaveButton = addButton(game, 'findwordsgame_btn_leave', { ...place, onPress: () => this.leave() });
    }

    this.musicBefore = loopSoundManager.currentSong;
    if (this.plan.music) loopSoundManager.playLoopMusic(this.plan.music);
    if (!this.record.firstTimeOpen) {
      this.record.firstTimeOpen = true;
      this.explain();
    }
  }

  /** The player has her first points: from now on leaving costs the reward and lets the game rest. */
  protected markScored(): void {
    this.hasScored = true;
  }

  /** The reward is the player's at once; she hears of it after so many milliseconds. */
  protected win(milliseconds = 0): void {
    if (this.isOver) return;
    const { game, record } = this;
    const reward = drawReward(game.config, Math.random);
    const change = () => {
      this.finish();
      if (record.level_completed !== undefined) record.level_completed += 1;
    };
    this.credit(reward, change);
    this.after(milliseconds, () => {
      game.show.challengeRewards(() => {
        this.clearTable();
        this.hand(reward, `You completed ${this.plan.title}`);
      });
    });
  }

  /** The play is lost; she hears of it after so many milliseconds. */
  protected lose(milliseconds: number): void {
    const { game, plan, record } = this;
    this.endWithoutReward(milliseconds, () => {
      tell(game, `No luck this time!\n${plan.title} opens again in ${restOf(record)}.`, () => this.close());
    });
  }

  private endWithoutReward(milliseconds: number, onEnd: () => void): void {
    if (this.isOver) return;
    const { saveGameManager, show } = this.game;
    this.finish();
    this.countPlay();
    saveGameManager.saveGame();
    this.after(milliseconds, () => show.challengeRewards(onEnd));
  }

  /** The figure in the plate above the board. */
  protected addScore(text: string, options: LabelOptions = {}): Label {
    return new Label(text, { x: this.game.game_width / 2, y: 55, size: 30, anchor: 0.5, parent: this, ...options });
  }

  /** Nothing of the play stands behind the words about the reward. */
  private clearTable(): void {
    for (const part of this.children) {
      const onEnd = () => {
        part.visible = false;
      };
      if (part !== this.background) this.game.clock.tween(part, { alpha: 0 }, 300, { onEnd });
    }
  }

  private explain(): void {
    const { howTo } = this.plan;
    if (!this.isOver && howTo) this.closeHelp = showHowTo(this.game, howTo.step);
  }

  private leave(): void {
    if (!this.hasScored) {
      this.close();
      return;
    }
    const words = `${question}\nIt opens again in ${restOf(this.record)}.`;
    this.leaveQuestion = ask(this.game, words, () => this.endWithoutReward(0, () => this.close()));
  }

  /** Nothing can be won, lost or left any more. */
  private finish(): void {
    this.isOver = true;
    startCoolDown(this.record, now());
    this.closeHelp?.();
    this.leaveQuestion?.destroy();
    if (this.leaveButton) pressable(this.leaveButton).enabled = false;
  }

  protected override close(): void {
    this.game.loopSoundManager.playLoopMusic(this.musicBefore);
    super.close();
  }
}
