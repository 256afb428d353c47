/*
 * Plays the advert service as a small state machine that goes from empty to loading to loaded and
 * back to empty. A load ends after a delay in finishLoading, which dispatches either loaded or
 * loadFailed; show uses the loaded advert up and dispatches dismissed once it is closed. The
 * network and the plan are looked at when a load ends, not when it begins.
 */
import { Signal } from '../../engine/Signal';
import type { AdvertFailure, Network, RewardedAdverts } from '../AppShell';

/** What the advert service does next. */
export type AdvertPlan = 'plays' | 'none at hand' | 'fails to show';

const loadingTime = 400;

export class StandInAdverts implements RewardedAdverts {
  readonly loaded = new Signal();
  readonly loadFailed = new Signal<[reason: AdvertFailure]>();
  readonly rewardEarned = new Signal();
  readonly dismissed = new Signal();
  private state: 'empty' | 'loading' | 'loaded' = 'empty';
  private currentPlan: AdvertPlan = 'plays';

  /** `play` shows an advert until it is closed. */
  constructor(
    private readonly network: Pick<Network, 'online'>,
    private readonly play: (onEarned: () => void) => Promise<void>,
  ) {}

  /** Loads anew, so that the game hears of the change. */
  set plan(plan: AdvertPlan) {
    this.currentPlan = plan;
    // If the state stayed loaded, load would return at once and the new plan would go unheard. A
    // load that is already running is not restarted; finishLoading reads the new plan when it
    // ends.
    if (this.state === 'loaded') this.state = 'empty';
    this.load();
  }

  isLoaded(): boolean {
    return this.state === 'loaded';
  }

  load(): void {
    // Calls while loading or loaded are ignored, so no two loads run side by side.
    if (this.state !== 'empty') return;
    this.state = 'loading';
    setTimeout(() => this.finishLoading(), loadingTime);
  }

  async show(): Promise<void> {
    if (this.state !== 'loaded' || this.currentPlan === 'fails to show') throw new Error('There is no advert to show');
    // Emptied before the advert plays, so a second show fails until another load has ended. The
    // promise of show does not wait for the closing; dismissed tells of that.
    this.state = 'empty';
    void this.play(() => this.rewardEarned.dispatch()).then(() => this.dismissed.dispatch());
  }

  private finishLoading(): void {
    const isThere = this.network.online && this.currentPlan !== 'none at hand';
    this.state = isThere ? 'loaded' : 'empty';
    if (isThere) this.loaded.dispatch();
    else this.loadFailed.dispatch(this.network.online ? 'noAdvert' : 'connection');
  }
}
