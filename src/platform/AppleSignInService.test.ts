/*
 * Drives the service through four scripted answers and looks at its state after each.
 */
import { expect, it } from 'vitest';
import { type AppleAccount, AppleSignInService } from './AppleSignInService';

it('knows who signed in last, also after a refusal', async () => {
  // An undefined entry becomes a rejected promise below, which is how a refusal is played.
  const answers: (AppleAccount | undefined)[] = [undefined, { user: 'robin', email: 'robin@example.com' }, { user: 'wren' }, undefined];
  const service = new AppleSignInService(async () => answers.shift() ?? Promise.reject(new Error('Refused')));
  const seen = [];
  while (answers.length) {
    await service.signIn().catch(() => undefined);
    seen.push([service.isSignedIn(), service.user, service.email]);
  }
  // The second account brings no email, so the first one's is overwritten; the refusal after it
  // changes nothing, hence the same row twice.
  expect(seen).toEqual([
    [false, undefined, undefined],
    [true, 'robin', 'robin@example.com'],
    ...[0, 1].map(() => [true, 'wren', undefined]),
  ]);
});
