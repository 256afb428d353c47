/*
 * Names the fields that have the same form in the record and in the server's state, and copies
 * them from one to the other. The lists work twice: copyFields walks them at run time, and the
 * unions drawn from them tell ServerState which fields to pick, so a name added to a list enters
 * both the copying and the type. A group holds one rule for each direction, and the rule looks at
 * the source's value alone. Fields that change form on the way are handled one by one in
 * readState, after the plain ones.
 */
import type { GlobalRecord, PlayerRecord } from '../../record';

/**
 * The fields that go to the server and come back as they are.
 * "always": null counts as a value; "present": null counts as absent; "set": only a true value travels.
 */
interface FieldGroup<Field> {
  send: 'always' | 'present' | 'set';
  /**
   * Here the source is the server's state: a value that fails the rule leaves the player's own
   * value standing.
   */
  take: 'always' | 'present' | 'set';
  /**
   * A name belongs in one group. In two groups it would be copied as soon as either rule let it
   * through.
   */
  fields: readonly Field[];
}

/**
 * The const type parameter keeps the names as literal types; widened to string, they would give
 * FieldsOf nothing to build its unions from.
 */
function group<const Field>(send: FieldGroup<Field>['send'], take: FieldGroup<Field>['take'], fields: readonly Field[]): FieldGroup<Field> {
  return { send, take, fields };
}

/** Fields of the record itself. */
export const recordFields = [
  group('always', 'always', [
    'stars',
    'coins',
    'energy',
    'butterflies',
    'mood_points',
    'diamonds',
    'bricks',
    'wood',
    'tiles',
    'cement',
    'maps',
    'surprise_boxes',
    'intro_played',
    'first_time_hog',
  ]),
  group('always', 'present', [
    'first_tiles_placed',
    'daily_challenges',
    'orvias_day',
    'daily_reward_count',
    'daily_rewards',
    'daily_reward_time',
    'popUpRateUsShown',
    'funHouseReminderDoneShown',
    'firstTimeUnlockFoodItem',
  ]),
  group('present', 'present', ['friendsGifts', 'speedups', 'savedSpecialPackages', 'social']),
  group('set', 'set', [
    'bonus_butterflies',
    'entered_map_once',
    'free_energy_refill',
    'free_energized_bar',
    'first_watch_ad',
    'materials_mod',
  ]),
] satisfies FieldGroup<keyof PlayerRecord>[];

/** Fields of its `global`. */
export const globalFields = [
  group('always', 'always', [
    // valley
    'buildings',
    'buildings_in_construction',
    'map_locks',
    'time_leaving_map_state',
    'time_leaving_game',
    'home_building_id_in_construction',
    'special_building_1_id_in_construction',
    'special_building_2_id_in_construction',
    'home_gift_timer_seconds',
    'daily_home_gift_value',
    'daily_home_gift_received',
    'daily_gift_time',
    'daily_gift_sent',
    'rewards_index',
    'buildingToUpgrade',
    'buy_first_building',
    'first_building_unlocked',
    'first_butterflies',
    'openSurpriseBox',
    'selected_item_id',
    'map_zoom_walk',
    'hookedInterval',
    // story and scenes
    'dog_found',
    'selected_chapter',
    'selected_chapter_animation',
    'selected_level',
    'firstTimePLay',
    'first_scene_hint',
    'energy_while_inactive',
    'first_time_low_energy',
    // profile, mail and album
    'your_name',
    'your_avatar',
    'is_muted',
    'music_is_muted',
    'is_fullscreen',
    'openProfilePanel',
    'can_click_settings',
    'first_mailbox',
    'new_message',
    'first_collection_item',
    // dog
    'dog_items',
    'selected_pet_group',
    'openPetUpgrade',
    'firstClosePetUpgrade',
    'first_dog_collar',
    // ranch
    'ranch_gift_timer_seconds',
    'daily_ranch_gift_value',
    'daily_ranch_gift_received',
    'open_horse_selection',
    'butterflies_in_ranch',
    'hungryHorse',
    'first_horse_gift',
    'exit_ranch_walk',
    'runch_is_open',
    'hippodrome_in_construction',
    'receiveGift',
    'eventTimer',
    'horses',
    'ranch_sketch_found',
    'ranch_walk',
    // fun house
    'map_shop_fun_house',
    'funhouse_ready_to_build',
    'funhouse_ready_to_build_flag',
    'funhouse_builded',
    'first_time_open_fun_house',
    'fun_house_seccond',
  ]),
  group('always', 'present', [
    // valley
    'first_building_builded',
    'special_building_construction',
    'extra_building_butterflies',
    'lakeDockConfig',
    'airportConfig',
    'allBushlandsClearedPopup',
    'hookArray',
    'freeArrow',
    'zoom_used',
    'orvias_time',
    'firstGardenerPopUp',
    'walkForButterfliesPass',
    'progressUpdated',
    'stable_in_construction',
    // story and scenes
    'is_in_walkthrough',
    'walkthrough',
    'some_clue_found',
    'has_conversation',
    'temp_clue_index_in_array',
    'temp_new_unlocked_scene',
    'firstTimeSecondClue',
    'firstLevelConversation',
    'firstReward',
    // energy, adverts and shop
    'popup_buy_energy_time_on_close',
    'time_watching_ads_temp',
    'watching_ads_limit_temp',
    'energy_restriction_date',
    'energy_locked_date',
    'restriction_index',
    'restriction_reset_date',
    'freePlays',
    'firstTimeInApp',
    'adCounter',
    'adRewarded',
    // profile, mail and album
    'usingFacebookPicture',
    'rateus_declines',
    'facebook_reward',
    'feedBackClicked',
    'feedBackPopUpCanceled',
    'feedBackOpened',
    'feedBackShown',
    'showFaceBookPopUp',
    'firstFaceBookReminder',
    'backToCollection',
    'firstCollectionItemPlaced',
    'collection_seen',
    'pet_item_bought',
    // ranch
    'first_horse',
    'first_horse_select_walkthrough',
    'first_horse_event_collect_walkthrough',
    'first_horse_selection',
    'freeRanchArrow',
    'needsArrayPopUp',
    'time_leaving_ranch',
    'horseWalkFinished',
    'foodItemsConf',
    'requiredItemsInfo',
  ]),
  group('present', 'present', [
    'constructed_premium_buildings',
    'owned_premium_buildings',
    'memoryRoomPopupShown',
    'firstHorseBrush',
    'firstHorsePetting',
    'signInWithApplePopUpAppeared',
    'user_email',
    'mapExpanded',
    'gardener',
    'freePackDay',
  ]),
  group('present', 'set', ['first_version_installed']),
  group('always', 'set', ['funHouseGamePopUp']),
  group('set', 'present', ['ch1_lvl1_data']),
] satisfies FieldGroup<keyof GlobalRecord>[];

/**
 * Indexing twice by number joins the names of all groups into one union. It works because the
 * lists use "satisfies", which checks the names against the record's keys without widening them.
 */
type FieldsOf<Groups extends FieldGroup<PropertyKey>[]> = Groups[number]['fields'][number];
export type PlainRecordField = FieldsOf<typeof recordFields>;
export type PlainGlobalField = FieldsOf<typeof globalFields>;

/**
 * "set" uses plain truthiness, so 0 and an empty string stay behind as well as false. A flag under
 * this rule can be switched on by a copy but not off.
 */
const travels = {
  // An absent key reads as undefined and stays behind; null, 0 and false pass, so a stock that has
  // run down to 0 still overwrites a larger one.
  always: (value: unknown) => value !== undefined,
  // The loose comparison catches undefined along with null, while 0 and false still travel.
  present: (value: unknown) => value != null,
  set: Boolean,
};

/** Copies the fields whose values travel in this direction; the others keep what the target holds. */
export function copyFields(groups: FieldGroup<string>[], direction: 'send' | 'take', from: object, to: object): void {
  const [source, target] = [from as Record<string, unknown>, to as Record<string, unknown>];
  // The computed key picks the rule for this direction. With send "always" and take "present", a
  // null is written when sending, but when taking it is skipped and the target keeps its value.
  for (const { fields, [direction]: rule } of groups) {
    // Objects and arrays are replaced whole, not merged, and afterwards source and target share
    // them: a later change in one shows in the other.
    for (const field of fields) if (travels[rule](source[field])) target[field] = source[field];
  }
}
