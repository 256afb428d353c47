import { Group, type Placement } from '../engine/Group';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';
import { addButton, makeButton } from '../ui/addButton';
import { showGuide } from '../ui/showGuide';
import { EnergyGauge } from './EnergyGauge';
import { secondsToFull } from './energy';

const fullNotice = {
  id: 3,
  title: 'Energy',
  text: '⚡ The energy bar is completely full! Continue with the journey 🔎',
};

/** What a play can cost. */
const names = ['energy', 'freePlays'] as const;

/** Shows the player's energy, and leads to more. */
export class EnergyBar extends Group {
  readonly btn_energy_shop: Picture;
  private readonly gauge: EnergyGauge;
  private heldBack = 0;
  /** Of this much she is still to hear. */
  private readonly secret = { energy: 0, freePlays: 0 };

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.gauge = new EnergyGauge(game, this);
    makeButton(game, this.gauge.panel, { sound: null, onTap: () => this.explain() });
    const shop = { x: 135, y: -3, parent: this, onTap: () => game.show.energyShop() };
    this.btn_energy_shop = addButton(game, 'btn_buy_gui', shop);
    game.purse.changed.addUntilGone(this.onChange, this);
    game.purse.earnedSecretly.addUntilGone((goods) => {
      for (const name of names) this.secret[name] += goods[name] ?? 0;
    }, this);
    game.recordClock.passed.addUntilGone(this.refresh, this);
    this.refresh();
    this.planNotice();
    this.addDailyNotifications();
  }

  /** Leaves energy out that the player has but is still to see coming. The answer lets it in. */
  holdBack(energy: number): () => void {
    this.heldBack += energy;
    this.refresh();
    return () => {
      this.heldBack -= energy;
      this.refresh();
    };
  }

  /** Takes the bar off the screen for good. */
  hide(): void {
    this.destroy();
  }

  private explain(): void {
    showGuide(this.game, { x: this.x - 115, y: 138 }, 'Energy is used for playing hidden object scenes.');
  }

  private onChange(change: Goods): void {
    if (!names.some((name) => change[name])) return;
    for (const name of names) this.secret[name] = Math.max(0, this.secret[name] - Math.max(0, change[name] ?? 0));
    this.refresh();
    this.planNotice();
  }

  private refresh(): void {
    const { energy, freePlays } = this.secret;
    this.gauge.show(this.game.config, { energy: energy + this.heldBack, freePlays });
  }

  private planNotice(): void {
    const { config, notificationManager } = this.game;
    notificationManager.cancelNotification(fullNotice.id);
    const delay = secondsToFull(config);
    if (delay > 0) notificationManager.scheduleNotification(fullNotice.id, fullNotice.title, fullNotice.text, delay, 'second');
  }

  /** Once in every run. */
  private addDailyNotifications(): void {
    const { game } = this;
    if (game.dailyNotifications) return;
    game.notificationManager.setDailyNotifications();
    game.dailyNotifications = true;
  }
}
