import type { EnergyGift } from '../../economy/refillEnergy';
import type { Game } from '../../Game';
import { type PlayerRecord, row } from '../../record';
import { lacksEnergy } from '../../record/canPlay';
import { scenesPerChapter } from '../../record/scenesOf';

const starsOfFunHouse = 40;
/** After these scenes a first clue comes with a word about the fun house. */
const remindingScenes = ['chapter1_level3', 'chapter1_level5', 'chapter2_level1', 'chapter2_level3'];

/** Whether the player should hear of the fun house that she could build. */
export function remindsOfFunHouse({ global, stars, funHouseReminderDoneShown }: PlayerRecord): boolean {
  if (global.funhouse_builded) return false;
  if (stars >= starsOfFunHouse) return !funHouseReminderDoneShown;
  return global.some_clue_found && global.temp_clue_index_in_array === 0 && remindingScenes.includes(global.selected_scene_to_play);
}

/** Whether the play has ended a chapter that has a successor. */
export function endsChapter({ config, lastKnownChapter }: Pick<Game, 'config' | 'lastKnownChapter'>): boolean {
  const { chapters, selected_chapter: chapter, selected_level, some_clue_found } = config.global;
  const lastClue = row(row(chapters, chapter).levels, scenesPerChapter).clues[1];
  return some_clue_found && selected_level === scenesPerChapter && lastClue.found && chapter < lastKnownChapter;
}

/** A player who runs out of energy is helped twice in her life. */
export function nextEnergyGift(config: PlayerRecord): EnergyGift | undefined {
  if (!lacksEnergy(config)) return undefined;
  if (!config.free_energy_refill) return 'energy';
  return config.free_energized_bar ? undefined : 'free plays';
}
