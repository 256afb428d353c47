/*
 * Runs `create` twice on a stub game, first without and then with tables in the cache; `after`
 * calls back at once, so the pause takes no time, and `start` only notes the key, which is why the
 * test itself calls `create` again.
 */
import { expect, it } from 'vitest';
import type { Game } from '../Game';
import { Loading } from './Loading';

it('asks again for tables that did not come', () => {
  let isServerThere = false;
  const started: string[] = [];
  const loading = new Loading();
  loading.game = {
    cache: { has: () => isServerThere },
    clock: { after: (_milliseconds: number, run: () => void) => run() },
    screens: { start: (key: string) => started.push(key) },
  } as unknown as Game;
  loading.create();
  isServerThere = true;
  loading.create();
  expect(started).toEqual(['loading', 'splash']);
});
