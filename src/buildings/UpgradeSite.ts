import { type GlobalRecord, now, type RestoredBuildingRecord, row, type SpecialBuildingRecord, type UpgradeName } from '../record';
import { setSpecialBuildingDone } from '../record/specialBuildings';
import type { Work } from './Works';

/** A special building in the record, as one that is worked on. `upgradePlan` tells what its next upgrade takes. */
export abstract class UpgradeSite<
  Building extends SpecialBuildingRecord | RestoredBuildingRecord = SpecialBuildingRecord | RestoredBuildingRecord,
> implements Work
{
  readonly deed = 'building upgrade';

  constructor(
    readonly id: number,
    protected readonly global: GlobalRecord,
    protected readonly building: Building,
  ) {}

  abstract readonly isRunning: boolean;
  abstract timeLeft: number;
  /** What its last upgrade has brought. */
  abstract readonly butterflies: number;
  /** The next upgrade begins. */
  abstract start(): void;
  protected abstract end(): void;

  get name(): string {
    return this.building.name;
  }

  /** The butterflies of its last upgrade are not taken yet. */
  get isWaiting(): boolean {
    return this.building.giftReceive;
  }

  finish(): void {
    this.end();
    this.setWaiting(true);
    setSpecialBuildingDone(this.global);
  }

  /** The player has taken its butterflies. */
  empty(): void {
    this.setWaiting(false);
  }

  protected setWaiting(isWaiting: boolean): void {
    this.building.giftReceive = isWaiting;
  }
}

/** Home, stable and hippodrome, which grow level by level. */
class Growth extends UpgradeSite<SpecialBuildingRecord> {
  private readonly mark: 'home_building_id_in_construction' | 'stable_in_construction' | 'hippodrome_in_construction';

  constructor(
    global: GlobalRecord,
    private readonly key: 'home' | 'stable' | 'hippodrome',
  ) {
    super({ home: 1, stable: 2, hippodrome: 4 }[key], global, key === 'home' ? global.home_building : global[key]);
    this.mark = key === 'home' ? 'home_building_id_in_construction' : `${key}_in_construction`;
  }

  get isRunning(): boolean {
    return this.global[this.mark] !== -1;
  }

  get timeLeft(): number {
    return this.building.timeLeft[this.next] ?? 0;
  }

  set timeLeft(seconds: number) {
    this.building.timeLeft[this.next] = seconds;
  }

  get butterflies(): number {
    return this.building.amount[this.next - 1] ?? 0;
  }

  start(): void {
    this.global[this.mark] = 1;
    this.building.startConstruction = now();
    this.timeLeft = this.building.buildingTime[this.next];
  }

  protected end(): void {
    this.building.built[this.next] = true;
    this.building.level += 1;
    this.building.startConstruction = null;
    this.global[this.mark] = -1;
  }

  /** What waits on the ranch has always been noted apart. */
  override get isWaiting(): boolean {
    return this.key === 'home' ? super.isWaiting : this.global.butterflies_in_ranch[this.key];
  }

  protected override setWaiting(isWaiting: boolean): void {
    if (this.key === 'home') super.setWaiting(isWaiting);
    else this.global.butterflies_in_ranch[this.key] = isWaiting;
  }

  /** The place of the next upgrade in its lists: the Home counts its upgrades, the others their levels. */
  private get next(): number {
    return this.building.level + (this.key === 'home' ? 1 : 0);
  }
}

/** Lake Dock and Airport, which are restored once. */
class Restoration extends UpgradeSite<RestoredBuildingRecord> {
  constructor(
    global: GlobalRecord,
    private readonly number: 1 | 2,
  ) {
    super(10 + number, global, row(global.special_buildings, number));
  }

  get isRunning(): boolean {
    return this.global.special_building_id_in_construction === this.number;
  }

  get timeLeft(): number {
    return this.building.timeLeft;
  }

  set timeLeft(seconds: number) {
    this.building.timeLeft = seconds;
  }

  get butterflies(): number {
    return this.building.amount;
  }

  start(): void {
    this.global.special_building_id_in_construction = this.number;
    this.global[`special_building_${this.number}_id_in_construction`] = true;
    this.global.special_building_construction[`building_${this.number}_start_construction`] = now();
    this.timeLeft = this.building.buildingTime;
  }

  protected end(): void {
    Object.assign(this.building, { built: true, timeLeft: 0 });
    this.global.special_building_id_in_construction = -1;
    this.global.special_building_construction[`building_${this.number}_start_construction`] = null;
  }
}

export const siteOf = (global: GlobalRecord, name: UpgradeName): UpgradeSite =>
  name === 'lakeDock' || name === 'airport' ? new Restoration(global, name === 'lakeDock' ? 1 : 2) : new Growth(global, name);

const names: readonly UpgradeName[] = ['home', 'lakeDock', 'airport', 'stable', 'hippodrome'];

/** The upgrades that run now. */
export const upgradeWorks = (global: GlobalRecord): UpgradeSite[] =>
  names.map((name) => siteOf(global, name)).filter(({ isRunning }) => isRunning);
