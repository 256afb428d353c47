/*
 * Holds readJson and fieldsOf against JSON.parse on an awkward object, then feeds readJson broken
 * texts.
 */
import { expect, it } from 'vitest';
import { fieldsOf, readJson } from './readJson';

/**
 * Brackets, commas, quotes and backslashes inside strings must not be taken for structure.
 */
const odd = {
  'a "name", {odd}: \\': ['],', { '': '}' }, [[]], {}],
  '\u2028é\n': '\\"',
  number: -1.5e-7,
  nothing: null,
  list: [{ run: 'phone', saves: 3, more: [1] }, {}],
};

it.each([undefined, 2])('finds the fields of any object, whatever stands in them, with %s spaces', (spaces) => {
  const json = JSON.stringify(odd, undefined, spaces);
  const fields = [...fieldsOf(json)].map(([name, value]) => [name, JSON.parse(value)]);
  expect(Object.fromEntries(fields)).toEqual(odd);
  // Fields not named, like "more", are dropped and "missing" is not made up, while json keeps the
  // whole text.
  const schema = { properties: { number: {}, list: { items: { properties: { run: {}, saves: {} } } }, missing: {} } };
  const read = readJson(json, schema) as { json: string };
  expect(read).toEqual({ number: -1.5e-7, list: [{ run: 'phone', saves: 3 }, {}] });
  expect(JSON.parse(read.json)).toEqual(odd);
});

it.each(['', '{', '{"a":1', '{"a":1}}', '{"a"}', '{a:1}', '{"a":1,}', '{"a', '{"a":tru}', '"a\\"'])('refuses %s', (json) => {
  expect(() => readJson(json, { properties: { a: {} } })).toThrow('Not JSON');
});
