import { Label } from './engine/Label';
import { pressable } from './engine/Pressable';
import type { ScreenKey } from './Game';
import { GameState } from './GameState';

/** Stands in for a screen that is not built yet: its name, and a way back. */
export class PlainScreen extends GameState {
  constructor(private readonly name: ScreenKey) {
    super();
  }

  override create(): void {
    const { hud, game_width, game_height, screens } = this.game;
    const middle = { anchor: 0.5, x: game_width / 2, parent: hud };
    new Label(`"${this.name}" is not open yet`, { ...middle, y: game_height / 2 - 30, fill: 0x3b2417, size: 36 });
    const back = new Label('Back', { ...middle, y: game_height / 2 + 40, fill: 0x1c6a60, size: 30 });
    pressable(back).onTap.add(() => screens.start('level_select'));
  }
}
