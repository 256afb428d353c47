import type { PlayerRecord } from '../record';
import { chooseStartArea } from '../record/tables/startArea';
import type { ServerDeviceRecord } from './ServerDeviceRecord';
import type { SyncGame } from './SyncGame';
import { beyond, withLater } from './state/laterState';
import { readState } from './state/readState';
import type { ServerState } from './state/ServerState';
import { writeState } from './state/writeState';

/** Turns the player's record into the form that the server keeps, and back. */
export class GameConfigManager {
  constructor(private readonly game: SyncGame) {}

  /** What is sent of the player: her progress, how far she is and whose it is. */
  save() {
    const { user_id, progress_chapter: chapter, progress_scene: level, progress_percent: percent } = this.game.config;
    return { user_id, game_state: this.convertToAPI(), chapter, level, percent };
  }

  /** This device with the save that is played, though the server may not have heard of that yet. */
  describe(device: ServerDeviceRecord): ServerDeviceRecord {
    const save = this.save();
    return { ...device, ...save, game_state: JSON.stringify(save.game_state) };
  }

  convertToAPI(): ServerState {
    const { config, apiChapters, shell } = this.game;
    const state = writeState(config);
    // Chapters that this device has not downloaded yet must not get lost on the way.
    const missing = apiChapters.slice(config.global.chapters.length);
    const { description, appVersion } = shell.device;
    const own: ServerState = {
      ...state,
      chapters: [...state.chapters!, ...missing] as ServerState['chapters'],
      device: description,
      versionNumber: appVersion.name,
      versionCode: appVersion.code,
    };
    return withLater(own, config.later_state);
  }

  /** After an update of the game, the record takes in what it has only carried along. */
  catchUp(): void {
    const { config } = this.game;
    if (!config.later_state) return;
    const state = this.convertToAPI();
    readState(state, config);
    this.carryAlong(state);
  }

  private carryAlong(state: ServerState): void {
    const { config } = this.game;
    delete config.later_state;
    config.later_state = beyond(this.convertToAPI(), state);
  }

  /** Writes a state onto the record that the game holds: all of it, or nothing when the state is damaged. */
  convertToGame(state: ServerState): PlayerRecord {
    const { game } = this;
    const converted = structuredClone(game.config);
    readState(state, converted);
    Object.assign(converted, { save_time: state.save_time, save_history: state.save_history });
    // The device's storage holds this very object, so it has to stay the same one.
    Object.assign(game.config, converted);
    game.apiChapters = state.chapters ?? [];
    this.carryAlong(state);
    chooseStartArea(game);
    return game.config;
  }
}
