import { parseObject } from '../engine/parseObject';
import { Signal } from '../engine/Signal';
import { type SocialGiftAction, type SocialVisitRecord, today } from '../record';
import { operators, unread } from '../record/mail';
import { addCustomMessage, type LetterText } from './addCustomMessage';
import { type FriendValleySnapshot, friendValley } from './FriendValleySnapshot';
import type { GameServer } from './GameServer';
import { ServerFailure } from './ServerFailure';
import type { SyncGame } from './SyncGame';
import type { ServerState } from './state/ServerState';

type FriendMapFailure = 'No connection' | 'No users' | 'Version difference' | 'Error';

/** The server sends no more visits at once. */
const fullAnswer = 100;

/** What the server says to a gift that the player takes; a failure carries its own words in `message`. */
type Acceptance = 'Accepted' | 'No connection' | ServerFailure;

/** Gifts between friends and looks at their valleys. */
export class SocialTools {
  /** The friend's valley, which `friendMap` of the game then holds, or why there is none. */
  readonly showFriendMap = new Signal<[result: FriendValleySnapshot | FriendMapFailure]>();

  constructor(
    private readonly game: SyncGame,
    private readonly server: GameServer,
  ) {}

  /** Sends a present; true when the friend has it, also by an earlier attempt of the day whose answer got lost. */
  async socialCreateVisit(visitedId: string, action: SocialGiftAction): Promise<boolean> {
    const body = { facebook_id: this.game.config.facebook_user_id, visited_id: visitedId, action, day: today() };
    try {
      // Who hears that it failed may give the same to another friend.
      await this.server.askAgain('POST', '/social/create/', { body });
      return true;
    } catch (failure) {
      return (failure as ServerFailure).message === 'Gift already sent';
    }
  }

  /** Takes what friends have sent since the last look into the record. When that fails, the next look brings it. */
  async socialCheckVisits(): Promise<void> {
    const { facebook_user_id, lastVisitDate } = this.game.config;
    if (!facebook_user_id) return;
    const answer = lastVisitDate
      ? this.server.ask<VisitsAnswer>('POST', `/social/read/date/${facebook_user_id}/`, { body: { date: lastVisitDate } })
      : this.server.ask<VisitsAnswer>('GET', `/social/read/${facebook_user_id}/`);
    const { data = [] } = await answer.catch((): VisitsAnswer => ({}));
    // The player may have signed out meanwhile.
    if (this.game.config.facebook_user_id === facebook_user_id) this.visitsReceived(data);
  }

  /** Tells the server that the player has taken a gift or a letter. It says yes once. */
  async socialAcceptVisit(id: number, senderId: string | number): Promise<Acceptance> {
    const body = { id, facebook_id: String(senderId), visited_id: this.game.config.facebook_user_id };
    try {
      await this.server.ask('PUT', '/social/update', { body });
      return 'Accepted';
    } catch (error) {
      const failure = error as ServerFailure;
      return failure.kind === 'silent' ? 'No connection' : failure;
    }
  }

  /** Whether a friend of the social network has one to visit. */
  async hasValley(socialId: string): Promise<boolean> {
    try {
      await this.server.ask('GET', `/user/read/fb/${socialId}`);
      return true;
    } catch (failure) {
      return explain(failure) !== 'No users';
    }
  }

  /** The valley of a friend of the social network. */
  async getMapbyFacebookUser(socialId: string, name: string, avatar: string): Promise<void> {
    await this.visit(async () => {
      const users = await this.server.ask<{ data: { id: number }[] }>('GET', `/user/read/fb/${socialId}`);
      // Of several accounts the last is the one in use.
      return this.readValley(users.data.at(-1)?.id, name, avatar, socialId);
    });
  }

  /** The valley of a user of the server. Without an avatar it is that of one of the game's own people. */
  async getMapbyUserId(userId: string | number, name: string, avatar = '', socialId = ''): Promise<void> {
    await this.visit(() => this.readValley(userId, name, avatar, socialId));
  }

  private async visit(read: () => Promise<FriendValleySnapshot | 'No users'>): Promise<void> {
    let result: FriendValleySnapshot | FriendMapFailure;
    try {
      result = await read();
    } catch (error) {
      result = explain(error);
    }
    if (typeof result === 'object') {
      this.game.friendMap = result;
      if (this.game.shell.device.appVersion.code < result.versionCode) result = 'Version difference';
    }
    this.showFriendMap.dispatch(result);
  }

  private async readValley(
    userId: string | number | undefined,
    name: string,
    avatar: string,
    socialId: string,
  ): Promise<FriendValleySnapshot | 'No users'> {
    if (userId === undefined) return 'No users';
    const { data } = await this.server.ask<{ data: { game_state: string }[] }>('GET', `/device/read/user/${userId}`);
    if (!data[0]) return 'No users';
    const state = parseObject<ServerState>(data[0].game_state);
    if (!state) throw new ServerFailure('broken');
    return friendValley(state, name, avatar, socialId);
  }

  private visitsReceived(visits: SocialVisitRecord[]): void {
    if (visits.length === 0) return;
    const { config, refreshSocialVisits, saveGameManager, updateNotification } = this.game;
    // A full answer may have left some out, so the next look starts from the beginning.
    config.lastVisitDate = visits.length < fullAnswer ? visits[0].visited_at : '';
    const isKnown = ({ id }: SocialVisitRecord) => config.socialVisits.some((visit) => visit.id === id);
    const gifts = visits.filter((visit) => String(visit.facebook_id) !== operators && !isKnown(visit));
    config.socialVisits = [...config.socialVisits, ...gifts].sort((one, other) => other.id - one.id);
    for (const visit of visits) if (String(visit.facebook_id) === operators) this.setCustomVisit(visit);
    // The server names none again that she has accepted, even if the game ended before it heard so.
    saveGameManager.saveGame();
    if (gifts.length > 0) refreshSocialVisits.dispatch();
    updateNotification.dispatch(unread(config));
  }

  /** A letter of the operators comes into the mailbox once. */
  private setCustomVisit(visit: SocialVisitRecord): void {
    const text = parseObject<LetterText>(visit.action);
    if (!text || this.game.config.customMessages.some((letter) => letter.social_index === visit.id)) return;
    addCustomMessage(this.game, text, visit);
  }
}

interface VisitsAnswer {
  data?: SocialVisitRecord[];
}

function explain(error: unknown): FriendMapFailure {
  if (!(error instanceof ServerFailure)) return 'Error';
  if (error.kind === 'silent') return 'No connection';
  return error.message === 'No users found' || error.message === 'No devices found' ? 'No users' : 'Error';
}
