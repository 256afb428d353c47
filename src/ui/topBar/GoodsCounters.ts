import type { Container, PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import type { Game } from '../../Game';
import type { GoodsName } from '../../record/goods';
import { addButton, makeButton } from '../addButton';
import { type Counted, goodsLooks } from '../goodsLooks';
import { showGuide } from '../showGuide';
import { Counter } from './Counter';

/** Energy has a bar of its own. */
export type CountedGoods = Counted | 'energy';

const energyX = 246.5;

interface CountersOptions {
  parent: Group;
  /** Where a counter stands on the design's 1024 pixels when not at its usual place. */
  places?: { readonly [Goods in CountedGoods]?: number };
  /** Milliseconds until a changed amount begins to roll. */
  delay?: number;
}

/** What the player owns, along the upper edge of a screen or a shop. A tap tells what it is for, the plus sells more of it. */
export class GoodsCounters extends Group {
  readonly energyBar?: ReturnType<Game['show']['energyBar']>;
  private readonly counters = new Map<GoodsName, Counter>();
  private readonly pluses = new Map<GoodsName, Container>();

  constructor(
    private readonly game: Game,
    goods: readonly CountedGoods[],
    { parent, places = {}, delay }: CountersOptions,
  ) {
    super({ parent });
    const { resolution_coef_x: wide, show } = game;
    for (const name of goods) {
      if (name === 'energy') {
        this.energyBar = show.energyBar((places.energy ?? energyX) * wide, 34);
        this.addChild(this.energyBar);
        continue;
      }
      const { x: usual, guide } = goodsLooks[name].counter;
      const counter = new Counter(game, name, { x: (places[name] ?? usual) * wide, y: 32, delay, parent: this });
      makeButton(game, counter, { sound: null, onTap: () => showGuide(game, { x: counter.x - 57, y: 140 }, guide) });
      this.counters.set(name, counter);
    }
    this.addPlus('coins', () => show.coinShop());
    this.addPlus('diamonds', () => show.rubyShop());
  }

  /** What counts these goods. */
  counterOf(name: CountedGoods): Container | undefined {
    return name === 'energy' ? this.energyBar : this.counters.get(name);
  }

  /** The button that sells more of these goods. */
  plusOf(name: 'energy' | 'coins' | 'diamonds'): Container | undefined {
    return name === 'energy' ? this.energyBar?.btn_energy_shop : this.pluses.get(name);
  }

  /** Where the picture of these goods stands, for what flies there. */
  placeOf(name: GoodsName): PointData | undefined {
    if (name === 'energy' || name === 'freePlays') return this.energyBar && { x: this.energyBar.x - 118, y: this.energyBar.y };
    const counter = this.counters.get(name);
    return counter && { x: counter.x + 25 - counter.width / 2, y: counter.y };
  }

  private addPlus(name: GoodsName, onTap: () => void): void {
    const counter = this.counters.get(name);
    if (!counter) return;
    const place = { x: counter.x + counter.width / 2 + 9, y: 31, parent: this };
    this.pluses.set(name, addButton(this.game, 'btn_buy_gui', { ...place, onTap }));
  }
}
