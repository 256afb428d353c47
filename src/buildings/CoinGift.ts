import { Group, type Placement } from '../engine/Group';
import type { MapView } from '../map/MapView';
import type { SpecialBuildingRecord } from '../record';
import { WaitingGift } from './WaitingGift';

interface CoinGiftOptions extends Placement {
  /** Coins are gathered at any time, but not always offered. */
  isOffered: () => boolean;
}

/** So many coins are paid at once, however long they were gathered. */
const most = 500;

/** The coin over a building that has gathered some for the player. */
export class CoinGift extends Group {
  private coin?: WaitingGift;

  constructor(
    private readonly map: MapView,
    private readonly building: SpecialBuildingRecord,
    private readonly options: CoinGiftOptions,
  ) {
    const { isOffered, ...placement } = options;
    super(placement);
    map.game.recordClock.passed.addUntilGone(this.refresh, this);
    this.refresh();
  }

  get isShown(): boolean {
    return Boolean(this.coin);
  }

  refresh(): void {
    const { building, map, options } = this;
    const isDue = building.gift_value > 0 && options.isOffered();
    if (isDue === this.isShown) return;
    this.coin?.destroy();
    this.coin = undefined;
    if (!isDue) return;
    this.coin = new WaitingGift(map.game, {
      strip: 'animated_coin_so_senka',
      goods: () => ({ coins: Math.min(most, building.gift_value) }),
      take: () => {
        building.gift_value = 0;
      },
      onTaken: () => {
        this.coin = undefined;
      },
      x: 0,
      y: 0,
      parent: this,
    });
    map.marks.add(this.coin);
  }
}
