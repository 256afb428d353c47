/*
 * Asks on the phone screen whether to sign in; a refusal rejects, and an e-mail address comes back
 * only after 'Continue'.
 */
import type { AppleAccount } from '../AppleSignInService';
import type { PhoneScreen } from './PhoneScreen';

export async function signInWithApple(screen: PhoneScreen): Promise<AppleAccount> {
  const answer = await screen.ask('Sign in with Apple', 'The game asks for your e-mail address.', ['Cancel', 'Without e-mail', 'Continue']);
  if (answer === 'Cancel') throw new Error('The player refused');
  return { user: '001234.abcdef', email: answer === 'Continue' ? 'robin@example.com' : undefined };
}
