import { Signal } from '../engine/Signal';
import { now } from './now';
import type { PlayerRecord, UnixSeconds } from './types';

/** Who was never seen leaving was away for so long. So a new player begins with all her energy. */
const unknownAbsence = 6000;

/**
 * All that counts seconds in the record is true as of one moment. This clock moves that moment on to now and tells how far,
 * so that waits and regrowth go on alike on every screen, while the app is in the background and while it is closed.
 */
export class RecordClock {
  /** So many seconds went by: one each second while the game runs, a whole absence at once. Never fewer than none. */
  readonly passed = new Signal<[seconds: number]>();
  /** How long the game was left before this start or return. */
  away = 0;
  /** As of when the record is true. It stands while the player is away, also on a page that goes on in the background. */
  moment?: UnixSeconds;

  /** False until the player's save has been found and can be played: until then nothing may be written over it. */
  get isRunning(): boolean {
    return this.moment !== undefined;
  }

  /** From now on the record is the one to play. */
  takeUp({ save_time }: Pick<PlayerRecord, 'save_time'>): void {
    this.moment = save_time ?? now() - unknownAbsence;
    this.comeBack();
  }

  /** The player is back after an absence. */
  comeBack(): void {
    this.away = this.moment === undefined ? 0 : Math.max(0, now() - this.moment);
    this.settle();
  }

  /** Brings the record up to now. Ask for it before anything starts that counts from now. */
  settle(): void {
    if (this.moment === undefined) return;
    const moment = now();
    const seconds = moment - this.moment;
    this.moment = moment;
    // A clock that was set back neither gives nor takes.
    if (seconds > 0) this.passed.dispatch(seconds);
  }
}
