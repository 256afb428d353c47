import { AdMob, AdmobConsentStatus, RewardAdPluginEvents as Event } from '@capacitor-community/admob';
import { Signal } from '../../engine/Signal';
import type { AdvertFailure, RewardedAdverts } from '../AppShell';

/** What Android's service answers when it has no advert for this player. */
const nothingToShow = 3;

export class PhoneAdverts implements RewardedAdverts {
  readonly loaded = new Signal();
  readonly loadFailed = new Signal<[reason: AdvertFailure]>();
  readonly rewardEarned = new Signal();
  readonly dismissed = new Signal();
  private state: 'empty' | 'loading' | 'loaded' = 'empty';
  private isOpen = false;
  private showing?: { resolve: () => void; reject: (reason: unknown) => void };

  /** `unit` is the place in the app for which the service sells adverts. */
  constructor(private readonly unit: string) {
    void AdMob.addListener(Event.Loaded, () => this.finishLoading());
    void AdMob.addListener(Event.FailedToLoad, ({ code }) => this.finishLoading(code === nothingToShow ? 'noAdvert' : 'connection'));
    void AdMob.addListener(Event.Showed, () => this.showing?.resolve());
    void AdMob.addListener(Event.FailedToShow, (error) => this.showing?.reject(error));
    void AdMob.addListener(Event.Rewarded, () => this.rewardEarned.dispatch());
    void AdMob.addListener(Event.Dismissed, () => this.dismissed.dispatch());
  }

  isLoaded(): boolean {
    return this.state === 'loaded';
  }

  load(): void {
    if (this.state !== 'empty') return;
    this.state = 'loading';
    this.open()
      .then(() => AdMob.prepareRewardVideoAd({ adId: this.unit }))
      .catch(() => this.finishLoading('connection'));
  }

  async show(): Promise<void> {
    if (this.state !== 'loaded') throw new Error('There is no advert to show');
    this.state = 'empty';
    await new Promise<void>((resolve, reject) => {
      this.showing = { resolve, reject };
      // Its answer comes with the reward, so never to those who close the advert before.
      AdMob.showRewardVideoAd().catch(reject);
    });
  }

  /** Where the law wants it, the service asks the player first what it may know of her. */
  private async open(): Promise<void> {
    if (this.isOpen) return;
    await AdMob.initialize();
    const { status, isConsentFormAvailable } = await AdMob.requestConsentInfo();
    if (isConsentFormAvailable && status === AdmobConsentStatus.REQUIRED) await AdMob.showConsentForm();
    this.isOpen = true;
  }

  /** The service reports a failure twice: as an event and as its answer. */
  private finishLoading(failure?: AdvertFailure): void {
    if (this.state !== 'loading') return;
    this.state = failure ? 'empty' : 'loaded';
    if (failure) this.loadFailed.dispatch(failure);
    else this.loaded.dispatch();
  }
}
