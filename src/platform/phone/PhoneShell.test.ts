/*
 * Runs the whole shell for Android against a pretended phone whose plugins answer as the tests
 * wish. The phone and the storage are set up before the shell is imported and opened. All tests
 * share that one shell, so what the plugins were asked adds up from test to test. Events are fired
 * by hand, and the signals they cause are gathered in a list and compared in order.
 */
import { expect, it, vi } from 'vitest';
import { FakePhone } from './samples/FakePhone';

const kept = new Map<string, string>();
let isLoggedIn = false;
/** What comes of the next attempts to load an advert. */
const loads: (() => void)[] = [];
/**
 * For plugin methods whose answer doesn't matter.
 */
const nothing = () => undefined;

const phone: FakePhone = new FakePhone('android', {
  AdMob: {
    initialize: nothing,
    requestConsentInfo: () => ({ status: 'REQUIRED', isConsentFormAvailable: true }),
    showConsentForm: nothing,
    // Each attempt takes the next entry, so one attempt more than was planned fails on the empty
    // list.
    prepareRewardVideoAd: () => loads.shift()!(),
    showRewardVideoAd: () => new Promise(() => phone.fire('AdMob.onRewardedVideoAdShowed')), // closed too early
  },
  SocialLogin: {
    initialize: nothing,
    isLoggedIn: () => ({ isLoggedIn }),
    // Login and logout only turn the flag that the service's own status reads.
    login: () => void (isLoggedIn = true),
    logout: () => void (isLoggedIn = false),
    getAuthorizationCode: () => ({ accessToken: 'token' }),
  },
});
vi.stubGlobal('localStorage', {
  getItem: (key: string) => kept.get(key) ?? null,
  setItem: (key: string, value: string) => void kept.set(key, value),
});
/**
 * Imported here and not at the top, where it would run before the phone's bridge stands.
 */
const { PhoneShell } = await import('./PhoneShell');
const shell = await PhoneShell.open('android', {
  appVersion: { name: '1.0.0', code: 15000 },
  advertUnits: { android: 'unit' },
  socialApp: { id: '123', clientToken: 'secret', graph: 'https://graph.example' },
});

it('tells of the back button and of the connection, and ends itself', async () => {
  const heard: string[] = [];
  shell.app.backPressed.add(() => heard.push('back'));
  shell.network.cameOnline.add(() => heard.push('online'));
  phone.fire('App.backButton', { canGoBack: false });
  // The phone starts connected, so the first event changes nothing, the second cuts the connection
  // and only the third counts as coming back: one "online" for three events.
  for (const connected of [true, false, true]) phone.fire('Network.networkStatusChange', { connected });
  shell.app.exit!();
  await vi.waitFor(() => expect(phone.asked).toContain('App.exitApp'));
  expect(heard).toEqual(['back', 'online']);
});

it('asks for consent before the first advert, shows each once, and tells why there is none', async () => {
  const adverts = shell.adverts!;
  const heard: string[] = [];
  adverts.loaded.add(() => heard.push('loaded'));
  adverts.loadFailed.add((reason) => heard.push(reason));
  adverts.dismissed.add(() => heard.push('dismissed'));
  // Nothing is loaded yet, and the list of calls below shows that this attempt never reaches the
  // plugin.
  await expect(adverts.show()).rejects.toThrow();
  loads.push(() => phone.fire('AdMob.onRewardedVideoAdLoaded'));
  // The second call comes while the first is under way and must not ask the plugin again: only one
  // outcome is planned, and the calls below hold one prepareRewardVideoAd.
  for (const _ of [1, 2]) adverts.load();
  await vi.waitFor(() => expect(adverts.isLoaded()).toBe(true));
  await adverts.show();
  phone.fire('AdMob.onRewardedVideoAdDismissed');
  expect(adverts.isLoaded()).toBe(false);
  const calls = ['initialize', 'requestConsentInfo', 'showConsentForm', 'prepareRewardVideoAd', 'showRewardVideoAd'];
  expect(phone.asked.filter((call) => call.startsWith('AdMob'))).toEqual(calls.map((call) => `AdMob.${call}`));
  // Code 3 is to be told as "noAdvert" and 2 as "connection". Each attempt fails twice, by an
  // event and by the error thrown after it, but may be told only once.
  for (const code of [3, 2]) {
    loads.push(() => {
      phone.fire('AdMob.onRewardedVideoAdFailedToLoad', { code });
      throw new Error('The service reports it twice');
    });
    adverts.load();
    // An empty list means that the attempt has run, and with it the event, which is fired in the
    // same step.
    await vi.waitFor(() => expect(loads).toEqual([]));
  }
  expect(heard).toEqual(['loaded', 'dismissed', 'noAdvert', 'connection']);
});

it('knows the player of the social network from her login on, also without a connection', async () => {
  const social = shell.social!;
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (address: URL) => {
    asked.push(address.href);
    return Response.json({ id: '77' });
  });
  expect(await social.loginStatus()).toEqual({ status: 'unknown' });
  const connected = { status: 'connected', authResponse: { userID: '77', accessToken: 'token' } };
  expect(await social.login(['public_profile'])).toEqual(connected);
  expect(asked).toEqual(['https://graph.example/me?fields=id&access_token=token']);
  // From here on each request fails, so the status has to come from the id kept at login and from
  // the service.
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('no connection')));
  expect(await social.loginStatus()).toEqual(connected);
  await social.logout();
  expect(await social.loginStatus()).toEqual({ status: 'unknown' });
});
