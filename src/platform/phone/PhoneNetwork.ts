/*
 * Holds the phone's connection state, read once before the object exists and then kept by the
 * plugin's events, and signals only a change from offline to online.
 */
import { Network as Connection } from '@capacitor/network';
import { Signal } from '../../engine/Signal';
import type { Network } from '../AppShell';

export class PhoneNetwork implements Network {
  readonly cameOnline = new Signal();

  private constructor(public online: boolean) {
    void Connection.addListener('networkStatusChange', ({ connected }) => {
      const isBack = connected && !this.online;
      this.online = connected;
      if (isBack) this.cameOnline.dispatch();
    });
  }

  static async open(): Promise<PhoneNetwork> {
    return new PhoneNetwork((await Connection.getStatus()).connected);
  }
}
