/*
 * Plays a social network whose only memory is the id of the logged-in player in the storage. login
 * asks who the player is and writes the id; loginStatus and request read it back through the
 * `player` getter, so a login outlives the page as long as the storage does. request answers
 * profile paths from the table of names and draws the portraits itself.
 */
import { palette } from '../../../art/kit/palette';
import type { Network, SocialLogin, SocialNetwork } from '../AppShell';
import type { KeyValues } from '../browser/pageStorage';
import { element } from './element';
import type { PhoneScreen } from './PhoneScreen';

const entry = 'social-login';
const friends: Record<string, string> = {
  90001: 'Robin Hartwell',
  90002: 'Ada Merriweather',
  90003: 'Bo Lindqvist',
  90004: 'Celia Okafor',
};

/** A small social network, mostly of four friends. The player is one of them. */
export class StandInSocialNetwork implements SocialNetwork {
  constructor(
    private readonly screen: PhoneScreen,
    private readonly network: Pick<Network, 'online'>,
    private readonly storage: KeyValues,
    private readonly names = friends,
  ) {}

  async loginStatus(): Promise<SocialLogin> {
    const { player } = this;
    return player ? { status: 'connected', authResponse: { userID: player, accessToken: 'stand-in' } } : { status: 'unknown' };
  }

  async login(): Promise<SocialLogin> {
    // The answers double as keys: the chosen name is looked up again to find its id, so the names
    // must differ from each other and from the two fixed answers.
    const answer = await this.screen.ask('Social network', 'Who are you?', ['Cancel', 'Let it fail', ...Object.values(this.names)]);
    if (answer === 'Cancel') throw new Error('The player refused');
    const player = Object.keys(this.names).find((id) => this.names[id] === answer);
    // 'Let it fail' matches no name, so nothing is written and the status below is told from the
    // storage as it stands.
    if (player) this.storage.setItem(entry, player);
    return this.loginStatus();
  }

  async logout(): Promise<void> {
    this.storage.setItem(entry, '');
  }

  /** Answers with the whole profile, whichever fields are asked for. */
  async request<Answer>(path: string): Promise<Answer> {
    if (!this.network.online) throw new Error('The phone is offline');
    // Takes the first word of the path: '/me?fields=name' gives 'me' and '/90002/picture' gives
    // '90002'. Whatever follows is ignored.
    const asked = /^\/(\w+)/.exec(path)?.[1] ?? '';
    // Without a login 'me' leads to no name, and the request fails below like one for an unknown
    // id.
    const id = asked === 'me' ? (this.player ?? '') : asked;
    const { names } = this;
    const name = names[id];
    if (!name) throw new Error(`Nobody has the id "${id}"`);
    // Everybody else in the table is a friend, so each of the four has three.
    const friends = Object.keys(names).filter((other) => other !== id);
    return {
      id,
      name,
      first_name: name.split(' ')[0],
      email: `${name.split(' ')[0]!.toLowerCase()}@example.com`,
      picture: { data: { url: portrait(name) } },
      friends: { data: friends.map((friend) => ({ id: friend, name: names[friend] })) },
    } as Answer;
  }

  private get player(): string | undefined {
    const id = this.storage.getItem(entry) ?? '';
    // A stored id that the names do not hold counts as not logged in, so callers never get an id
    // without a name.
    return this.names[id] && id;
  }
}

/** The first letter of a name on a coloured ground, as a data address. */
function portrait(name: string): string {
  const canvas = element('canvas', { width: 200, height: 200 });
  const context = canvas.getContext('2d')!;
  // The length of the name picks the ground, so a person keeps her colour: 14 letters and spaces
  // give 14 % 4 = 2, leaf.
  context.fillStyle = [palette.teal, palette.ruby, palette.leaf, palette.goldDark][name.length % 4]!;
  context.fillRect(0, 0, 200, 200);
  context.fillStyle = palette.cream;
  context.font = '130px Acme';
  context.textAlign = 'center';
  // The height given is that of the baseline, not of the middle; 146 brings a letter of 130 px to
  // about the centre of the 200 px square.
  context.fillText(name[0]!, 100, 146);
  return canvas.toDataURL('image/jpeg');
}
