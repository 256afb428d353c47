import { Signal } from '../../engine/Signal';
import type { AppLife } from '../AppShell';

/** The life of a page: it pauses when it is hidden. */
export class PageLife implements AppLife {
  readonly paused = new Signal();
  readonly resumed = new Signal();
  readonly backPressed = new Signal();
  private isPaused = false;

  constructor() {
    document.addEventListener('visibilitychange', () => (document.hidden ? this.pause() : this.resume()));
  }

  pause(): void {
    if (this.isPaused) return;
    this.isPaused = true;
    this.paused.dispatch();
  }

  resume(): void {
    if (!this.isPaused) return;
    this.isPaused = false;
    this.resumed.dispatch();
  }

  /** A page starts without such a picture. */
  hideSplash(): void {}

  keepAwake(): void {
    void this.lockScreen();
    this.resumed.add(this.lockScreen, this); // the browser ends the lock whenever the page is hidden
  }

  private async lockScreen(): Promise<void> {
    try {
      await navigator.wakeLock?.request('screen');
    } catch {
      // On low battery the browser refuses: then the screen may go dark.
    }
  }
}
