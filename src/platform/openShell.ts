import type { AppShell } from './AppShell';
import { BrowserShell } from './browser/BrowserShell';
import type { ShellSettings } from './ShellSettings';

declare global {
  interface Window {
    /** The phone app puts it there before its page runs. */
    Capacitor?: { getPlatform(): string };
  }
}

/** Everybody who signs in on a played phone is the same made-up person, so strangers must not meet there. */
const isOwnMachine = import.meta.env.DEV || /^(localhost|127\.0\.0\.1|\[::1\])$/.test(window.location.hostname);

const phone = (kind?: string | null) => (kind === 'android' || kind === 'ios' ? kind : undefined);

/**
 * Gets the device ready for the game. `?device=android` or `?device=ios` in the page's address plays the phone builds in the browser
 * of a developer; `?app=android` does so by the app's own code, with what its plugins can do in a browser.
 */
export async function openShell(settings: ShellSettings): Promise<AppShell> {
  const asked = new URLSearchParams(isOwnMachine ? window.location.search : '');
  const app = phone(window.Capacitor?.getPlatform()) ?? phone(asked.get('app'));
  if (app) return (await import('./phone/PhoneShell')).PhoneShell.open(app, settings);
  const device = phone(asked.get('device'));
  if (device) return (await import('./standIn/StandInPhoneShell')).StandInPhoneShell.open(device, settings);
  return BrowserShell.open(settings);
}
