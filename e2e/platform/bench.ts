/*
 * Opens the app's shell without the game and hands it to the tests on `window`.
 */
import '@fontsource/acme';
import '@fontsource/kalam';
import type { AppShell } from '../../src/platform/AppShell';
import { openShell } from '../../src/platform/openShell';

declare global {
  interface Window {
    shell: AppShell;
  }
}

window.shell = await openShell({ appVersion: { name: '1.0.0', code: 14001 } });
