/*
 * Shows up to three rewards on a panel and sends earned energy flying to its bar. The constructor
 * only prepares: it tells the bar how much energy is on its way and lets the empty panel grow.
 * Calling handOut then starts confetti, sound and rewards on separate timers, and the energy is
 * released to the bar once it has landed.
 */
import type { EnergyBar } from '../../economy/EnergyBar';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import type { DrawnReward } from '../../record/drawnReward';
import { Color } from '../../ui/enums';
import { playForever } from '../../ui/playForever';
import { playOnce } from '../../ui/playOnce';
import { flyGoods, landing } from '../../ui/topBar/flyGoods';

/**
 * Centres of the places from left to right. The index of a reward picks its place, so there is
 * none for a fourth.
 */
const slots = [97.5, 181.5, 266];
/** Two rewards stand in the middle of the panel. */
const shiftOfTwo = 43;

/** Shows what the player has earned in a play. */
export class RewardPanel extends Group {
  private readonly panel: Picture;
  private readonly shift: number;
  /**
   * Handed over by the bar in the constructor and called only when flying energy lands.
   */
  private readonly letEnergyIn: () => void;

  constructor(
    private readonly game: Game,
    parent: Group,
    private readonly rewards: readonly DrawnReward[],
    private readonly energyBar: EnergyBar,
  ) {
    super({ parent });
    // Done before anything is shown, so that the bar knows the amount in advance. Without an
    // energy reward the amount is 0.
    this.letEnergyIn = energyBar.holdBack(rewards.find(({ name }) => name === 'energy')?.value ?? 0);
    // Two rewards move from 97.5 and 181.5 to 140.5 and 224.5, about evenly around the panel's
    // centre at 181.5. One or three keep their places.
    this.shift = rewards.length === 2 ? shiftOfTwo : 0;
    this.panel = new Picture('rewards_panel', { ...centred(game, 181.5, 326), anchor: 0.5, scale: 0, parent: this });
    game.clock.tween(this.panel, { scale: { x: 1, y: 1 } }, 500, { ease: 'Elastic.Out', delay: 500 });
  }

  /** Hands the rewards out, with all the fuss that they deserve. */
  handOut(): void {
    const { game, panel } = this;
    const { clock, sounds, soundVolume } = game;
    panel.scale.set(0.9);
    clock.tween(panel, { scale: { x: 1, y: 1 } }, 500, {
      ease: 'Elastic.Out',
      delay: 500,
      onEnd: () => playOnce('pop_up_end_scene_confetti', this, panel.position),
    });
    clock.after(400, () => sounds.play('confetti_sound', { volume: soundVolume }));
    // Counted from the call, like the other timers: the sound comes at 400, the rewards at 800 and
    // the confetti at 1000, when the panel has settled.
    clock.after(800, () => {
      playForever('pop_up_end_scene_lens', 15, { x: panel.x, y: panel.y, anchor: 0.5, parent: this });
      for (const [slot, reward] of this.rewards.entries()) {
        const x = slots[slot] + this.shift;
        this.showReward(reward, x);
        if (reward.name === 'energy') this.sendEnergy(reward.value, x);
      }
    });
  }

  private showReward({ name, value }: DrawnReward, x: number): void {
    const { game } = this;
    // Shared by icon and amount, so that both pop up together, half a second after the light
    // behind them.
    const growth = { ease: 'Elastic.Out', delay: 500 } as const;
    const icon = new Picture(`pop_up_end_scene_mobilna_icon_${name}`, { ...centred(game, x, 340), anchor: 0.5, scale: 0, parent: this });
    game.clock.tween(icon, { scale: { x: 0.9, y: 0.9 } }, 400, growth);
    const amount = { ...centred(game, x, 400), anchor: 0.5, size: 34, fill: Color.ORVIA_BROWN, scale: 0, parent: this };
    game.clock.tween(new Label(`+${value}`, amount), { scale: { x: 1, y: 1 } }, 400, growth);
  }

  /** Energy flies to its bar. */
  private sendEnergy(amount: number, x: number): void {
    const { game, energyBar } = this;
    // Starts from the same point where the icon of the reward stands.
    flyGoods(game, 'energy', amount, centred(game, x, 340), { x: energyBar.x - 118, y: energyBar.y });
    game.clock.after(landing, () => this.letEnergyIn());
  }
}
