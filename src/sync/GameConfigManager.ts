import type { PlayerRecord } from '../record';
import { chooseStartArea } from '../record/tables/startArea';
import type { SyncGame } from './SyncGame';
import type { ServerDeviceRecord } from './saveChoice';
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
    return {
      ...state,
      chapters: [...state.chapters!, ...missing] as ServerState['chapters'],
      device: description,
      versionNumber: appVersion.name,
      versionCode: appVersion.code,
    };
  }

  /** Writes a state onto the record that the game holds: all of it, or nothing when the state is damaged. */
  convertToGame(state: ServerState): PlayerRecord {
    const { game } = this;
    const converted = structuredClone(game.config);
    readState(state, converted);
    converted.save_time = state.save_time;
    // The device's storage holds this very object, so it has to stay the same one.
    Object.assign(game.config, converted);
    game.apiChapters = state.chapters ?? [];
    chooseStartArea(game);
    return game.config;
  }
}
