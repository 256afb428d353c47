import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';

/** Milliseconds after which something is shown without its pictures. */
const patience = 2000;

/**
 * Fetches pictures, beside the running screen, for something that is to open on it: when they are there or after a moment,
 * as soon as the player is free to look.
 */
export function withPictures({ attention, clock, load }: Game, pictures: readonly AssetEntry[], open: () => void): void {
  void load.addLater(pictures);
  const end = clock.time + patience;
  attention.ask(open, { isReady: () => clock.time >= end || !pictures.some(({ key }) => load.isComing(key)) });
}
