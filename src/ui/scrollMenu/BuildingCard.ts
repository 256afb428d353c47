import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import { buildingTimeText } from './buildingTimeText';
import type { ScrollMenu } from './ScrollMenu';
import { StoreCard, type StoreItem } from './StoreCard';

export interface SpecialEventBuilding extends StoreItem {
  /** Seconds. */
  buildingTime: number;
  /** What the finished building gives. */
  butterflies: number;
  /** It moves on the map. */
  animation?: boolean;
}

/** A bought card's picture on the screen, from which the building flies to the map. */
interface CardGeometry {
  x: number;
  y: number;
  width: number;
  height: number;
  key: string;
}

/** Offers a building of a special event; the valley takes it over and lets the player pay when she builds it. */
export class BuildingCard extends StoreCard<SpecialEventBuilding> {
  readonly onPicked = new Signal<[item: number, geometry: CardGeometry]>();

  constructor(
    private readonly menu: ScrollMenu<SpecialEventBuilding>,
    item: SpecialEventBuilding,
  ) {
    super(menu.game, item, item.animation ? 'mapSB_frame_special' : 'mapSB_frame');
    this.addValue('Reward', 'map_shop_butterfly', `+${item.butterflies}`, 69);
    const time = this.addText(`Building Time: ${buildingTimeText(item.buildingTime)}`, 22);
    if (item.animation) {
      new Picture('mapSB_animated_banner', { y: 122, anchor: 0.5, width: 290, parent: this });
      time.y = 156;
    }
    this.addBuyButton(item.animation ? 'mapSB_btn_buy_special' : 'mapSB_btn_buy', () => this.take());
  }

  private take(): void {
    const { game, menu, item, currency } = this;
    if (item.price > game.config[currency]) {
      this.tell(`You don't have enough ${currency}.`);
      return;
    }
    game.input.lock('building is taken');
    game.clock.tween(menu.slider, { x: -this.x * menu.slider.scale.x }, 300, { onEnd: () => this.handOver() });
  }

  private handOver(): void {
    const { game, menu, item } = this;
    const { x, y, width, height } = this.getBounds();
    const geometry = { x: x + width / 2, y: y + height / 2, width, height, key: item.graphics };
    game.clock.tween<Picture>(this, { scale: { x: 1.25, y: 1.25 } }, 200);
    game.clock.after(400, () => {
      this.onPicked.dispatch(item.ID, geometry);
      menu.onCancel();
      game.cancelShop.dispatch();
      game.input.unlock('building is taken');
    });
  }
}
