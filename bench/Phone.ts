import { appVersion } from '../src/appVersion';
import { type AppShell, type LocalNotification, type SharedContent, TrackingStatus } from '../src/platform/AppShell';
import { BrowserFiles } from '../src/platform/browser/BrowserFiles';
import { BrowserNetwork } from '../src/platform/browser/BrowserNetwork';
import type { FileStore } from '../src/platform/browser/FileStore';
import { openShelf } from '../src/platform/browser/openShelf';
import { PageLife } from '../src/platform/browser/PageLife';
import { pageStorage } from '../src/platform/browser/pageStorage';
import type { PhoneScreen } from '../src/platform/standIn/PhoneScreen';
import { ScheduledNotifications } from '../src/platform/standIn/ScheduledNotifications';
import { StandInAdverts } from '../src/platform/standIn/StandInAdverts';
import { StandInSocialNetwork } from '../src/platform/standIn/StandInSocialNetwork';

/** How an advert goes: its reward can come after it has been closed, or never. */
export type AdvertEnd = 'watched' | 'reward comes late' | 'closed early';

const advertLength = 5000;

interface Owned {
  id: string;
  /** Whom the social network knows, by their ids there. */
  people?: Record<string, string>;
}

/** The files of an installed app, kept as long as the phone. */
export class PhoneStore implements FileStore {
  private readonly files = new Map<string, Blob>();
  readAll = async () => new Map(this.files);
  async write(files: ReadonlyMap<string, Blob>): Promise<void> {
    for (const [path, file] of files) this.files.set(path, file);
  }
  async remove(path: string): Promise<void> {
    this.files.delete(path);
  }
}

/** A phone with all its services. Its owner does by hand what happens to it. */
export class Phone implements AppShell {
  readonly device;
  readonly app = Object.assign(new PageLife(), { exit: () => window.location.reload() });
  readonly network = new BrowserNetwork();
  readonly adverts: StandInAdverts;
  readonly notifications: ScheduledNotifications;
  readonly social: StandInSocialNetwork;
  /** What was shared by the system's sheet. */
  readonly shared: SharedContent[] = [];
  readonly sharing = {
    share: async (content: SharedContent) => {
      this.shared.push(content);
      return 'Messages';
    },
    shareToSocialNetwork: async () => {},
  };
  readonly tracking = { status: async () => TrackingStatus.Denied, request: async () => TrackingStatus.Denied };
  readonly analytics = { setUserId() {}, log() {} };

  /** How the next adverts go. Whether there are any says `adverts.plan`. */
  advertEnd: AdvertEnd = 'watched';
  /** An advert covers the game. */
  isAdvertOpen = false;
  /** Who signs in to the social network, by her name there; "Cancel" signs nobody in. */
  person = 'Robin Hartwell';
  /** Notifications that the phone has shown. */
  readonly notices: LocalNotification[] = [];
  /** Web and store pages that the game has opened. */
  readonly pages: string[] = [];

  private constructor(
    readonly kind: 'android' | 'ios',
    id: string,
    readonly files: BrowserFiles,
    people?: Record<string, string>,
  ) {
    this.device = { kind, id, description: 'Test phone', appVersion, hasTouch: true };
    this.adverts = new StandInAdverts(this.network, (onEarned) => this.playAdvert(onEarned));
    const notifier = {
      isAllowed: () => true,
      ask: async () => true,
      show: (notice: LocalNotification) => this.notices.push(notice),
      hide() {},
    };
    this.notifications = new ScheduledNotifications(notifier, pageStorage);
    const questions = { ask: async () => this.person } as unknown as PhoneScreen;
    this.social = new StandInSocialNetwork(questions, this.network, pageStorage, people);
  }

  static async open(kind: 'android' | 'ios', { id, people }: Owned, store: FileStore): Promise<Phone> {
    const files = new BrowserFiles(await store.readAll(), store, (url, init) => fetch(url, init), await openShelf());
    return new Phone(kind, id, files, people);
  }

  async openPage(url: string): Promise<void> {
    this.pages.push(url);
  }

  async copyToClipboard(): Promise<void> {}

  private async playAdvert(onEarned: () => void): Promise<void> {
    const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
    this.isAdvertOpen = true;
    // Android gives an advert a screen of its own, so the game rests behind it.
    if (this.kind === 'android') this.app.pause();
    await wait(advertLength);
    if (this.advertEnd === 'watched') onEarned();
    if (this.advertEnd === 'reward comes late') setTimeout(onEarned, 600);
    this.isAdvertOpen = false;
    this.app.resume();
  }
}
