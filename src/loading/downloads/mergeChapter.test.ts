/*
 * Checks how the tables of a chapter enter the player's record: joining, renewing, waiting and
 * being refused, and how album items owed for earlier finds are paid. It runs on the real content
 * of chapter 3 and on a freshly started record that ends at chapter 2. A merge changes that record
 * in place, so the order of merges inside a test matters, and chapter 4 can join only after
 * chapter 3.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import collections from '../../../content/boot/collections.json';
import animations from '../../../content/chapter3/configAnimations.json';
import chapter from '../../../content/chapter3/configChapters.json';
import conversations from '../../../content/chapter3/configConversations.json';
import { type AlbumGrantEntry, defaultRecord, type GlobalRecord, type PlayerRecord, row, rows } from '../../record';
import { checkChapters } from '../../record/reconcile/chapters';
import { startGame } from '../../record/samples/startGame';
import { grantMissedItems } from './grantMissedItems';
import { type ChapterTables, mergeChapter, takeConversations } from './mergeChapter';

/**
 * The imported JSON is shared by all tests in here, and some of them write to their tables, so
 * each call hands out a deep copy.
 */
const tables = () => structuredClone({ chapter, animations, conversations }) as unknown as ChapterTables;
let record: PlayerRecord;
beforeEach(() => {
  record = startGame(defaultRecord()).config;
});

describe('a new chapter', () => {
  it('joins the story with its scenes and names', () => {
    expect(mergeChapter(3, tables(), record)).toBe(true);
    // Index 0 holds an empty entry, so three chapters make a length of 4.
    expect(record.global.chapters).toHaveLength(4);
    expect(row(row(record.global.chapters, 3).levels, 1)).toMatchObject({ linksTo: 'chapter3_level1', locked: false });
    expect(record.global.animation_chapter3_level2).toEqual(animations.animation_chapter3_level2);
    expect(record.character7).toEqual({ name: 'Adele' });
  });

  it('keeps the progress in it when it comes with other tables, and brings once what its clues now bring', () => {
    mergeChapter(3, tables(), record);
    const scene = ({ chapters }: Pick<GlobalRecord, 'chapters'>) => row(row(chapters, 3).levels, 1);
    // Object.assign returns the scene itself, so the same statement can go on to mark its first
    // clue as found.
    Object.assign(scene(record.global), { locked: false, progress: 0.6 }).clues[0].found = true;
    const renewed = tables();
    const card = { group: 'postcard_group', item: 8, message: '', iconSrc: '', collectionSeen: 'postcard' } as const;
    Object.assign(row(renewed.chapter.levels, 1).clues[0], { name: 'Letter', collection: card });
    // In the first round the known clue has no collection and the renewed one has, so the card is
    // added. In the second round the known clue has it already, and bringProgress skips it: copies
    // stays at 1.
    for (const _ of ['new tables', 'the next start']) {
      mergeChapter(3, renewed, record);
      expect(scene(record.global)).toMatchObject({
        locked: false,
        progress: 0.6,
        clues: [{ name: 'Letter', found: true }, { found: false }],
      });
      expect([row(record.global.postcard_group, 8).copies, record.global.chapters.length]).toEqual([1, 4]);
    }
  });

  it('bears the titles and names that this version corrects, also when a save brings others', () => {
    mergeChapter(3, tables(), record);
    // Chapter 4 is made from the text of chapter 3. The id must change along with the names, as
    // mergeChapter throws when it differs from the number asked for.
    mergeChapter(4, JSON.parse(JSON.stringify(tables()).replaceAll('chapter3', 'chapter4').replace('"id":3', '"id":4')), record);
    const [first, second] = rows(row(record.global.chapters, 4).levels);
    expect([first?.merge, second?.clues.map(({ name }) => name)]).toEqual([2, ['Principal', 'Lift Crank']]);
    // This puts a differing name back, as an older save would. checkChapters has to correct the
    // name and still keep the clue found.
    Object.assign(second!.clues[0]!, { name: 'Riviera Postcard', found: true });
    const { chapters } = checkChapters(record.global);
    expect(row(row(chapters, 4).levels, 2).clues[0]).toMatchObject({ name: 'Principal', found: true });
  });

  it('waits for those before it', () => {
    // What is left is the empty entry and chapter 1. As 3 is greater than the length 2, the merge
    // returns false before it writes anything.
    record.global.chapters.length = 2;
    expect(mergeChapter(3, tables(), record)).toBe(false);
    expect(record.global.chapters).toHaveLength(2);
  });

  it('changes nothing that is not its own', () => {
    const foreign = tables();
    // Neither key fits the pattern of character followed by digits, so the merge must not let them
    // overwrite the player's own fields.
    Object.assign(foreign.chapter.characters!, { coins: 1_000_000, token: 'stolen' });
    Object.assign(foreign.animations, { chapters: [], animation_chapter1_level1: {} });
    Object.assign(foreign.conversations, { conversation_chapter1_level1: [], __proto__: 'x' });
    const before = structuredClone(record);
    const known: Record<string, unknown> = {};
    mergeChapter(3, foreign, record);
    takeConversations(3, foreign.conversations, known);
    expect([record.coins, record.token]).toEqual([before.coins, before.token]);
    expect(record.global.animation_chapter1_level1).toEqual(before.global.animation_chapter1_level1);
    // The conversations of chapter 3 come through, for scenes and clues, while the added one for
    // chapter 1 is filtered out by the chapter number in the pattern.
    expect(Object.keys(known)).toHaveLength(18);
  });

  it('is refused under a wrong number', () => {
    // The id is compared before the gap check, so wrong tables throw instead of returning false as
    // a chapter that merely comes too early does.
    expect(() => mergeChapter(4, tables(), record)).toThrow('chapter 4');
    expect(record.global.chapters).toHaveLength(3);
  });
});

it('clues that were found before bring what they owe the album, once', () => {
  const grants = collections as AlbumGrantEntry[];
  const copies = () => [record.global.stamp_group[1], record.global.postcard_group[5]].map((item) => item?.copies);
  const letter = row(row(record.global.chapters, 1).levels, 2);
  letter.clues[1].found = true;
  grantMissedItems(grants, record);
  expect(copies()).toEqual([0, 0]); // the scene is still locked
  letter.locked = false;
  mergeChapter(3, tables(), record);
  row(row(record.global.chapters, 3).levels, 1).clues[0].found = true;
  grantMissedItems(grants, record);
  // The second call finds copies at 1 and not 0, so it adds nothing.
  grantMissedItems(grants, record);
  expect(copies()).toEqual([1, 1]);
});
