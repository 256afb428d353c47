import { Group } from '../../engine/Group';
import { makeModal } from '../../engine/input/modals';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { addVeil, night } from '../addVeil';

/** Covers the screen while something is awaited; it can turn into an error that the player closes. */
export class LoaderAnimation {
  readonly onCancel = new Signal<[LoaderAnimation]>();
  private readonly group: Group;
  private readonly label_text: Label;
  private readonly animation: Picture;
  private readonly btn_cancel: Picture;

  constructor(game: Game) {
    const { game_width, game_height } = game;
    const parent = new Group({ visible: false, parent: game.hud });
    const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent };
    this.group = parent;
    makeModal(parent, true);
    addVeil(game, parent, 0.9).tint = night;
    this.label_text = new Label('', { ...middle, y: middle.y + 62, size: 28, fill: '#fbf4e6', wrap: 1024 });
    this.animation = new Picture('loader_animation', { ...middle, y: middle.y - 11 });
    const cancel = () => {
      this.onCancel.dispatch(this);
      this.hide();
    };
    this.btn_cancel = addButton(game, 'btn_cancel2', { x: game_width - 56, y: 56, parent, onPress: cancel });
  }

  show(text: string): void {
    this.present(text, false);
    this.animation.play('loader_animation', { rate: 20, loop: true });
  }

  showError(text: string): void {
    this.present(text, true);
    this.animation.stop();
  }

  /** Everything stays built for the next time. */
  hide(): void {
    if (!this.group.destroyed) this.group.visible = false;
  }

  destroy(): void {
    this.group.destroy();
    this.onCancel.dispose();
  }

  private present(text: string, isError: boolean): void {
    this.group.visible = true;
    this.label_text.text = text;
    this.btn_cancel.visible = isError;
    this.animation.visible = !isError;
  }
}
