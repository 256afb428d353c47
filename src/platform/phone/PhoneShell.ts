/*
 * Puts together what the game may use on a phone. Opening it first gathers what plugins tell only
 * by promise, the device, the connection and the files, and then builds the shell in one go.
 * Services that need keys or a plugin stay undefined when either is lacking, so callers must ask
 * whether they are there. The rest of the shell opens pages and other apps and fills the
 * clipboard.
 */
import { AppLauncher } from '@capacitor/app-launcher';
import { Browser } from '@capacitor/browser';
import { Clipboard } from '@capacitor/clipboard';
import { Capacitor, registerPlugin } from '@capacitor/core';
import { Device as DeviceService } from '@capacitor/device';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { AppleSignInService } from '../AppleSignInService';
import type { Analytics, AppShell, Device } from '../AppShell';
import { pageStorage } from '../browser/pageStorage';
import type { ShellSettings } from '../ShellSettings';
import { PhoneAdverts } from './PhoneAdverts';
import { PhoneFiles } from './PhoneFiles';
import { PhoneLife } from './PhoneLife';
import { PhoneNetwork } from './PhoneNetwork';
import { PhoneNotifications } from './PhoneNotifications';
import { PhoneSharing } from './PhoneSharing';
import { PhoneSocialNetwork } from './PhoneSocialNetwork';
import { signInWithApple } from './signInWithApple';
import { tracking } from './tracking';

type PhoneKind = 'android' | 'ios';

/** The app has only those plugins whose service has its keys. */
const has = (plugin: string) => Capacitor.isPluginAvailable(plugin);

/** The phone app: a web view with plugins for all that a page can't do. */
export class PhoneShell implements AppShell {
  readonly app: PhoneLife;
  readonly notifications = new PhoneNotifications();
  readonly sharing = new PhoneSharing();
  readonly adverts?: PhoneAdverts;
  readonly social?: PhoneSocialNetwork;
  readonly appleSignIn?: AppleSignInService;
  readonly tracking?: AppShell['tracking'];
  readonly analytics?: Analytics;

  /**
   * Private, since the parts it takes are ready only after waiting; open() is the way in.
   */
  private constructor(
    readonly device: Device,
    readonly network: PhoneNetwork,
    readonly files: PhoneFiles,
    { advertUnits, socialApp }: ShellSettings,
  ) {
    const { kind } = device;
    this.app = new PhoneLife(kind);
    const unit = advertUnits?.[kind];
    // Both are needed: a unit for this kind of phone and the plugin in the app. Without adverts
    // there is no tracking on the next line either, so the order of the two matters.
    if (unit && has('AdMob')) this.adverts = new PhoneAdverts(unit);
    if (this.adverts && kind === 'ios') this.tracking = tracking;
    if (socialApp && has('SocialLogin')) this.social = new PhoneSocialNetwork(socialApp, pageStorage);
    if (kind === 'ios' && has('SignInWithApple')) this.appleSignIn = new AppleSignInService(signInWithApple);
    if (has('FirebaseAnalytics')) this.analytics = openAnalytics();
  }

  static async open(kind: PhoneKind, settings: ShellSettings): Promise<PhoneShell> {
    // The four don't depend on each other and run side by side. If one fails, the shell doesn't
    // open.
    const [{ identifier }, { manufacturer, model, osVersion }, network, files] = await Promise.all([
      DeviceService.getId(),
      DeviceService.getInfo(),
      PhoneNetwork.open(),
      PhoneFiles.open(),
    ]);
    const description = `${manufacturer} ${model} ${kind === 'ios' ? 'iOS' : 'Android'} ${osVersion}`;
    return new PhoneShell({ kind, id: identifier, description, appVersion: settings.appVersion, hasTouch: true }, network, files, settings);
  }

  /** Pages open over the game. Stores and other apps have addresses of their own kind and come to the front. */
  async openPage(url: string): Promise<void> {
    // A relative address is completed from the page's own, while one with a scheme stays as it is.
    const address = new URL(url, document.baseURI).href;
    if (address.startsWith('http')) {
      await showPage(address);
      return;
    }
    const { completed } = await AppLauncher.openUrl({ url: address });
    if (!completed) throw new Error(`Nothing on this phone opens ${address}`);
  }

  async copyToClipboard(text: string): Promise<void> {
    await Clipboard.write({ string: text });
  }
}

/** Settles when the player has closed it. */
function showPage(url: string): Promise<void> {
  return new Promise((resolve, reject) => {
    // Listening starts before the page opens, so that its closing can't be missed. The listener
    // removes itself after the first event, or it would hear the closing of later pages too. It
    // can await its own handle because it runs only after that is set.
    const listening = Browser.addListener('browserFinished', async () => {
      resolve();
      await (await listening).remove();
    });
    // A page that doesn't open is never closed, so the failure has to settle the promise.
    Browser.open({ url }).catch(reject);
  });
}

/** Its package is for browsers too, and would bring a large library for them. */
function openAnalytics(): Analytics {
  // Only the package's types are imported above; the plugin itself is reached by its name.
  const service = registerPlugin<FirebaseAnalyticsPlugin>('FirebaseAnalytics');
  return {
    setUserId: (userId) => void service.setUserId({ userId }),
    log: (name, params) => void service.logEvent({ name, params }),
  };
}
