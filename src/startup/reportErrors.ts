import type { Game } from '../Game';
import { tabStorage } from '../platform/browser/pageStorage';
import { settings } from '../settings';
import { GameServer } from '../sync/GameServer';
import { ErrorReports } from './ErrorReports';

export interface ReportFields {
  /** Script errors are not reported. */
  is_developer: boolean;
  /** Tells the makers that something went wrong. */
  logError(text: string): void;
}

/** Reports script errors from here on. What the game itself finds worth telling goes through `logError`. */
export function reportErrors(game: Game): ReportFields {
  const { device } = game.shell;
  const server = new GameServer(game, settings.api_url);
  const isDeveloper = device.kind === 'desktop' && settings.developer_devices.includes(device.id);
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
  window.addEventListener('error', (event) => reports.report(event));
  window.addEventListener('unhandledrejection', ({ reason }) => {
    reports.report({ message: reason instanceof Error ? reason.message : String(reason), error: reason });
  });
  return { is_developer: isDeveloper, logError: (text) => reports.logError(text) };
}
