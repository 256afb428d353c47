/*
 * Shows the flower shop with at most one thing above it: butterflies to take, or the mark of a
 * daily reward that is due. Opening the mark leads to the calendar. If the shop's level has risen
 * when that calls back, the new picture is celebrated and butterflies may follow. Taking them
 * makes room for the mark again.
 */
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { MapView } from '../../map/MapView';
import { Placeable } from '../../map/Placeable';
import type { ExtraBuildingRecord } from '../../record';
import { rewardIsDue } from '../../record/dailyReward';
import { playForever } from '../../ui/playForever';
import { playOnce } from '../../ui/playOnce';
import { WaitingGift } from '../WaitingGift';

/**
 * The butterflies wait this many milliseconds, so that the burst is seen first.
 */
const burst = 800;

/**
 * Index 1 at level 2 gives map_build_extra_building1_level2.
 */
const flowerShopPicture = ({ index, level }: Pick<ExtraBuildingRecord, 'index' | 'level'>): string =>
  `map_build_extra_building${index}_level${level}`;

/** The player's from the beginning: she may move it, and it has a reward for her each day. It grows with her visits. */
export class FlowerShop extends Placeable {
  readonly title: string;
  readonly price = 0;
  readonly status = 'built';
  readonly collected = new Signal();
  private mark?: Picture;
  private gift?: WaitingGift;

  constructor(
    map: MapView,
    private readonly shop: ExtraBuildingRecord,
  ) {
    super(map, flowerShopPicture(shop), { x: shop.x, y: shop.y, footprint: shop.selection, depth: shop.sorty });
    this.title = shop.name;
    map.game.recordClock.passed.addUntilGone(this.showMark, this);
    // Before showMark, which keeps the mark away while a gift is there.
    this.offerGift();
    this.showMark();
  }

  override get sale(): undefined {
    return undefined;
  }

  override get labelY(): number {
    // A mark or gift takes up room, so the label moves up by 60: from -100 to -160, for example.
    return this.markY - (this.mark || this.gift ? 60 : 0);
  }

  override get glowScale(): number {
    return this.shop.scale;
  }

  /**
   * The shop belongs to the valley from the start, so building and removing have nothing to do.
   */
  build(): void {}

  remove(): void {}

  protected override settled(): void {
    // The new spot goes into the record first; otherwise the save would keep the old one.
    Object.assign(this.shop, this.spot);
    this.map.game.saveGameManager.saveGame();
  }

  private get markY(): number {
    // Levels count from 1, the list from 0: level 2 reads entry 1.
    return this.shop.icon_y[this.shop.level - 1];
  }

  /** Also a day that begins while the player looks on has its reward. */
  private showMark(): void {
    const { map, shop } = this;
    const { config } = map.game;
    const isDue = !this.gift && rewardIsDue(config);
    // This runs again and again as the clock passes. Unless the mark has to appear or go, it is
    // left alone and its animation isn't restarted.
    if (isDue === Boolean(this.mark)) return;
    this.mark?.destroy();
    this.mark = isDue ? new Picture(shop.icon, { x: -5, y: this.markY, anchor: 0.5, parent: this }) : undefined;
    if (!this.mark) return;
    if (config.daily_reward_count > 1) playForever('daily_challenge_gui_particles', 10, { y: -8, anchor: 0.5, parent: this.mark });
    map.marks.add(this.mark);
    map.onTap(this.mark, () => this.open(), { priority: 102, exact: false });
  }

  private open(): void {
    const { game, selection } = this.map;
    // Kept from before the calendar opens, because the record may hold a higher level by the time
    // it calls back.
    const { level } = this.shop;
    selection.select(null);
    game.show.calendar(() => {
      if (this.shop.level > level) this.celebrate();
      this.showMark();
    });
  }

  private celebrate(): void {
    const { game } = this.map;
    this.picture.show(flowerShopPicture(this.shop));
    game.sounds.play('map_item_construction_completed_audio');
    playOnce('map_item_construction_completed', this, { x: 0, y: 0 });
    game.clock.after(burst, () => this.offerGift());
  }

  private offerGift(): void {
    const { map } = this;
    const { global } = map.game.config;
    // A second gift would lie over the first, and without butterflies in the record there is none
    // to offer.
    if (this.gift || !global.extra_building_butterflies.have) return;
    this.gift = new WaitingGift(map.game, {
      strip: 'butterfly_building',
      goods: () => ({ butterflies: global.extra_building_butterflies.amount ?? 0 }),
      take: () => {
        // Cleared in the record, or the same butterflies would be offered again the next time the
        // valley is built.
        global.extra_building_butterflies.have = false;
      },
      onTaken: () => {
        // The gift must be forgotten before showMark asks for it; otherwise a reward that is due
        // would get no mark.
        this.gift = undefined;
        this.showMark();
        this.collected.dispatch();
      },
      x: 2,
      y: this.markY,
      parent: this,
    });
    map.marks.add(this.gift);
  }
}
