/*
 * Checks which archives a phone lacks for one scene of a chapter, given who speaks there and what
 * is installed. The order of the result matters: people come first, then the scenes of the
 * chapter.
 */
import { expect, test } from 'vitest';
import { type ConversationLine, type Conversations, type ConversationTable, defaultRecord } from '../../record';
import { missingArchives } from './missingArchives';

/**
 * Builds a conversation table from pairs of speakers. Lines start at index 1, behind an empty
 * entry.
 */
const talk = (...people: [left: number, right: number][]): ConversationTable => [
  '',
  ...people.map(([character_left, character_right]): ConversationLine => {
    const poses = { character_left_animations: 1, character_right_animations: 1 };
    return { character_left, character_right, ...poses, talk: 'left', message: '' };
  }),
];

const phone = {
  config: Object.assign(defaultRecord(), { device: 'android' as const }),
  global: {
    conversation_chapter1_level1: talk([1, 2]),
    conversation_chapter3_level2: talk([1, 0], [7, 10]),
    conversation_chapter3_level2_clue1: talk([1, 8], [2, 7]),
  } as Conversations,
  downloadedChapters: ['', { z1: true, z2: true, type: '_full' }] as ['', { z1: boolean; z2: boolean; type: '_full' }],
  downloadedCharacters: [8],
  path_to_folder: '',
  first_hog_completed: true,
  cache: { has: () => false },
};

const names = (...[device, chapter]: [device: typeof phone, chapter: number]) =>
  missingArchives(device, chapter, [2], 'content').map(({ url }) => url);

test('a phone fetches who is new in a scene, and the scenes of a chapter that came without them', () => {
  // Character 7 speaks in the scene and again at its clue, yet is fetched once, as speakers are
  // gathered in a set. 8 is installed and 10 comes with the app. Chapter 3 has no entry in
  // downloadedChapters, so its scenes are fetched too.
  expect(names(phone, 3)).toEqual(['content/character7.zip', 'content/chapter3_z1.zip']);
  expect(names(phone, 1)).toEqual([]);
});
