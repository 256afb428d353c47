import type { Game } from '../../Game';
import { PopUpNotification } from './PopUpNotification';

/** Stands in for a place that is not built yet. */
export function opensSoon(game: Game, place: string, onEnd = () => {}): void {
  const notice = new PopUpNotification();
  notice.closePopup.addOnce(onEnd);
  notice.show(`${place} opens soon.`, game);
}
