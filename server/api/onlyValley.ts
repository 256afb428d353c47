import type { DeviceRecord } from './Accounts';
import { fieldsOf } from './readJson';

/** What a friend sees of a valley; the rest of a save is nobody else's business. */
const valleyFields = [
  'buildings',
  'tiles_roads',
  'extra_buildings',
  'map_locks',
  'home_building',
  'special_buildings',
  'your_avatar',
  'stars',
  'stable',
  'hippodrome',
  'horses',
  'constructed_premium_buildings',
  'versionCode',
];

export function onlyValley({ user_id, game_state }: DeviceRecord): Pick<DeviceRecord, 'user_id' | 'game_state'> {
  const state = fieldsOf(game_state);
  const valley = valleyFields.filter((field) => state.has(field)).map((field) => `"${field}":${state.get(field)}`);
  return { user_id, game_state: `{${valley}}` };
}
