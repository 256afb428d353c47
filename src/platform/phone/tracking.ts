import { AdMob } from '@capacitor-community/admob';
import { type TrackingPermission, TrackingStatus } from '../AppShell';

const statuses = {
  notDetermined: TrackingStatus.NotDetermined,
  restricted: TrackingStatus.Restricted,
  denied: TrackingStatus.Denied,
  authorized: TrackingStatus.Authorized,
};

/** The advert service asks, since nothing but its adverts would follow the player. */
export const tracking: TrackingPermission = {
  async status() {
    return statuses[(await AdMob.trackingAuthorizationStatus()).status];
  },
  async request() {
    await AdMob.requestTrackingAuthorization();
    return this.status();
  },
};
