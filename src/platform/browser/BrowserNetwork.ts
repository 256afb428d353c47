/*
 * Passes the browser's online event on as a signal, and asks the browser afresh at each read of
 * online.
 */
import { Signal } from '../../engine/Signal';
import type { Network } from '../AppShell';

export class BrowserNetwork implements Network {
  readonly cameOnline = new Signal();

  constructor() {
    window.addEventListener('online', () => this.cameOnline.dispatch());
  }

  get online(): boolean {
    return navigator.onLine;
  }
}
