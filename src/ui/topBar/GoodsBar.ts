import type { PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import type { Component } from '../../engine/State';
import type { Game } from '../../Game';
import { type Goods, type GoodsName, goodsList } from '../../record/goods';
import { addStars } from './addStars';
import { BarButton, type BarButtonOptions } from './BarButton';
import { type Flight, floatText, flyGoods, landing } from './flyGoods';
import { type CountedGoods, GoodsCounters } from './GoodsCounters';
import { addHelpButtons, type HelpOptions } from './helpButtons';

interface GoodsBarOptions {
  goods?: readonly CountedGoods[];
  /** Where counters stand on the design's 1024 pixels when not at their usual places. */
  places?: { readonly [Name in CountedGoods]?: number };
  flight?: Flight;
  /** Made anew at every visit. */
  buttons?: (game: Game) => readonly BarButtonOptions[];
  /** Help with the area, and the way to write to the makers. */
  help?: HelpOptions;
  /** Where the player's stars stand. */
  stars?: PointData;
}

/** What rises from here comes to rest under the counters. */
const belowCounters = 130;

/** The bar of an area: what the player owns and the doors to all else. What she earns flies into it. */
export class GoodsBar implements Component {
  game!: Game;
  counters!: GoodsCounters;
  protected group!: Group;
  private buttons: BarButton[] = [];

  constructor(private readonly options: GoodsBarOptions = {}) {}

  preload(): void {
    const { game } = this;
    const { goods = ['energy', 'coins', 'diamonds', 'butterflies'], places, buttons, help, stars } = this.options;
    this.group = new Group({ parent: game.hud });
    this.counters = new GoodsCounters(game, goods, { parent: this.group, places });
    this.buttons = (buttons?.(game) ?? []).map((options) => this.group.addChild(new BarButton(game, options)));
    if (help) addHelpButtons(game, help, this.group);
    if (stars) addStars(game, stars, this.group);
    game.purse.changed.addUntilGone((change, from) => this.follow(change, from), this.group);
  }

  get energy_bar(): GoodsCounters['energyBar'] {
    return this.counters.energyBar;
  }

  hideGroup(hide = true): void {
    this.group.visible = !hide;
  }

  /** Has marks, and buttons that come and go, show what is so now. The bar does it by itself when the purse changes. */
  refresh(): void {
    for (const button of this.buttons) button.update();
  }

  /** The button with this picture, or the beginning of its name. */
  button(picture: string): BarButton | undefined {
    return this.buttons.find(({ options }) => options.picture.startsWith(picture));
  }

  /** Lets goods fly into the bar. */
  private fly(change: Goods, from: PointData): void {
    const { clock } = this.game;
    const earned = goodsList(change).filter(([, amount]) => amount > 0);
    const start = Math.max(from.y - 44, belowCounters + 36 * (earned.length - 1));
    for (const [at, [name, amount]] of earned.entries()) {
      floatText(this.game, { x: from.x, y: start - 36 * at }, amount);
      const to = this.placeOf(name);
      if (to) clock.after(200 * at, () => flyGoods(this.game, name, amount, from, to, this.options.flight));
    }
    clock.after(landing, () => this.refresh());
  }

  private follow(change: Goods, from?: PointData): void {
    if (from) this.fly(change, from);
    else this.refresh();
  }

  private placeOf(name: GoodsName): PointData | undefined {
    return this.counters.placeOf(name) ?? this.buttons.find(({ options }) => options.takes?.includes(name));
  }
}
