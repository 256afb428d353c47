import { Signal } from './engine/Signal';

/** The signals by which rooms that hold no reference to each other talk. They last for the whole run. */
export class GameSignals {
  // Valley map, buildings and shops
  readonly hideHook = new Signal<[sender: unknown]>();
  readonly homeBuildingMoreLevelUpgradeStarted = new Signal<[sender: unknown]>();
  readonly specialBuildingUpgradeStarted = new Signal<[sender: unknown]>();

  // Ranch and dog
  readonly ranchItemUpgradeStarted = new Signal<[building: 'stable' | 'hippodrome']>();
  readonly ranchHorseBought = new Signal<[shopRow: number, price: number]>();
  readonly horseSelectOpenPopUp = new Signal<[slot: number, needs: number[]]>();
  readonly checkEquipped = new Signal<[action: string, item?: number, group?: number]>();
  readonly updateMoodBar = new Signal<[points: number]>();
  /** The step about the dog's mood has ended; the dog shop then checks the daily challenges. */
  readonly checkForChallengesPetUpgrade = new Signal();

  readonly updateTimerDisplay = new Signal<[time: string]>();
  readonly updateNotification = new Signal<[unread: number]>();
  readonly fireNormalHint = new Signal<[sender: unknown]>();
  readonly refreshSocialVisits = new Signal();
  readonly closeProductShop = new Signal();
  readonly showEnergyPopup = new Signal<[energy: string]>();
}
