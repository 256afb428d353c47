import { Signal } from '../../engine/Signal';
import type { FullScreen } from '../AppShell';
import { fingerLifted } from './fingerLifted';

/** The whole screen for the page. The player can leave it by a key at any time, so only the page knows whether it has it. */
export class PageFullScreen implements FullScreen {
  readonly changed = new Signal();

  constructor() {
    document.addEventListener('fullscreenchange', () => this.changed.dispatch());
  }

  get isOn(): boolean {
    return document.fullscreenElement !== null;
  }

  async enter(): Promise<void> {
    await fingerLifted();
    await document.documentElement.requestFullscreen().catch(() => {}); // refused, the page stays as it is
  }

  leave(): Promise<void> {
    return document.exitFullscreen();
  }
}
