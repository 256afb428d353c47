import { succeeds } from '../engine/succeeds';
import type { GameConfigManager } from './GameConfigManager';
import type { GameServer } from './GameServer';
import { longPatience, uploadPatience } from './patience';
import type { SaveTaker } from './SaveTaker';
import type { SyncGame } from './SyncGame';

/** Stands in the storage while the server is asked to delete everything. */
const deletionMark = 'is_deleting';
/** Who deletes her data has waited for it before, and would have to again. */
const deletionPatience = 30_000;

/** The player's account on the server: it is made, knows who is signed in, and is deleted. */
export class PlayerAccount {
  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
    private readonly gameConfigManager: GameConfigManager,
    private readonly saves: SaveTaker,
    private readonly restart: () => void,
  ) {}

  /** With the save that she plays. */
  async create(patience = longPatience()): Promise<void> {
    const { device_id: device_uid, device: platform, facebook_user_id } = this.game.config;
    const user = platform === 'desktop' && facebook_user_id ? { device_uid, facebook_id: facebook_user_id } : { device_uid };
    const { data } = await this.server.askAsDevice<{ data: { id: number } }>('POST', '/user/create/', {
      body: user,
      patience: patience(),
      provesSocialId: 'facebook_id' in user,
    });
    this.saves.keepUser(data.id);
    const body = { ...this.gameConfigManager.save(), device_uid, platform };
    await this.server.askAsDevice('POST', '/device/create/', { body, patience: patience() });
  }

  /** By her social id, or '' for nobody. Where somebody else was signed in, the device gets an account of its own. */
  async tellWhoIsSignedIn(socialId: string, patience?: number): Promise<void> {
    const { game, server } = this;
    const body = { id: Number(game.config.user_id), facebook_id: socialId };
    const { data } = await server.ask<{ data: { id: number } }>('PUT', '/user/update/', {
      body,
      provesSocialId: socialId !== '',
      patience,
    });
    if (data.id === body.id) return;
    game.config.user_id = data.id;
    game.device_synced = 0;
  }

  /** The other way to sign out: the device's save is kept under its own account, then the one of before is deleted. False when it still stands. */
  async updateDeviceAfterFacebookLoggedOut(oldUserId: number): Promise<boolean> {
    const body = { ...this.gameConfigManager.save(), device_uid: this.game.config.device_id };
    const isKept = await succeeds(this.server.ask('PUT', '/device/update', { body, patience: uploadPatience }));
    return isKept && this.deleteOldUserAfterFacebookLoggedOut(oldUserId);
  }

  async deleteOldUserAfterFacebookLoggedOut(oldUserId: number): Promise<boolean> {
    // The save that is played goes with its account.
    if (oldUserId === this.game.config.user_id) return false;
    return succeeds(this.server.ask('DELETE', '/user/delete/', { body: { id: oldUserId } }));
  }

  /** Deletes everything there is about the player, here and on the server. When the server fails, all stays and she can try again. */
  async deleteAllData(userId: number, deviceId: string): Promise<void> {
    const { game } = this;
    // From here on nothing is saved or uploaded any more.
    game.is_loading_state = true;
    game.game_storage.set(deletionMark, true);
    try {
      const patience = deletionPatience;
      await this.server.askAgain('DELETE', '/device/delete', { body: { device_uid: deviceId, user_id: userId }, patience });
      await this.server.askAgain('DELETE', '/user/delete/', { body: { id: userId }, patience });
    } catch (error) {
      game.is_loading_state = false;
      game.game_storage.delete(deletionMark);
      throw error;
    }
    this.clearDevice();
  }

  /** The player has closed the game while it was deleting everything, and the server hasn't said yet whether it has heard of that. True once. */
  takeDeletionMark(): boolean {
    return this.game.game_storage.delete(deletionMark);
  }

  clearDevice(): void {
    const { game_storage, game_previous_run, game_downloaded_characters } = this.game;
    for (const storage of [game_storage, game_previous_run, game_downloaded_characters]) storage.dispose();
  }

  /** Everything about the player is deleted on the server, as she wanted it, and now here. */
  beginAnew(): void {
    this.game.is_loading_state = true;
    this.clearDevice();
    this.restart();
  }
}
