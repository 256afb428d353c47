import texts from '../../../content/story/texts.json';
import type { GlobalRecord, IncompleteRecord } from '../types';
import { reminders } from './reminders';

/** The characters from number 11 on. There is no tenth: the dog never speaks. */
const laterCharacters = [
  ...['Anton', 'Commissioner', 'Mechanic', 'Orvia and Edward', 'Patrick', 'William', 'Karen', 'Richard', 'Salma', 'Gamal'],
  ...['Restaurant Owner', 'Karol', 'Orvia and Patrick', 'Omar', 'Heba', 'Knufu', 'Pilot', 'Nuru', 'Showman'],
];

/** What the player gets for sharing the game the first time. */
export const shareReward = () => ({ name: 'Energy', type: 'energy', target: 'energy_bar', amount: 60 });

const points = [1250, 3900, 4200, 5000, 3600, 4000];

/** Values that follow this version of the game, whatever a save brought along. */
const fixedValues = () =>
  ({
    debug: false,
    testing: false,
    sync: true,
    conversation_testing: false,
    conversation_testing_chapter: 10,
    rateus_declines: 0,
    setting_open: true,

    map_with_extension_width: 6000,
    drag_text: 'Drag\nanywhere you want',
    drop_text: 'You can build here',
    overlaped_text: "You can't build here",

    fromHook: '',
    freeRanchArrow: true,
    lastArrowShown: [],
    lastClick: 0,
    playingTime: 0,
    canStartCount: false,

    watching_ads_limit: 5,
    cut_scene_text: texts.captions,
    scene_max_points: ['', ...points.map((points) => ({ points }))],
    ...reminders(),
  }) satisfies Partial<GlobalRecord>;

export function writeFixedValues(config: IncompleteRecord): void {
  const { global } = config;
  Object.assign(global, structuredClone(fixedValues()), { firstInterval: global.hookedInterval?.interval });
  config.backgroundColor = '#FFFFFF';
  config.IS_FACEBOOK_REVIEWER = true;
  config.chapters_info = [{}, ...structuredClone(texts.chapters)];
  config.share_data!.first_reward = shareReward();
  laterCharacters.forEach((name, at) => {
    config[`character${at + 11}`] = { name };
  });
}
