import type { Game } from '../Game';
import type { AdvertFailure } from '../platform/AppShell';
import { now } from '../record';
import { countAdvert } from './advertWindow';
import { payReward } from './payReward';
import type { Reward } from './Reward';
import { shopProducts } from './ShopProducts';

interface Showing {
  /** What the advert doubles; without it, it brings energy. */
  reward?: Reward;
  hasEarned: boolean;
  onEnd: () => void;
}

/** Keeps an advert at hand, shows it and pays who has watched it. */
export class RewardedAds {
  private showing?: Showing;
  private isSecondTry = false;

  /** `handOver` shows a reward until the player claims it. */
  constructor(
    private readonly game: Game,
    private readonly handOver: (reward: Reward, onClaim: () => void) => void,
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

  /** False when there was none to show. Else it settles when the player has been paid, or has closed the advert too early. */
  async show(reward?: Reward): Promise<boolean> {
    const { adverts } = this.game.shell;
    if (!adverts) return false;
    const end = new Promise<void>((resolve) => {
      this.showing = { reward, hasEarned: false, onEnd: resolve };
    });
    try {
      await adverts.show();
    } catch {
      this.showing = undefined;
      return false;
    }
    this.game.config.global.adCounter += 1;
    await end;
    return true;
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

  private onAdPresent(): void {
    const { global } = this.game.config;
    global.adRewarded += 1;
    countAdvert(global, now());
    if (this.showing) this.showing.hasEarned = true;
  }

  private onAdDismiss(): void {
    const { showing } = this;
    this.showing = undefined;
    this.takeBackDevice();
    this.load();
    if (showing) this.pay(showing);
  }

  /** Who closes the advert too early still gets the reward that she could have claimed without it. */
  private pay({ reward, hasEarned, onEnd }: Showing): void {
    const { game } = this;
    if (!reward && !hasEarned) {
      onEnd();
      return;
    }
    const energy: Reward = { type: 'Energy', value: shopProducts(game).energy_popup.product1.value, icon: 'popup_buy_energy' };
    const due = reward ? { ...reward, value: hasEarned ? 2 * reward.value : reward.value } : energy;
    this.handOver(due, () => {
      payReward(game, due);
      if (!reward) game.closeProductShop.dispatch();
      onEnd();
    });
  }

  /** The advert may have swallowed the end of a touch and, on iPhones, the music. */
  private takeBackDevice(): void {
    const { config, input, loopSoundManager, shell } = this.game;
    input.releasePointers();
    if (shell.device.kind !== 'ios' || config.global.music_is_muted) return;
    loopSoundManager.setMusicVolume('normal');
    loopSoundManager.playLoopMusic(loopSoundManager.currentSong);
  }
}
