import { Signal } from '../engine/Signal';
import { succeeds } from '../engine/succeeds';
import type { GameConfigManager } from './GameConfigManager';
import type { GameServer } from './GameServer';
import type { PlayerAccount } from './PlayerAccount';
import { uploadPatience } from './patience';
import type { SaveTaker } from './SaveTaker';
import type { ServerDeviceRecord } from './ServerDeviceRecord';
import { isUnknownDevice, ServerFailure } from './ServerFailure';
import type { SyncGame } from './SyncGame';

interface Moment {
  /** The page is about to close. */
  isLast?: boolean;
}

/** Keeps the server's copy of the player's save up to date while she plays, and hears when she has played elsewhere. */
export class SyncApiManager {
  /** She has gone on with her game on another device; what is played here gets lost. */
  readonly playedElsewhere = new Signal();
  /** What she has done on another device has just given way to what is played here. */
  readonly playedApart = new Signal();
  private uploading?: AbortController;
  /** The save with which she has gone on elsewhere. */
  private latest?: ServerDeviceRecord;

  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
    private readonly gameConfigManager: GameConfigManager,
    private readonly saves: SaveTaker,
    private readonly account: PlayerAccount,
  ) {}

  /** Sends the record to the server. Nothing waits for it: what fails is made good by the next one. */
  upload(moment?: Moment): void {
    const { config, device_synced } = this.game;
    if (config.global.sync) void (device_synced === 1 ? this.updateSyncronizedDevice(moment) : this.updateDevice(moment));
  }

  async updateDevice(moment?: Moment): Promise<void> {
    if (this.game.is_loading_state) return;
    await this.send('/device/update', { ...this.gameConfigManager.save(), device_uid: this.game.config.device_id }, moment);
  }

  /** For a player whose devices share one save. */
  async updateSyncronizedDevice(moment?: Moment): Promise<void> {
    if (this.game.is_loading_state || !this.game.first_hog_completed) return;
    await this.send('/device/update_synchronized', this.gameConfigManager.save(), moment);
  }

  /** Uploads by the way that the server then says is the right one. */
  async checkIfDeviceIsSyncronized(): Promise<void> {
    const { game } = this;
    if (!game.first_hog_completed) return;
    const device = await this.server.signIn().catch(() => undefined);
    if (!device) return;
    game.device_synced = device.sync;
    this.upload();
  }

  /** Ends an upload that is still under way, so that no older save arrives after this one. */
  private async send(path: string, body: object, { isLast = false }: Moment = {}): Promise<void> {
    if (!this.game.saveGameManager.isCurrent) return;
    // A start without the server doesn't know yet whose save that keeps.
    if (!this.game.config.token && !isLast) return this.compareWithKept();
    this.uploading?.abort();
    const stop = new AbortController();
    // A closing page may say so twice, and the second may find no room: the first must go through.
    this.uploading = isLast ? undefined : stop;
    try {
      await this.server.ask('PUT', path, { body, patience: uploadPatience, stop, isLast });
    } catch (failure) {
      if (failure instanceof ServerFailure && failure.status === 'Outdated') await this.compareWithKept();
      else if (isUnknownDevice(failure) && !isLast) await this.missAccount();
    }
  }

  /** The start had no server to make an account on, or to hear from that the player has deleted hers. */
  private async missAccount(): Promise<void> {
    if (this.account.takeDeletionMark()) this.account.beginAnew();
    else await succeeds(this.account.create());
  }

  /** Looks whether the player has done something elsewhere that her record doesn't know of. If that doesn't outweigh it, the server gets this one. */
  async compareWithKept(): Promise<void> {
    const { game, saves } = this;
    game.saveGameManager.saveGame();
    try {
      const device = await this.server.signIn();
      const choice = saves.compare(device);
      if (choice.kept !== 'local') {
        this.latest = device;
        return this.playedElsewhere.dispatch();
      }
      await saves.take(choice, device);
      if (choice.lost) this.playedApart.dispatch();
      if (!saves.isIn(device)) this.upload();
    } catch (failure) {
      // Else the next upload, or the next start, compares them.
      if (isUnknownDevice(failure)) await this.missAccount();
    }
  }

  /** Keeps here what she has done elsewhere: the start that follows may not wait until a slow server says it again. */
  async takeLatest(): Promise<void> {
    const { latest, saves } = this;
    if (!latest) return;
    const choice = saves.compare(latest);
    if (choice.kept === 'server') await succeeds(saves.take(choice, latest));
  }
}
