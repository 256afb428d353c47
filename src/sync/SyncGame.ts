import type { Signal } from '../engine/Signal';
import type { AppShell } from '../platform/AppShell';
import type { PlayerRecord, SavedChapters, SaveGameManager, SavingFields } from '../record';
import type { AssetsPackage } from '../record/tables/StartFields';
import type { FriendValleySnapshot } from './FriendValleySnapshot';

/** What the server's client hangs on the game. None of it is saved. */
export class SyncFields {
  /** The valley of the friend who was asked for last. */
  friendMap?: FriendValleySnapshot;
  /** The version code of the app in the store; NaN while unknown. */
  store_version = Number.NaN;
}

/** The game, as far as the server's client needs it. */
export interface SyncGame extends SyncFields, Pick<SavingFields, 'game_storage' | 'game_previous_run' | 'game_downloaded_characters'> {
  config: PlayerRecord;
  readonly shell: Pick<AppShell, 'device' | 'social' | 'openPage'>;
  readonly screens: { readonly key?: string };
  readonly saveGameManager: Pick<SaveGameManager, 'hasPreviousSaves' | 'saveGame' | 'setGameConfig' | 'isCurrent'>;

  first_hog_completed: boolean;
  is_loading_state: boolean;
  /** 1 when several devices share this player's save. */
  device_synced: number;
  load_from: 'local' | 'server';
  apiChapters: SavedChapters;
  assetsPackage: AssetsPackage;
  lastReleasedChapter: number;

  readonly refreshSocialVisits: Signal;
  /** Mail has come or was read. */
  readonly updateNotification: Signal<[unread: number]>;
}
