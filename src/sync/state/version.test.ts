import { expect, it } from 'vitest';
import { lateRecord } from '../../record/samples/lateRecord';
import { startGame } from '../../record/samples/startGame';
import { readState } from './readState';
import type { ServerState } from './ServerState';
import { writeState } from './writeState';

/** As another version would have written it: each text and each number says something else. */
function reworded<Value>(value: Value): Value {
  if (typeof value === 'string') return `${value}?` as Value;
  if (typeof value === 'number') return (value + 1) as Value;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(reworded) as Value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, reworded(part)])) as Value;
}

/** Where two values differ: the path to it, without the places in lists. */
function differences(one: unknown, other: unknown, path = ''): string[] {
  if (Object.is(one, other)) return [];
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return [path];
  const part = (key: string) => (Array.isArray(one) ? path : `${path}.${key}`);
  const keys = Object.keys({ ...one, ...other });
  return keys.flatMap((key) => differences(one[key as never], other[key as never], part(key)));
}

/** The player's, though they don't travel with her: they describe this device, its screen, or a play that is under way. */
const stay = [
  ...['.device', '.save_time', '.hints'],
  ...[
    ...['loop_music_volume', 'temp_loop_music_volume', 'energy_global_time', 'calculated_time_to_increase_energy', 'paidPlay'],
    ...['selected_scene_to_play', 'selected_task', 'selected_level_mod', 'level_time', 'temp_clue_item_index', 'dog_found_temp'],
    ...['last_unlocked_chapter', 'last_unlocked_level', 'selected_shop_group', 'building_id_in_construction'],
    ...['map_scale', 'map_current_x', 'map_current_y', 'currentcamerapositionX', 'currentcamerapositionY'],
    ...['special_building_more_level_id_in_construction', 'reward_from_bonus_games', 'message_index', 'messageDateType'],
    ...['horses_animation_type.type', 'horses_animation_type.count', 'horses_animation_type.interval', 'horseWalkProgress'],
    // Which of the collections has something new. Of the other two nothing reads a word.
    ...['collection_new_item.name', 'daily_gifts', 'rewards_1.name', 'rewards_1.value'],
  ].map((field) => `.global.${field}`),
];

it("takes nothing from the save of another version but what is the player's own", () => {
  const record = lateRecord();
  const saved = reworded(record);
  // What travels to her other devices is her own.
  readState(JSON.parse(JSON.stringify(writeState(record))) as ServerState, saved);
  const { config } = startGame(saved);
  expect(differences(record, config).filter((path) => !stay.includes(path))).toEqual([]);
});
