import { expect, it } from 'vitest';
import { densityNote, notedDensity } from './density';

it('reads the density that stands behind a picture, and none where there is no note', async () => {
  const picture = Uint8Array.from({ length: 20 }, (_, at) => at);
  expect(await notedDensity(new Blob([picture, densityNote(1.5) as Uint8Array<ArrayBuffer>]))).toBe(1.5);
  expect(await notedDensity(new Blob([picture]))).toBeUndefined();
  expect(await notedDensity(new Blob([]))).toBeUndefined();
});
