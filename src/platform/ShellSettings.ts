import type { AppVersion, DeviceKind } from './AppShell';
import type { HostingPageSdk } from './browser/HostingPageNetwork';

export interface ShellSettings {
  readonly appVersion: AppVersion;
  /** Stands in for the id that the browser made for itself. */
  readonly deviceId?: string;
  /** Given when the game runs inside the social network's page. */
  readonly hostingPage?: HostingPageSdk;
  /** The places in the phone apps for which the advert service sells adverts. */
  readonly advertUnits?: Readonly<Partial<Record<DeviceKind, string>>>;
  readonly socialApp?: SocialApp;
}

/** The phone apps as the social network knows them. */
export interface SocialApp {
  readonly id: string;
  readonly clientToken: string;
  /** The address of the network's graph. */
  readonly graph: string;
}
