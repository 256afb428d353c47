/*
 * Builds a nearly finished record in three stages: it starts a default record, lets one helper
 * after another fill its part of the same global in place, and starts the result again. The
 * helpers return nothing and rely on the rows that the first start has left there. Story, valley,
 * Home and ranch are set directly rather than played, so values that belong together have to be
 * kept in step by hand.
 */
import funHouseGames from '../../../content/popUpFunHouseReminder/fun_house_config.json';
import { defaultRecord } from '../defaults/defaultRecord';
import { chapterOf, type Scene } from '../defaults/story';
import { now } from '../now';
import {
  type FunHouseGameRecord,
  type GlobalRecord,
  type LevelScore,
  type Numbered,
  type PlacedBuildingRecord,
  type PlayerRecord,
  row,
  rows,
  type ShopItemRecord,
} from '../types';
import { startGame } from './startGame';

/**
 * The record of a player who has nearly finished: one clue is left to find, the valley is full of buildings.
 * Two chapters ship with the game; the pictures and texts of further ones must be there to be played.
 */
export function lateRecord(chapters = 2): PlayerRecord {
  // The shipped tables must be merged in before the helpers run, since these change existing rows
  // and add hardly any.
  const { config } = startGame(defaultRecord());
  const { global } = config;
  Object.assign(config, {
    device: 'desktop',
    save_time: now(),
    stars: 1250,
    coins: 48210,
    diamonds: 655,
    energy: 300,
    butterflies: 1840,
    maps: 9,
    bricks: 1300,
    wood: 1290,
    tiles: 1285,
    cement: 1310,
    mood_points: 100,
    intro_played: true,
    entered_map_once: true,
    daily_reward_count: 12,
  });
  global.your_name = 'Marta';
  finishStory(global, chapters);
  fillAlbum(global);
  fillValley(global);
  finishSpecialBuildings(global);
  fillRanch(global);
  openFunHouse(global);
  passTutorial(global);
  // A second start opens the shops for all those stars and numbers the buildings.
  return startGame(config).config;
}

/**
 * The sums agree: 400 for time and 500 for the combo make 900 bonus coins, and with 2850 from the
 * items the total is 3750.
 */
const playedScore: LevelScore = {
  _performance_index_mod1: 87,
  _performance_label_mod1: 'Perfect',
  _level_time_mod1: 143_000,
  _numof_bonusitems_found_mod1: 0,
  _numof_items_found_mod1: 24,
  _max_combo_reached_mod1: 5,
  _bonuses_mod1: { _time_bonus: 400, _gifts_bonus: 0, _bonusitems: 0, _max_combo_bonus: 500 },
  _coins_from_itemsfound_mod1: 2850,
  _bonus_coins_mod1: 900,
  _coins_total_mod1: 3750,
  completed_mod1: true,
};

function finishStory(global: GlobalRecord, chapters: number): void {
  const scenes = [1, 2, 3, 4, 5, 6].map((level): Scene => [`Scene ${level}`, 'First Clue', 2, 'Second Clue', 4]);
  // Starts at 3 because the first two chapters are there already. With the default of 2 nothing is
  // pushed; with 4, chapters 3 and 4 are.
  for (let id = 3; id <= chapters; id++) global.chapters.push(chapterOf(id, scenes, `Chapter ${id + 1}`, 'The trail leads on.'));

  const levels = rows(global.chapters).flatMap((chapter) => rows(chapter.levels));
  for (const level of levels) {
    // Object.assign copies only the top level, so without the clone all scenes would share one
    // _bonuses_mod1 object.
    Object.assign(level, { locked: false, completed: true, progress: 1, your_best: 4350 }, structuredClone(playedScore));
    level.conversation.passed = true;
    for (const clue of level.clues) clue.found = true;
  }
  // Has to follow the loop, which has just marked this scene's clues as found too. It stays
  // completed, but its second clue is open again and its progress is below 1, so hasStarsLeft
  // still holds.
  const last = levels[levels.length - 1];
  last.progress = 0.6;
  last.clues[1].found = false;
  Object.assign(global, { selected_chapter: chapters, selected_level: 6, selected_scene_to_play: last.linksTo, dog_found: true });
}

function fillAlbum(global: GlobalRecord): void {
  for (const group of [global.stamp_group, global.coin_group, global.postcard_group]) {
    for (const item of rows(group)) Object.assign(item, { recieved: true, copies: 1 });
  }
}

/**
 * Holds plain values only, so spreading it into each building leaves nothing shared between them.
 */
const placed = { status: 'built', buildingTime: 0, special: '', paymentMethod: 'coins' } as const;

/** Four streets of buildings below the Home, from one end of the valley to the other. */
function fillValley(global: GlobalRecord): void {
  const items: ShopItemRecord[] = [...global.map_shop.slice(1), ...rows(global.map_shop_group2)];
  const street = 38;
  // Makes 4 * 38 = 152 buildings and goes through the shop items again and again. Number 40, for
  // example, is in column 2 of the second street, at x = 150 + 300 = 450 and y = 1250 + 140 =
  // 1390. Each twentieth one, beginning with the first, has butterflies waiting.
  global.buildings = Array.from({ length: 4 * street }, (_, at): PlacedBuildingRecord => {
    const { id, source } = items[at % items.length];
    const x = 150 + 150 * (at % street);
    const y = 1250 + 140 * Math.floor(at / street);
    return { ...placed, index: 0, item: source, x, y, id, wait_butterflies_to_receive: at % 20 === 0 };
  });
  // The fun house takes over the first plot and keeps its position. It goes with funhouse_builded,
  // which openFunHouse sets.
  global.buildings[0] = { ...global.buildings[0], item: 'map_build_funhouse', id: 0, special: 'funhouse' };
  // A '-' is an open cell. Only row 9 keeps closed ones, from column 26 on, so remainingMapNeed
  // still has something to count.
  global.map_locks = global.map_locks.map((cells, at) => cells.map((_, column) => (at === 9 && column > 25 ? '1' : '-')));
  global.mapExpanded = true;
}

/** All but the last step, the Home's highest level. */
function finishSpecialBuildings(global: GlobalRecord): void {
  const { home_building, stable, hippodrome, special_buildings } = global;
  // The Home's level runs one behind its flags: level 2 goes with three that are set, while the
  // ranch's buildings have level 3 with three.
  Object.assign(home_building, { level: 2, built: [true, true, true, false] });
  for (const building of [stable, hippodrome]) Object.assign(building, { level: 3, built: [true, true, true] });
  for (const building of rows(special_buildings)) Object.assign(building, { built: true, timeLeft: 0 });
}

function fillRanch(global: GlobalRecord): void {
  for (const food of global.foodItemsConf) Object.assign(food, { locked: false, starsNeed: 8 * food.id });
  // The index starts at 0 but the rows at 1, so slot joins each horse to the shop row of the same
  // number, which has to exist.
  rows(global.horses).forEach((horse, index) => {
    const slot = index + 1;
    const shopRow = row(global.horse_shop, slot);
    const { id, eventTimer, rewardAmount, goldenReward } = shopRow.all_events;
    Object.assign(shopRow, { locked: false, owned: true });
    Object.assign(horse, {
      horse_id: slot,
      horse_type: slot,
      progress: 0.8,
      progress_2: { pr1: 1, pr2: 1, pr3: 0, pr4: 1 },
      events: slot % 4,
      second_event: 10 + slot,
      goldenEventCounter: 2,
      eventsRandomize: 2,
      eventsArray: id.map((event) => ({ id: event, name: 1 })),
      eventTimeRewards: { duration: eventTimer, rewards: rewardAmount, goldenRewards: goldenReward },
    });
  });
}

function openFunHouse(global: GlobalRecord): void {
  // The loop below writes into these rows, and the imported table is shared by everyone who loads
  // it.
  global.fun_house_games = structuredClone(funHouseGames) as Numbered<FunHouseGameRecord>;
  for (const game of rows(global.fun_house_games)) Object.assign(game, { locked: false, firstTimeOpen: true });
  Object.assign(global, {
    map_shop_fun_house: false,
    funhouse_builded: true,
    first_time_open_fun_house: true,
  });
}

function passTutorial(global: GlobalRecord): void {
  // Each walkthrough_ field must hold an object by now, as pass is set on it. New steps with that
  // prefix are covered without a change here, while the flags below have to be listed one by one.
  for (const [key, step] of Object.entries(global)) if (key.startsWith('walkthrough_')) step.pass = true;
  Object.assign(global, {
    firstTimePLay: true,
    firstLevelConversation: { firstConvPassed: true, secondConvPassed: true, firstPopUpPassed: true, levelPlayed: 3 },
    firstTimeSecondClue: { walk: true, have: true },
    first_scene_hint: true,
    zoom_used: true,
    map_zoom_walk: true,
    firstReward: true,
    memoryRoomPopupShown: true,

    first_building_unlocked: 3,
    buy_first_building: true,
    first_building_builded: true,
    first_butterflies: true,
    first_collection_item: 3,
    firstCollectionItemPlaced: true,
    walkForButterfliesPass: true,
    first_time_low_energy: true,
    openSurpriseBox: true,
    openPetUpgrade: true,
    openProfilePanel: true,

    runch_is_open: true,
    ranch_walk: true,
    first_horse: true,
    first_horse_gift: false,
    first_horse_selection: true,
    open_horse_selection: true,
    horseWalkFinished: true,
    horseWalkProgress: 16,
    firstHorseBrush: true,
    firstHorsePetting: true,
  });
}
