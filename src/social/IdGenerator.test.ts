/*
 * Checks the id's form, that it repeats for the same device, and that an empty device id gives
 * none.
 */
import { expect, it } from 'vitest';
import { IdGenerator } from './IdGenerator';

it('makes an id that stays the same and tells nothing of the device', async () => {
  const id = await new IdGenerator('3f9a-device').generate();
  expect(id).toMatch(/^@[2-9A-HJ-NP-Z]{10}$/);
  expect(await new IdGenerator('3f9a-device').generate()).toBe(id);
  // One changed letter gives another hash.
  expect(await new IdGenerator('3f9a-devicf').generate()).not.toBe(id);
  expect(await new IdGenerator('').generate()).toBeUndefined();
});
