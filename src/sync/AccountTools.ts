import { succeeds } from '../engine/succeeds';
import { answerWithin } from '../platform/answerWithin';
import { unread } from '../record/mail';
import { GameConfigManager } from './GameConfigManager';
import type { GameServer } from './GameServer';
import { isUnknownDevice, ServerFailure } from './ServerFailure';
import { SocialTools } from './SocialTools';
import type { SyncGame } from './SyncGame';

/** A long save on a slow line takes its time, and nobody waits for it. */
const uploadPatience = 60_000;
const logoutPatience = 10_000;
/** Stands in the storage while the server is asked to delete everything. */
const deletionMark = 'is_deleting';
/** Who deletes her data has waited for it before, and would have to again. */
const deletionPatience = 30_000;

interface Moment {
  /** The page is about to close. */
  isLast?: boolean;
}

/** Uploads of the player's save, the end of her account, and her words to the makers. */
export abstract class AccountTools extends SocialTools {
  readonly gameConfigManager: GameConfigManager;
  private uploading?: AbortController;

  constructor(
    game: SyncGame,
    server: GameServer,
    private readonly feedbackPage: string,
  ) {
    super(game, server);
    this.gameConfigManager = new GameConfigManager(game);
  }

  /** Sends the record to the server. Nothing waits for it: what fails is made good by the next one. */
  upload(moment?: Moment): void {
    const { config, device_synced } = this.game;
    if (config.global.sync) void (device_synced === 1 ? this.updateSyncronizedDevice(moment) : this.updateDevice(moment));
  }

  async updateDevice(moment?: Moment): Promise<void> {
    if (this.game.is_loading_state) return;
    await this.sendSave('/device/update', this.deviceSave(), moment);
  }

  /** For a player whose devices share one save. */
  async updateSyncronizedDevice(moment?: Moment): Promise<void> {
    if (this.game.is_loading_state || !this.game.first_hog_completed) return;
    await this.sendSave('/device/update_synchronized', this.save(), moment);
  }

  /** Uploads by the way that the server then says is the right one. */
  async checkIfDeviceIsSyncronized(): Promise<void> {
    const { game } = this;
    if (!game.first_hog_completed) return;
    const answer = await this.server.signIn<{ data: { sync: number } }>().catch(() => undefined);
    if (!answer) return;
    game.device_synced = answer.data.sync;
    this.upload();
  }

  /** Ends an upload that is still under way, so that no older save arrives after this one. */
  private async sendSave(path: string, body: object, { isLast = false }: Moment = {}): Promise<void> {
    if (!this.game.saveGameManager.isCurrent) return;
    this.uploading?.abort();
    const stop = new AbortController();
    // A closing page may say so twice, and the second may find no room: the first must go through.
    this.uploading = isLast ? undefined : stop;
    try {
      await this.server.ask('PUT', path, { body, patience: uploadPatience, stop, isLast });
    } catch (failure) {
      if (failure instanceof ServerFailure && failure.status === 'Outdated') await this.compareWithKept();
      // The start had no server to make an account on.
      else if (isUnknownDevice(failure) && !isLast) await succeeds(this.takeDeletionMark() ? this.beginAnew() : this.createAccount());
    }
  }

  /** Everything about the player is deleted on the server, as she wanted it, and now here. */
  protected abstract beginAnew(): Promise<void>;

  /** Makes the player an account with the save that she plays. */
  protected abstract createAccount(): Promise<void>;

  /** Looks whether the server keeps a save that the player's record doesn't know of. */
  abstract compareWithKept(): Promise<void>;

  protected save() {
    const { user_id, progress_chapter: chapter, progress_scene: level, progress_percent: percent } = this.game.config;
    return { user_id, game_state: this.gameConfigManager.convertToAPI(), chapter, level, percent };
  }

  private deviceSave() {
    return { ...this.save(), device_uid: this.game.config.device_id };
  }

  /** Signs out of the social network. False when that doesn't work: the player is still signed in. */
  async facebookLogout(): Promise<boolean> {
    const { config, shell, saveGameManager, updateNotification } = this.game;
    const isOut = shell.social && (await answerWithin(logoutPatience, succeeds(shell.social.logout()))) && (await this.leaveAccount());
    if (!isOut) return false;
    // Whoever signs in next is asked for from the beginning.
    Object.assign(config, { last_facebook_user_id: config.facebook_user_id, facebook_user_id: '', socialVisits: [], lastVisitDate: '' });
    saveGameManager.saveGame();
    updateNotification.dispatch(unread(config));
    return true;
  }

  /** Leaves all that she has played in her account; whoever plays on here doesn't play in that. */
  private async leaveAccount(): Promise<boolean> {
    await answerWithin(logoutPatience, this.updateDevice());
    return this.tellWhoIsSignedIn('').then(
      () => true,
      (failure) => isUnknownDevice(failure),
    );
  }

  /** By her social id, or '' for nobody. Where somebody else was signed in, the device gets an account of its own. */
  protected async tellWhoIsSignedIn(socialId: string, patience?: number): Promise<void> {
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
    const isKept = await succeeds(this.server.ask('PUT', '/device/update', { body: this.deviceSave(), patience: uploadPatience }));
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
  protected takeDeletionMark(): boolean {
    return this.game.game_storage.delete(deletionMark);
  }

  protected clearDevice(): void {
    const { game_storage, game_previous_run, game_downloaded_characters } = this.game;
    for (const storage of [game_storage, game_previous_run, game_downloaded_characters]) storage.dispose();
  }

  /** Opens the page where players write to the makers, with a fresh token for it. False when there is none to be had. */
  async openFeedbackForm(): Promise<boolean> {
    const { config, screens, shell } = this.game;
    if (!(await succeeds(this.server.renewToken()))) return false;
    const { selected_chapter, selected_level } = config.global;
    const places: Record<string, string> = { map_build: 'map', chapter1_level1: `chapter${selected_chapter}_level${selected_level}` };
    const screen = screens.key ?? '';
    const sender = new URLSearchParams({
      device_uid: config.device_id,
      facebook_id: config.facebook_user_id,
      current_state: `v${shell.device.appVersion.name}${places[screen] ?? screen}`,
      platform: config.device,
      token: config.token.replace('Orvia ', ''),
    });
    // Behind the "#", what opens her account stays on the device and out of the logs on the way.
    void shell.openPage(`${this.feedbackPage}#${sender}`);
    return true;
  }

  async sendReport(description: string): Promise<void> {
    const { device_id: device_uid, facebook_user_id: facebook_id } = this.game.config;
    await succeeds(this.server.ask('POST', '/report/create/', { body: { device_uid, facebook_id, description } }));
  }
}
