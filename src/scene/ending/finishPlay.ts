import type { Game } from '../../Game';
import { type ChapterRecord, type GlobalRecord, type LevelRecord, row } from '../../record';
import { askForRating } from '../../record/askForRating';
import { lacksEnergy } from '../../record/canPlay';
import { openCareRounds } from '../../record/openCareRounds';
import { hasStarsLeft, scenesPerChapter } from '../../record/scenesOf';
import { selectedLevel } from '../selectedLevel';
import { bandAt, paceOf, progressAfter, starsAt } from './sceneProgress';
import { type UnlockedItem, unlockShopItems } from './unlockShopItems';

type PlayedGame = Pick<
  Game,
  'config' | 'current_star' | 'max_combo_value' | 'new_building_available' | 'new_pet_item_available' | 'rateUsPopUp' | 'lastKnownChapter'
>;

/** What one play has changed. */
export interface PlayResult {
  progressBefore: number;
  progress: number;
  /** This play has brought the scene to its end. */
  isCompleted: boolean;
  /** Five stars are together: those of the scene or, where each play wins one, five more. */
  winsGift: boolean;
  starsWon: number;
  /** The next play can offer a clue. */
  findNextClue: boolean;
  unlockedItems: UnlockedItem[];
  /** The chapter after the last one in the record, when it is due. */
  nextChapter?: number;
}

const percent = (progress: number): number => Math.round(100 * progress);

/** Enters a play into the record: its clue, progress, stars, and all that opens by them. */
export function finishPlay(game: PlayedGame, hintBonus: number, random = Math.random): PlayResult {
  const { config } = game;
  const { global } = config;
  const { selected_chapter: chapter, selected_level: number } = global;
  const level = selectedLevel(global);
  if (chapter > 1 && lacksEnergy(config)) config.share_data.config.show_second_popup = true;
  if (global.some_clue_found) level.clues[global.temp_clue_index_in_array].found = true;

  const { progress: progressBefore } = level;
  const pace = paceOf(hintBonus, game.max_combo_value);
  const play = { chapter, level: number, progress: progressBefore, startBand: game.current_star, pace, clues: level.clues };
  const progress = progressAfter(play, random);
  const bandsWon = starsAt(progress) - starsAt(progressBefore);
  const isCompleted = progressBefore !== 1 && progress === 1;
  const isAfterStory = !hasStarsLeft(global);
  const starsWon = isAfterStory ? 1 : bandsWon;
  config.stars += starsWon;
  level.number_of_playing = bandsWon > 0 ? 0 : level.number_of_playing + 1;

  level.progress = progress;
  if (global.runch_is_open) openCareRounds(config);
  const unlockedItems = unlockShopItems(game);
  offerFunHouse(global, config.stars);

  if (config.progress_chapter === chapter && config.progress_scene === number) config.progress_percent = percent(progress);
  if (global.dog_found_temp) global.dog_found = true;
  if (global.has_conversation) level.conversation.passed = true;
  global.has_conversation = false;

  const isSolved = level.clues.every(({ found }) => found);
  return {
    progressBefore,
    progress,
    isCompleted,
    winsGift: isCompleted || (isAfterStory && config.stars % 5 === 0),
    starsWon,
    findNextClue: level.clues.some(({ found, appears_in }) => !found && appears_in === bandAt(progress)),
    unlockedItems,
    nextChapter: isSolved ? openNextScene(game, chapter, number) : undefined,
  };
}

function offerFunHouse(global: GlobalRecord, stars: number): void {
  if (stars < global.map_shop[0].stars_needed || global.funhouse_ready_to_build_flag || global.funhouse_builded) return;
  global.funhouse_ready_to_build_flag = true;
  global.funhouse_ready_to_build = true;
}

/** Every clue is found: the story goes on. Gives the number of a chapter that has to be fetched first. */
function openNextScene(game: PlayedGame, chapter: number, level: number): number | undefined {
  const { global } = game.config;
  const { chapters } = global;
  if (level < scenesPerChapter) {
    announceScene(global, chapter, level + 1);
    return undefined;
  }
  askForRating(game, 'firstTimeFinishChapter');
  const latest = chapters.length - 1;
  if (chapter === latest) return latest > 1 && game.lastKnownChapter > latest ? latest + 1 : undefined;
  openChapter(row(chapters, chapter + 1));
  return undefined;
}

/** The choice of scenes unlocks it before the player's eyes. */
function announceScene(global: GlobalRecord, chapter: number, level: number): void {
  if (!row(row(global.chapters, chapter).levels, level).locked) return;
  global.temp_new_unlocked_scene = level;
  global.selected_chapter_animation = chapter;
  global.last_unlocked_level = level;
}

function openChapter(chapter: ChapterRecord): void {
  const first: LevelRecord = row(chapter.levels, 1);
  if (first.progress !== 0) return;
  chapter.locked = false;
  first.locked = false;
}
