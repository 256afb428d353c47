import type { Room } from '../Room';
import type { ServerNotificationManager } from './ServerNotificationManager';
import type { SyncApiManager } from './SyncApiManager';
import { SyncFields } from './SyncGame';

export const room: Room = { fields: () => new SyncFields() };

declare module '../Game' {
  interface RoomFields extends SyncFields {
    syncApiManager: SyncApiManager;
    serverNotificationManager: ServerNotificationManager;
  }
}
