import { parseObject } from '../engine/parseObject';
import { Signal } from '../engine/Signal';
import { succeeds } from '../engine/succeeds';
import { answerWithin } from '../platform/answerWithin';
import { includes } from '../record';
import { unread } from '../record/mail';
import type { GameConfigManager } from './GameConfigManager';
import type { GameServer } from './GameServer';
import type { PlayerAccount } from './PlayerAccount';
import { countDown, longPatience, type Patience } from './patience';
import type { SaveTaker } from './SaveTaker';
import type { ServerDeviceRecord } from './ServerDeviceRecord';
import { isRefusal, isUnknownDevice } from './ServerFailure';
import type { SyncApiManager } from './SyncApiManager';
import type { SyncGame } from './SyncGame';
import { startPatience } from './startPatience';
import type { ServerState } from './state/ServerState';
import { clearUp, findTwoAccounts, joinAccounts, type TwoDevices } from './twoAccounts';

const logoutPatience = 10_000;

/** What follows on the first look at the server. */
type NextStep = 'askHer' | 'play' | 'offerSignIn' | 'compareAccounts' | 'linkAccount';

/** Whose save is played: what the start finds for the device, and what changes when the player signs in to the social network or out of it. */
export class SignIn {
  readonly showConnectWithFacebook = new Signal();
  /** The game holds the record to play. */
  readonly loadGame = new Signal();
  /** The player has two saves and must choose one. */
  readonly showGameSync = new Signal<[own: ServerDeviceRecord, other: ServerDeviceRecord]>();

  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
    private readonly gameConfigManager: GameConfigManager,
    private readonly saves: SaveTaker,
    private readonly account: PlayerAccount,
    private readonly syncApiManager: SyncApiManager,
    private readonly restart: () => void,
  ) {}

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
    else if (step === 'play') this.loadGame.dispatch();
  }

  private async takeUpSave(patience: Patience): Promise<NextStep> {
    const { account, game, saves } = this;
    try {
      const device = await this.server.signIn(patience());
      account.takeDeletionMark();
      saves.recognise(device);
      saves.takeLocal();
      const choice = saves.compare(device);
      if (choice.kept === 'askHer') {
        this.askForSave(device, device);
        return 'askHer';
      }
      await saves.take(choice, device, patience());
      const { facebook_user_id, synchronization } = game.config;
      if (!device.facebook_id) return game.config.device === 'desktop' ? 'play' : 'offerSignIn';
      return device.sync === 1 || !facebook_user_id || synchronization ? 'play' : 'compareAccounts';
    } catch (error) {
      if (isUnknownDevice(error) && account.takeDeletionMark()) account.clearDevice();
      saves.takeLocal();
      if (isUnknownDevice(error)) return this.createUserAndDevice(patience);
      // Who has played before on another phone must not begin anew without a word because the server is slow.
      const isNewPhone = game.config.device !== 'desktop' && !game.saveGameManager.hasPreviousSaves();
      return isNewPhone ? 'offerSignIn' : 'play';
    }
  }

  private async createUserAndDevice(patience: Patience): Promise<NextStep> {
    const { device, facebook_user_id } = this.game.config;
    const isMade = await succeeds(this.account.create(patience));
    // The account of a social id that is new here may well have an older sister.
    if (device === 'desktop') return isMade && facebook_user_id ? 'compareAccounts' : 'play';
    // Where a slow server has not made it in time, the sign-in tries again.
    return facebook_user_id ? 'linkAccount' : 'offerSignIn';
  }

  /** Links the player's social id to her account, after she has signed in, and looks for another one. False when the server can't be reached. */
  async updateUser(socialId: string, patience = longPatience()): Promise<boolean> {
    const { account, game } = this;
    const link = async () => {
      // Until the server has given a token, it may not know the device.
      if (!game.config.token) await account.create(patience);
      await account.tellWhoIsSignedIn(socialId, patience());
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

  /** Looks for another account with the player's social id. Where each has something that the other lacks, she is to choose. False when the server can't be reached. */
  async checkUsersWithSameFB(socialId: string, patience = countDown(startPatience.save)): Promise<boolean> {
    const { device_id } = this.game.config;
    try {
      const devices = await findTwoAccounts(this.server, socialId, patience);
      if (devices) await this.joinOrAsk(socialId, devices[0].device_uid === device_id ? devices : [devices[1], devices[0]], patience);
      else this.goOn();
      return true;
    } catch (failure) {
      this.goOn();
      return isRefusal(failure);
    }
  }

  private async joinOrAsk(socialId: string, [own, other]: TwoDevices, patience: Patience): Promise<void> {
    const { game, server } = this;
    const { last_facebook_user_id, save_history: here = [] } = game.config;
    const there = parseObject<ServerState>(other.game_state)?.save_history;
    const isInOther = includes(there, here);
    // Who signs in again has played on in her own game since she signed out. Somebody else has not.
    if (includes(here, there) && (isInOther || last_facebook_user_id === socialId)) {
      const joined = await joinAccounts(server, socialId, [own, other], patience);
      game.device_synced = 1;
      await succeeds(clearUp(server, joined, [own, other]));
      this.syncApiManager.upload();
      return this.goOn();
    }
    if (!isInOther || here.length === 0) return this.askForSave(own, other);
    // All that she has done here is in her other save.
    if (!this.isStarting) this.syncApiManager.playedElsewhere.dispatch();
    else if (!(await this.synchronizeDevice(other, own, 'server'))) this.goOn();
  }

  private askForSave(own: ServerDeviceRecord, other: ServerDeviceRecord): void {
    this.showGameSync.dispatch(this.gameConfigManager.describe(own), other);
  }

  /**
   * Keeps the save that the player has chosen, on the server and here. The other is lost but for a backup.
   * False when the server can't be reached. The start then goes on if she has chosen what the device holds anyway.
   */
  async synchronizeDevice(chosen: ServerDeviceRecord, other: ServerDeviceRecord, source: 'local' | 'server'): Promise<boolean> {
    const { gameConfigManager, server, saves } = this;
    const patience = longPatience();
    let end: Promise<unknown> | undefined;
    try {
      const joined = await joinAccounts(server, this.game.config.facebook_user_id, [chosen, other], patience);
      // She may have gone on with her own while she was asked.
      if (source === 'server') joined.lost = gameConfigManager.describe(other);
      const theirs = source === 'server' ? chosen : other;
      await saves.take({ kept: source }, { ...theirs, user_id: joined.user_id, sync: 1 });
      end = Promise.all([this.syncApiManager.updateDevice(), succeeds(clearUp(server, joined, [chosen, other]))]);
    } catch (error) {
      console.warn('The saves could not be put together', error);
    }
    if (this.isStarting) {
      if (end || source === 'local') this.loadGame.dispatch();
    } else if (end) {
      await answerWithin(patience(), end);
      this.restart();
    }
    return end !== undefined;
  }

  private get isStarting(): boolean {
    return this.game.screens.key === 'splash';
  }

  private goOn(): void {
    if (this.isStarting) this.loadGame.dispatch();
  }

  /** Signs out of the social network. False when that doesn't work: the player is still signed in. */
  async facebookLogout(): Promise<boolean> {
    const { config, shell, saveGameManager, updateNotification } = this.game;
    // The other way round, who couldn't leave her account would no longer be known as its owner.
    const isOut = shell.social && (await this.leaveAccount()) && (await answerWithin(logoutPatience, succeeds(shell.social.logout())));
    if (!isOut) return false;
    // Whoever signs in next is asked for from the beginning.
    Object.assign(config, { last_facebook_user_id: config.facebook_user_id, facebook_user_id: '', socialVisits: [], lastVisitDate: '' });
    saveGameManager.saveGame();
    updateNotification.dispatch(unread(config));
    return true;
  }

  /** Leaves all that she has played in her account; whoever plays on here doesn't play in that. */
  private async leaveAccount(): Promise<boolean> {
    await answerWithin(logoutPatience, this.syncApiManager.updateDevice());
    return this.account.tellWhoIsSignedIn('').then(
      () => true,
      (failure) => isUnknownDevice(failure),
    );
  }
}
