/*
 * Supplies the values for fields that a save may lack, one set for the record and one for its
 * `global`. `configParameters` hands both to `fillMissing`, which writes a default only where the
 * field is null or undefined. It doesn't look inside objects: a save that has `share_data` keeps
 * it as it is, even if an inner field is absent. `writeFixedValues` must run afterwards, since it
 * writes into `share_data` and reads `hookedInterval`.
 */
import { funHouseGames } from '../funHousePlans';
import { type ArrivalScheduleRecord, type GlobalRecord, type HorsePoseRecord, type PlayerRecord, rows } from '../types';
import { shareReward } from './fixedValues';
import { requiredFoods } from './ranch';

/** Fields of the record itself that came with later versions. */
export const recordDefaults = (enteredMap: boolean) =>
  ({
    free_energy_refill: false,
    free_energized_bar: false,
    first_watch_ad: false,
    daily_reward_count: 1,
    orvias_day: 1,
    entered_map_once: enteredMap,
    socialVisits: [],
    customMessages: [],
    share_data: {
      config: {
        first_shown: false,
        first_shared: false,
        surprise_box_shown: false,
        surprise_box_shared: false,
        show_second_popup: false,
        second_shown: false,
        second_shared: false,
      },
      first_reward: shareReward(),
    },
    friendsGifts: [0, 1, 2].map((id) => ({ id, available: true, date: '' })),
    popUpRateUsShown: {
      secondClueFoundFirstTime: false,
      firstTimeFiveStarsLevel: false,
      firstTimeFinishChapter: false,
      firstTimeFunHouse: false,
    },
    firstTimeUnlockFoodItem: { unlockItem: false, walkPassed: false },
  }) satisfies Partial<PlayerRecord>;

/** The same of `global`. */
export const globalDefaults = (versionCode: number | undefined, random: () => number) =>
  ({
    ...tutorial,
    ...scenes(),
    ...album(),
    ...energyAndAdverts(),
    ...valley(versionCode),
    ...buildings(),
    ...ranch(random),
    ...dogAndFunHouse(),
    ...profile,
  }) satisfies Partial<GlobalRecord>;

/**
 * Holds primitives only, so one constant can serve every record. The groups with objects or arrays
 * are functions, so that no two records share a nested value.
 */
const tutorial = {
  walkthrough: true,
  is_in_walkthrough: '',
  first_time_low_energy: false,
};

/**
 * The -1 can't be mistaken for a position in an array, as 0 could.
 */
const scenes = () => ({
  firstTimePLay: false,
  some_clue_found: false,
  has_conversation: false,
  dog_found_temp: false,
  temp_clue_index_in_array: -1,
  first_scene_hint: false,
  map_zoom_walk: false,
  memoryRoomPopupShown: false,
  firstLevelConversation: { firstConvPassed: false, secondConvPassed: false, firstPopUpPassed: false, levelPlayed: 0 },
  firstTimeSecondClue: { walk: false, have: false },
  zoom_used: false,
});

/**
 * `satisfies` checks the items against the record's type right here, before the group is spread
 * into `globalDefaults`.
 */
const album = () =>
  ({
    firstReward: false,
    collection_new_item: [
      { name: 'postcard', have: false },
      { name: 'coin', have: false },
      { name: 'stamp', have: false },
    ],
    firstCollectionItemPlaced: false,
    backToCollection: false,
  }) satisfies Partial<GlobalRecord>;

/**
 * The two `_temp` fields begin at the same numbers as `time_until_next_watching_ads` and
 * `watching_ads_limit` in the fixed values, 10800 and 5. Those are rewritten at every start, these
 * are filled only when missing, so a changed limit has to be changed in both places. Without `as
 * const`, `paidPlay` would widen to string.
 */
const energyAndAdverts = () => ({
  energy_restriction_date: 0,
  restriction_index: 0,
  restriction_reset_date: 0,
  energy_locked_date: 0,
  popup_buy_energy_time_on_close: 0,
  time_watching_ads_temp: 10800,
  watching_ads_limit_temp: 5,
  openSurpriseBox: false,
  freePlays: { buyed: false, counter: 0, rewarded: false },
  paidPlay: '' as const,
  firstTimeInApp: { coins: false, rubies: false, energized: false },
  adCounter: 0,
  adRewarded: 0,
});

/**
 * Each call gives an object of its own, so the lake dock and the airport can change their
 * schedules apart from each other.
 */
export const arrivalSchedule = (): ArrivalScheduleRecord => ({
  showPopUp: null,
  nextTimeShow: null,
  starsNeed: 10,
  leaveTime: null,
  starsToLeave: 7,
  firstSeen: false,
});

/**
 * While `versionCode` is undefined, `first_version_installed` stays lacking and is tried again at
 * the next start; once a number is there, later versions don't replace it. The interval of 3 in
 * `hookedInterval` also becomes `firstInterval` when a record gets this default.
 */
const valley = (versionCode: number | undefined) => ({
  mapExpanded: false,
  freeArrow: true,
  hookedInterval: { interval: 3, start: 0, inDec: 2 },
  first_butterflies: false,
  first_mailbox: false,
  first_building_unlocked: 1,
  first_collection_item: 1,
  first_version_installed: versionCode,
  gardener: { next_appearing_stars: 0, texts: [] },
  firstGardenerPopUp: false,
  allBushlandsClearedPopup: false,
  walkForButterfliesPass: false,
  lastRemindPopUpShown: null,
});

/**
 * A new field inside `selected_item_id` or the two schedules would not reach saves that already
 * hold these objects.
 */
const buildings = () => ({
  constructed_premium_buildings: [],
  owned_premium_buildings: [],
  buy_first_building: false,
  first_building_builded: false,
  buildingToUpgrade: false,
  selected_item_id: { bought: false, id: -1 },
  special_building_1_id_in_construction: false,
  special_building_2_id_in_construction: false,
  extra_building_butterflies: { have: false, amount: null },
  lakeDockConfig: arrivalSchedule(),
  airportConfig: arrivalSchedule(),
  map_shop_fun_house: false,
  funhouse_ready_to_build: false,
  funhouse_ready_to_build_flag: false,
  funhouse_builded: false,
});

/**
 * The defaults are built before `fillMissing` compares anything, so `random` is called five times
 * at each start, even if the save has its poses.
 */
const ranch = (random: () => number) => {
  // `random` gives 0 to below 1, so the interval is a whole number from 1 to 6: 0.5 gives 1 + 3 =
  // 4.
  const pose = (): HorsePoseRecord => ({ type: 'front', count: 0, interval: 1 + Math.floor(6 * random()) });
  // The empty object in front of the poses lets them stand at index 1 to 5.
  return {
    runch_is_open: false,
    ranch_sketch_found: false,
    ranch_walk: false,
    exit_ranch_walk: false,
    first_horse: false,
    first_horse_gift: false,
    first_horse_selection: false,
    first_horse_select_walkthrough: { food: true, medic: true },
    first_horse_event_collect_walkthrough: true,
    firstHorseBrush: false,
    firstHorsePetting: false,
    open_horse_selection: false,
    butterflies_in_ranch: { stable: false, hippodrome: false },
    stable_in_construction: -1,
    hippodrome_in_construction: -1,
    time_leaving_ranch: 0,
    horses_animation_type: [{}, pose(), pose(), pose(), pose(), pose()],
    receiveGift: [],
    hungryHorse: [],
    eventTimer: { start: 0, text_time: 0, fullTime: 0, second: 0, id: 0 },
    needsArrayPopUp: [],
    requiredItemsInfo: requiredFoods(),
    newHorseFoodItemPopUpForShow: null,
    horseWalkFinished: false,
    horseWalkProgress: 0,
    progressUpdated: false,
  } satisfies Partial<GlobalRecord>;
};

/**
 * The keys of `funHouseGamePopUp` come from the ids of the games: id 3 gives `game_3`. A save that
 * has this object gets no key for a game added later.
 */
const dogAndFunHouse = () => ({
  openPetUpgrade: false,
  firstClosePetUpgrade: false,
  first_dog_collar: false,
  pet_item_bought: false,
  first_time_open_fun_house: false,
  fun_house_seccond: 0,
  funHouseGamePopUp: Object.fromEntries(rows(funHouseGames).map(({ id }) => [`game_${id}`, false])),
  funHouseReminderDoneShown: false,
});

/**
 * Where the default is null, filling changes nothing but an absent field, which then exists as
 * null.
 */
const profile = {
  push_notifications_for_3days: false,
  usingFacebookPicture: false,
  openProfilePanel: false,
  can_click_settings: false,
  feedBackClicked: false,
  feedBackOpened: false,
  feedBackShown: false,
  feedBackPopUpCanceled: 0,
  inFeedbackWalk: null,
  showFaceBookPopUp: null,
  firstFaceBookReminder: false,
  timeGamePaused: null,
};
