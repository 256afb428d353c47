/*
 * Checks the sizes that `resizePic` writes into a plain object, for a box of 270 by 185.
 */
import { expect, test } from 'vitest';
import { resizePic } from './resizePic';

// The low picture: 100 is under 0.6 * 185 = 111, so it grows by (270 - 55) / 200 = 1.075.
test.each([
  ['a wide thumbnail', 'item_thumbnail', [540, 185], [270, 93]],
  ['a high thumbnail', 'item_thumbnail', [100, 400], [46, 185]],
  ['a small thumbnail', 'item_thumbnail', [20, 20], [20, 20]],
  ['a low picture', 'item', [200, 100], [215, 107.5]],
  ['a high picture', 'item', [100, 370], [50, 185]],
  ['a fitting picture', 'item', [200, 150], [200, 150]],
] as const)('%s', (_, key, [width, height], expected) => {
  const picture = { width, height };
  resizePic(picture, key, 270, 185);
  expect([picture.width, picture.height]).toEqual(expected);
});
