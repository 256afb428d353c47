import type { AppShell } from './AppShell';
import { BrowserShell } from './browser/BrowserShell';
import type { ShellSettings } from './ShellSettings';

/** Everybody who signs in on a played phone is the same made-up person, so strangers must not meet there. */
const isOwnMachine = import.meta.env.DEV || /^(localhost|127\.0\.0\.1|\[::1\])$/.test(window.location.hostname);

/** Gets the device ready for the game. `?device=android` or `?device=ios` in the page's address plays the phone builds in the browser of a developer. */
export async function openShell(settings: ShellSettings): Promise<AppShell> {
  const kind = new URLSearchParams(window.location.search).get('device');
  if (!isOwnMachine || (kind !== 'android' && kind !== 'ios')) return BrowserShell.open(settings);
  const { StandInPhoneShell } = await import('./standIn/StandInPhoneShell');
  return StandInPhoneShell.open(kind, settings);
}
