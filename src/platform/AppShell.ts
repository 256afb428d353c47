import type { Signal } from '../engine/Signal';
import type { AppleSignInService } from './AppleSignInService';

/**
 * The device that the game runs on. A service that this device lacks is absent: `shell.analytics?.log(...)`.
 * Ready from the start: id, version and installed files need no waiting.
 */
export interface AppShell {
  readonly device: Device;
  readonly app: AppLife;
  readonly network: Network;
  readonly files: DeviceFiles;
  readonly notifications?: LocalNotifications;
  readonly adverts?: RewardedAdverts;
  readonly sharing?: Sharing;
  readonly social?: SocialNetwork;
  readonly appleSignIn?: AppleSignInService;
  readonly tracking?: TrackingPermission;
  readonly analytics?: Analytics;
  /** Phones have the whole screen anyway. */
  readonly fullScreen?: FullScreen;

  /** Opens a web or store page: over the game on phones, in a window of its own on desktop. Settles when the player is back, on desktop at once. */
  openPage(url: string): Promise<void>;
  copyToClipboard(text: string): Promise<void>;
}

export type DeviceKind = 'android' | 'ios' | 'desktop';

export interface Device {
  readonly kind: DeviceKind;
  /** The same at every start. */
  readonly id: string;
  /** Maker, model and system on phones, the browser on desktop. */
  readonly description: string;
  readonly appVersion: AppVersion;
  /** She plays with a finger: also in a phone's browser, whose kind is "desktop". */
  readonly hasTouch: boolean;
}

export interface AppVersion {
  /** Shown to players: "1.4.0". */
  readonly name: string;
  /** Grows with every release. */
  readonly code: number;
}

export interface AppLife {
  /** The app went to the background, or its page was hidden. */
  readonly paused: Signal;
  readonly resumed: Signal;
  /** The hardware back button of Android. */
  readonly backPressed: Signal;
  /** Takes away the picture that the system shows while the app starts. */
  hideSplash(): void;
  /** Keeps the screen from going dark during play. */
  keepAwake(): void;
  /** Absent where an app cannot end itself. */
  exit?(): void;
}

export interface FullScreen {
  readonly isOn: boolean;
  /** The player can leave it by a key, too. */
  readonly changed: Signal;
  enter(): Promise<void>;
  leave(): Promise<void>;
}

export interface Network {
  readonly online: boolean;
  readonly cameOnline: Signal;
}

/** Files that the game has fetched. Their paths start at the app's own data folder, without a slash: "orviaskeepsake/chapter3/...". */
export interface DeviceFiles {
  /** Fetches a zip archive and unpacks it into a folder: every file of it arrives, or none. */
  install(archiveUrl: string, folder: string): Download;
  /** Fetches one file as it is. */
  save(url: string, path: string): Download;
  exists(path: string): boolean;
  remove(path: string): Promise<void>;
  /** The address to load a file from. A path that is not on the device, such as that of a shipped file, comes back unchanged. */
  fileUrl(path: string): string;
}

export interface Download {
  /** Whole percents; 0 as soon as the server answers. */
  readonly progress: Signal<[percent: number]>;
  /** All bytes are here; an archive is now unpacked. */
  readonly received: Signal;
  /** Settles when the files are in place; fails with a `DownloadError`. */
  readonly finished: Promise<void>;
  /** Stops; what has come so far is kept, and the next download of the same address goes on from there. */
  abort(): void;
}

export interface LocalNotifications {
  hasPermission(): Promise<boolean>;
  /** Asks the player. */
  requestPermission(): Promise<boolean>;
  /** How Android announces them; given once, before the first. */
  setDefaults(defaults: NotificationDefaults): void;
  /** Replaces an earlier one of the same id. */
  schedule(notification: LocalNotification): void;
  /** Takes it back, whether it still waits or is already shown. */
  cancel(id: number): void;
  cancelAll(): void;
}

export interface LocalNotification {
  readonly id: number;
  readonly title: string;
  readonly text: string;
  /** Milliseconds since 1970. */
  readonly at: number;
  readonly smallIcon: string;
  readonly icon: string;
  /** Also while the app is open. */
  readonly foreground: boolean;
  readonly vibrate: boolean;
  /** A tap opens the app. */
  readonly launch: boolean;
}

interface NotificationDefaults {
  /** Under which the phone's settings list them. */
  readonly name: string;
  readonly led: { readonly color: string; readonly on: number; readonly off: number };
  readonly priority: number;
  readonly vibrate: boolean;
  readonly foreground: boolean;
  readonly sound: boolean;
  readonly badge: boolean;
  readonly lockscreen: boolean;
}

/** Films that the player watches for a reward: one at a time, loaded ahead. */
export interface RewardedAdverts {
  readonly loaded: Signal;
  readonly loadFailed: Signal<[reason: AdvertFailure]>;
  /** Watched long enough; the advert may still be on the screen. */
  readonly rewardEarned: Signal;
  /** Closed, with or without a reward. */
  readonly dismissed: Signal;
  isLoaded(): boolean;
  load(): void;
  /** Settles when the advert is on the screen; fails when there is none to show. */
  show(): Promise<void>;
}

/** "noAdvert": the service has none for this player now, so asking again at once is no use. */
export type AdvertFailure = 'noAdvert' | 'connection';

export interface Sharing {
  /** Opens the system's share sheet. Gives the name of the chosen app, empty where the system keeps it to itself; fails when nothing was shared. */
  share(content: SharedContent): Promise<string>;
  /** Hands a picture straight to the social network's app. */
  shareToSocialNetwork(picture: string): Promise<void>;
}

export interface SharedContent {
  readonly subject?: string;
  readonly link?: string;
  /** A data address. */
  readonly picture?: string;
}

export interface SocialNetwork {
  loginStatus(): Promise<SocialLogin>;
  /** Fails when the player refuses. */
  login(permissions: readonly SocialPermission[]): Promise<SocialLogin>;
  logout(): Promise<void>;
  /** A graph request such as "/me?fields=id,friends". */
  request<Answer>(path: string, permissions: readonly SocialPermission[]): Promise<Answer>;
}

export type SocialPermission = 'public_profile' | 'email' | 'user_friends';

export interface SocialLogin {
  readonly status: 'connected' | 'not_authorized' | 'unknown';
  readonly authResponse?: { readonly userID: string; readonly accessToken: string };
}

/** The question of iOS whether the app may follow the player across other apps. */
export interface TrackingPermission {
  status(): Promise<TrackingStatus>;
  request(): Promise<TrackingStatus>;
}

/** The numbers of the system, as the game keeps them. */
export enum TrackingStatus {
  NotDetermined = 0,
  Restricted = 1,
  Denied = 2,
  Authorized = 3,
}

export interface Analytics {
  setUserId(id: string): void;
  log(event: string, parameters: Readonly<Record<string, string | number>>): void;
}
