import type { AppVersion } from './AppShell';
import type { HostingPageSdk } from './browser/HostingPageNetwork';

export interface ShellSettings {
  readonly appVersion: AppVersion;
  /** Stands in for the id that the browser made for itself. */
  readonly deviceId?: string;
  /** Given when the game runs inside the social network's page. */
  readonly hostingPage?: HostingPageSdk;
}
