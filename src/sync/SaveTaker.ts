import { parseObject } from '../engine/parseObject';
import { beginRun, includes, type PlayerRecord, type SaveHistory } from '../record';
import { mend } from '../record/mend';
import { noteStanding } from '../record/noteStanding';
import type { GameConfigManager } from './GameConfigManager';
import { ServerFailure } from './ServerFailure';
import type { SyncGame } from './SyncGame';
import { chooseSave, isWholeRecord, type ServerDeviceRecord, unescapeQuotes } from './saveChoice';
import { socialIdOf } from './socialIdOf';
import { readState } from './state/readState';
import type { ServerState } from './state/ServerState';
import { writeState } from './state/writeState';

/** Makes a save of the device or of the server the record that is played. */
export class SaveTaker {
  /** What is played where there is no save. */
  private readonly newGame: PlayerRecord;

  constructor(
    private readonly game: SyncGame,
    private readonly gameConfigManager: GameConfigManager,
    private readonly start: { createConfigs(): void; opens(record: PlayerRecord): boolean },
  ) {
    this.newGame = game.config;
  }

  /** A start that the server doesn't hear of goes on with the run before: many of them would push what the server knows out of the history. */
  takeLocal(): void {
    this.playLocal();
    if (!this.game.config.save_history?.length) this.beginRun();
  }

  /**
   * Takes the better of the device's own save and the server's. Changes nothing when the latter cannot be read.
   * True when the server insists on its save.
   */
  takeBetter(device: ServerDeviceRecord): boolean {
    const { game } = this;
    const state = readGameState(device);
    const saved = this.saved();
    // Who could not sign in for once has played on as a guest.
    if (saved && includes(saved.save_history, state.save_history)) saved.device_id = game.config.device_id;
    const local = this.localSave();
    if (this.isBetter(local ?? game.config, device, state)) this.playLocal();
    else {
      this.holdLocal();
      // A scene that was just unlocked here still waits for its animation.
      const unlockedScene = local?.global.temp_new_unlocked_scene;
      this.takeServer(device, state, 'server');
      if (unlockedScene != null) game.config.global.temp_new_unlocked_scene = unlockedScene;
      const isAhead = (state.chapters ?? []).length > game.config.global.chapters.length;
      this.awaitChapters(isAhead ? state.chapters : null);
    }
    this.beginRun(state.save_history);
    this.keep(device, device.sync);
    return state.is_priority === true;
  }

  /** How the record that is played stands beside the server's save. A better one is now known to go on from that, too. */
  compare(device: ServerDeviceRecord): 'goes on from it' | 'better' | 'worse' {
    const { config } = this.game;
    const state = readGameState(device);
    if (includes(config.save_history, state.save_history)) return 'goes on from it';
    if (!this.isBetter(config, device, state)) return 'worse';
    this.beginRun(state.save_history);
    return 'better';
  }

  private isBetter(record: PlayerRecord, device: ServerDeviceRecord, state: ServerState): boolean {
    const { stars, save_time, save_history, progress_chapter: chapter, progress_scene: level, progress_percent: percent } = record;
    const own = { time: save_time, history: save_history, progress: { chapter, level, percent }, stars };
    const { save_time: time, save_history: history, is_priority } = state;
    return chooseSave(own, { time, history, progress: device, stars: state.stars, isPriority: is_priority === true }) === 'local';
  }

  /** From here on the saves count as those of this run, which goes on from the record and knows the other saves. */
  private beginRun(...others: (SaveHistory | undefined)[]): void {
    const { config } = this.game;
    config.save_history = beginRun(config.save_history, ...others);
  }

  /** Takes the save that the player has chosen of two. It counts as made on top of both, whichever the server holds. */
  takeChosen(device: ServerDeviceRecord, other: ServerDeviceRecord, source: 'local' | 'server'): void {
    const state = readGameState(device);
    this.takeServer(device, state, source);
    this.awaitChapters(state.chapters);
    this.beginRun(state.save_history, parseObject<ServerState>(other.game_state)?.save_history);
    this.keep(device, 1);
  }

  /** Keeps the progress in chapters that this device still has to download within the save, until they are there. */
  private awaitChapters(chapters: ServerState['chapters'] | null): void {
    const { config } = this.game;
    config.synchronization = chapters != null;
    config.synchronized_chapters = structuredClone(chapters);
  }

  private playLocal(): void {
    this.holdLocal();
    this.game.load_from = 'local';
    this.start.createConfigs();
  }

  private takeServer(device: ServerDeviceRecord, state: ServerState, source: 'local' | 'server'): void {
    const { game } = this;
    game.load_from = source;
    if (isWholeRecord(state)) {
      if (!this.start.opens(state)) throw new ServerFailure('broken');
      this.hold(state);
      this.start.createConfigs();
    } else {
      this.start.createConfigs();
      const { chapters } = this.gameConfigManager.convertToGame(this.usablePart(state)).global;
      // What comes after the save's last chapter was played in the save that it replaces.
      if (game.apiChapters.length > 0) chapters.length = Math.min(chapters.length, game.apiChapters.length);
    }
    const { chapter, level, percent } = device;
    Object.assign(game.config, { progress_chapter: chapter, progress_scene: level, progress_percent: percent });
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

  private keep({ user_id }: ServerDeviceRecord, isSynchronized: number): void {
    this.game.device_synced = isSynchronized;
    this.keepUser(Number(user_id));
  }

  /** Stores the record as it was taken up: what has passed since it was saved is still to be counted. */
  keepUser(id: number): void {
    const { config, first_hog_completed, saveGameManager } = this.game;
    config.user_id = id;
    if (first_hog_completed) saveGameManager.setGameConfig();
  }

  private holdLocal(): void {
    this.hold(this.localSave() ?? this.newGame);
  }

  /** Whoever played the save before: this device and its token stay the same. */
  private hold(record: PlayerRecord): void {
    const { device_id, device, token, facebook_user_id } = this.game.config;
    this.game.config = Object.assign(record, { device_id, device, token });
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

function readGameState({ game_state }: ServerDeviceRecord): ServerState {
  // A letter within the save may hold such quotes, too.
  const state = parseObject<ServerState>(game_state) ?? parseObject<ServerState>(unescapeQuotes(game_state));
  if (!state) throw new ServerFailure('broken');
  return state;
}
