/*
 * Shows a notice over the scene that fades in, stays for a fixed time and fades out again. One
 * group is built hidden and reused for every showing, until it is destroyed at the end.
 */
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';

const duration = 5000;

/** Covers the scene for a while when a player taps about blindly. */
export class DontRush {
  private readonly group: Group;
  private ending?: Running;
  private fading?: Running;

  constructor(private readonly game: Game) {
    const { game_width, game_height, hud } = game;
    this.group = new Group({ x: game_width / 2, y: game_height / 2, visible: false, parent: hud });
    pressable(new Picture('pop_up_notification_popup', { anchor: 0.5, parent: this.group }));
    const text = "Don't rush!\nTake your time and look carefully.";
    new Label(text, { y: 10, anchor: 0.5, size: 22, fill: Color.ORVIA_BROWN, wrap: 360, parent: this.group });
  }

  blockScreen(): void {
    const { group, game } = this;
    // Adding it again moves it to the end of the children, in front of whatever joined since.
    game.hud.addChild(group);
    group.alpha = 0;
    group.visible = true;
    this.fade(1);
    // A repeated call starts the wait anew: blocked at 0 and again at 3000, the notice leaves at
    // 8000, not at 5000.
    this.ending?.stop();
    this.ending = game.clock.after(duration, () => this.unlockScreen());
  }

  unlockScreen(): void {
    this.fade(0, () => {
      this.group.visible = false;
    });
  }

  clearObject(): void {
    this.ending?.stop();
    this.group.destroy();
  }

  private fade(alpha: number, onEnd?: () => void): void {
    // Both directions change the same alpha, so the earlier fade must stop first.
    this.fading?.stop();
    this.fading = this.game.clock.tween(this.group, { alpha }, 500, { onEnd });
  }
}
