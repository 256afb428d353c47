import { GameState } from '../GameState';
import { addScenery } from './addScenery';
import { PopUpNotification } from './popUps/PopUpNotification';

/** Stands in for a place that is not built yet, and leads back to the scenes. */
export class PlainScreen extends GameState {
  constructor(protected readonly place: string) {
    super();
  }

  override create(): void {
    const { game } = this;
    const { screens, world } = game;
    addScenery(game, 'splash_background_image', world);
    const notice = new PopUpNotification();
    notice.closePopup.addOnce(() => screens.start('level_select'));
    notice.show(this.news(), game);
  }

  protected news(): string {
    return `${this.place} opens soon.`;
  }
}
