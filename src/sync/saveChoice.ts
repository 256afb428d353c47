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

/** The save that she goes on with, unless she is to say it herself, and the one with which something gets lost that she has done. */
export interface Choice {
  kept: 'local' | 'server' | 'askHer';
  lost?: 'local' | 'server';
}

/** Which of two saves of one player becomes her record. */
export function chooseSave(local: Standing, server: Standing & { isPriority: boolean }): Choice {
  // What she has done in the one is also in the other: nothing gets lost.
  if (includes(local.history, server.history)) return { kept: 'local' };
  if (includes(server.history, local.history)) return { kept: 'server' };
  // She has done something in both since they parted. When she chose the server's elsewhere, she didn't see this one.
  if (server.isPriority) return { kept: 'askHer' };
  const [kept, lost] = isFurther(server, local) ? (['server', 'local'] as const) : (['local', 'server'] as const);
  // Without a history nobody knows whether they have parted at all.
  return local.history && server.history ? { kept, lost } : { kept };
}

/** In the story, or by its stars. Where they are level, the server's came first; before saves had a history there was only the time to go by. */
function isFurther(server: Standing, local: Standing): boolean {
  const [one, other] = [server.progress, local.progress];
  const lead =
    one.chapter - other.chapter || one.level - other.level || one.percent - other.percent || (server.stars ?? 0) - (local.stars ?? 0);
  return lead > 0 || (lead === 0 && (server.history !== undefined || (server.time ?? 0) > (local.time ?? 0)));
}

/**
 * What follows when the save is chosen: play, the offer to sign in, or a look for other accounts of this player, who may have to be linked first.
 * Or she is to choose it herself.
 */
export type NextStep = 'askHer' | 'play' | 'offerSignIn' | 'compareAccounts' | 'linkAccount';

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
