import texts from '../../../content/story/texts.json';
import type { GlobalRecord, IncompleteRecord } from '../types';
import { reminders } from './reminders';

/** Who speaks in the story, from number 1 on. There is no tenth: the dog never speaks. */
const characters = [
  ...['Orvia', "Orvia's Mother", 'Edward', 'Patricia', 'Secretary', 'Robert', 'Adele', 'Director', 'Edward', ''],
  ...['Anton', 'Commissioner', 'Mechanic', 'Orvia and Edward', 'Patrick', 'William', 'Karen', 'Richard', 'Salma', 'Gamal'],
  ...['Restaurant Owner', 'Karol', 'Orvia and Patrick', 'Omar', 'Heba', 'Knufu', 'Pilot', 'Nuru', 'Showman'],
];

/** What the player gets for sharing the game the first time. */
export const shareReward = () => ({ name: 'Energy', type: 'energy', target: 'energy_bar', amount: 60 });

const points = [1250, 3900, 4200, 5000, 3600, 4000];

/** What things cost and give, and how much there can be of them. The prices of the shops stand in their tables in `content`. */
const prices = () =>
  ({
    max_energy: 300,
    time_to_increase_energy: 60,
    time_wait_increase_energy: 1,
    play_scene_cost_energy: 30,
    watching_ads_limit: 5,
    time_until_next_watching_ads: 10800,

    map_locks_cost: 5,
    map_locks_gift: 3,
    max_pet_mood: 100,
    stamp_sell: 20,
    coin_sell: 10,
    postcard_sell: 30,
    hint_cost: 300,

    fun_house_rewards_array: [
      { type: 'coins', amount: 30 },
      { type: 'diamonds', amount: 2 },
      { type: 'maps', amount: 1 },
      { type: 'energy', amount: 10 },
      { type: 'surprise_boxes', amount: 1 },
    ],
    scene_max_points: ['', ...points.map((points) => ({ points }))],
  }) satisfies Partial<GlobalRecord>;

const words = () =>
  ({
    no_coins_text: 'Not enough coins.',
    mood_max_text: 'Mood bar is already full.',
    ad_blocker_text:
      'An advert blocker is switched on. Adverts pay for the gifts in this game. Please switch the blocker off and try again.',
    drag_text: 'Drag\nanywhere you want',
    drop_text: 'You can build here',
    overlaped_text: "You can't build here",
    map_locks_text: 'Unlock this area for ',
    map_locks_question: 'Are you sure you want to unlock this area for ',
    map_locks_cant_unlock: 'Not enough coins to unlock this area.',
    pet_moods: ['', 'Sad', 'Pleased', 'Happy'],
  }) satisfies Partial<GlobalRecord>;

const valley = {
  map_locks_square: 200,
  map_width: 4000,
  map_with_extension_width: 6000,
  map_height: 2000,
  map_zoom_coef: 1.5,
};

/** Switches of the first versions, and what every start begins with anew. */
const switches = () =>
  ({
    debug: false,
    testing: false,
    sync: true,
    conversation_testing: false,
    conversation_testing_chapter: 10,
    gameplay: 'mobilna',
    distributable: false,
    bonus_games: false,
    finds_words_game: false,
    selling_allowed: true,
    animations: true,
    game_font: '',
    game_font_y: 3,
    game_font_stroke: 4,
    game_font_stroke_color: '#000000',
    tween_param1: 'Exponential',
    tween_param2: 'Out',

    rateus_declines: 0,
    setting_open: true,
    fromHook: '',
    freeRanchArrow: true,
    lastArrowShown: [],
    lastClick: 0,
    playingTime: 0,
    canStartCount: false,
  }) satisfies Partial<GlobalRecord>;

/** Values that follow this version of the game, whatever a save brought along. */
export const fixedValues = () => structuredClone({ ...prices(), ...words(), ...valley, ...switches() });

/** The same of the record itself. */
export const recordValues = () => ({
  title: "Orvia's Keepsake",
  width: 1024,
  height: 576,
  splashNextStateKey: '',
  mood_points_decrease_on_play: 5,
  color_white: '#ffffff',
  color_gold: '#ede3a2',
  color_purple: '#e990ff',
  color_blue: '#b8c3f8',
  color_brown: '',
  backgroundColor: '#FFFFFF',
  ...Object.fromEntries(characters.flatMap((name, at) => (name ? [[`character${at + 1}`, { name }]] : []))),
});

export function writeFixedValues(config: IncompleteRecord): void {
  const { global } = config;
  const told = { cut_scene_text: structuredClone(texts.captions), ...reminders() };
  Object.assign(global, fixedValues(), told, { firstInterval: global.hookedInterval?.interval });
  Object.assign(config, recordValues(), { IS_FACEBOOK_REVIEWER: true, chapters_info: [{}, ...structuredClone(texts.chapters)] });
  config.share_data!.first_reward = shareReward();
}
