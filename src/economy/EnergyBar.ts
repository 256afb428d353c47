/*
 * Keeps the energy display in step with the player's record. A change in the purse redraws the
 * gauge and plans the notice of full energy anew, while passing time only redraws, since the
 * planned delay already runs. What the player is still to see coming is taken off the figure
 * shown, never off the record.
 */
import { Group, type Placement } from '../engine/Group';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';
import { addButton, makeButton } from '../ui/addButton';
import { showGuide } from '../ui/showGuide';
import { Untold } from '../ui/topBar/Untold';
import { EnergyGauge } from './EnergyGauge';
import { secondsToFull } from './energy';

const fullNotice = {
  id: 3,
  title: 'Energy',
  text: '⚡ The energy bar is completely full! Continue with the journey 🔎',
};

/** Shows the player's energy, and leads to more. */
export class EnergyBar extends Group {
  readonly btn_energy_shop: Picture;
  private readonly gauge: EnergyGauge;
  private heldBack = 0;
  private readonly untold: Untold;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.gauge = new EnergyGauge(game, this);
    makeButton(game, this.gauge.panel, { sound: null, onTap: () => this.explain() });
    const shop = { x: 135, y: -3, parent: this, onTap: () => game.show.energyShop() };
    this.btn_energy_shop = addButton(game, 'btn_buy_gui', shop);
    this.untold = new Untold(game, this);
    game.purse.changed.addUntilGone(this.onChange, this);
    game.recordClock.passed.addUntilGone(this.refresh, this);
    this.refresh();
    this.planNotice();
    this.addDailyNotifications();
  }

  /** Leaves energy out that the player has but is still to see coming. The answer lets it in. */
  holdBack(energy: number): () => void {
    // Added up, so several amounts can be on their way at once: with 50 energy and 20 held back
    // the gauge shows 30. Call each answer exactly once, as a second call would take its amount
    // off again.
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

  private onChange({ energy, freePlays }: Goods): void {
    // Both count, because the gauge shows free plays in place of energy while there are any.
    if (!energy && !freePlays) return;
    this.refresh();
    this.planNotice();
  }

  private refresh(): void {
    const { game, heldBack, untold } = this;
    this.gauge.show(game.config, { energy: heldBack + untold.of('energy'), freePlays: untold.of('freePlays') });
  }

  private planNotice(): void {
    const { config, notificationManager } = this.game;
    // Cancelled before the delay is known, so that a bar that is already full leaves no old notice
    // waiting.
    notificationManager.cancelNotification(fullNotice.id);
    const delay = secondsToFull(config);
    if (delay > 0) notificationManager.scheduleNotification(fullNotice.id, fullNotice.title, fullNotice.text, delay, 'second');
  }

  /** Once in every run. */
  private addDailyNotifications(): void {
    const { game } = this;
    // The mark is kept on the game, so a bar built later in the same run finds it.
    if (game.dailyNotifications) return;
    game.notificationManager.setDailyNotifications();
    game.dailyNotifications = true;
  }
}
