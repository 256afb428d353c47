/*
 * Sorts the real plan, read from content under the working directory, and checks both its order
 * and how wishes overrule it.
 */
import { expect, it } from 'vitest';
import type { MakingJob } from './helper';
import { inOrder, wishedFirst } from './order';
import { plan } from './plan';

const { tasks, start } = inOrder(plan());
const placeOf = (key: string) => tasks.findIndex(({ entries }) => entries.some((entry) => entry.key === key));

it('makes first what a new player sees first', () => {
  const way = ['splash_background_image', 'chapter1_level1_bg', 'character1_1', 'map'].map(placeOf);
  expect(way).toEqual([...way].sort((one, other) => one - other));
  expect(start.has(tasks[placeOf('intro_1')]!.name)).toBe(true);
  expect(start.has(tasks[placeOf('intro_2')]!.name)).toBe(false);
});

it('makes next what somebody waits for', () => {
  const news = ['assets/nothing.png', 'assets/character/character1/1.json'];
  // Emptied by the first call, so the second brings no new wishes.
  const choose = wishedFirst(() => news.splice(0));
  const waiting = tasks.map((task): MakingJob => ({ task, folder: '', quietly: false }));
  // The unknown picture matches no task and is dropped; the character's path then finds its task
  // by the table.
  expect(choose(waiting)?.task).toBe(tasks[placeOf('character1_1')]);
  expect(choose(waiting)?.task).toBe(tasks[0]);
});
