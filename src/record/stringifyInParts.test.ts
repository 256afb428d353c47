/*
 * Compares the text written with a depth of 3 to that of JSON.stringify, for whole records,
 * left-out fields, top-level arrays and dates.
 */
import { expect, test } from 'vitest';
import { lateRecord } from './samples/lateRecord';
import { stringifyInParts } from './stringifyInParts';

test.each([
  ['a whole record', lateRecord()],
  ['fields that JSON leaves out', { a: undefined, b: { c: undefined, d: null, 'quote "': [undefined, '🔎'] }, e: {}, f: () => 1 }],
  ['other values', [1, 'text', { a: 1 }]],
  ['a date', { saved: new Date(0) }],
])('writes %s as JSON does', (_, value) => {
  expect(stringifyInParts(value, 3)).toBe(JSON.stringify(value));
});
