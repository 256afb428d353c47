import { includes, type PlayerRecord, type SaveHistory, type UnixSeconds } from '../record';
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

/** Where a save stands: how far the player was, with how many stars, when, and which runs have led there. */
interface Standing {
  progress: Progress;
  stars?: number;
  time?: UnixSeconds | null;
  history?: SaveHistory;
}

/**
 * Which save becomes the player's record: the one that was made on top of the other. When both were played on from an older one,
 * it is the one that is further in the story, then the one with more stars and, where they are equal, the server's, which came first.
 */
export function chooseSave(local: Standing, server: Standing & { isPriority: boolean }): 'local' | 'server' {
  if (server.isPriority) return 'server';
  if (includes(local.history, server.history)) return 'local';
  if (includes(server.history, local.history)) return 'server';
  const lead = compare(server.progress, local.progress) || (server.stars ?? 0) - (local.stars ?? 0);
  if (lead !== 0) return lead > 0 ? 'server' : 'local';
  // Before saves had a history there was only the time to go by.
  const isLater = server.history !== undefined || (server.time ?? 0) > (local.time ?? 0);
  return isLater && local.time ? 'server' : 'local';
}

/** Above 0 when the first is further. */
function compare(one: Progress, other: Progress): number {
  return one.chapter - other.chapter || one.level - other.level || one.percent - other.percent;
}

/** What follows when the save is chosen: play, the offer to sign in, or a look for other accounts of this player, who may have to be linked first. */
export type NextStep = 'play' | 'offerSignIn' | 'compareAccounts' | 'linkAccount';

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
