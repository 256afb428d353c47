import { GameState } from '../GameState';
import type { Wish } from '../loading/go';
import type { HorseRecord } from '../record';
import { horseOfType } from './horses/places';
import { Yard } from './yard/Yard';

/** The horses' home: a yard, a shop and a box for each horse. */
export class Ranch extends GameState {
  yard!: Yard;

  override create(): void {
    const { game } = this;
    game.herd.greet();
    this.yard = new Yard(game, { onHorse: (horse) => this.openBox(horse), onGift: () => {} });
    const { wish } = game;
    game.wish = undefined;
    if (wish) this.fulfil(wish);
  }

  openShop(): void {}

  openBox(_horse: HorseRecord, _need?: number): void {}

  override fulfil(wish: Wish): void {
    const { global } = this.game.config;
    if (wish.open === 'care') {
      const horse = horseOfType(global, wish.horse);
      if (horse) this.openBox(horse, wish.need);
    }
  }
}
