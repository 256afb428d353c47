import type { Running } from '../engine/Clock';
import { Group, type Placement } from '../engine/Group';
import type { Game, ScreenKey } from '../Game';
import type { Direction } from '../GameSignals';
import { now } from '../record';
import { addButton, makeButton } from '../ui/addButton';
import { showGuide } from '../ui/showGuide';
import { EnergyGauge } from './EnergyGauge';
import { changeEnergy, passSecond, secondsToFull } from './energy';
import { creditTimeAway } from './timeAway';

/** These screens count the seconds themselves and want to know how many they have missed. */
const withClock: readonly (ScreenKey | undefined)[] = ['map_build', 'ranch', 'funhouse'];

const fullNotice = {
  id: 3,
  title: 'Energy',
  text: '⚡ The energy bar is completely full! Continue with the journey 🔎',
};

/** The player's energy. It comes back minute by minute, also while she is away; every change of it is announced on `updateEnergy`. */
export class EnergyBar extends Group {
  private readonly gauge: EnergyGauge;
  private readonly loop: Running;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.gauge = new EnergyGauge(game, this);
    makeButton(game, this.gauge.panel, { priority: 103, sound: null, onTap: () => this.explain() });
    addButton(game, 'btn_buy_gui', { x: 135, y: -3, priority: 110, parent: this, onTap: () => this.btnEnergyShopClicked() });
    game.updateEnergy.add(this.updateEnergy, this);
    game.shell.app.resumed.add(this.onGameResume, this);
    this.loop = game.clock.every(1000, () => this.updateTimer());
    this.catchUp();
    this.addDailyNotifications();
  }

  /** Takes the bar off the screen for good. */
  hide(): void {
    this.destroy();
  }

  override destroy(): void {
    this.loop.stop();
    this.game.updateEnergy.remove(this.updateEnergy, this);
    this.game.shell.app.resumed.remove(this.onGameResume, this);
    super.destroy();
  }

  private btnEnergyShopClicked(): void {
    const { game } = this;
    if (game.config.global.inPopUp) return;
    game.gradbaSelected.dispatch(-1, false, this);
    game.show.energyShop();
  }

  private explain(): void {
    showGuide(this.game, { x: this.x - 115, y: 138 }, 'Energy is used for playing hidden object scenes.');
  }

  /** Without arguments it only shows what the record holds. */
  private updateEnergy(direction?: Direction, amount = 0): void {
    const { config, notificationManager, shell } = this.game;
    const { energy, global, stars } = config;
    if (direction === 'decrease' && energy < global.play_scene_cost_energy)
      shell.analytics?.log('NotEnoughEnergy', { progress_stars: stars });
    if (direction) changeEnergy(config, direction, amount);
    this.gauge.show(config);
    notificationManager.cancelNotification(fullNotice.id);
    const delay = secondsToFull(config);
    if (delay > 0) notificationManager.scheduleNotification(fullNotice.id, fullNotice.title, fullNotice.text, delay, 'second');
  }

  private updateTimer(): void {
    const { config, timeAwayIsDue } = this.game;
    if (timeAwayIsDue) return; // a hidden page runs on, but its time is credited when the player is back
    passSecond(config);
    this.gauge.show(config);
  }

  private onGameResume(): void {
    const { config, screens } = this.game;
    const { global } = config;
    if (withClock.includes(screens.key)) global.timeGamePaused = now() - global.time_leaving_game;
    this.catchUp();
  }

  private catchUp(): void {
    const { game } = this;
    if (game.timeAwayIsDue) creditTimeAway(game.config, now(), game.screens.key === 'map_build');
    game.timeAwayIsDue = false;
    this.updateEnergy();
  }

  /** Once in every run. */
  private addDailyNotifications(): void {
    const { game } = this;
    if (game.dailyNotifications) return;
    game.notificationManager.setDailyNotifications();
    game.dailyNotifications = true;
  }
}
