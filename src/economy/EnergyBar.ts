import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Direction } from '../loading/GameSignals';
import { hasFreePlays } from '../record/hasFreePlays';
import { Color } from '../ui/enums';

const barWidth = 188;

/** Shows the player's energy and applies every change of it that is announced on `updateEnergy`. */
export class EnergyBar {
  x = 0;
  y = 0;
  private game!: Game;
  private group!: Group;
  private bar!: Picture;
  private text!: Label;

  show(x: number, y: number, game: Game): void {
    Object.assign(this, { x, y, game });
    this.group = new Group({ x, y, parent: game.hud });
    new Picture('energy_panel_progress', { anchor: 0.5, parent: this.group });
    this.bar = new Picture('energy_progress_bar', { x: -94, y: -14, parent: this.group });
    this.text = new Label('', { x: 9, y: -1, size: 26, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this.group });
    game.updateEnergy.add(this.updateEnergy, this);
    this.refresh();
  }

  hide(): void {
    this.game.updateEnergy.remove(this.updateEnergy, this);
    this.group.destroy();
  }

  calculateTimeRefference(): void {}

  /** Free plays came in, or the last one is gone. */
  _freePlaysAdded(): void {
    this.refresh();
  }

  _freePlaysEnded(): void {
    this.refresh();
  }

  updateEnergy(direction?: Direction, amount = 0): void {
    const { config } = this.game;
    if (direction) config.energy = Math.max(0, config.energy + (direction === 'increase' ? amount : -amount));
    this.refresh();
  }

  private refresh(): void {
    const { energy, global } = this.game.config;
    this.text.text = hasFreePlays(global) ? `${global.freePlays.counter} plays left` : String(energy);
    this.bar.width = barWidth * Math.min(1, energy / global.max_energy);
  }
}
