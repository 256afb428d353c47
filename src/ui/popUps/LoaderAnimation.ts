/*
 * Builds a hidden modal layer with a dark veil, a line of text and a looping animation; show
 * brings it up and destroy takes it away for good.
 */
import { Group } from '../../engine/Group';
import { makeModal } from '../../engine/input/modals';
import { Label } from '../../engine/Label';
import type { Game } from '../../Game';
import { addVeil, night } from '../addVeil';
import { playForever } from '../playForever';

/** Covers the screen while something is awaited. */
export class LoaderAnimation {
  private readonly group: Group;
  private readonly label_text: Label;

  constructor(game: Game) {
    const { game_width, game_height } = game;
    const parent = new Group({ visible: false, parent: game.hud });
    // Shared by both parts: the text sits 62 below the centre, the animation 11 above it.
    const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent };
    this.group = parent;
    makeModal(parent, true);
    addVeil(game, parent, 0.9).tint = night;
    this.label_text = new Label('', { ...middle, y: middle.y + 62, size: 28, fill: '#fbf4e6', wrap: 1024 });
    playForever('loader_animation', 20, { ...middle, y: middle.y - 11 });
  }

  /**
   * May be called again to change the text while the layer is up, but not after destroy.
   */
  show(text: string): void {
    this.group.visible = true;
    this.label_text.text = text;
  }

  destroy(): void {
    this.group.destroy();
  }
}
