import type { AlbumGrant } from './album';
import type { Numbered } from './Numbered';

/** Names a scene and its art: chapter 2, level 3 is "chapter2_level3". */
export type SceneKey = `chapter${number}_level${number}`;

/** Names the story conversation of a scene or of one of its clues. */
export type ConversationKey = `conversation_${string}`;

export interface StoryCharacter {
  name: string;
}

export interface ClueRecord {
  name: string;
  found: boolean;
  /** The band of the scene's progress, 1 to 5, from which the clue can turn up. */
  appears_in: number;
  /** The clue's place in the scene's item layout. */
  item_index: number;
  conversation: ConversationKey;
  cutscene: string;
  /** What it brings for the album, unless the album's own table says so. */
  collection?: AlbumGrant;
}

/** What the running play of a scene has earned so far; the score manager adds these fields to every level. */
export interface LevelScore {
  _performance_index_mod1: number;
  _performance_label_mod1: string;
  _level_time_mod1: number;
  _numof_bonusitems_found_mod1: number;
  _numof_items_found_mod1: number;
  _max_combo_reached_mod1: number;
  _bonuses_mod1: { _time_bonus: number; _gifts_bonus: number; _bonusitems: number; _max_combo_bonus: number };
  _coins_from_itemsfound_mod1: number;
  _bonus_coins_mod1: number;
  _coins_total_mod1: number;
  completed_mod1: boolean;
}

/** One hidden-object scene. */
export interface LevelRecord extends Partial<LevelScore> {
  locked: boolean;
  completed: boolean;
  /** What unlocking the scene costs. */
  butterflies: number;
  /** How many scenes, from this one on, share one location. */
  merge?: number;
  shop_group: number;
  shop_item: number;
  pet_group: number;
  pet_item: number;
  /** From 0 to 1. */
  progress: number;
  /** Plays since the scene last gave a star. */
  number_of_playing: number;
  combo_time: number;
  objects_w_listener_on_start: number;
  coefficient: number;
  conversation: { name: ConversationKey; passed: boolean };
  locked_text: string;
  rewards: { name: string; value: number }[];
  /** Two clues; the first stands at 0. */
  clues: ClueRecord[];
  linksTo: SceneKey;
  title: string;
  your_best?: number;
}

export interface ChapterRecord {
  id: number;
  name: string;
  locked: boolean;
  character: number;
  next_chapter?: string;
  next_chapter_description?: string;
  levels: Numbered<LevelRecord, ''>;
}

/** What the player has reached in a scene, as the server keeps it. */
export interface LevelProgress {
  locked: boolean;
  completed: boolean;
  progress: number;
  number_of_playing: number;
  coefficient: number;
  your_best: number;
  /** The conversation was shown. */
  conversation: boolean;
  /** Which clues were found. */
  clues: boolean[];
}

export interface ChapterProgress {
  levels: Numbered<LevelProgress, ''>;
}

/** The story table as the server keeps it: empty, or numbered from 1 like the record's. Null stands for a chapter that was dealt with. */
export type SavedChapters = ('' | null | ChapterProgress)[];

/** How the pop-up that announces a chapter looks. */
export interface ChapterInfoRecord {
  name: string;
  description: string;
  /** The scene whose picture is the background. */
  scene: number;
}

export interface LevelAnimationRecord {
  particles: boolean;
  rain: boolean;
  /** Where the scene's animated picture stands. */
  animation: [x: number, y: number] | [];
}

/** One line of a story conversation. Characters go by number, 0 is nobody. */
export interface ConversationLine {
  character_left: number;
  character_right: number;
  talk: 'left' | 'right';
  character_left_animations: number;
  character_right_animations: number;
  message: string;
}

export type ConversationTable = Numbered<ConversationLine, ''>;

/** First-scene counters for analytics. */
export interface FirstSceneCounters {
  intro_counter: number;
  conversation_counter: number;
  entered: boolean;
  objects_found: unknown[];
  hint_counter: number;
  pet_upgrade_entered: boolean;
}

/** Tuning that the score manager writes whenever it is made. */
export interface ScoringTuning {
  _time_tresholds_scoring: { miliseconds: number; coins: number }[];
  _item_found_price: number;
  _total_coins: number;
  _bonus_itemfound_award: number;
  _max_coins_perlevel: number;
  _level_performance_labels: { label: string; percent: number }[];
  _coins_bonus_per_combo_reached: number;
  _coin_price_points: number;
  _coin_price_points_bonus_games: number;
}

/** The story table, the chosen scene and what a running scene hands over. */
export interface StoryFields {
  chapters: Numbered<ChapterRecord, ''>;
  selected_chapter: number;
  /** 0 before the first scene. */
  selected_level: number;
  selected_scene_to_play: SceneKey | '';
  selected_chapter_animation: number;
  /** The level just unlocked, to be animated once; 99 for none. */
  temp_new_unlocked_scene: number;
  selected_task: string;
  level_time: number;
  selected_level_mod: '_mod1';
  /** The item index of the clue among the objects to find; 99 for none. */
  temp_clue_item_index: number;
  clue_in_scene: boolean;
  replayed: boolean;
  last_unlocked_chapter: number;
  last_unlocked_level: number;
  hint_cost: number;
  current_combo: number;
  dog_found: boolean;
}

export interface LaterStoryFields extends ScoringTuning {
  /** Which clue of the level was found in the running scene, 0 or 1; -1 for none. */
  temp_clue_index_in_array: number;
  some_clue_found: boolean;
  has_conversation: boolean;
  /** Captions by cutscene key. */
  cut_scene_text: Record<string, string>;
  scene_max_points: Numbered<{ points: number }, ''>;
  dog_found_temp: boolean;
  ch1_lvl1_data?: FirstSceneCounters;
  firstLevelConversation: { firstConvPassed: boolean; secondConvPassed: boolean; firstPopUpPassed: boolean; levelPlayed: number };
  firstTimePLay: boolean;
  firstTimeSecondClue: { walk: boolean; have: boolean };
  first_scene_hint: boolean;
  zoom_used: boolean;
  [animation: `animation_chapter${number}_level${number}`]: LevelAnimationRecord | undefined;
}
