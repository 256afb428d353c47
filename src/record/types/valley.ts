import type { UnixSeconds } from './basics';

/**
 * One cell of the valley's bushland: open, reachable, not yet reachable,
 * and the last two again with a surprise box.
 */
export type BushlandCell = '-' | '1' | '2' | '11' | '12';

/** Where a hook pop-up leads. */
export type HookRoute =
  | 'buyEnergy'
  | 'buyCoins'
  | 'homeBuilding'
  | 'stableBuilding'
  | 'hippodromeBuilding'
  | 'horseSelection'
  | 'runch_state'
  | 'runch_reward'
  | 'horse_event'
  | 'lakeBuilding'
  | 'airportBuilding';

/** A nudge for the idle player, and how often it was waved away. */
export interface HookRecord {
  id: number;
  canceled: number;
  popUp: HookRoute | '';
  shownOnLevel?: number | null;
}

/** The valley's ground, its camera and the texts of its bushland. */
export interface ValleyFields {
  /** Rows from the top, cells from the left. */
  map_locks: BushlandCell[][];
  map_locks_square: number;
  /** Maps that clearing a cell costs. */
  map_locks_cost: number;
  /** Rubies that a cleared cell gives. */
  map_locks_gift: number;
  map_locks_text: string;
  map_locks_question: string;
  map_locks_cant_unlock: string;
  map_width: number;
  map_height: number;
  map_zoom_coef: number;
  map_scale: number;
  currentcamerapositionX: number;
  currentcamerapositionY: number;
  map_current_x: number;
  map_current_y: number;
  time_leaving_map_state: UnixSeconds;
}

export interface LaterValleyFields {
  mapExpanded: boolean;
  allBushlandsClearedPopup: boolean;
  map_with_extension_width: number;
  clearedBushland?: boolean;

  hookArray: HookRecord[];
  hookedInterval: { interval: number; start: UnixSeconds; inDec: number };
  canHook?: boolean;
  canStartCount: boolean;
  freeArrow: boolean;
  fromHook: HookRoute | '';
  lastArrowShown: UnixSeconds[];
  lastClick: UnixSeconds;
  playingTime: number;
  firstInterval: number;

  gardener: { next_appearing_stars: number; texts: string[] };
  firstGardenerPopUp: boolean;
  remindPopUps: { name: string; id: number }[];
  lastRemindPopUpShown: number | null;
  orvias_time?: number;
}
