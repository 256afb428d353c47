import { Signal } from '../engine/Signal';
import type { PlayerRecord } from '../record';
import { AccountTools } from './AccountTools';
import { type Fetch, GameServer } from './GameServer';
import { SaveTaker } from './SaveTaker';
import { ServerFailure } from './ServerFailure';
import type { SyncGame } from './SyncGame';
import { type NextStep, nextStep, type ServerDeviceRecord } from './saveChoice';
import { startPatience } from './startPatience';
import { isStoryFinished, readChapters, writeChapters } from './state/chapters';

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

type Patience = () => number;

/** For the whole way from the first question to the chosen save. */
function countDown(): Patience {
  const end = Date.now() + startPatience.save;
  return () => end - Date.now();
}

/** The game's client of the game server. Its own part is the start: whose save is played, and which of two. */
export class SyncApiManager extends AccountTools {
  readonly showConnectWithFacebook = new Signal();
  /** The game holds the record to play. */
  readonly loadGame = new Signal();
  /** The player has two saves and must choose one. */
  readonly showGameSync = new Signal<[own: ServerDeviceRecord, other: ServerDeviceRecord]>();
  /** She has gone on with her game on another device; what is played here gets lost. */
  readonly playedElsewhere = new Signal();
  private readonly saves: SaveTaker;

  constructor(
    game: SyncGame,
    private readonly settings: SyncSettings,
  ) {
    super(game, new GameServer(game, settings.api_url, settings.fetch), settings.feedback_url);
    this.saves = new SaveTaker(game, this.gameConfigManager, settings);
  }

  /**
   * Signs the device in, or makes it an account, and takes up the better save.
   * Ends in `loadGame`, `showConnectWithFacebook` or `showGameSync`, whatever the server does.
   */
  async checkIfDeviceExist(): Promise<void> {
    const patience = countDown();
    const step = await this.takeUpSave(patience);
    if (step === 'compareAccounts') await this.checkUsersWithSameFB(this.game.config.facebook_user_id, patience);
    else if (step === 'offerSignIn') this.showConnectWithFacebook.dispatch();
    else this.loadGame.dispatch();
  }

  private async takeUpSave(patience: Patience): Promise<NextStep> {
    try {
      const { data } = await this.server.signIn<{ data: ServerDeviceRecord }>(patience());
      this.saves.takeBetter(data);
      return nextStep(data, this.game.config);
    } catch (error) {
      this.saves.takeLocal();
      const isUnknown = error instanceof ServerFailure && error.message === 'Device not found';
      return isUnknown ? this.createUserAndDevice(patience) : 'play';
    }
  }

  async compareWithKept(): Promise<void> {
    try {
      const { data } = await this.server.signIn<{ data: ServerDeviceRecord }>();
      const standing = this.saves.compare(data);
      if (standing === 'better') this.upload();
      else if (standing === 'worse') this.playedElsewhere.dispatch();
    } catch {
      // The next upload, or the next start, compares them.
    }
  }

  /** Makes the player an account with the save that she plays. When that fails, the next start tries again. */
  private async createUserAndDevice(patience: Patience): Promise<NextStep> {
    const { config } = this.game;
    const { device_id: device_uid, device: platform, facebook_user_id } = config;
    const onDesktop = platform === 'desktop';
    try {
      const user = onDesktop && facebook_user_id ? { device_uid, facebook_id: facebook_user_id } : { device_uid };
      const { data } = await this.server.askAsDevice<{ data: { id: number } }>('POST', '/user/create/', {
        body: user,
        patience: patience(),
        provesSocialId: 'facebook_id' in user,
      });
      this.saves.keepUser(data.id);
      await this.server.askAsDevice('POST', '/device/create/', { body: { ...this.save(), device_uid, platform }, patience: patience() });
    } catch {
      return 'play';
    }
    // The account of a social id that is new here may well have an older sister.
    if (onDesktop) return facebook_user_id ? 'compareAccounts' : 'play';
    return facebook_user_id ? 'play' : 'offerSignIn';
  }

  /** Looks for another account with the player's social id; if there is one, she has two saves to choose from. */
  async checkUsersWithSameFB(socialId: string, patience = countDown()): Promise<void> {
    const devices = await this.findTwoAccounts(socialId, patience).catch(() => undefined);
    if (!devices) return this.goOn();
    const isOwn = ({ device_uid }: ServerDeviceRecord) => device_uid === this.game.config.device_id;
    const [one, other] = devices;
    if (isOwn(one)) this.showGameSync.dispatch(one, other);
    else this.showGameSync.dispatch(other, one);
  }

  private async findTwoAccounts(socialId: string, patience: Patience): Promise<[ServerDeviceRecord, ServerDeviceRecord] | undefined> {
    const path = `/user/read/fb/${socialId}`;
    const { data: users } = await this.server.ask<{ data: { id: number }[] }>('GET', path, { patience: patience() });
    return users.length > 1 ? [await this.readDevice(users[0].id, patience), await this.readDevice(users[1].id, patience)] : undefined;
  }

  private async readDevice(userId: number, patience: Patience): Promise<ServerDeviceRecord> {
    const path = `/device/read/user/${userId}`;
    const { data } = await this.server.ask<{ data: ServerDeviceRecord[] }>('GET', path, { patience: patience() });
    return data[0];
  }

  /** Keeps the save that the player has chosen, on the server and here. The other is lost but for a backup. False when both stay. */
  async synchronizeDevice(chosen: ServerDeviceRecord, other: ServerDeviceRecord, source: 'local' | 'server'): Promise<boolean> {
    const patience = countDown();
    let isTaken = false;
    try {
      const body = { device_from: reduce(chosen), device_to: reduce(other) };
      const { backup_data } = await this.server.ask<{ backup_data: ServerDeviceRecord }>('PUT', '/device/synchronize', {
        body,
        patience: patience(),
      });
      this.saves.takeChosen(chosen, source);
      isTaken = true;
      void this.updateDevice();
      await this.server.ask('POST', '/backup/create', { body: reduce(backup_data), patience: patience() });
      await this.server.ask('DELETE', '/user/delete/', { body: { id: Number(other.user_id) }, patience: patience() });
    } catch (error) {
      console.warn('The saves could not be put together', error);
    }
    if (this.isStarting) this.loadGame.dispatch();
    else if (isTaken) this.settings.restart();
    return isTaken;
  }

  /** Links the player's social id to her account, after she has signed in. False when the server can't be reached. */
  async updateUser(socialId: string, userId: number): Promise<boolean> {
    const patience = countDown();
    const body = { id: Number(userId), facebook_id: socialId };
    try {
      await this.server.ask('PUT', '/user/update/', { body, provesSocialId: true, patience: patience() });
    } catch (failure) {
      this.goOn();
      return (failure as ServerFailure).kind !== 'silent';
    }
    await this.checkUsersWithSameFB(this.game.config.facebook_user_id, patience);
    return true;
  }

  private get isStarting(): boolean {
    return this.game.screens.key === 'splash';
  }

  private goOn(): void {
    if (this.isStarting) this.loadGame.dispatch();
  }

  /** Brings the list of the server's chapters and the record's to one length before chapters are downloaded. */
  setApiChapters(): void {
    const { game } = this;
    const { chapters } = game.config.global;
    if (chapters.length <= game.apiChapters.length) return;
    if (game.load_from === 'local') game.apiChapters = writeChapters(chapters);
    else if (game.apiChapters.length > 0) chapters.length = game.apiChapters.length;
  }

  /** Writes the server's progress onto the chapters that are there. Those still to come wait for the next call. */
  getApiChapters(): void {
    const { game } = this;
    const { chapters } = game.config.global;
    readChapters(game.apiChapters, chapters);
    const isLeft = game.apiChapters.length > chapters.length;
    game.apiChapters = isLeft ? game.apiChapters.map((chapter, index) => (index < chapters.length ? null : chapter)) : [];
  }

  checkApiChaptersClues(): boolean {
    return isStoryFinished(this.game.apiChapters);
  }

  checkIfAllCluesFound(): boolean {
    return isStoryFinished(writeChapters(this.game.config.global.chapters));
  }

  checkSyncClues(): boolean {
    return isStoryFinished(this.game.config.synchronized_chapters ?? []);
  }
}

/** What the server wants to know of a device again. */
function reduce({ user_id, facebook_id, device_uid, game_state, chapter, level, percent }: ServerDeviceRecord) {
  return { user_id, facebook_id, device_uid, game_state, chapter, level, percent };
}
