export interface AppleAccount {
  readonly user: string;
  /** Apple tells it only at the first time. */
  readonly email?: string;
}

/** Signs the player in with Apple, and knows for this run who she is. */
export class AppleSignInService {
  user?: string;
  email?: string;

  /** `ask` puts the device's own question to her, for the e-mail address alone. */
  constructor(private readonly ask: () => Promise<AppleAccount>) {}

  isSignedIn(): boolean {
    return this.user !== undefined;
  }

  /** Fails when she refuses. */
  async signIn(): Promise<void> {
    ({ user: this.user, email: this.email } = await this.ask());
  }
}
