import type { PlayerRecord } from '../record';
import { GameConfigManager } from './GameConfigManager';
import { type Fetch, GameServer } from './GameServer';
import { PlayerAccount } from './PlayerAccount';
import { SaveTaker } from './SaveTaker';
import { ServerNotificationManager } from './ServerNotificationManager';
import { SignIn } from './SignIn';
import { SocialTools } from './SocialTools';
import { Support } from './Support';
import { SyncApiManager } from './SyncApiManager';
import type { SyncGame } from './SyncGame';

interface SyncSettings {
  /** The address of the game server. */
  api_url: string;
  /** The page where players write to the makers. */
  feedback_url: string;
  /** Completes the record that the game has taken up, tables of the boot files included, and makes what goes with it. */
  createConfigs(): void;
  /** Whether the game can be played with a record. */
  opens(record: PlayerRecord): boolean;
  /** Starts the game anew with the save that the device holds. */
  restart(): void;
  fetch?: Fetch;
}

/** All that speaks to the game server. Each part knows only those above it. */
export function serverParts(game: SyncGame, settings: SyncSettings) {
  const { restart } = settings;
  const server = new GameServer(game, settings.api_url, settings.fetch);
  const gameConfigManager = new GameConfigManager(game);
  const saves = new SaveTaker(game, server, gameConfigManager, settings);
  const account = new PlayerAccount(game, server, gameConfigManager, saves, restart);
  const syncApiManager = new SyncApiManager(game, server, gameConfigManager, saves, account);
  return {
    gameConfigManager,
    account,
    syncApiManager,
    signIn: new SignIn(game, server, gameConfigManager, saves, account, syncApiManager, restart),
    socialTools: new SocialTools(game, server),
    support: new Support(game, server, settings.feedback_url),
    serverNotificationManager: new ServerNotificationManager(game, server),
  };
}

export type ServerParts = ReturnType<typeof serverParts>;
