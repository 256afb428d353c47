/*
 * Puts together what a desktop browser offers the game. The static open waits for the files, then
 * the private constructor describes the device from the settings and the browser. Sharing, full
 * screen and the social network are undefined where the browser or the settings don't provide
 * them, so callers have to check before use.
 */
import type { AppShell, Device } from '../AppShell';
import type { ShellSettings } from '../ShellSettings';
import { BrowserFiles } from './BrowserFiles';
import { BrowserNetwork } from './BrowserNetwork';
import { BrowserSharing } from './BrowserSharing';
import { copyText } from './copyText';
import { describeBrowser } from './describeBrowser';
import { fingerLifted } from './fingerLifted';
import { HostingPageNetwork } from './HostingPageNetwork';
import { PageFullScreen } from './PageFullScreen';
import { PageLife } from './PageLife';
import { pageDeviceId } from './pageDeviceId';
import { pageStorage } from './pageStorage';

/** The desktop build: a page in a browser, with what browsers can do for real. */
export class BrowserShell implements AppShell {
  readonly device: Device;
  readonly app = new PageLife();
  readonly network = new BrowserNetwork();
  readonly sharing = 'share' in navigator ? new BrowserSharing() : undefined;
  readonly social;
  readonly fullScreen = document.fullscreenEnabled ? new PageFullScreen() : undefined;
  readonly copyToClipboard = copyText;

  private constructor(
    { appVersion, deviceId, hostingPage }: ShellSettings,
    readonly files: BrowserFiles,
  ) {
    // An id from the settings wins; only when it is empty does pageDeviceId run, which also stores
    // the id it picks.
    this.device = {
      kind: 'desktop',
      id: deviceId || pageDeviceId(pageStorage),
      description: describeBrowser(navigator.userAgent),
      appVersion,
      hasTouch: matchMedia('(pointer: coarse)').matches,
    };
    this.social = hostingPage && new HostingPageNetwork(hostingPage);
  }

  static async open(settings: ShellSettings): Promise<BrowserShell> {
    // The arrow function matters: browsers refuse a bare fetch that is called as a method of
    // another object.
    return new BrowserShell(settings, await BrowserFiles.open((url, init) => fetch(url, init)));
  }

  async openPage(url: string): Promise<void> {
    await fingerLifted();
    window.open(url, '_blank', 'noopener');
  }
}
