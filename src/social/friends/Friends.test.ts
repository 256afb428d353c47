/*
 * Checks that the friends and their names outlast a failing network, and that names which can't be
 * shown are replaced.
 */
import { expect, it } from 'vitest';
import type { Game } from '../../Game';
import { Friends } from './Friends';

it('goes on knowing her friends when the social network fails, and names those whose own name can’t be shown', async () => {
  // Three cases: both names pass; only the first name passes and stands for the whole; neither
  // passes, which leaves Friend and no first name.
  const people: Record<string, object> = {
    '1': { name: 'Ada Hill', first_name: 'Ada' },
    '2': { name: 'Cy Shitwell', first_name: 'Cy' },
    '3': { name: 'Shit Well', first_name: 'Shit' },
  };
  let isSilent = false;
  // Takes the id out of a path like /2?fields=..., which works for ids of one character only.
  const request = async (path: string) => {
    if (isSilent) throw new Error('Too many requests');
    return path === '/me/friends' ? { data: Object.keys(people).map((id) => ({ id })) } : people[path.slice(1, 2)];
  };
  const friends = new Friends({
    cache: { has: () => false },
    shell: { device: { kind: 'desktop' }, social: { request } },
  } as unknown as Game);
  const names = async () => (await friends.players()).map(({ name, firstName }) => [name, firstName]);
  const known = [
    ['Ada Hill', 'Ada'],
    ['Cy', 'Cy'],
    ['Friend', ''],
  ];
  expect(await names()).toEqual(known);
  isSilent = true;
  // The list now comes from the ids remembered, and the profiles from the answers kept in the
  // first round.
  expect(await names()).toEqual(known);
});
