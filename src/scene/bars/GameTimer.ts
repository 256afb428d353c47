import type { Signal } from '../../engine/Signal';
import type { GlobalRecord } from '../../record';
import { clockText } from '../../ui/timeTexts';

/** What the clock of a scene needs of the game. */
interface TimedGame {
  config: { global: Pick<GlobalRecord, 'level_time'> };
  updateTimerDisplay: Signal<[time: string]>;
}

/** Measures how long the player has been searching, and tells it every full second. */
export class GameTimer {
  private time = 0;
  private isRunning = false;

  constructor(private readonly game: TimedGame) {}

  start(): void {
    this.time = 0;
    this.game.config.global.level_time = 0;
    this.resume();
  }

  pause(): void {
    this.isRunning = false;
  }

  resume(): void {
    this.isRunning = true;
  }

  /** The seconds so far; one that has begun counts. */
  getSeconds(): number {
    return Math.ceil(this.time / 1000);
  }

  update(milliseconds: number): void {
    if (!this.isRunning) return;
    const before = Math.floor(this.time / 1000);
    this.time += milliseconds;
    const seconds = Math.floor(this.time / 1000);
    if (seconds === before) return;
    this.game.config.global.level_time = seconds;
    this.game.updateTimerDisplay.dispatch(clockText(seconds));
  }
}
