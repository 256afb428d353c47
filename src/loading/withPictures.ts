import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';

/** Milliseconds after which something is shown without its pictures. */
const patience = 2000;

/**
 * Fetches pictures, beside the running screen, for something that is to open on it: when they are there or after a moment,
 * but not while anything else is open or the player is on her way out, and not at all when the screen ends meanwhile.
 */
export function withPictures({ clock, input, load, popUps }: Game, pictures: readonly AssetEntry[], open: () => void): void {
  void load.addLater(pictures);
  const end = clock.time + patience;
  const look = clock.every(100, () => {
    const isReady = clock.time >= end || !pictures.some(({ key }) => load.isComing(key));
    if (!isReady || popUps.isOpen || input.isLocked) return;
    look.stop();
    open();
  });
}
