import { includes, type SaveHistory, type UnixSeconds } from '../record';
import type { Progress } from './ServerDeviceRecord';

/** What is asked of a save: how far the player has come in it, when it was made, and on top of which others. */
interface Standing extends Progress {
  stars?: number;
  save_time?: UnixSeconds | null;
  /** Saves from before there were histories have none. */
  save_history?: SaveHistory;
}

interface ServerStanding extends Standing {
  /** She has chosen it on another device. */
  is_priority?: boolean;
}

/** The save that goes on, unless she is to say it herself, and the one with which something gets lost that she has done. */
export interface Choice {
  kept: 'local' | 'server' | 'askHer';
  lost?: 'local' | 'server';
}

/** Which of two saves of one player goes on: the one that has all she has done. Where each has something of its own, it is the one that is further. */
export function chooseSave(local: Standing, server: ServerStanding): Choice {
  if (includes(local.save_history, server.save_history)) return { kept: 'local' };
  if (includes(server.save_history, local.save_history)) return { kept: 'server' };
  // When she chose the server's, she didn't know of what she had done here.
  if (server.is_priority) return { kept: 'askHer' };
  const choice: Choice = isFurther(server, local) ? { kept: 'server', lost: 'local' } : { kept: 'local', lost: 'server' };
  // Without a history nobody knows whether anything gets lost.
  return local.save_history && server.save_history ? choice : { kept: choice.kept };
}

/** In the story, or by its stars. */
function isFurther(server: Standing, local: Standing): boolean {
  const lead =
    server.chapter - local.chapter ||
    server.level - local.level ||
    server.percent - local.percent ||
    (server.stars ?? 0) - (local.stars ?? 0);
  if (lead !== 0) return lead > 0;
  // Of two that are level the server's came first. Without a history there is only the time to go by.
  return server.save_history !== undefined || (server.save_time ?? 0) > (local.save_time ?? 0);
}
