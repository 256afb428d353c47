/*
 * Holds the composed digits against JavaScript's own number text.
 */
import { expect, it } from 'vitest';
import { hundredths, tenths } from './digits';

it('rounds numbers as usual', () => {
  // In tenths, -0.01 becomes -0, which is written without a sign; 0.996 carries over to 1.
  const numbers = [0, -0.01, 0.04, -0.05, 0.05, 0.996, -0.5, 3, -12.35, 70.07, 1234.5678, -99.999];
  expect(numbers.map(tenths)).toEqual(numbers.map((value) => String(Math.round(value * 10) / 10)));
  expect(numbers.map(hundredths)).toEqual(numbers.map((value) => String(Math.round(value * 100) / 100)));
});
