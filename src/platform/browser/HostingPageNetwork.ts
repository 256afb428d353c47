import type { SocialLogin, SocialNetwork } from '../AppShell';

/** What the social network's own page offers to a game inside it. */
export interface HostingPageSdk {
  api(path: string, method: 'get', onAnswer: (answer: unknown) => void): void;
}

/** The social network when the game runs inside its page: that page signs the player in and passes graph requests on. */
export class HostingPageNetwork implements SocialNetwork {
  private current: SocialLogin = { status: 'unknown' };

  constructor(private readonly sdk: HostingPageSdk) {}

  async loginStatus(): Promise<SocialLogin> {
    return this.current;
  }

  login(): Promise<SocialLogin> {
    return new Promise((resolve) => {
      const onLogged = (event: Event) => {
        const [userID, accessToken] = (event as CustomEvent<[string, string]>).detail;
        this.current = { status: 'connected', authResponse: { userID: String(userID), accessToken } };
        resolve(this.current);
      };
      window.addEventListener('UserFBLogged', onLogged, { once: true });
      window.dispatchEvent(new CustomEvent('UserFBLogin'));
    });
  }

  /** The player logs out on the page around the game. */
  async logout(): Promise<void> {}

  request<Answer>(path: string): Promise<Answer> {
    return new Promise((resolve, reject) => {
      this.sdk.api(path, 'get', (answer) => {
        const { error } = answer as { error?: unknown };
        if (error) reject(new Error(JSON.stringify(error)));
        else resolve(answer as Answer);
      });
    });
  }
}
