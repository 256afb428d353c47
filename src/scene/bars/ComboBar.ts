/*
 * Keeps the multiplier for finds in quick succession and draws the time left for the next one.
 * Each find raises the multiplier and refills the time, `update` drains it, and `endCombo` puts
 * both back when it has run out. The multiplier is shared through `global.current_combo`, which
 * the score manager reads when it prices a find. `preload` has to run first, as it builds the
 * parts that the other methods draw on.
 */
import { Graphics } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Component } from '../../engine/State';
import type { Game } from '../../Game';
import { selectedLevel } from '../selectedLevel';
import { comboWindow } from './comboWindow';

/**
 * At this multiplier a further find still refills the time, but no longer raises its worth.
 */
const highest = 10;
const barWidth = 200;

/** Rewards finds in quick succession: each raises what the next one is worth, until the bar has run empty. */
export class ComboBar implements Component {
  game!: Game;
  private combo_time = 0;
  private current_time_remaining = 0;
  private combo_multiplicator = 1;
  private isPaused = false;
  private group?: Group;
  private text!: Label;
  private bar!: Picture;
  private glow!: Picture;
  private pulse?: Running;

  constructor(
    /** On the design's 1024 pixels. */
    private readonly x: number,
    private readonly y: number,
  ) {}

  preload(): void {
    const { game, y } = this;
    const { x } = centred(game, this.x, 0);
    // Taken once for the scene, from the progress of the selected level.
    this.combo_time = comboWindow(selectedLevel(game.config.global).progress);
    this.isPaused = false;

    const parent = new Group({ x, y, parent: game.hud });
    this.group = parent;
    // It takes presses, so that a tap on it is no wrong tap in the picture behind it.
    pressable(new Picture('combo_panel', { anchor: 0.5, parent }));
    this.bar = new Picture('combo_stripe_texture', { y: -9, parent });
    const { height } = this.bar;
    const groove = new Graphics().roundRect(-barWidth / 2, -9, barWidth, height, height / 2).fill(0xffffff);
    // The stripe is moved rather than resized. The mask shows only what lies in the groove, from
    // -100 to 100.
    this.bar.mask = parent.addChild(groove);
    this.glow = new Picture('combo_bar_glow', { y: height / 2 - 9, anchor: 0.5, parent });
    // Its rim keeps it readable on the bright bar.
    this.text = new Label('', { y: 4, anchor: 0.5, size: 22, outline: { color: '#5b3a1e', width: 4 }, parent });
    // Comes after the label, stripe and glow exist, as it draws on them. It also clears a
    // multiplier that the scene before may have left in the record.
    this.endCombo();

    // These listeners are tied to the group, so they end when `clearObject` destroys it.
    for (const found of [game.onItemFound, game.onClueFound]) found.addUntilGone(() => this.itemFound(), parent);
    game.onLevelCompleted.addUntilGone(() => this.clearObject(), parent);
  }

  update(): void {
    // Without the first check `endCombo` would run again in every frame in which no combo is
    // going.
    if (!this.isRunning || this.isPaused) return;
    this.current_time_remaining -= this.game.clock.passed;
    // Asks anew, after the time that has passed was taken off.
    if (this.isRunning) this.drawTime();
    else this.endCombo();
  }

  /** The score manager has counted the find before, with the old multiplier. */
  itemFound(): void {
    const { game } = this;
    // The first find counts once and raises the multiplier to 2 for the second. The tenth find is
    // the first to count tenfold.
    if (this.combo_multiplicator < highest) {
      this.combo_multiplicator += 1;
      game.scoreManager.tryNewComboRecord(this.combo_multiplicator);
    }
    this.current_time_remaining = this.combo_time;
    this.text.text = `Combo x${this.combo_multiplicator}`;
    game.config.global.current_combo = this.combo_multiplicator;
    game.max_combo_value = Math.max(game.max_combo_value, this.combo_multiplicator);
    this.drawTime();
    this.announce();
  }

  /**
   * Only the draining stops. A find during the pause would still raise the multiplier and refill
   * the time.
   */
  comboPause(): void {
    this.isPaused = true;
  }

  comboResume(): void {
    this.isPaused = false;
  }

  hideGroup(hide = true): void {
    if (this.group) this.group.visible = !hide;
  }

  private clearObject(): void {
    // With no time left `update` returns at once and does not touch the destroyed pictures.
    this.current_time_remaining = 0;
    this.group?.destroy();
    this.group = undefined;
  }

  private get isRunning(): boolean {
    return this.current_time_remaining > 0;
  }

  /** The new multiplier jumps forth, and blinks as long as it lasts. */
  private announce(): void {
    const { game, text } = this;
    // The blinking has no end of its own, so the old one must stop before the next begins, or two
    // would work on the same alpha.
    this.pulse?.stop();
    text.alpha = 1;
    text.scale.set(1.4);
    game.clock.tween(text, { scale: { x: 1, y: 1 } }, 300, { ease: 'Back.Out' });
    this.pulse = game.clock.tween(text, { alpha: 0 }, 500, { yoyo: true, repeat: Number.POSITIVE_INFINITY });
  }

  private endCombo(): void {
    this.current_time_remaining = 0;
    this.combo_multiplicator = 1;
    this.game.config.global.current_combo = 1;
    this.pulse?.stop();
    this.text.alpha = 1;
    this.text.text = 'Find an object';
    this.drawTime();
  }

  private drawTime(): void {
    const share = this.current_time_remaining / this.combo_time;
    // Half the time puts the glow at 0 and the stripe at -200. A full bar puts them at 100 and
    // -100, an empty one at -100 and -300.
    this.glow.x = barWidth * (share - 0.5);
    this.bar.x = this.glow.x - barWidth;
    this.glow.visible = share > 0;
  }
}
