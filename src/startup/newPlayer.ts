import type { Device } from '../platform/AppShell';
import { defaultRecord, type PlayerRecord } from '../record';
import { noteStanding } from '../record/noteStanding';
import { inventName } from '../social/profile/playerName';

/** The record with which every start begins: that of a new player on this device. A save takes its place, if there is one. */
export function newPlayer({ kind, id }: Pick<Device, 'kind' | 'id'>, random = Math.random): PlayerRecord {
  const record = defaultRecord();
  const { global } = record;
  Object.assign(record, { device: kind, device_id: id, platform: '', user_id: 0, facebook_user_id: '', token: '' });
  noteStanding(record);
  global.sync = true;
  global.facebook_reward = false;
  global.your_name = inventName(random);
  return record;
}
