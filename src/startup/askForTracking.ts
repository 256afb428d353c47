import { type AppShell, TrackingStatus } from '../platform/AppShell';

/** iOS wants the player to be asked, once, before anything follows her across apps. The game goes on whatever the answer. */
export async function askForTracking({ tracking }: Pick<AppShell, 'tracking'>): Promise<void> {
  try {
    if ((await tracking?.status()) === TrackingStatus.NotDetermined) await tracking?.request();
  } catch (error) {
    console.warn('The question about tracking was not answered', error);
  }
}
