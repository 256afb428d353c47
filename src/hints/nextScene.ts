import type { PlayerRecord } from '../record';
import { butterflyCost } from '../record/butterflyCost';
import { scenesOf } from '../record/scenesOf';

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
  const scenes = scenesOf(global);
  const firstLocked = scenes.findIndex(({ record }) => record.locked);
  const { level, record } = scenes[firstLocked === -1 ? scenes.length - 1 : Math.max(0, firstLocked - 1)];
  const isUnfinished = record.progress < 1 && !record.clues.every(({ found }) => found);
  const next = scenes[firstLocked];
  return { isUnfinished, level, butterflies: next && !isUnfinished ? butterflyCost(next.chapter) : undefined };
}
