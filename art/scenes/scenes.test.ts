/*
 * Runs the same two checks on every scene exported by the index, with the scene's key as the test
 * title.
 */
import { describe, expect, it } from 'vitest';
import { scenes } from '.';

describe.each(Object.entries(scenes))('%s', (_, { scenery, things }) => {
  it('has fifty things, each with a name of its own', () => {
    // A repeated label collapses in the set, so fifty things with one name used twice count 49 and
    // fail.
    expect(new Set(things.map(({ label }) => label)).size).toBe(50);
  });

  it('hides things only behind scenery that is there', () => {
    // Things without a "behind" list add nothing; a failure shows the unknown names themselves.
    expect(things.flatMap(({ behind = [] }) => behind).filter((name) => !(name in scenery))).toEqual([]);
  });
});
