/*
 * Logs the player in through the phone's plugin and reads the rest from the network's graph over
 * the web. Login, logout and the status first wait for the plugin's start. Login fetches the
 * player's id once and keeps it in the storage, from where each later status takes it. A player
 * counts as connected only when the plugin says so and an id is kept.
 */
import { SocialLogin as Service } from '@capgo/capacitor-social-login';
import type { SocialLogin, SocialNetwork, SocialPermission } from '../AppShell';
import { answerWithin } from '../answerWithin';
import type { KeyValues } from '../browser/pageStorage';
import type { SocialApp } from '../ShellSettings';

const provider = 'facebook';
const entry = 'social-id';
const patience = 10_000;

/** The network's own sign-in. All else the game asks of its graph. */
export class PhoneSocialNetwork implements SocialNetwork {
  private readonly opened: Promise<void>;

  constructor(
    private readonly app: SocialApp,
    private readonly storage: KeyValues,
  ) {
    this.opened = Service.initialize({ facebook: { appId: app.id, clientToken: app.clientToken } });
    // This only warns. The promise itself stays rejected, so whatever awaits it later fails with
    // the same error.
    this.opened.catch((error) => console.warn('The social network can not be reached', error));
  }

  async loginStatus(): Promise<SocialLogin> {
    await this.opened;
    const { isLoggedIn } = await Service.isLoggedIn({ provider });
    const userID = this.storage.getItem(entry);
    if (!isLoggedIn || !userID) return { status: 'unknown' };
    return { status: 'connected', authResponse: { userID, accessToken: await this.token() } };
  }

  async login(permissions: readonly SocialPermission[]): Promise<SocialLogin> {
    await this.opened;
    await Service.login({ provider, options: { permissions: [...permissions] } });
    // Without an id the login fails, though the plugin has already let the player in; the status
    // goes by the id too.
    const player = await answerWithin(patience, this.request<{ id: string }>('/me?fields=id'));
    if (!player) throw new Error('The social network does not say who the player is');
    this.storage.setItem(entry, player.id);
    return this.loginStatus();
  }

  async logout(): Promise<void> {
    await this.opened;
    // The kept id stays, but the plugin's answer alone then makes the status unknown.
    await Service.logout({ provider });
  }

  async request<Answer>(path: string): Promise<Answer> {
    const address = new URL(this.app.graph + path);
    // Set through the address's parameters, so a query in the path survives: "/me?fields=id"
    // becomes "/me?fields=id&access_token=…".
    address.searchParams.set('access_token', await this.token());
    const response = await fetch(address);
    if (!response.ok) throw new Error(`The social network answered ${response.status}`);
    return response.json();
  }

  /** An iPhone whose player refuses to be followed gets none; she can't play with friends then. */
  private async token(): Promise<string> {
    const { accessToken } = await Service.getAuthorizationCode({ provider });
    if (!accessToken) throw new Error('The social network lets the game read nothing');
    return accessToken;
  }
}
