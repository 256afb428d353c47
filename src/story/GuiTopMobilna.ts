import type { EnergyBar } from '../economy/EnergyBar';
import { Group } from '../engine/Group';
import type { Component } from '../engine/State';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';
import { addButton, makeButton } from '../ui/addButton';
import { Counter } from '../ui/Counter';
import { showGuide } from '../ui/showGuide';

/** Energy, rubies and butterflies above the scene selection. */
export class GuiTopMobilna implements Component {
  game!: Game;
  energy_bar!: EnergyBar;
  diamonds_icon!: Counter;
  butterflies_icon!: Counter;
  private group!: Group;

  preload(): void {
    const { game } = this;
    const { config, resolution_coef_x: wide } = game;
    this.group = new Group({ parent: game.hud });
    this.diamonds_icon = this.addCounter('gui_top_mapmobilna_diamonds', () => config.diamonds, {
      x: 578.5 * wide,
      guide: 'Rubies are used to speed up construction and buy energy.',
    });
    const plus = { x: this.diamonds_icon.x + 91, y: 30, priority: 110, parent: this.group };
    addButton(game, 'btn_buy_gui', { ...plus, onTap: () => game.show.rubyShop() });
    this.butterflies_icon = this.addCounter('gui_top_mapmobilna_butterfly', () => config.butterflies, {
      x: 790.5 * wide,
      guide: 'Butterflies are used to unlock new scenes.',
    });
    this.energy_bar = game.show.energyBar(314 * wide, 34);
    game.purse.changed.add(this.onChange, this);
  }

  hideGroup(hide = true): void {
    this.group.visible = !hide;
  }

  /** Tells once how energy comes back; true when it does. */
  lowEnergyWalk(): boolean {
    const { config, screen } = this.game;
    const { global } = config;
    const step = global.walkthrough_first_low_energy_select;
    if (step.pass || !global.walkForButterfliesPass) return false;
    global.first_time_low_energy = true;
    return screen?.getComponent('walkthrough')?.show({ x: 320, y: 50 }, step, 'first_low_energy_select', { angle: 'down' }) ?? false;
  }

  /** Tells once where more butterflies come from. */
  lowButterfliesWalk(): void {
    const { config, screen } = this.game;
    const step = config.global.walkthrough_first_low_butterfly_select;
    screen?.getComponent('walkthrough')?.show(this.butterflies_icon, step, 'first_low_butterflies_map', { angle: 'down' });
  }

  /** Called by the screen, which alone hears that it is left. */
  shutdown(): void {
    this.game.purse.changed.remove(this.onChange, this);
    this.energy_bar.hide();
  }

  private addCounter(picture: string, amount: () => number, { x, guide }: { x: number; guide: string }): Counter {
    const { game, group: parent } = this;
    const counter = new Counter(game, picture, amount, { x, y: 32, parent });
    return makeButton(game, counter, { priority: 103, sound: null, onTap: () => showGuide(game, { x: x - 57, y: 140 }, guide) });
  }

  private onChange({ diamonds, butterflies }: Goods): void {
    if (diamonds) this.diamonds_icon.update();
    if (butterflies) this.butterflies_icon.update();
  }
}
