import type { Game } from '../Game';
import type { AdvertFailure } from '../platform/AppShell';
import { now } from '../record';
import { countAdvert } from './advertWindow';
import { goodsOf, type Reward } from './Reward';
import { shopProducts } from './ShopProducts';

interface Showing {
  /** What the player already has and the advert pays once more; without it, it brings energy. */
  reward?: Reward;
  hasEarned: boolean;
  isClosed: boolean;
  onEnd: (got?: Reward) => void;
}

export const noAdvert = 'An ad is not available at the moment. Please try again later.';

/** From the press that asks for it until it has closed: nobody asks twice, and nothing opens behind it. */
const lock = 'an advert';

/** Keeps an advert at hand, shows it and pays who has watched it. */
export class RewardedAds {
  private showing?: Showing;
  private isSecondTry = false;

  /** `handOver` shows what the player has got until she puts it away; `apologize` tells her that there is no advert. */
  constructor(
    private readonly game: Game,
    private readonly handOver: (reward: Reward, onClaim: () => void) => void,
    private readonly apologize: () => void,
  ) {
    const { adverts, network } = game.shell;
    if (!adverts) return;
    network.cameOnline.add(this.load, this);
    adverts.loaded.add(this.onAdLoaded, this);
    adverts.loadFailed.add(this.onAdFailLoad, this);
    adverts.rewardEarned.add(this.onAdPresent, this);
    adverts.dismissed.add(this.onAdDismiss, this);
  }

  load(): void {
    const { adverts } = this.game.shell;
    if (adverts && !adverts.isLoaded()) adverts.load();
  }

  /**
   * Settles when the player has put away what she has got: the doubled reward, or the plain one when she has closed the advert too early.
   * Nothing when there was no advert to show.
   */
  async show(occasion: string, reward?: Reward): Promise<Reward | undefined> {
    const { config, input, shell } = this.game;
    const { adverts } = shell;
    if (!adverts) return undefined;
    input.lock(lock);
    const end = new Promise<Reward | undefined>((resolve) => {
      this.showing = { reward, hasEarned: false, isClosed: false, onEnd: resolve };
    });
    try {
      await adverts.show();
    } catch {
      input.unlock(lock);
      this.showing = undefined;
      // What was to be doubled is hers all the same.
      this.apologize();
      return undefined;
    }
    this.game.show_ad_from = occasion;
    config.global.adCounter += 1;
    if (!reward) config.first_watch_ad = true;
    return end;
  }

  private onAdLoaded(): void {
    this.isSecondTry = false;
  }

  /** A second try may help after a bad moment of the connection; iPhones wait for the next occasion. */
  private onAdFailLoad(reason: AdvertFailure): void {
    const { device, network } = this.game.shell;
    const tryAgain = !this.isSecondTry && device.kind === 'android' && network.online && reason === 'connection';
    this.isSecondTry = tryAgain;
    if (tryAgain) this.load();
  }

  /** Some services report it only after the advert has closed. */
  private onAdPresent(): void {
    const { game, showing } = this;
    const { global } = game.config;
    global.adRewarded += 1;
    countAdvert(global, now());
    if (!showing) game.logError(`energyBar adDismiss: double reward, showAdFrom: ${game.show_ad_from}`);
    if (!showing || showing.hasEarned) return;
    showing.hasEarned = true;
    const { isClosed, reward } = showing;
    // Whoever had a reward doubled tells of the whole.
    game.purse.earn(goodsOf(reward ?? this.energy), { isSecret: reward && !isClosed });
    if (!isClosed) return;
    if (!reward) game.closeProductShop.dispatch();
    game.attention.ask(() => this.handOver(reward ?? this.energy, () => {}));
  }

  private onAdDismiss(): void {
    const { showing } = this;
    this.takeBackDevice();
    this.load();
    if (!showing || showing.isClosed) return;
    showing.isClosed = true;
    const { reward, hasEarned, onEnd } = showing;
    if (!hasEarned && !reward) {
      onEnd();
      return;
    }
    const got = reward ? { ...reward, value: hasEarned ? 2 * reward.value : reward.value } : this.energy;
    this.tell(got, !reward, () => onEnd(got));
  }

  /** The shop that sells energy for adverts has done its part then. */
  private tell(got: Reward, endsShop: boolean, onClaim: () => void): void {
    if (endsShop) this.game.closeProductShop.dispatch();
    this.handOver(got, onClaim);
  }

  private get energy(): Reward {
    return { name: 'energy', value: shopProducts(this.game).energy_popup.product1.value };
  }

  /** The advert may have swallowed the end of a touch and, on iPhones, the music. */
  private takeBackDevice(): void {
    const { config, input, loopSoundManager, shell } = this.game;
    input.unlock(lock);
    input.releasePointers();
    if (shell.device.kind !== 'ios' || config.global.music_is_muted) return;
    loopSoundManager.setMusicVolume('normal');
    loopSoundManager.playLoopMusic(loopSoundManager.currentSong);
  }
}
