import { describe, expect, it } from 'vitest';
import { defaultRecord } from '../../src/record/defaults/defaultRecord';
import { scenes } from '.';
import type { Scene } from './lib/scene';

const levels = defaultRecord().global.chapters.flatMap((chapter) => (chapter ? chapter.levels.flatMap((level) => level || []) : []));

describe.each(Object.entries<Scene>(scenes))('%s', (key, { scenery, things }) => {
  it('shows the two clues of the story at their numbers', () => {
    const level = levels.find(({ linksTo }) => linksTo === key)!;
    expect(level.clues.map(({ item_index }) => things[item_index]!.label)).toEqual(level.clues.map(({ name }) => name));
  });

  it('has fifty things, each with a name of its own', () => {
    expect(new Set(things.map(({ label }) => label)).size).toBe(50);
  });

  it('hides things only behind scenery that is there', () => {
    expect(things.flatMap(({ behind = [] }) => behind).filter((name) => !(name in scenery))).toEqual([]);
  });
});
