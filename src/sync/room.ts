/*
 * Supplies the fields that the server's client adds to the game: fresh `SyncFields` joined with
 * the result of `serverParts`. The module declaration below gives `RoomFields` the same types.
 */
import { restart } from '../platform/restart';
import type { Room } from '../Room';
import { completeRecord, type PlayerRecord, trialStart } from '../record';
import { bootTablesOf } from '../record/reconcile/bootTablesOf';
import { settings } from '../settings';
import { SyncFields } from './SyncGame';
import { type ServerParts, serverParts } from './serverParts';

export const room: Room = {
  fields(game) {
    const { cache, shell } = game;
    const surroundings = { versionCode: shell.device.appVersion.code, random: Math.random };
    const start = {
      // The tables are taken from the cache at each call, not when the fields are made.
      createConfigs: () => completeRecord(game, bootTablesOf(cache), surroundings),
      opens: (record: PlayerRecord) => trialStart(bootTablesOf(cache))(record),
      restart,
    };
    return Object.assign(new SyncFields(), serverParts(game, { ...settings, ...start }));
  },
};

declare module '../Game' {
  interface RoomFields extends SyncFields, ServerParts {}
}
