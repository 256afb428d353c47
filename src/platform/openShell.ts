import type { AppShell } from './AppShell';
import { BrowserShell } from './browser/BrowserShell';
import type { ShellSettings } from './ShellSettings';

/** Gets the device ready for the game. `?device=android` or `?device=ios` in the page's address plays the phone builds in any browser. */
export async function openShell(settings: ShellSettings): Promise<AppShell> {
  const kind = new URLSearchParams(window.location.search).get('device');
  if (kind !== 'android' && kind !== 'ios') return BrowserShell.open(settings);
  const { StandInPhoneShell } = await import('./standIn/StandInPhoneShell');
  return StandInPhoneShell.open(kind, settings);
}
