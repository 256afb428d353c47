import { succeeds } from '../engine/succeeds';
import type { Game } from '../Game';
import { now } from '../record';

/** Seconds between two looks for presents of friends. */
const visitsEvery = 300;

/** Asks the server for an offer and, as long as the player is in her valley, for presents of friends. */
export function lookForNews(game: Game): void {
  void lookForOffer(game);
  const { clock, config, socialTools } = game;
  clock.every(1000, () => {
    // A last look that lies ahead was noted by a clock that went wrong.
    if (Math.abs(now() - (config.socialVisitsInterval ?? 0)) < visitsEvery) return;
    config.socialVisitsInterval = now();
    void socialTools.socialCheckVisits();
  });
}

async function lookForOffer({ serverNotificationManager: notices, specialPackageManager }: Game): Promise<void> {
  if (!notices.hasData() && (await succeeds(notices.getDatabaseNotifications()))) specialPackageManager.setServerPackage();
}
