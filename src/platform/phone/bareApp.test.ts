/*
 * Opens the shell on an iPhone whose app has none of the optional plugins. This needs a test file
 * of its own, since each file has one pretended phone.
 */
import { expect, it } from 'vitest';
import { FakePhone } from './samples/FakePhone';

const phone = new FakePhone('ios');
const { PhoneShell } = await import('./PhoneShell');

it('lacks the services that it was built without, and rests once while a call covers it', async () => {
  const appVersion = { name: '1.0.0', code: 15000 };
  const socialApp = { id: '123', clientToken: 'secret', graph: 'https://graph.example' };
  const shell = await PhoneShell.open('ios', { appVersion, socialApp, advertUnits: { ios: 'unit' } });
  const { adverts, analytics, app, appleSignIn, device, social, tracking } = shell;
  // The settings do hold keys for adverts and the social network, so it is the absent plugins that
  // leave these out.
  expect([adverts, analytics, app.exit, appleSignIn, social, tracking]).toEqual(Array(6).fill(undefined));
  expect(device).toEqual({ kind: 'ios', id: 'a1b2', description: 'Maker Pad 3 iOS 15', appVersion, hasTouch: true });
  const heard: string[] = [];
  app.paused.add(() => heard.push('paused'));
  app.resumed.add(() => heard.push('resumed'));
  // Each change arrives as two events, in either order, and must be heard once.
  phone.fire('App.appStateChange', { isActive: false });
  phone.fire('App.pause');
  phone.fire('App.resume');
  phone.fire('App.appStateChange', { isActive: true });
  expect(heard).toEqual(['paused', 'resumed']);
});
