import type { Game } from '../Game';
import { settings } from '../settings';
import { GameServer } from '../sync/GameServer';
import { ErrorReports } from './ErrorReports';

/** Reports script errors from here on, and what the game itself finds worth telling. */
export function reportErrors(game: Game): void {
  const { device } = game.shell;
  const server = new GameServer(game, settings.api_url);
  game.is_developer = device.kind === 'desktop' && settings.developer_devices.includes(device.id);
  const reports = new ErrorReports({
    tab: tabStorage,
    screen: () => game.screens?.key ?? '',
    isDeveloper: () => game.is_developer,
    send(text) {
      const { device_id: device_uid, facebook_user_id: facebook_id } = game.config;
      const body = { device_uid, facebook_id, description: `Version: ${device.appVersion.name}, ${text}` };
      // A report that doesn't get through is lost.
      server.askAsDevice('POST', '/error/create/', { body }).catch(() => {});
    },
  });
  game.logError = (text) => reports.logError(text);
  window.addEventListener('error', (event) => reports.report(event));
  window.addEventListener('unhandledrejection', ({ reason }) => {
    reports.report({ message: reason instanceof Error ? reason.message : String(reason), error: reason });
  });
}

/** Some browsers forbid it in private windows; the count then starts anew with each page. */
const tabStorage = {
  getItem(key: string): string | null {
    try {
      return window.sessionStorage.getItem(key);
    } catch {
      return null;
    }
  },
  setItem(key: string, value: string): void {
    try {
      window.sessionStorage.setItem(key, value);
    } catch {
      // As above.
    }
  },
};
