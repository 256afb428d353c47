import type { Game } from '../../Game';
import { startGame } from '../../record/samples/startGame';
import { WalkthroughStep } from '../walkthrough/WalkthroughStep';
import { exhibits } from './exhibits';
import { Gallery } from './Gallery';

declare global {
  interface Window {
    /** The kit, for browser tests. */
    kit?: { gallery: Gallery; exhibits: typeof exhibits };
  }
}

/** Puts the gallery in the valley's place, so that what belongs to the valley works in it too. */
export function openGallery(game: Game): void {
  startGame(game.config);
  // What is tried out here stays out of the player's own save.
  const loopSoundManager = { currentSong: '', playLoopMusic: () => {}, setMusicVolume: () => {} };
  const specialPackageManager = { updateActivePackage: () => {} };
  Object.assign(game, { saveGameManager: { saveGame: () => {} }, loopSoundManager, specialPackageManager });
  const gallery = new Gallery();
  gallery.addComponent('walkthrough', new WalkthroughStep());
  game.screens.add('map_build', gallery);
  game.screens.wayTo = (key) => key; // the gallery loads what it shows itself
  game.screens.start('map_build');
  window.kit = { gallery, exhibits };
  window.addEventListener('keydown', ({ key }) => {
    const exhibit = exhibits.find((exhibit) => exhibit.key === key);
    if (exhibit || key === 'Escape') gallery.open(exhibit);
  });
}
