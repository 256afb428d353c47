/*
 * Checks that shorten brings ninety-one steps down to the three needed ones, two of them
 * neighbours, in their order.
 */
import { expect, it } from 'vitest';
import { shorten } from './shorten';

it('leaves only what is needed, in its order', async () => {
  const steps = Array.from({ length: 100 }, (_, at) => at);
  const shows = async (list: readonly number[]) =>
    [17, 18, 90].every((step) => list.includes(step)) && list.indexOf(90) === list.length - 1;
  expect(await shorten([...steps.slice(0, 91)], shows)).toEqual([17, 18, 90]);
});
