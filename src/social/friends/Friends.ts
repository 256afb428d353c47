import type { Game } from '../../Game';
import { answerWithin } from '../../platform/answerWithin';
import { networkPatience, type SocialProfile } from '../network';
import { isNameAllowed } from '../profile/playerName';

/** What the social network tells of a friend. */
interface Friend {
  name: string;
  /** Empty when it can't be shown. */
  firstName: string;
  /** The key of her picture, where it could be loaded. */
  picture?: string;
}

/** Knows the player's friends by their social ids. Each is asked for once in a run, unless that fails. */
export class Friends {
  private readonly asked = new Map<string, Promise<Friend | undefined>>();
  /** Who played this game when the network last answered. */
  private ids: readonly string[] = [];

  constructor(private readonly game: Game) {}

  /** Undefined while the network is silent. */
  profile(id: string): Promise<Friend | undefined> {
    const known = this.asked.get(id);
    if (known) return known;
    const answer = this.ask(id);
    this.asked.set(id, answer);
    void answer.then((friend) => friend ?? this.asked.delete(id));
    return answer;
  }

  /** Those who play this game too, by their ids. */
  async players(): Promise<(Friend & { id: string })[]> {
    this.ids = idsOf(await this.askForPlayers()) ?? this.ids;
    const friends = await Promise.all(this.ids.map(async (id) => ({ id, ...(await this.profile(id)) })));
    return friends.filter((friend): friend is Friend & { id: string } => friend.name !== undefined);
  }

  /** A page of the social network has signed the player in; on a phone she may not be. */
  private async askForPlayers(): Promise<unknown> {
    const { device, social } = this.game.shell;
    if (!social) return undefined;
    if (device.kind === 'desktop') return answerWithin(networkPatience, social.request('/me/friends', ['user_friends']));
    const login = await answerWithin(networkPatience, social.loginStatus());
    if (login?.status !== 'connected') return undefined;
    const answer = social.request<{ friends?: unknown }>('/me?fields=id,friends', ['public_profile', 'user_friends']);
    return (await answerWithin(networkPatience, answer))?.friends;
  }

  private async ask(id: string): Promise<Friend | undefined> {
    const { cache, shell } = this.game;
    const path = `/${encodeURIComponent(id)}?fields=id,name,first_name,picture.type(large)`;
    const profile = shell.social && (await answerWithin(networkPatience, shell.social.request<SocialProfile>(path, ['public_profile'])));
    if (!profile?.name) return undefined;
    const key = `avatar_${id}`;
    const url = profile.picture?.data?.url;
    if (url && !cache.has(key)) await this.loadPicture(key, url);
    const [name = '', firstName = name] = [profile.name, profile.first_name || profile.name].filter(isNameAllowed);
    return { name: name || 'Friend', firstName, picture: cache.has(key) ? key : undefined };
  }

  private async loadPicture(key: string, url: string): Promise<void> {
    const { load } = this.game;
    const file = await answerWithin(
      networkPatience,
      fetch(url).then((answer) => answer.blob()),
    );
    if (!file) return;
    const path = URL.createObjectURL(file);
    await load.bring([{ kind: 'image', key, bundle: '', path }]);
    URL.revokeObjectURL(path);
  }
}

function idsOf(answer: unknown): string[] | undefined {
  const { data } = (answer ?? {}) as { data?: unknown };
  return Array.isArray(data) ? data.flatMap((friend) => (friend?.id ? [String(friend.id)] : [])) : undefined;
}
