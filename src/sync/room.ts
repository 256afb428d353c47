import { restart } from '../platform/restart';
import type { Room } from '../Room';
import { completeRecord, type PlayerRecord, trialStart } from '../record';
import { bootTablesOf } from '../record/reconcile/bootTablesOf';
import { settings } from '../settings';
import { ServerNotificationManager } from './ServerNotificationManager';
import { SyncApiManager } from './SyncApiManager';
import { SyncFields } from './SyncGame';

export const room: Room = {
  fields(game) {
    const { cache, shell } = game;
    const surroundings = { versionCode: shell.device.appVersion.code, random: Math.random };
    const start = {
      createConfigs: () => completeRecord(game, bootTablesOf(cache), surroundings),
      opens: (record: PlayerRecord) => trialStart(bootTablesOf(cache))(record),
      restart,
    };
    return Object.assign(new SyncFields(), {
      syncApiManager: new SyncApiManager(game, { ...settings, ...start }),
      serverNotificationManager: new ServerNotificationManager(game, settings),
    });
  },
};

declare module '../Game' {
  interface RoomFields extends SyncFields {
    syncApiManager: SyncApiManager;
    serverNotificationManager: ServerNotificationManager;
  }
}
