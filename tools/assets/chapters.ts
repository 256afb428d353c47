import { readdirSync, readFileSync } from 'node:fs';
import { levels, type ToldChapter } from '../../src/loading/sets/chapters';
import { type ConversationsByKey, posesIn } from '../../src/loading/speakers';
import { type ChapterRecord, defaultRecord, rows } from '../../src/record';
import { configConversations } from '../../src/record/tables/conversations';

/** Chapters that bring their tables along, by number. The first two are part of the game itself. */
const folders = readdirSync('content')
  .flatMap((name) => /^chapter(\d+)$/.exec(name)?.[1] ?? [])
  .map(Number)
  .sort((one, other) => one - other);

/** One kind of table of all of them. */
export const tables = (name: string) => folders.map((number) => JSON.parse(readFileSync(`content/chapter${number}/${name}.json`, 'utf8')));

export const chapters = (): ChapterRecord[] => [...rows(defaultRecord().global.chapters), ...tables('configChapters')];

/** All conversations of all chapters. */
export function conversations(): ConversationsByKey {
  const story = { global: {} };
  configConversations(story);
  return Object.assign(story.global, ...tables('configConversations'));
}

export const toldChapters = (): ToldChapter[] =>
  chapters().map(({ id, levels }) => ({
    number: id,
    films: rows(levels).flatMap(({ clues }, scene) =>
      clues.flatMap(({ cutscene }, at) => (cutscene ? [{ level: scene + 1, clue: at + 1 }] : [])),
    ),
  }));

/** Orvia and her dog are at hand everywhere. */
const alwaysThere = [1, 10];

/** Who else speaks in the chapters, with the poses that are seen there. */
export function speakers(): Map<number, number[]> {
  const [talks, seen] = [conversations(), new Map<number, number[]>()];
  for (const { id } of chapters()) {
    for (const level of levels) {
      for (const [character, poses] of posesIn(talks, id, level)) {
        if (!alwaysThere.includes(character)) seen.set(character, [...new Set([...(seen.get(character) ?? []), ...poses])].sort());
      }
    }
  }
  return seen;
}
