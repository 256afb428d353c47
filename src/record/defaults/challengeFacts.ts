import type { ChallengeManagerProperties } from '../types/challenges';

/** What the player did since the last check of the challenges: nothing yet. */
export const noChallengeFacts = (): ChallengeManagerProperties => ({
  funhouse_game_id: null,
  butterflies_collected: false,
  items_found_counter: 0,
  scene_played_counter: 0,
  hint_used_counter: 0,
  clue_found: false,
  dog_mood_status: '',
  dog_item_bought: false,
  special_building_built: false,
  five_stars: false,
  win_star: false,
  surprise_box_opened: false,
  bushland_cleaned: false,
  building_build: {},
  scene_unlocked: false,
  sentSocialGift: false,
  horse_need_finished: { need_type_id: '', horse_id: '' },
  from_scene: false,
});
