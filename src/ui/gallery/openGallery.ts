import type { Game } from '../../Game';
import { startGame } from '../../record/samples/startGame';
import { WalkthroughStep } from '../walkthrough/WalkthroughStep';
import { exhibits } from './exhibits';
import { Gallery } from './Gallery';

/** Puts the gallery in the valley's place, so that what belongs to the valley works in it too. */
export function openGallery(game: Game): void {
  startGame(game.config);
  const gallery = new Gallery();
  gallery.addComponent('walkthrough', new WalkthroughStep());
  game.screens.add('map_build', gallery);
  game.screens.start('map_build');
  window.addEventListener('keydown', ({ key }) => {
    const exhibit = exhibits.find((exhibit) => exhibit.key === key);
    if (exhibit || key === 'Escape') gallery.open(exhibit);
  });
}
