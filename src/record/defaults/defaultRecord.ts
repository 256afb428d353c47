import { fixedValues, recordValues } from '../tables/fixedValues';
import type { IncompleteRecord, PlayerRecord } from '../types';
import { albumDefaults } from './album';
import { buildingDefaults } from './buildings';
import { energyDefaults } from './energy';
import { rewardDefaults } from './rewards';
import { settingsDefaults } from './settings';
import { shopDefaults } from './shops';
import { storyDefaults } from './story';
import { valleyDefaults } from './valley';

/**
 * The record of a brand-new player, made afresh at each call.
 * The fields that newer versions brought are still missing: the tables of the start add them, as they do for an old save.
 */
export function defaultRecord(): PlayerRecord {
  const record: IncompleteRecord = {
    ...recordValues(),

    stars: 0,
    coins: 3420,
    diamonds: 180,
    energy: 270,
    butterflies: 0,
    bricks: 0,
    wood: 0,
    tiles: 0,
    cement: 0,
    maps: 5,
    surprise_boxes: 3,
    speedups: 0,
    hints: 1,
    mood_points: 80,

    device: '',

    intro_played: false,
    first_time_hog: false,

    global: {
      ...fixedValues(),
      ...settingsDefaults(),
      ...storyDefaults(),
      ...shopDefaults(),
      ...albumDefaults(),
      ...valleyDefaults(),
      ...buildingDefaults(),
      ...energyDefaults(),
      ...rewardDefaults(),
      first_time_watch: true,
      first_time_watch_mahjong: true,
      activeMessages: [],
      messageDateType: 'date',
      message_index: 0,
    },
  };
  return record as PlayerRecord;
}
