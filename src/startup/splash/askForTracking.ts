import { type AppShell, TrackingStatus } from '../../platform/AppShell';
import { answerWithin } from '../../platform/answerWithin';
import { startPatience } from '../../sync/startPatience';

/** iOS wants the player to be asked, once, before anything follows her across apps. The game goes on whatever the answer. */
export async function askForTracking({ tracking }: Pick<AppShell, 'tracking'>): Promise<void> {
  if (!tracking) return;
  const status = await answerWithin(startPatience.tracking, tracking.status());
  if (status === TrackingStatus.NotDetermined) await tracking.request().catch(() => {});
}
