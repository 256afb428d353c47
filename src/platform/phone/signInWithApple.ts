import { SignInWithApple } from '@capacitor-community/apple-sign-in';
import type { AppleAccount } from '../AppleSignInService';

export async function signInWithApple(): Promise<AppleAccount> {
  // The first two are for browsers; iPhones know the app.
  const { response } = await SignInWithApple.authorize({ clientId: '', redirectURI: '', scopes: 'email' });
  if (!response.user) throw new Error('Apple told no account');
  return { user: response.user, email: response.email ?? undefined };
}
