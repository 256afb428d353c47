import { Picture } from '../engine/Picture';
import { GameState } from '../GameState';
import { PopUpNotification } from './popUps/PopUpNotification';

/** Stands in for a place that is not built yet, and leads back to the scenes. */
export class PlainScreen extends GameState {
  constructor(protected readonly place: string) {
    super();
  }

  override create(): void {
    const { game } = this;
    const { game_height, game_width, screens, world } = game;
    const background = new Picture('splash_background_image', { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: world });
    background.width = Math.max(background.width, game_width);
    const notice = new PopUpNotification();
    notice.closePopup.addOnce(() => screens.start('level_select'));
    notice.show(this.news(), game);
  }

  protected news(): string {
    return `${this.place} opens soon.`;
  }
}
