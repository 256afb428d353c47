import type { DeviceKind, PlayerRecord, UnixSeconds } from '../record';
import type { ServerState } from './state/ServerState';

export interface Progress {
  chapter: number;
  level: number;
  percent: number;
}

/** One device with its save, as the server sends it. */
export interface ServerDeviceRecord extends Progress {
  user_id: number | string;
  facebook_id: string | null;
  device_uid: string;
  /** A `ServerState` as JSON text. */
  game_state: string;
  /** 1 when the player's devices share one save. */
  sync: number;
  last_save?: string;
}

/** Where a save stands: how far the player was, and when. */
interface Standing {
  progress: Progress;
  time?: UnixSeconds | null;
}

/**
 * Which save becomes the player's record. A phone gives up its own only for one that is both newer and further.
 * A desktop browser, which may be one of many, keeps its own only when the server's is neither.
 */
export function chooseSave(device: DeviceKind | '', local: Standing, server: Standing & { isPriority: boolean }): 'local' | 'server' {
  const isNewer = !local.time || !server.time || local.time < server.time;
  const isFurther = isAhead(server.progress, local.progress);
  const isTaken = device === 'desktop' ? isNewer || isFurther : isNewer && isFurther;
  return server.isPriority || isTaken ? 'server' : 'local';
}

function isAhead(one: Progress, other: Progress): boolean {
  if (one.chapter !== other.chapter) return one.chapter > other.chapter;
  if (one.level !== other.level) return one.level > other.level;
  return one.percent > other.percent;
}

/** What follows when the save is chosen: play, the offer to sign in, or a look for other accounts of this player. */
export type NextStep = 'play' | 'offerSignIn' | 'compareAccounts';

export function nextStep(device: ServerDeviceRecord, record: PlayerRecord): NextStep {
  if (!device.facebook_id) return record.device === 'desktop' ? 'play' : 'offerSignIn';
  return device.sync === 1 || !record.facebook_user_id || record.synchronization ? 'play' : 'compareAccounts';
}

/** An answer of the server may carry its quotes in the form that HTML has for them. */
export function unescapeQuotes(text: string): string {
  return text.replaceAll('&quot;', '"');
}

/** A version of long ago uploaded the whole record. */
export function isWholeRecord(state: ServerState): state is ServerState & PlayerRecord {
  return 'global' in state && 'debug' in (state.global as object);
}
