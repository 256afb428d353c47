/*
 * Builds the story state of a new record. Each scene tuple becomes a full level whose key, such as
 * chapter1_level3, comes from its chapter and its position, and the levels are gathered into two
 * chapters. Single scenes are then adjusted by hand, and the result is joined with the fields for
 * the current selection and play.
 */
import { none } from '../none';
import type { ChapterRecord, ClueRecord, LevelRecord, StoryFields } from '../types';

/** A scene's title, then each clue's name and the band of progress from which it turns up. */
export type Scene = [title: string, firstClue: string, from: number, secondClue: string, from: number];

/**
 * The order is part of the data: moving a scene changes its linksTo key and the names of its
 * conversations and films.
 */
const firstChapter: Scene[] = [
  ['Yard', 'Dog', 1, 'Ripped Cloth', 3],
  ['Living Room', "Patricia's Photo", 1, 'Red Postage Stamp', 3],
  ['Hallway', 'Metronome', 1, 'Key', 4],
  ['Piano Room', 'List of Politicians', 1, 'Gloves', 4],
  ['Upstairs', 'Ranch Plan', 1, 'Pyramid', 4],
  ['Backyard', 'Dog Food', 1, 'Photo Camera', 4],
];

const secondChapter: Scene[] = [
  ['Hallway', 'Screwdriver', 2, 'Calendar', 4],
  ['Conference Room', 'Audio Reel', 2, 'Footprint', 4],
  ['Office', 'Ashtray', 2, 'Tape Recorder', 4],
  ['Closet', 'Number', 2, 'Wallet', 4],
  ['Cubicles', 'Gun', 2, 'Gloves', 4],
  ['Drawer', 'Bouquet', 2, 'Letter', 4],
];

/** The clues that end in a film. */
const filmed = ['chapter1_level6', 'chapter2_level3', 'chapter2_level6'];

function levelOf(chapter: number, level: number, [title, firstClue, firstBand, secondClue, secondBand]: Scene): LevelRecord {
  const key = `chapter${chapter}_level${level}` as const;
  // Only a second clue can have a film. In chapter2_level3 the Tape Recorder gets
  // cutscene_chapter2_level3_clue2, while the Ashtray gets an empty string.
  const clue = (number: 1 | 2, name: string, appears_in: number): ClueRecord => ({
    name,
    found: false,
    appears_in,
    item_index: number === 1 ? 0 : 14,
    conversation: `conversation_${key}_clue${number}`,
    cutscene: number === 2 && filmed.includes(key) ? `cutscene_${key}_clue2` : '',
  });
  // Every scene is born locked; shippedChapters opens the Yard afterwards.
  return {
    locked: true,
    completed: false,
    butterflies: 15,
    shop_group: 0,
    shop_item: 0,
    pet_group: 0,
    pet_item: 0,
    progress: 0,
    number_of_playing: 0,
    combo_time: 10000,
    objects_w_listener_on_start: 4,
    coefficient: 1,
    conversation: { name: `conversation_${key}`, passed: false },
    locked_text: 'Need more clues to unlock',
    rewards: [{ name: 'coins', value: 10 }],
    clues: [clue(1, firstClue, firstBand), clue(2, secondClue, secondBand)],
    linksTo: key,
    title,
  };
}

/**
 * The empty entry before the scenes makes a level's index equal its number in the key, so
 * levels[3] is level3.
 */
export function chapterOf(id: number, scenes: Scene[], next_chapter: string, next_chapter_description: string): ChapterRecord {
  return {
    id,
    name: `Chapter ${id}`,
    locked: false,
    character: 1,
    next_chapter,
    next_chapter_description,
    levels: ['', ...scenes.map((scene, index) => levelOf(id, index + 1, scene))],
  };
}

/** The chapters that ship with the game. The others come by download, with tables of their own. */
export function shippedChapters(): StoryFields['chapters'] {
  const first = chapterOf(1, firstChapter, 'Office Building', "Let's see what my father's office is hiding.");
  const second = chapterOf(2, secondChapter, 'Prague is my new home', 'Adele is offering me a perfect hideaway.');
  // The first gap skips the empty entry and the others skip scenes, so each name stands at its
  // scene's number: the Piano Room at 4, the Office at 3, the Cubicles at 5. Reordering the tables
  // would make these names point to other scenes.
  const [, yard, livingRoom, , pianoRoom] = first.levels;
  const [, , , office, , cubicles] = second.levels;
  yard.locked = false;
  // Two scenes in one place.
  for (const scene of [livingRoom, office, cubicles]) scene.merge = 2;
  pianoRoom.completed = true;
  // With the empty entry in front, a chapter's index equals its id.
  return ['', first, second];
}

/**
 * The chapters are built at each call, because readChapters and others write into them.
 */
export function storyDefaults() {
  return {
    chapters: shippedChapters(),
    selected_chapter: 1,
    selected_level: 0,
    selected_scene_to_play: '',
    selected_chapter_animation: 0,
    temp_new_unlocked_scene: none,
    selected_task: '',
    level_time: 0,
    selected_level_mod: '_mod1',
    temp_clue_item_index: none,
    clue_in_scene: false,
    replayed: false,
    last_unlocked_chapter: 1,
    last_unlocked_level: 1,
    current_combo: 1,
    dog_found: false,
  } satisfies Partial<StoryFields>;
}
