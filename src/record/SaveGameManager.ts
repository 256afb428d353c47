import { LatestPage } from './LatestPage';
import { now } from './now';
import type { RecordClock } from './RecordClock';
import { Storage, type StoragePlace } from './Storage';
import { noteDeeds } from './saveHistory';
import type { DownloadedChapters, PlayerRecord } from './types';

/** What saving reads on the game object, and what it hangs there. */
export interface SavingFields {
  config: PlayerRecord;
  readonly recordClock: Pick<RecordClock, 'moment'>;
  /** The first scene has progress; there is nothing to save before. */
  first_hog_completed: boolean;
  /** A loading or download screen runs. */
  is_loading_state: boolean;
  downloadedChapters: DownloadedChapters;
  downloadedCharacters: number[];

  game_storage: Storage;
  game_previous_run: Storage;
  game_downloaded_characters: Storage;
}

/** "failed": the device took nothing and still holds the save before; the next save tries again. */
type SaveResult = 'saved' | 'skipped' | 'failed';

/** Keeps the player's record and the lists of installed content on the device. */
export class SaveGameManager {
  /** The device did not take the last save. */
  isFailing = false;
  private readonly latestPage: LatestPage;

  constructor(
    private readonly game: SavingFields,
    place: StoragePlace,
  ) {
    // Before anything is read: from now on no other page changes it.
    this.latestPage = new LatestPage(place);
    const { device, title } = game.config;
    const storage = (name: string) => new Storage(place, prepareGameName(name), device === 'desktop');
    game.game_storage = storage(title);
    game.game_previous_run = storage(`${title}_previous_run`);
    game.game_downloaded_characters = storage(`${title}_downloaded_characters`);
  }

  /** False once the player has opened the game on another page: what this one holds is old. */
  get isCurrent(): boolean {
    return this.latestPage.isThis;
  }

  /** Stores the record, unless the player is before the first scene or between two screens. */
  saveGame(): SaveResult {
    if (!this.game.first_hog_completed || this.game.is_loading_state) return 'skipped';
    this.game.config.save_time = now();
    return this.setGameConfig();
  }

  /** Stores the record whatever the game is doing. */
  setGameConfig(): SaveResult {
    if (!this.isCurrent) return 'skipped';
    const { config, game_storage, recordClock } = this.game;
    const { token } = config;
    // What has passed since then is still to be counted.
    config.save_time = recordClock.moment ?? config.save_time;
    noteDeeds(config);
    // Every start gets a token of its own from the server, so none needs to lie on the device.
    config.token = '';
    const result = store(game_storage, 'game_config', config);
    config.token = token;
    this.isFailing = result === 'failed';
    return result;
  }

  hasPreviousSaves(): boolean {
    return this.game.game_storage.get('game_config') !== null;
  }

  /** Phones keep the lists of what they have downloaded; a desktop build has no chapter list. */
  savePreviousRun(): SaveResult {
    if (this.game.config.device === 'desktop' || !this.isCurrent) return 'skipped';
    const chapters = store(this.game.game_previous_run, 'previous_run', this.game.downloadedChapters);
    const characters = this.saveCharacters();
    return chapters === 'failed' ? chapters : characters;
  }

  saveCharacters(): SaveResult {
    return store(this.game.game_downloaded_characters, 'downloaded_characters', this.game.downloadedCharacters);
  }

  checkIfHasPreviousRun(): boolean {
    return this.game.game_previous_run.get('previous_run') !== null;
  }

  /** Ask `checkIfHasPreviousRun` first. */
  loadPreviousRun(): void {
    const { game } = this;
    game.downloadedChapters = game.game_previous_run.get<DownloadedChapters>('previous_run') ?? game.downloadedChapters;
    game.downloadedCharacters = game.game_downloaded_characters.get<number[]>('downloaded_characters') ?? [];
  }
}

/** "Orvia's Keepsake" becomes "orvia-s-keepsake". */
function prepareGameName(name: string): string {
  return name.toLowerCase().replace(/[^a-z0-9]+/g, '-');
}

function store(storage: Storage, key: string, value: unknown): SaveResult {
  const stored = storage.check(key) ? storage.update(key, value) : storage.set(key, value);
  return stored ? 'saved' : 'failed';
}
