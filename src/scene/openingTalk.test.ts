/*
 * Checks which conversation opens a play, given the scene, whether its story was heard and how
 * often the first scene was played. A small builder makes the part of the record that the choice
 * reads.
 */
import { expect, it } from 'vitest';
import { defaultRecord, row } from '../record';
import { openingTalk } from './openingTalk';

const story = (selected_level: number, passed: boolean, levelPlayed: number) => {
  // Works on a copy, so that marking a story as passed cannot leak into another case.
  const { chapters } = structuredClone(defaultRecord().global);
  row(row(chapters, 1).levels, selected_level).conversation.passed = passed;
  const firstLevelConversation = { firstConvPassed: false, secondConvPassed: false, firstPopUpPassed: false, levelPlayed };
  return { chapters, selected_chapter: 1, selected_level, firstLevelConversation };
};

it.each([
  ['the story of a new scene', story(2, false, 0), 'conversation_chapter1_level2'],
  ['nothing in a scene that is known', story(2, true, 1), undefined],
  ['nothing when the first scene was left before its end', story(1, true, 0), undefined],
  ['a word in the second play of the first scene', story(1, true, 1), 'first_level_first_conversation'],
  ['another one in its third', story(1, true, 2), 'first_level_second_conversation'],
])('opens with %s', (_, global, key) => {
  expect(openingTalk(global)?.key).toBe(key);
});

it('says the words of the first scene once', () => {
  const global = story(1, true, 1);
  // Sets the heard flag in the same record; the play count stays 1, so only that flag silences the
  // second call.
  openingTalk(global)?.onEnd();
  expect(openingTalk(global)).toBeUndefined();
});
