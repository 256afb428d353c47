/*
 * Exercises unlockByClue against a newly started game and the real album table, with the clock
 * fixed at 1000. Each test finds clues by their numbers and then checks both the returned notice
 * and what changed in the shared player record. Within a test the finds build on one another, so
 * their order matters where a clue is found twice or a second letter follows the first.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import albumTable from '../../content/boot/collections.json';
import { type AlbumGrantEntry, defaultRecord, type PlayerRecord, row } from '../record';
import { startGame } from '../record/samples/startGame';
import { unlockByClue } from './clueUnlocks';

/**
 * Replaced before each test, so letters, copies and unlocked goods do not leak from one test into
 * the next.
 */
let config: PlayerRecord;
beforeEach(() => {
  ({ config } = startGame(defaultRecord()));
});

/**
 * The clue record is always taken from the first level of the first chapter. Only chapter, level
 * and number vary, and they select the story unlock and the album entry.
 */
const find = (chapter: number, level: number, number: 1 | 2) => {
  const { clues } = row(row(config.global.chapters, 1).levels, 1);
  return unlockByClue(config, { chapter, level, number, record: clues[number - 1] }, albumTable as AlbumGrantEntry[], 1000);
};

describe('a found clue', () => {
  it('tells about the dog, or about nothing', () => {
    expect(find(1, 1, 1)).toMatchObject({ title: 'Hint', picture: 'icon_dog' });
    expect(find(1, 1, 2)).toBeUndefined();
  });

  it('brings one copy of its album item', () => {
    expect(find(1, 2, 2)).toMatchObject({ title: 'Collection', picture: 'icon_stamps' });
    const { global } = config;
    expect(row(global.stamp_group, 1).copies).toBe(1);
    expect(global.collection_seen).toBe('stamp');
    expect(global.collection_new_item.filter(({ have }) => have)).toEqual([{ name: 'stamp', have: true }]);
  });

  it('says nothing about an item that the album does not have', () => {
    expect(find(21, 2, 1)).toBeUndefined();
    expect(config.global.collection_seen).toBe('');
  });

  it('brings its letter once, however often it is found', () => {
    find(1, 3, 1);
    find(1, 3, 1);
    expect(config.global.activeMessages).toEqual([{ index: 0, time: 1000, read: false, collected: false }]);
  });

  it('points at the mailbox with the first letter only', () => {
    const { global } = config;
    find(1, 3, 1);
    expect(global.first_mailbox).toBe(true);
    // Lowered by hand, so the second letter would be noticed if it raised the flag again.
    global.first_mailbox = false;
    find(3, 4, 2);
    expect([global.activeMessages.length, global.first_mailbox]).toEqual([2, false]);
  });

  it('opens a horse, food and a collar', () => {
    const { global } = config;
    find(1, 5, 1);
    expect([row(global.horse_shop, 1).locked, global.ranch_sketch_found]).toEqual([false, true]);
    const food = row(global.pet_upgrade_group1, 3);
    expect(find(1, 6, 1)).toMatchObject({ title: 'Dog Food', text: `${food.name} has been unlocked\nas a new food item.` });
    expect(food.locked).toBe(false);
    expect(find(3, 1, 2)).toMatchObject({ title: 'Dog Accessories' });
    expect([row(global.pet_upgrade_group2, 1).locked, global.first_dog_collar]).toEqual([false, true]);
  });

  it('cheers the dog up unless he is happy', () => {
    config.mood_points = 90;
    expect(find(11, 1, 2)).toMatchObject({ text: "Reraza's mood upgraded" });
    // 90 + 25 would be 115, so this checks the cap. The second find then meets a full mood and has
    // nothing to tell.
    expect(config.mood_points).toBe(100);
    expect(find(11, 1, 2)).toBeUndefined();
  });
});
