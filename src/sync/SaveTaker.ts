import { parseObject } from '../engine/parseObject';
import { goOnFrom, includes, overlook, type PlayerRecord } from '../record';
import { mend } from '../record/mend';
import { noteStanding } from '../record/noteStanding';
import type { GameConfigManager } from './GameConfigManager';
import type { GameServer } from './GameServer';
import type { ServerDeviceRecord } from './ServerDeviceRecord';
import { ServerFailure } from './ServerFailure';
import type { SyncGame } from './SyncGame';
import { type Choice, chooseSave } from './saveChoice';
import { socialIdOf } from './socialIdOf';
import { readState } from './state/readState';
import type { ServerState } from './state/ServerState';
import { writeState } from './state/writeState';
import { backUp } from './twoAccounts';

/** Stands in the storage until the player has read that one of two saves has given way to the other. */
export const untoldLoss = 'untold_loss';

/** Makes a save of the device or of the server the record that is played. */
export class SaveTaker {
  /** What is played where there is no save. */
  private readonly newGame: PlayerRecord;

  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
    private readonly gameConfigManager: GameConfigManager,
    private readonly start: { createConfigs(): void; opens(record: PlayerRecord): boolean },
  ) {
    this.newGame = game.config;
    this.newGame.save_history = [];
  }

  /** Plays the device's own save, or a new game. */
  takeLocal(): void {
    this.hold(this.localSave() ?? this.newGame);
    this.game.load_from = 'local';
    this.start.createConfigs();
    this.gameConfigManager.catchUp();
    overlook(this.game.config);
  }

  /** Who could not sign in for once has played on as a guest: her save is known by what it goes on from. */
  recognise(device: ServerDeviceRecord): void {
    const saved = this.saved();
    const { save_history = [] } = readGameState(device);
    if (saved && save_history.length > 0 && includes(saved.save_history, save_history)) saved.device_id = this.game.config.device_id;
  }

  /** Whether the record that the game holds is to be played, or the server's save. */
  compare(device: ServerDeviceRecord): Choice {
    const { config } = this.game;
    const { progress_chapter: chapter, progress_scene: level, progress_percent: percent } = config;
    return chooseSave({ ...config, chapter, level, percent }, { ...readGameState(device), ...device });
  }

  /** Whether the server's save has all that she has done here. */
  isIn(device: ServerDeviceRecord): boolean {
    return includes(readGameState(device).save_history, this.game.config.save_history);
  }

  /** Goes on with the save that was chosen. The one that gets lost by that first goes to the server's backups, and the player will hear of it. */
  async take({ kept, lost }: Choice, device: ServerDeviceRecord, patience?: number): Promise<void> {
    const { game } = this;
    const state = readGameState(device);
    if (lost) await backUp(this.server, lost === 'server' ? device : this.gameConfigManager.describe(device), patience);
    const { save_history } = game.config;
    if (kept === 'server') {
      // A scene that was just unlocked here still waits for its animation.
      const { temp_new_unlocked_scene } = game.config.global;
      this.takeServer(device, state);
      if (temp_new_unlocked_scene != null) game.config.global.temp_new_unlocked_scene = temp_new_unlocked_scene;
      const isAhead = (state.chapters ?? []).length > game.config.global.chapters.length;
      this.awaitChapters(isAhead ? state.chapters : null);
      goOnFrom(game.config, state.save_history, save_history);
    } else goOnFrom(game.config, save_history, state.save_history);
    if (lost) game.game_storage.set(untoldLoss, true);
    game.device_synced = device.sync;
    this.keepUser(Number(device.user_id));
  }

  /** Keeps the progress in chapters that this device still has to download within the save, until they are there. */
  private awaitChapters(chapters: ServerState['chapters'] | null): void {
    const { config } = this.game;
    config.synchronization = chapters != null;
    config.synchronized_chapters = structuredClone(chapters);
  }

  /** Writes the server's save over the record that the game holds. */
  private takeServer(device: ServerDeviceRecord, state: ServerState): void {
    const { game } = this;
    if (isWholeRecord(state)) {
      if (!this.start.opens(state)) throw new ServerFailure('broken');
      this.hold(state);
      this.start.createConfigs();
    } else {
      const { chapters } = this.gameConfigManager.convertToGame(this.usablePart(state)).global;
      // What comes after the save's last chapter was played in the save that it replaces.
      if (game.apiChapters.length > 0) chapters.length = Math.min(chapters.length, game.apiChapters.length);
    }
    game.load_from = 'server';
    const { chapter, level, percent } = device;
    Object.assign(game.config, { progress_chapter: chapter, progress_scene: level, progress_percent: percent });
    overlook(game.config);
  }

  /** What is broken in a save of the server stays as this device has it. */
  private usablePart(state: ServerState): ServerState {
    const { config } = this.game;
    return mend(state, writeState(config), (part) => {
      const record = structuredClone(config);
      try {
        readState(part, record);
      } catch {
        return false;
      }
      return this.start.opens(record);
    });
  }

  /** Stores the record as it was taken up: what has passed since it was saved is still to be counted. */
  keepUser(id: number): void {
    const { config, first_hog_completed, saveGameManager } = this.game;
    config.user_id = id;
    if (first_hog_completed) saveGameManager.setGameConfig();
  }

  /** Whoever played the save before: this device, its token and its account stay the same. */
  private hold(record: PlayerRecord): void {
    const { device_id, device, token, user_id, facebook_user_id } = this.game.config;
    // Another device may have got a copy of the storage.
    if (record.device_id !== device_id) delete record.deeds;
    this.game.config = Object.assign(record, { device_id, device, token });
    record.user_id = user_id || record.user_id;
    record.facebook_user_id ??= facebook_user_id ?? '';
  }

  /** On the social network's page several players may share a browser; each gets her own save only. */
  private localSave(): PlayerRecord | null {
    const saved = this.saved();
    const { device_id } = this.game.config;
    const isAnothers = saved?.device_id !== device_id && socialIdOf(device_id) !== undefined;
    if (!saved || isAnothers) return null;
    noteStanding(saved);
    return saved;
  }

  private saved(): PlayerRecord | null {
    return this.game.game_storage.get('game_config');
  }
}

/** A version of long ago uploaded the whole record. */
function isWholeRecord(state: ServerState): state is ServerState & PlayerRecord {
  return 'global' in state && 'debug' in (state.global as object);
}

function readGameState({ game_state }: ServerDeviceRecord): ServerState {
  // The quotes may have the form that HTML has for them; but within a sound save a letter may hold such ones, too.
  const state = parseObject<ServerState>(game_state) ?? parseObject<ServerState>(game_state.replaceAll('&quot;', '"'));
  if (!state) throw new ServerFailure('broken');
  return state;
}
