import { now } from './now';
import {
  type GlobalRecord,
  type MaterialNeedRecord,
  type Numbered,
  type RestoredBuildingRecord,
  row,
  type SpecialBuildingRecord,
  type UpgradeName,
} from './types';

/** Where the record keeps what grows level by level. The Home counts its upgrades there, the ranch's buildings their levels. */
const grown = {
  home: { id: 1, key: 'home_building', mark: 'home_building_id_in_construction', uncounted: 1 },
  stable: { id: 2, key: 'stable', mark: 'stable_in_construction', uncounted: 0 },
  hippodrome: { id: 4, key: 'hippodrome', mark: 'hippodrome_in_construction', uncounted: 0 },
} as const;

/** The numbers of what is restored once. */
export const landmarkNumbers = { lakeDock: 1, airport: 2 } as const;

export type LandmarkName = keyof typeof landmarkNumbers;

export const isLandmark = (name: UpgradeName): name is LandmarkName => name in landmarkNumbers;

export const isOnRanch = (name: UpgradeName): boolean => name === 'stable' || name === 'hippodrome';

/** A special building in the record: how far it has grown, and how its next upgrade begins and ends. `upgradePlan` tells what that takes. */
export abstract class UpgradeSite<
  Building extends SpecialBuildingRecord | RestoredBuildingRecord = SpecialBuildingRecord | RestoredBuildingRecord,
> {
  readonly deed = 'building upgrade';

  constructor(
    /** Its notification carries it. */
    readonly id: number,
    protected readonly global: GlobalRecord,
    protected readonly building: Building,
  ) {}

  /** As players count; a landmark in ruins has none. */
  abstract readonly level: number;
  /** It can't grow any further. */
  abstract readonly isDone: boolean;
  abstract readonly isRunning: boolean;
  /** Of the upgrade that runs. */
  abstract timeLeft: number;
  /** What its last upgrade has brought. */
  abstract readonly butterflies: number;
  /** What the next one brings and takes. */
  abstract readonly next: { butterflies: number; seconds: number };
  abstract readonly needs: Numbered<MaterialNeedRecord>;
  abstract hasReached(level: number): boolean;
  /** The next upgrade begins. */
  abstract start(): void;
  protected abstract end(): void;

  get name(): Building['name'] {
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

/** Home, stable and hippodrome. The place of the next upgrade in their lists is the level that they have. */
class Growth extends UpgradeSite<SpecialBuildingRecord> {
  constructor(
    global: GlobalRecord,
    private readonly kind: keyof typeof grown,
  ) {
    super(grown[kind].id, global, global[grown[kind].key]);
  }

  get level(): number {
    return this.building.level + grown[this.kind].uncounted;
  }

  get isDone(): boolean {
    return this.building.built.every(Boolean);
  }

  get isRunning(): boolean {
    return this.global[grown[this.kind].mark] !== -1;
  }

  get timeLeft(): number {
    return this.building.timeLeft[this.level] ?? 0;
  }

  set timeLeft(seconds: number) {
    this.building.timeLeft[this.level] = seconds;
  }

  get butterflies(): number {
    return this.building.amount[this.level - 1] ?? 0;
  }

  get next() {
    const { amount, buildingTime } = this.building;
    return { butterflies: amount[this.level] ?? 0, seconds: buildingTime[this.level] ?? 0 };
  }

  get needs() {
    return this.global[`${grown[this.kind].key}_needs`];
  }

  hasReached(level: number): boolean {
    return this.building.built[level - 1];
  }

  start(): void {
    this.global[grown[this.kind].mark] = 1;
    this.building.startConstruction = now();
    this.timeLeft = this.next.seconds;
  }

  protected end(): void {
    this.building.built[this.level] = true;
    this.building.level += 1;
    this.building.startConstruction = null;
    this.global[grown[this.kind].mark] = -1;
  }

  /** What waits on the ranch has always been noted apart. */
  override get isWaiting(): boolean {
    return this.kind === 'home' ? super.isWaiting : this.global.butterflies_in_ranch[this.kind];
  }

  protected override setWaiting(isWaiting: boolean): void {
    if (this.kind === 'home') super.setWaiting(isWaiting);
    else this.global.butterflies_in_ranch[this.kind] = isWaiting;
  }
}

/** Lake Dock and Airport. */
class Restoration extends UpgradeSite<RestoredBuildingRecord> {
  constructor(
    global: GlobalRecord,
    private readonly number: 1 | 2,
  ) {
    super(10 + number, global, row(global.special_buildings, number));
  }

  get level(): number {
    return this.isDone ? 1 : 0;
  }

  get isDone(): boolean {
    return this.building.built;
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

  get next() {
    return { butterflies: this.building.amount, seconds: this.building.buildingTime };
  }

  get needs() {
    return this.global[`special_building_${this.number}`];
  }

  hasReached(): boolean {
    return this.isDone;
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
  isLandmark(name) ? new Restoration(global, landmarkNumbers[name]) : new Growth(global, name);

const names: readonly UpgradeName[] = ['home', 'lakeDock', 'airport', 'stable', 'hippodrome'];

/** The upgrades that run now. */
export const upgradeWorks = (global: GlobalRecord): UpgradeSite[] =>
  names.map((name) => siteOf(global, name)).filter(({ isRunning }) => isRunning);

/** Notes in the fixed chain of the special buildings which of its steps the player has built. */
export function setSpecialBuildingDone(global: GlobalRecord): void {
  for (const step of global.special_buildings_upgrades) if (siteOf(global, step.name).hasReached(step.level)) step.done = true;
}
