import type { Device } from '../platform/AppShell';
import type { PackRewardRecord, PlayerRecord, SavedPackRecord } from '../record';
import {
  clockTime,
  type LocalPack,
  type OfferStyleRecord,
  readSpecialPack,
  type SpecialPackRecord,
  type SpecialPacks,
} from './specialPack';

interface OfferGame {
  config: Pick<PlayerRecord, 'savedSpecialPackages' | 'stars'> & { global: Pick<PlayerRecord['global'], 'owned_premium_buildings'> };
  readonly shell: { readonly device: Pick<Device, 'kind' | 'appVersion'> };
  readonly saveGameManager: { saveGame(): void };
  readonly syncApiManager: { upload(): void };
  readonly serverNotificationManager: { getData(type: string): string | undefined };
}

interface RunningPack extends SpecialPackRecord {
  isActive: boolean;
  /** Seconds left at the last update; below 0 when it has run out. */
  offer_time: number;
}

/** Every lookup of a style ends here. */
const defaultStyle = 0;
/** From so many stars on the offer opens by itself. */
const autoshowStars = 30;

/** Knows the special offer that is running, for how long still, and what the player has seen and bought of it. */
export class SpecialPackageManager {
  /** Packs that ship with the game. Only those of the operators are ever put up. */
  localPackages: readonly LocalPack[] = [];
  private packageStyles: OfferStyleRecord[] = [];
  private activePackage?: RunningPack;
  /** The one chance of a run. */
  private showActivePackage = true;

  constructor(private readonly game: OfferGame) {}

  onSpecialPacksLoaded({ styles, local_packages }: SpecialPacks): void {
    this.localPackages = local_packages;
    this.packageStyles = styles;
  }

  /** Takes the offer that the operators have put up. */
  setServerPackage(): void {
    const { serverNotificationManager, shell } = this.game;
    const { kind, appVersion } = shell.device;
    const pack = readSpecialPack(serverNotificationManager.getData('special_offer') ?? '', kind === 'desktop' ? 'facebook' : kind);
    if (!pack) return;
    const now = clockTime();
    const isOffered = pack.allowed && pack.start_time < now && now < pack.end_time && pack.version_code <= appVersion.code;
    this.activePackage = { ...pack, isActive: !this.isTaken(pack) && isOffered, offer_time: pack.end_time - now };
  }

  getSpecialPackage(): RunningPack | undefined {
    return this.activePackage;
  }

  isActive(): boolean {
    return this.activePackage?.isActive ?? false;
  }

  /** Once a second in the valley. An offer that has run out ends one update later: its last time is still announced. */
  updateActivePackage(): void {
    const pack = this.activePackage;
    if (!pack) return;
    if (pack.offer_time < 0 || this.isTaken(pack)) this.deactivatePackage();
    pack.offer_time = Math.floor(pack.end_time - clockTime());
  }

  deactivatePackage(): void {
    if (this.activePackage) this.activePackage.isActive = false;
  }

  /** The style of an id or, without one, that of the running offer. */
  getStyle(id?: number | string): OfferStyleRecord | undefined {
    const find = (wanted?: number | string) => this.packageStyles.find((style) => String(style.id) === String(wanted));
    if (id !== undefined) return find(id);
    const style = this.activePackage?.style;
    return typeof style === 'object' ? style : (find(style) ?? find(defaultStyle));
  }

  /** The first question of a run decides, also when the answer is no. */
  popupShouldAutoShow(): boolean {
    if (!this.activePackage || !this.showActivePackage) return false;
    this.showActivePackage = false;
    return this.game.config.stars >= autoshowStars;
  }

  onActivePackageSeen(save = true): void {
    this.mark('seen', save);
  }

  /** Nobody can have bought what she hasn't seen. */
  onActivePackagePurchased(save = true): void {
    if (this.isActivePackageSeen()) this.mark('purchased', save);
  }

  isActivePackageSeen(): boolean {
    return this.activePackage !== undefined && this.savedPack(this.activePackage).seen;
  }

  isActivePackagePurchased(): boolean {
    return this.activePackage !== undefined && this.savedPack(this.activePackage).purchased;
  }

  /** What a product of the store holds. Several offers may sell it: what counts is the one on the screen, though it may end while the player pays. */
  rewardsOf(productId: string): PackRewardRecord[] {
    const isShown = this.activePackage?.store_item_id === productId;
    return (isShown ? this.activePackage : this.getPackByStoreId(productId))?.reward ?? [];
  }

  getPackByStoreId(productId: string): SavedPackRecord | undefined {
    const { server, local } = this.savedPacks;
    return [...server, ...local].find(({ store_item_id }) => store_item_id === productId);
  }

  private mark(what: 'seen' | 'purchased', save: boolean): void {
    const saved = this.activePackage && this.savedPack(this.activePackage);
    if (!saved || saved[what]) return;
    saved[what] = true;
    if (!save) return;
    this.game.saveGameManager.saveGame();
    this.game.syncApiManager.upload();
  }

  /** Bought before, or the player owns the building in it. */
  private isTaken(pack: SpecialPackRecord): boolean {
    return this.savedPack(pack).purchased || this.isPremiumBuildingOwned(pack.reward);
  }

  private isPremiumBuildingOwned(rewards: PackRewardRecord[]): boolean {
    const building = rewards.findLast(({ type, value }) => type === 'premium_building' && value > 0);
    const owned = this.game.config.global.owned_premium_buildings ?? [];
    return building !== undefined && owned.some(({ index }) => index === building.value);
  }

  /** What the record keeps of an offer, from the first meeting on. */
  private savedPack({ id, store_item_id, reward }: SpecialPackRecord): SavedPackRecord {
    const { server } = this.savedPacks;
    const known = server.find((pack) => String(pack.id) === String(id));
    if (known) return known;
    const met = { id, store_item_id, reward, seen: false, purchased: false };
    server.push(met);
    return met;
  }

  /** New records, and those from before there were offers, have none. */
  private get savedPacks() {
    return (this.game.config.savedSpecialPackages ??= { local: [], server: [] });
  }
}
