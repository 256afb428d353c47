import type { PointData } from 'pixi.js';
import { pressable } from '../engine/input/Pressable';
import type { MapView } from '../map/MapView';
import { Placeable, type Sale } from '../map/Placeable';
import type { PlacedBuildingRecord, ShopItemRecord } from '../record';
import { playOnce } from '../ui/playOnce';
import { tell } from '../ui/popUps/tell';
import { type Shine, shine } from '../ui/shine';
import { askAbout } from './askAbout';
import { isFirstFountain, priceOf, type ShopTab, salePriceOf } from './catalogue';
import { dressBuilding } from './dressBuilding';
import { PlacingBubble } from './PlacingBubble';
import { addBuilding, butterfliesOf, emptyBuilding, removeBuilding } from './placed';
import { teachButterflies } from './teachButterflies';
import { WaitingGift } from './WaitingGift';
import { WorkPanel } from './WorkPanel';
import { workOf } from './workOf';

/** What was taken in the shop, and from which of its tabs. */
export interface Choice {
  tab: ShopTab;
  item: ShopItemRecord;
}

/** Where the sign of its building site stands, above its place. */
export const signOver = ({ selection = [0, 0] }: ShopItemRecord, { x, y }: PointData): PointData => ({
  x,
  y: y + Math.min(...selection.filter((_, at) => at % 2 === 1)) - 88,
});

/** A building from the shop on the map: chosen and not paid yet, under construction, or finished. */
export class PlacedBuilding extends Placeable {
  readonly title: string;
  readonly price: number;
  readonly item: ShopItemRecord;
  private readonly tab: ShopTab;
  private readonly bubble?: PlacingBubble;
  private panel?: WorkPanel;
  private isLeaving = false;

  constructor(
    map: MapView,
    { tab, item }: Choice,
    place: PointData,
    /** Its part of the record; there is none before it is paid. */
    public building?: PlacedBuildingRecord,
  ) {
    // One that still looks for its place lies over all others.
    const layer = building ? map.layers.buildings : map.layers.placing;
    super(map, item.source, { x: place.x, y: place.y, footprint: item.selection ?? [], depth: item.sorty, layer });
    this.title = item.name;
    this.price = item.diamonds || item.price;
    this.item = item;
    this.tab = tab;
    if (!building) map.marks.add((this.bubble = new PlacingBubble(map.game, this)), {});
  }

  get status(): 'none' | 'in_construction' | 'built' {
    return this.building?.status ?? 'none';
  }

  /** Where the sign stands that tells how long it will take. */
  get sign(): PointData | undefined {
    return this.panel && signOver(this.item, this);
  }

  /** The player's very first building, which waits for her until she has it built. */
  get isFirst(): boolean {
    return !this.building && isFirstFountain(this.map.game.config.global, this.item);
  }

  build(): void {
    const { game, selection } = this.map;
    const { config, works } = game;
    if (this.building || !this.check()) return;
    const open = () => {
      this.building = addBuilding(config.global, this.tab, this.item, this.spot);
    };
    if (!game.purse.pay(priceOf(config, this.item), open)) {
      tell(game, config.global.no_coins_text);
      return;
    }
    this.bubble?.destroy();
    this.map.layers.buildings.addChild(this);
    this.show();
    selection.select(null);
    game.sounds.play('show_surprise_audio');
    works.announce(workOf(config.global, this.building!));
    game.challengeManager.count({ building_build: { name: this.title, id: this.item.id, group: this.tab } });
    game.challengeManager.showWins();
  }

  /** Its name would cover the butterflies. */
  override get labelY(): number | undefined {
    return this.building?.wait_butterflies_to_receive ? undefined : super.labelY;
  }

  override get glowScale(): number {
    return this.item.scale || super.glowScale;
  }

  /** A premium building stays the player's. Butterflies that wait come with the sale. */
  override get sale(): Sale | undefined {
    const { building, item, title } = this;
    if (!building) return undefined;
    const butterflies = building.wait_butterflies_to_receive ? butterfliesOf(this.map.game.config.global, building) : 0;
    if (this.tab === 4) return { question: 'Are you sure you want to stash your premium building?', goods: { butterflies } };
    const price = salePriceOf(item);
    const words = price.diamonds ? `${price.diamonds} rubies` : `${price.coins} coins`;
    return { question: `Are you sure that you want to sell ${title} for ${words}`, goods: { ...price, butterflies } };
  }

  remove(): void {
    const { building, map } = this;
    const { game, selection } = map;
    if (this.isLeaving) return;
    this.isLeaving = true;
    game.sounds.play('locked_audio');
    this.logEnd('sold');
    if (building) {
      const { global } = game.config;
      if (building.wait_butterflies_to_receive) emptyBuilding(global, building);
      removeBuilding(global, building);
      game.saveGameManager.saveGame();
    }
    if (selection.current === this) selection.select(null);
    this.vanish();
  }

  /** Draws it as the record has it. */
  show(): void {
    const { game } = this.map;
    const { building } = this;
    const isSite = building?.status === 'in_construction';
    dressBuilding(game, this.picture, this.item, isSite);
    // A site is pressed anywhere within its fence, a building only where it is drawn.
    pressable(this.picture, { exact: !isSite, area: isSite ? this.picture.getLocalBounds().rectangle.clone() : undefined });
    this.panel?.destroy();
    this.panel = undefined;
    if (!isSite) return;
    const onCancel = building.buildingTime > 1 ? () => this.askToCancel(building) : undefined;
    this.panel = new WorkPanel(game, workOf(game.config.global, building), {
      ...signOver(this.item, { x: 0, y: 0 }),
      onCancel,
      parent: this,
    });
    this.map.marks.add(this.panel, {});
  }

  override check(): boolean {
    const isFree = super.check();
    if (this.panel) this.panel.canSpeedUp = isFree;
    return isFree;
  }

  /** Tells in the bubble of an unpaid building whether it can stand here. */
  advise(isInHand: boolean): void {
    if (!this.bubble || this.bubble.destroyed) return;
    if (isInHand) this.bubble.ask();
    else this.bubble.answer(this.isFree);
  }

  /** Tells the statistics what became of it. */
  logEnd(type: 'regular' | 'speed_up' | 'canceled' | 'sold'): void {
    this.map.game.shell.analytics?.log('BuildingCompleted', { name: this.title, type });
  }

  /** Whether the record has gone on since it was drawn. */
  get isOutdated(): boolean {
    return Boolean(this.panel) && this.status === 'built';
  }

  /** It was finished while the player was elsewhere: fireworks, and then the butterflies that wait there. */
  celebrate(onTaken: () => void): void {
    const { game } = this.map;
    game.sounds.play('map_item_construction_completed_audio');
    playOnce('map_item_construction_completed', this, { x: 0, y: 0 });
    game.clock.after(800, () => this.offerGift(onTaken));
  }

  /** It is finished before her eyes. */
  unveil(onTaken: () => void): void {
    this.panel?.destroy();
    this.panel = undefined;
    this.present({ reveal: () => this.show(), onEnd: () => this.offerGift(onTaken) });
  }

  protected present(news: Shine): void {
    shine(this.map.game, this.picture, news);
  }

  private offerGift(onTaken: () => void): void {
    const { map, building } = this;
    const { game } = map;
    if (this.destroyed || !building?.wait_butterflies_to_receive) return;
    const { global } = game.config;
    const gift = new WaitingGift(game, {
      strip: 'butterfly_building',
      goods: () => ({ butterflies: butterfliesOf(global, building) }),
      take: () => emptyBuilding(global, building),
      onTaken,
      x: 0,
      y: -this.picture.width / 2,
      parent: this,
    });
    map.marks.add(gift);
    teachButterflies(map, gift, () => !global.first_butterflies);
  }

  protected override settled(): void {
    if (!this.building) return;
    Object.assign(this.building, this.spot);
    this.map.game.saveGameManager.saveGame();
  }

  private askToCancel(building: PlacedBuildingRecord): void {
    const { game, selection } = this.map;
    const { config, works } = game;
    const work = workOf(config.global, building);
    askAbout(game, work, 'Are you sure you want to cancel the construction?', () => {
      selection.select(null);
      game.purse.earn(priceOf(config, this.item), { change: () => removeBuilding(config.global, building) });
      works.withdraw(work);
      this.logEnd('canceled');
      this.destroy();
    });
  }
}
