/*
 * Appends a note to twenty bytes and reads it back; 1.5 returns exactly because a 32-bit float can
 * hold it.
 */
import { expect, it } from 'vitest';
import { densityNote, notedDensity } from './density';

it('reads the density that stands behind a picture, and none where there is no note', () => {
  const picture = Uint8Array.from({ length: 20 }, (_, at) => at);
  expect(notedDensity(Uint8Array.from([...picture, ...densityNote(1.5)]))).toBe(1.5);
  expect(notedDensity(picture)).toBeUndefined();
  expect(notedDensity(new Uint8Array())).toBeUndefined();
});
