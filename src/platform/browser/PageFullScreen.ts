import type { FullScreen } from '../AppShell';

/** The whole screen for the page. The player can leave it by a key at any time, so only the page knows whether it has it. */
export class PageFullScreen implements FullScreen {
  get isOn(): boolean {
    return document.fullscreenElement !== null;
  }

  enter(): Promise<void> {
    return document.documentElement.requestFullscreen();
  }

  leave(): Promise<void> {
    return document.exitFullscreen();
  }
}
