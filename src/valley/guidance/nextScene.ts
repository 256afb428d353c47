import { type PlayerRecord, rows } from '../../record';
import { butterflyCost } from '../../record/butterflyCost';

interface StoryPlace {
  /** The latest open scene has neither its last star nor all its clues. */
  isUnfinished: boolean;
  /** Its number in its chapter. */
  level: number;
  /** What the next scene costs, when there is one and its turn has come. */
  butterflies?: number;
}

/** Where the player is in the story, and what it takes to go on. */
export function nextScene({ global }: Pick<PlayerRecord, 'global'>): StoryPlace {
  const scenes = rows(global.chapters).flatMap((chapter, at) =>
    rows(chapter.levels).map((scene, index) => ({ ...scene, chapter: at + 1, number: index + 1 })),
  );
  const firstLocked = scenes.findIndex(({ locked }) => locked);
  const latest = scenes[firstLocked === -1 ? scenes.length - 1 : Math.max(0, firstLocked - 1)];
  const isUnfinished = latest.progress < 1 && !latest.clues.every(({ found }) => found);
  const next = scenes[firstLocked];
  return { isUnfinished, level: latest.number, butterflies: next && !isUnfinished ? butterflyCost(next.chapter) : undefined };
}
