import { parseObject } from '../engine/parseObject';
import { Signal } from '../engine/Signal';
import { succeeds } from '../engine/succeeds';
import { answerWithin } from '../platform/answerWithin';
import { includes, type PlayerRecord } from '../record';
import { isStoryFinished, readChapters, writeChapters } from '../record/chapterProgress';
import { AccountTools } from './AccountTools';
import { type Fetch, GameServer } from './GameServer';
import { countDown, longPatience, type Patience } from './patience';
import { SaveTaker } from './SaveTaker';
import { isRefusal, isUnknownDevice } from './ServerFailure';
import type { SyncGame } from './SyncGame';
import { type NextStep, nextStep, type ServerDeviceRecord } from './saveChoice';
import { startPatience } from './startPatience';
import type { ServerState } from './state/ServerState';
import { clearUp, findTwoAccounts, joinAccounts, type TwoDevices } from './twoAccounts';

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
    const patience = countDown(startPatience.save);
    const step = await this.takeUpSave(patience);
    const { facebook_user_id } = this.game.config;
    if (step === 'compareAccounts') await this.checkUsersWithSameFB(facebook_user_id, patience);
    else if (step === 'linkAccount') await this.updateUser(facebook_user_id, patience);
    else if (step === 'offerSignIn') this.showConnectWithFacebook.dispatch();
    else this.loadGame.dispatch();
  }

  private async takeUpSave(patience: Patience): Promise<NextStep> {
    try {
      const { data } = await this.server.signIn<{ data: ServerDeviceRecord }>(patience());
      this.takeDeletionMark();
      // The server insists until it hears of a save on top: else the next start would take back what is played from now on.
      if (this.saves.takeBetter(data)) this.upload();
      return nextStep(data, this.game.config);
    } catch (error) {
      if (isUnknownDevice(error) && this.takeDeletionMark()) this.clearDevice();
      this.saves.takeLocal();
      if (isUnknownDevice(error)) return this.createUserAndDevice(patience);
      // Who has played before on another phone must not begin anew without a word because the server is slow.
      return this.isNewPhone ? 'offerSignIn' : 'play';
    }
  }

  async compareWithKept(): Promise<void> {
    try {
      const { data } = await this.server.signIn<{ data: ServerDeviceRecord }>();
      this.game.config.user_id = Number(data.user_id);
      const standing = this.saves.compare(data);
      if (standing === 'better') this.upload();
      else if (standing === 'worse') this.playedElsewhere.dispatch();
    } catch {
      // The next upload, or the next start, compares them.
    }
  }

  private async createUserAndDevice(patience: Patience): Promise<NextStep> {
    const { device, facebook_user_id } = this.game.config;
    const isMade = await succeeds(this.createAccount(patience));
    // The account of a social id that is new here may well have an older sister.
    if (device === 'desktop') return isMade && facebook_user_id ? 'compareAccounts' : 'play';
    // Where a slow server has not made it in time, the sign-in tries again.
    return facebook_user_id ? 'linkAccount' : 'offerSignIn';
  }

  protected async beginAnew(): Promise<void> {
    this.game.is_loading_state = true;
    this.clearDevice();
    this.settings.restart();
  }

  protected async createAccount(patience = longPatience()): Promise<void> {
    const { device_id: device_uid, device: platform, facebook_user_id } = this.game.config;
    const user = platform === 'desktop' && facebook_user_id ? { device_uid, facebook_id: facebook_user_id } : { device_uid };
    const { data } = await this.server.askAsDevice<{ data: { id: number } }>('POST', '/user/create/', {
      body: user,
      patience: patience(),
      provesSocialId: 'facebook_id' in user,
    });
    this.saves.keepUser(data.id);
    await this.server.askAsDevice('POST', '/device/create/', { body: { ...this.save(), device_uid, platform }, patience: patience() });
  }

  /** Looks for another account with the player's social id; if there is one, she has two saves to choose from. False when the server can't be reached. */
  async checkUsersWithSameFB(socialId: string, patience = countDown(startPatience.save)): Promise<boolean> {
    let isAnswered = true;
    const devices = await this.findOtherSave(socialId, patience).catch((failure) => {
      isAnswered = isRefusal(failure);
    });
    if (!devices) this.goOn();
    else {
      const [own, other] = devices;
      // The server has this device's save as it was uploaded last; she has played on since.
      const { game_state, ...progress } = this.save();
      this.showGameSync.dispatch({ ...own, ...progress, game_state: JSON.stringify(game_state) }, other);
    }
    return isAnswered;
  }

  /** This device and one with another save of the player. Who signs in again where she has played on since she signed out has but one. */
  private async findOtherSave(socialId: string, patience: Patience): Promise<TwoDevices | undefined> {
    const { game, server } = this;
    const { device_id, last_facebook_user_id, save_history } = game.config;
    const devices = await findTwoAccounts(server, socialId, patience);
    if (!devices) return undefined;
    const [own, other] = devices[0].device_uid === device_id ? devices : [devices[1], devices[0]];
    const goesOn = last_facebook_user_id === socialId && includes(save_history, parseObject<ServerState>(other.game_state)?.save_history);
    if (!goesOn) return [own, other];
    const joined = await joinAccounts(server, socialId, [own, other], patience);
    game.device_synced = 1;
    await succeeds(clearUp(server, joined, [own, other]));
    this.upload();
    return undefined;
  }

  /**
   * Keeps the save that the player has chosen, on the server and here. The other is lost but for a backup.
   * False when the server can't be reached. The start then goes on if she has chosen what the device holds anyway.
   */
  async synchronizeDevice(chosen: ServerDeviceRecord, other: ServerDeviceRecord, source: 'local' | 'server'): Promise<boolean> {
    const { server, saves } = this;
    const devices = [chosen, other] as const;
    const patience = longPatience();
    let end: Promise<unknown> | undefined;
    try {
      const joined = await joinAccounts(server, this.game.config.facebook_user_id, devices, patience);
      saves.takeChosen({ ...chosen, user_id: joined.user_id }, other, source);
      end = Promise.all([this.updateDevice(), succeeds(clearUp(server, joined, devices))]);
    } catch (error) {
      console.warn('The saves could not be put together', error);
    }
    if (this.isStarting) {
      if (end || source === 'local') this.loadGame.dispatch();
    } else if (end) {
      await answerWithin(patience(), end);
      this.settings.restart();
    }
    return end !== undefined;
  }

  /** Links the player's social id to her account, after she has signed in, and looks for another one. False when the server can't be reached. */
  async updateUser(socialId: string, patience = longPatience()): Promise<boolean> {
    const { game } = this;
    const link = async () => {
      // Until the server has given a token, it may not know the device.
      if (!game.config.token) await this.createAccount(patience);
      await this.tellWhoIsSignedIn(socialId, patience());
    };
    try {
      await link().catch((failure) => {
        if (!isUnknownDevice(failure)) throw failure;
        game.config.token = '';
        return link();
      });
    } catch (failure) {
      this.goOn();
      return isRefusal(failure);
    }
    return this.checkUsersWithSameFB(socialId, patience);
  }

  private get isNewPhone(): boolean {
    const { config, saveGameManager } = this.game;
    return config.device !== 'desktop' && !saveGameManager.hasPreviousSaves();
  }

  private get isStarting(): boolean {
    return this.game.screens.key === 'splash';
  }

  private goOn(): void {
    if (this.isStarting) this.loadGame.dispatch();
  }

  /** Keeps the progress in chapters that are downloaded anew until they are there. */
  setApiChapters(): void {
    const { game } = this;
    const { chapters } = game.config.global;
    if (chapters.length > game.apiChapters.length) game.apiChapters = writeChapters(chapters);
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

  /** In the save that the player's devices share. */
  checkSyncClues(): boolean {
    return isStoryFinished(this.game.config.synchronized_chapters ?? []);
  }

  checkIfAllCluesFound(): boolean {
    return isStoryFinished(writeChapters(this.game.config.global.chapters));
  }
}
