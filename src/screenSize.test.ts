/*
 * Checks widths at a height of 640: 640 * 2000 / 900 is about 1422 and is held at 1400.
 */
import { expect, test } from 'vitest';
import { logicalWidth } from './screenSize';

test.each([
  ['16:9', 1920, 1080, 1138],
  ['19.5:9', 1950, 900, 1387],
  ['20:9 and wider', 2000, 900, 1400],
  ['4:3', 1024, 768, 1024],
  ['portrait', 390, 844, 1024],
  ['a page without a size', 0, 0, 1024],
])('%s', (_, width, height, expected) => expect(logicalWidth(width, height)).toBe(expected));
