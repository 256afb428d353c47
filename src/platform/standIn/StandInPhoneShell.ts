/*
 * Puts a whole phone together for the game out of browser parts and pretended services, with one
 * PhoneScreen for whatever has to be shown. `open` makes the network first, opens the files
 * through its fetch and only then calls the private constructor, which builds the services and
 * ties the control panel to them. The panel's switches act directly on the network, the notifier,
 * the adverts and the app, so the game learns of them through the same signals and errors as in
 * play.
 */
import { AppleSignInService } from '../AppleSignInService';
import type { Analytics, AppShell, Device } from '../AppShell';
import { BrowserFiles } from '../browser/BrowserFiles';
import { copyText } from '../browser/copyText';
import { pageDeviceId } from '../browser/pageDeviceId';
import { pageStorage } from '../browser/pageStorage';
import type { ShellSettings } from '../ShellSettings';
import { BannerNotifier } from './BannerNotifier';
import { ControlPanel } from './ControlPanel';
import { element } from './element';
import { PhoneScreen } from './PhoneScreen';
import { playAdvert } from './playAdvert';
import { ScheduledNotifications } from './ScheduledNotifications';
import { type AdvertPlan, StandInAdverts } from './StandInAdverts';
import { StandInLife } from './StandInLife';
import { StandInNetwork } from './StandInNetwork';
import { StandInSharing } from './StandInSharing';
import { StandInSocialNetwork } from './StandInSocialNetwork';
import { StandInTracking } from './StandInTracking';
import { signInWithApple } from './signInWithApple';

const models = { android: 'Browser Stand-in Android 14', ios: 'Browser Stand-in iOS 17' };
const advertPlans: readonly AdvertPlan[] = ['plays', 'none at hand', 'fails to show'];

/** A phone played by a browser, with a panel for what a phone would do by itself. */
export class StandInPhoneShell implements AppShell {
  readonly device: Device;
  readonly app: StandInLife;
  readonly notifications: ScheduledNotifications;
  readonly adverts: StandInAdverts;
  readonly sharing: StandInSharing;
  readonly social: StandInSocialNetwork;
  readonly appleSignIn?: AppleSignInService;
  readonly tracking?: StandInTracking;
  readonly analytics: Analytics;
  readonly copyToClipboard = copyText;
  /**
   * Field initialisers run before the constructor's body, which needs the screen from its first
   * line on.
   */
  private readonly screen = new PhoneScreen();

  private constructor(
    kind: 'android' | 'ios',
    { appVersion, deviceId }: ShellSettings,
    readonly network: StandInNetwork,
    readonly files: BrowserFiles,
  ) {
    const { screen } = this;
    // The callback reads this.app only when it is called, which lets the notifier be made before
    // the app is assigned.
    const notifier = new BannerNotifier(screen, () => this.app.resume());
    const panel = new ControlPanel(screen, kind === 'ios' ? 'iPhone' : 'Android phone');
    // Because of ||, an empty deviceId in the settings counts as none too, and the page's own id
    // takes its place.
    this.device = { kind, id: deviceId || pageDeviceId(pageStorage), description: models[kind], appVersion, hasTouch: true };
    this.app = new StandInLife(screen);
    this.notifications = new ScheduledNotifications(notifier, pageStorage);
    // This promise ends after the game has been resumed, and its end is what makes StandInAdverts
    // dispatch dismissed. On Android the order is therefore pause, advert, resume, dismissed.
    this.adverts = new StandInAdverts(network, async (onEarned) => {
      // Android gives an advert a screen of its own, so the game rests behind it.
      if (kind === 'android') this.app.pause();
      await playAdvert(screen, onEarned);
      this.app.resume();
    });
    this.sharing = new StandInSharing(screen);
    this.social = new StandInSocialNetwork(screen, network, pageStorage);
    // Events go no further than the panel, as text: the name, a space and the parameters as JSON.
    this.analytics = {
      setUserId: (id) => panel.note(`Player ${id}`),
      log: (event, parameters) => panel.note(`${event} ${JSON.stringify(parameters)}`),
    };
    // On Android both fields stay undefined, so whoever uses them has to check for them first.
    if (kind === 'ios') {
      this.appleSignIn = new AppleSignInService(() => signInWithApple(screen));
      this.tracking = new StandInTracking(screen, pageStorage);
    }

    panel.button('Home button', () => this.app.goToBackground());
    if (kind === 'android') panel.button('Back button', () => this.app.backPressed.dispatch());
    // Switching off also aborts the downloads that are under way; switching on dispatches
    // cameOnline.
    panel.toggle('Online', true, (online) => (online ? network.mend() : network.cut()));
    panel.toggle('Slow downloads', false, (slow) => (network.isSlow = slow));
    panel.toggle('Notifications allowed', true, (allowed) => (notifier.allowed = allowed));
    // The assignment runs the setter of StandInAdverts, which drops a loaded advert and loads
    // anew.
    panel.choice('Next advert', advertPlans, (plan) => (this.adverts.plan = plan));
    this.listNotifications(panel);
  }

  /**
   * A constructor cannot await the files, so the shell is made here. BrowserFiles gets the
   * network's own fetch, through which the panel's cut and slowdown reach its downloads. That
   * fetch is an arrow function and keeps its network when passed on alone.
   */
  static async open(kind: 'android' | 'ios', settings: ShellSettings): Promise<StandInPhoneShell> {
    const network = new StandInNetwork();
    return new StandInPhoneShell(kind, settings, network, await BrowserFiles.open(network.fetch));
  }

  async openPage(url: string): Promise<void> {
    // The player follows the link herself, into a new tab that gets no hold of this window. The
    // promise ends when she answers the card, whether or not she opened the page.
    const link = element('a', { href: url, target: '_blank', rel: 'noopener', textContent: url });
    await this.screen.ask('Web page', element('p', {}, link), ['Back to the game']);
  }

  private listNotifications(panel: ControlPanel): void {
    const fill = panel.list('Waiting notifications');
    // Builds all rows anew from the pending notifications at each change, so no row has to be
    // followed or removed by itself.
    const refresh = () => {
      const rows = this.notifications.pending.map(({ id, title, text, at }) => ({
        text: `${new Date(at).toLocaleString()}: ${title}. ${text}`,
        action: 'Show',
        onclick: () => this.notifications.showNow(id),
      }));
      fill(rows);
    };
    this.notifications.changed.add(refresh);
    // The signal tells only of later changes, so what is pending already is listed by hand.
    refresh();
  }
}
