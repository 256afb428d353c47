/*
 * Turns a player record into the flat state that the server keeps. Two copies by field list come
 * first, from the record and then from its global part; what needs reshaping is worked out
 * afterwards and laid over them. Long tables are cut to a few fields but keep their length,
 * because an entry is known by its place in the list. The result shares some objects with the
 * record, and the welcome-back letters lose their texts in the record itself.
 */
import {
  type CustomMessageRecord,
  type GlobalRecord,
  type Numbered,
  now,
  type PetItemRecord,
  type PlayerRecord,
  row,
  rows,
  type SpecialBuildingRecord,
  type WalkthroughKey,
} from '../../record';
import { writeChapters } from '../../record/chapterProgress';
import { fountainSeconds } from '../../record/fountainSeconds';
import { welcomeBackLetter } from '../../record/mail';
import { copyFields, globalFields, recordFields } from './fields';
import type { BuildingState, ServerState } from './ServerState';

/** Reduces a record to what the server keeps. The caller adds what only the device knows. */
export function writeState(record: PlayerRecord): ServerState {
  const { global } = record;
  const state: ServerState = {};
  copyFields(recordFields, 'send', record, state);
  copyFields(globalFields, 'send', global, state);
  // Walkthroughs are found by their key, so a new one travels without being listed anywhere. Of
  // each just `pass` is sent, undefined when the entry is empty.
  for (const key of Object.keys(global)) {
    if (key.includes('walkthrough_')) state[key as WalkthroughKey] = global[key as WalkthroughKey]?.pass;
  }
  if (record.customMessages) {
    // This works on the record's own list, which the state then shares: after the call the letters
    // are shorter in the game as well.
    dropWelcomeBackTexts(record.customMessages);
    state.customMessages = record.customMessages;
  }
  if (record.share_data) state.share_data = record.share_data.config;
  // The flag is either true or left out, never false.
  if (row(global.map_shop_group2, 1).buildingTime === fountainSeconds) state.fountain_45min = true;
  // Object.assign comes last, so a value worked out here replaces one of the same name that
  // copyFields has put in.
  return Object.assign(state, {
    ...buildings(global),
    ...collections(global),
    special_building_id_in_construction: global.special_building_id_in_construction,
    dog_found_temp: global.dog_found_temp,
    activeMessages: global.activeMessages,
    chapters: writeChapters(global.chapters),
    save_time: now(),
    save_history: record.save_history,
    is_priority: false,
  } satisfies ServerState);
}

function buildings(global: GlobalRecord): ServerState {
  const { home_building, stable, hippodrome, special_buildings, special_building_more_levels } = global;
  const extra = Object.entries(global.extra_buildings ?? {});
  // A building that the record doesn't have leaves its key out altogether, while missing extra
  // buildings become an empty object.
  return {
    tiles_roads: global.tiles,
    extra_buildings: Object.fromEntries(extra.map(([key, { level, x, y }]) => [key, { level, x, y }])),
    special_buildings: reduce(special_buildings, 'name', ['name', 'built', 'timeLeft', 'giftReceive']),
    special_building_more_levels: reduce(special_building_more_levels, 'name', ['name', 'giftReceive', 'gift_value']),
    ...(home_building && { home_building: buildingState(home_building) }),
    ...(stable && { stable: buildingState(stable), stable_startConstruction: stable.startConstruction }),
    ...(hippodrome && { hippodrome: buildingState(hippodrome), hippodrome_startConstruction: hippodrome.startConstruction }),
  };
}

function collections(global: GlobalRecord): ServerState {
  const itemFields = ['recieved', 'placed', 'copies', 'row', 'column'] as const;
  const funHouseFields = ['name', 'locked', 'played', 'startTimer', 'firstTimeOpen', 'level_completed'] as const;
  return {
    shop_seen_group1: seenRows(global.map_shop),
    shop_seen_group2: seenRows(global.map_shop_group2),
    shop_seen_group3: seenRows(global.map_shop_group3),
    pet_shop_group1: petItems(global.pet_upgrade_group1),
    pet_shop_group2: petItems(global.pet_upgrade_group2),
    pet_shop_group3: petItems(global.pet_upgrade_group3),
    stamp_group: reduce(global.stamp_group, 'recieved', itemFields),
    coin_group: reduce(global.coin_group, 'recieved', itemFields),
    postcard_group: reduce(global.postcard_group, 'recieved', itemFields),
    stamp_rewards: global.stamp_rewards.map((reward) => ('recieved' in reward ? reward.recieved : {})),
    ...(global.horse_shop && { horse_shop: reduce(global.horse_shop, 'locked', ['locked', 'owned']) }),
    ...(global.fun_house_games && {
      fun_house_games: reduce(global.fun_house_games, 'locked', funHouseFields),
    }),
  };
}

/** Keeps a few fields of each entry; an entry without the field that makes it one leaves an empty object in its place. */
function reduce<Entry extends object, Field extends keyof Entry>(
  table: readonly [unknown, ...Entry[]] | undefined,
  mark: Field,
  fields: readonly Field[],
): (Pick<Entry, Field> | Record<string, never>)[] {
  // With the mark 'locked' and the fields 'locked' and 'owned', [{}, { locked: false, owned: true,
  // price: 5 }] becomes [{}, { locked: false, owned: true }]. The test is for null or undefined,
  // so a mark of false or 0 still counts. Place 0 is treated like the others and mustn't be null.
  return ((table ?? []) as readonly unknown[] as readonly Entry[]).map((entry) =>
    entry[mark] == null ? {} : (Object.fromEntries(fields.map((field) => [field, entry[field]])) as Pick<Entry, Field>),
  );
}

function buildingState(building: SpecialBuildingRecord): BuildingState {
  const { name, level, built, timeLeft, giftReceive, gift_value, startConstruction } = building;
  return { name, level, built, timeLeft, giftReceive, gift_value, startConstruction };
}

function seenRows(shop: readonly object[]): (boolean | undefined)[] {
  // Place 0 is true whatever the shop holds there, and the items keep their numbers from 1: an
  // item that was never seen gives undefined.
  return [true, ...shop.slice(1).map((item) => (item as { seen?: boolean }).seen)];
}

function petItems(group: Numbered<PetItemRecord>) {
  // The empty object fills place 0, so that the first pet item stands at 1.
  return [{}, ...rows(group).map(({ seen, bought, equipped, locked }) => ({ seen, bought, equipped, locked }))];
}

function dropWelcomeBackTexts(letters: CustomMessageRecord[]): void {
  for (const letter of letters) {
    // Letters of other kinds keep their texts.
    if (letter.social_index !== welcomeBackLetter) continue;
    delete letter.title;
    delete letter.message;
    delete letter.rewards;
  }
}
