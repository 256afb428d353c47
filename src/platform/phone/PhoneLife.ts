import { App } from '@capacitor/app';
import { SplashScreen } from '@capacitor/splash-screen';
import { KeepAwake } from '@capacitor-community/keep-awake';
import type { DeviceKind } from '../AppShell';
import { PageLife } from '../browser/PageLife';

/** The life of the app: it pauses as soon as something covers it, be it a call, a question of the system or another app. */
export class PhoneLife extends PageLife {
  /** iPhones leave it to the player. */
  readonly exit?: () => void;

  constructor(kind: DeviceKind) {
    super();
    void App.addListener('pause', () => this.pause());
    void App.addListener('resume', () => this.resume());
    // An iPhone's app that a call covers is not in the background yet.
    void App.addListener('appStateChange', ({ isActive }) => (isActive ? this.resume() : this.pause()));
    void App.addListener('backButton', () => this.backPressed.dispatch());
    if (kind === 'android') this.exit = () => void App.exitApp();
  }

  override hideSplash(): void {
    void SplashScreen.hide();
  }

  override keepAwake(): void {
    KeepAwake.keepAwake().catch((error) => console.warn('The screen may go dark', error));
  }
}
