/*
 * Plays the sign-in with Apple by asking on the phone screen: 'Cancel' rejects, and both other
 * answers give the same user id, with an e-mail address only after 'Continue'.
 */
import type { AppleAccount, AppleSignIn } from '../AppShell';
import type { PhoneScreen } from './PhoneScreen';

export class StandInAppleSignIn implements AppleSignIn {
  constructor(private readonly screen: PhoneScreen) {}

  async signIn(): Promise<AppleAccount> {
    const answer = await this.screen.ask('Sign in with Apple', 'The game asks for your e-mail address.', [
      'Cancel',
      'Without e-mail',
      'Continue',
    ]);
    if (answer === 'Cancel') throw new Error('The player refused');
    return { user: '001234.abcdef', email: answer === 'Continue' ? 'robin@example.com' : undefined };
  }
}
