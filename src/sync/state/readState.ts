/*
 * Writes a server state into an existing record, in place. Plain fields come first, because some
 * values are derived from them; then come the parts whose form differs. Tables are matched by
 * index and keep their own length, so the record must have its tables before this runs: a saved
 * row without a counterpart is dropped. Letters are merged by their numbers, and tutorial steps
 * give just their flag.
 */
import {
  type CustomMessageRecord,
  type ExtraBuildingRecord,
  type GlobalRecord,
  type MessageStateRecord,
  type PlayerRecord,
  row,
  type WalkthroughKey,
  type WalkthroughStepRecord,
} from '../../record';
import { readChapters } from '../../record/chapterProgress';
import { fountainSeconds } from '../../record/fountainSeconds';
import { welcomeBackLetter } from '../../record/mail';
import { none } from '../../record/none';
import { type SavedLetter, stateOfLetter } from '../../record/reconcile/letters';
import { copyFields, globalFields, recordFields } from './fields';
import type { BuildingState, PetItemState, ServerState } from './ServerState';

/** Forms that earlier versions of the game have saved. */
interface OlderForms {
  pet_seen_group1?: boolean[];
  pet_seen_group2?: boolean[];
  pet_seen_group3?: boolean[];
}

/** Writes a state of the server onto a record. What the state lacks stays as the record has it. */
export function readState(state: ServerState & OlderForms, record: PlayerRecord): void {
  const { global } = record;
  copyFields(recordFields, 'take', state, record);
  copyFields(globalFields, 'take', state, global);
  // Both 0 and a missing id become -1, so this field is reset even when the state says nothing
  // about it.
  global.special_building_id_in_construction = state.special_building_id_in_construction || -1;
  // Comes after the copying, so that a scene from the state wins and the default fills only a gap.
  global.temp_new_unlocked_scene ??= none;
  // Derived from the flag just copied; a dog_found_temp in the state itself is not consulted.
  global.dog_found_temp = global.dog_found;
  if (state.share_data) record.share_data.config = state.share_data;

  readBuildings(state, global);
  readShops(state, global);
  readCollections(state, global);
  readChapters(state.chapters, global.chapters);
  readTutorialSteps(state, global);
  global.activeMessages = mergeLetters(global.activeMessages, state.activeMessages ?? []);
  record.customMessages = mergeServerLetters(record.customMessages, state.customMessages ?? []);
}

function readBuildings(state: ServerState, global: GlobalRecord): void {
  // The saved list replaces the record's tiles as a whole. An empty list therefore clears them,
  // while null or a missing list keeps them.
  global.tiles = state.tiles_roads ?? global.tiles;
  readBuilding(state.home_building, global.home_building);
  readBuilding(state.stable, global.stable);
  readBuilding(state.hippodrome, global.hippodrome);
  readEntries(state.special_buildings, global.special_buildings, 'name');
  readEntries(state.special_building_more_levels, global.special_building_more_levels, 'name');
  // The loop below writes into this object, which a record may lack.
  global.extra_buildings ??= {};
  const extra = global.extra_buildings as Record<string, Partial<ExtraBuildingRecord>>;
  // Buildings that only the record knows remain, and a known one keeps its other fields: level 2,
  // x 5 and y 6 replace just those three.
  for (const [key, { level, x, y }] of Object.entries(state.extra_buildings ?? {})) extra[key] = { ...extra[key], level, x, y };
}

function readBuilding(saved: BuildingState | undefined | null, building: BuildingState): void {
  // An empty object only keeps a place; without a name there is nothing to take over.
  if (!saved?.name) return;
  const { name, level, built, timeLeft, giftReceive, gift_value, startConstruction } = saved;
  // All seven fields are assigned, so one that the save lacks becomes undefined here, unlike in
  // readEntries, which leaves it alone.
  Object.assign(building, { name, level, built, timeLeft, giftReceive, gift_value, startConstruction });
}

function readShops(state: ServerState & OlderForms, global: GlobalRecord): void {
  readSeen(state.shop_seen_group1, global.map_shop);
  readSeen(state.shop_seen_group2, global.map_shop_group2);
  readSeen(state.shop_seen_group3, global.map_shop_group3);
  // The state carries a mark instead of the time, and the seconds are filled in from the constant.
  // Without the mark the row keeps its time.
  if (state.fountain_45min != null) row(global.map_shop_group2, 1).buildingTime = fountainSeconds;
  for (const number of [1, 2, 3] as const) {
    const group = global[`pet_upgrade_group${number}`];
    // The older list goes first, so that where a save also has full rows, their "seen" has the
    // last word.
    readSeen(state[`pet_seen_group${number}`], group);
    readPetItems(state[`pet_shop_group${number}`], group);
  }
}

/** Row 0 keeps its flag; a row that the list does not reach has not been seen. */
function readSeen(seen: (boolean | undefined)[] | undefined, shop: readonly object[]): void {
  if (seen) for (const [index, item] of shop.entries()) if (index > 0) (item as { seen?: boolean }).seen = seen[index];
}

function readPetItems(saved: (PetItemState | Record<string, never>)[] = [], group: readonly object[]): void {
  for (const [index, item] of group.entries()) {
    if (index === 0 || !saved[index]) continue;
    // A row saved without a lock keeps the one that the table has set; a saved false opens the
    // item.
    const { seen, bought, equipped, locked = (item as PetItemState).locked } = saved[index];
    Object.assign(item, { seen, bought, equipped, locked });
  }
}

function readCollections(state: ServerState, global: GlobalRecord): void {
  // The mark need only be present, not true: { recieved: false } is an entry, {} is not.
  readEntries(state.stamp_group, global.stamp_group, 'recieved');
  readEntries(state.coin_group, global.coin_group, 'recieved');
  readEntries(state.postcard_group, global.postcard_group, 'recieved');
  readEntries(state.horse_shop, global.horse_shop, 'locked');
  readEntries(state.fun_house_games, global.fun_house_games, 'name');
  const rewards = state.stamp_rewards ?? [];
  for (const [index, reward] of global.stamp_rewards.entries()) {
    // Rewards travel as bare booleans but are objects in the record; the type check passes over
    // the empty objects that keep a place.
    if (typeof rewards[index] === 'boolean') Object.assign(reward, { recieved: rewards[index] });
  }
}

/** Entries go by their index; one without the field that makes it an entry only keeps a place. */
function readEntries(saved: readonly object[] = [], table: readonly object[] = [], mark: string): void {
  // Walks the table, not the save, so surplus saved rows are ignored and the table doesn't grow.
  for (const [index, entry] of table.entries()) {
    const known = saved[index] as Record<string, unknown> | undefined;
    if (known?.[mark] != null) Object.assign(entry, known);
  }
}

/** A step travels as its flag; older saves hold the whole step. */
function readTutorialSteps(state: ServerState, global: GlobalRecord): void {
  for (const name of Object.keys(global)) {
    if (!name.includes('walkthrough_')) continue;
    const key = name as WalkthroughKey;
    const saved = state[key] as boolean | WalkthroughStepRecord | null | undefined;
    // A saved false counts and is written; the record's own flag stays only when neither form
    // holds a value. From a whole old step nothing but the flag is taken, so its old text doesn't
    // return.
    global[key].pass = (typeof saved === 'boolean' ? saved : saved?.pass) ?? global[key].pass;
  }
}

function mergeLetters(letters: MessageStateRecord[], saved: SavedLetter[]): MessageStateRecord[] {
  const merged = new Map(letters.map((letter) => [letter.index, letter]));
  // Set after the record's own letters, so the saved one wins under the same index. Letters 2 and
  // 5 here with 5 and 3 saved give 2, 3 and 5, the last from the save.
  for (const letter of saved) merged.set(letter.index, stateOfLetter(letter));
  return [...merged.values()].sort((one, other) => one.index - other.index);
}

/** The saved letters, and those that only this device has received. Each came at another time to each device, but keeps its number. */
function mergeServerLetters(letters: CustomMessageRecord[] = [], saved: CustomMessageRecord[]): CustomMessageRecord[] {
  const isSaved = (letter: CustomMessageRecord) =>
    saved.some(({ social_index, date }) => {
      // Welcome-back letters share one number, so their date tells them apart. Any other letter is
      // the same one whatever its date.
      return social_index === letter.social_index && (social_index !== welcomeBackLetter || date === letter.date);
    });
  return [...saved, ...letters.filter((letter) => !isSaved(letter))];
}
