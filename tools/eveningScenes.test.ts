/*
 * Checks the third chapter's tables against the evening scenes: clues, talks and animations must
 * all be found under the names that the levels use.
 */
import { expect, it } from 'vitest';
import animations from '../content/chapter3/configAnimations.json';
import chapter from '../content/chapter3/configChapters.json';
import conversations from '../content/chapter3/configConversations.json';
import { eveningScenes } from './assets/eveningScenes';

/**
 * Entries that are mere strings have no clues to check.
 */
const levels = chapter.levels.flatMap((level) => (typeof level === 'string' ? [] : [level]));

it.each(levels)('$linksTo holds the clues that its tables name, and all that is said about them', ({ linksTo, clues, conversation }) => {
  const { things } = eveningScenes[linksTo];
  expect(clues.map(({ item_index }) => things[item_index].label)).toEqual(clues.map(({ name }) => name));
  // A set drops repeated labels, so a scene needs 50 different ones, however many things it has.
  expect(new Set(things.map(({ label }) => label)).size).toBe(50);
  expect(Object.keys(conversations)).toEqual(expect.arrayContaining([conversation.name, ...clues.map((clue) => clue.conversation)]));
  expect(animations).toHaveProperty(`animation_${linksTo}`);
});
