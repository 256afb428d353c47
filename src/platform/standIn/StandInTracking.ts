/*
 * Plays the question for leave to track. request looks at the stored answer through status and
 * puts up the card only while there is none. A refusal is kept just like a consent, so it is not
 * asked about again either.
 */
import { type TrackingPermission, TrackingStatus } from '../AppShell';
import type { KeyValues } from '../browser/pageStorage';
import type { PhoneScreen } from './PhoneScreen';

const entry = 'tracking';

/** Asks once, as iOS does, and keeps the answer. */
export class StandInTracking implements TrackingPermission {
  constructor(
    private readonly screen: PhoneScreen,
    private readonly storage: KeyValues,
  ) {}

  async status(): Promise<TrackingStatus> {
    // The storage holds text, so the status is written as a string and turned back into the enum's
    // number here.
    return Number(this.storage.getItem(entry) ?? TrackingStatus.NotDetermined);
  }

  async request(): Promise<TrackingStatus> {
    const known = await this.status();
    if (known !== TrackingStatus.NotDetermined) return known;
    const question = 'Allow the game to track your activity across other companies’ apps and websites?';
    const answer = await this.screen.ask('Tracking', question, ['Ask App Not to Track', 'Allow']);
    // Whatever is not 'Allow' counts as a refusal.
    const status = answer === 'Allow' ? TrackingStatus.Authorized : TrackingStatus.Denied;
    this.storage.setItem(entry, String(status));
    return status;
  }
}
