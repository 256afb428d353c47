import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Component } from '../../engine/State';
import type { Game } from '../../Game';

/** Shows how long the player has been searching. */
export class TimerDisplay implements Component {
  game!: Game;
  private group?: Group;
  private timer_label?: Label;

  constructor(
    private readonly x: number,
    private readonly y: number,
  ) {}

  /** What the label shows. */
  get text(): string {
    return this.timer_label?.text ?? '';
  }

  preload(): void {
    const { x, y, game } = this;
    this.group = new Group({ x, y, parent: game.hud });
    // It takes presses, so that a tap on it is no wrong tap in the picture behind it.
    pressable(new Picture('timer_display_panel', { anchor: 0.5, parent: this.group }));
    this.timer_label = new Label('00:00', { x: 16, y: 4, anchor: 0.5, size: 24, parent: this.group });
    game.updateTimerDisplay.addUntilGone((text) => this.showTimerDisplay(text), this.group);
    game.onLevelCompleted.addUntilGone(() => this.clearObject(), this.group);
  }

  showTimerDisplay(text: string): void {
    this.game.firebase_time = text;
    if (this.timer_label) this.timer_label.text = text;
  }

  hideGroup(hide = true): void {
    if (this.group) this.group.visible = !hide;
  }

  private clearObject(): void {
    this.group?.destroy();
    this.group = this.timer_label = undefined;
  }
}
