/*
 * Runs real Vite builds to try the browser check: the project's own page must pass, small made-up
 * pages must fail or pass as their code deserves. Nothing is written to disk.
 */
import { build } from 'vite';
import { expect, test } from 'vitest';
import { checkBrowsers } from './checkBrowsers';

const silently = { logLevel: 'silent', build: { write: false } } as const;

/**
 * The plugin answers every id with the given code, so "/page.js" needs no file, and the project's
 * config is left out.
 */
const buildPage = (code: string) =>
  build({
    ...silently,
    configFile: false,
    plugins: [{ name: 'page', resolveId: (id) => id, load: () => code }, checkBrowsers()],
    build: { write: false, lib: { entry: '/page.js', formats: ['es'] } },
  });

test('the page needs nothing that the oldest browsers lack', async () => {
  await build(silently);
});

test.each([
  ['.toSorted', '[2, 1].toSorted()'],
  ['.groupBy', 'Object.groupBy([1], String)'],
  ['AbortSignal.any', 'AbortSignal.any([])'],
  ['OffscreenCanvas', 'new OffscreenCanvas(1, 1)'],
  ['lookbehind_assertion', '/(?<=a)b/'],
  ['.unicodeSets', '/[a--b]/v'],
])('the build says who lacks %s', async (name, code) => {
  // The export keeps the bundler from dropping the code as unused.
  await expect(buildPage(`export const used = ${code}`)).rejects.toThrow(`page.js: safari 15.4 lacks ${name}`);
});

test('a page may use what it looks for first, and what is its own', async () => {
  // `union` is also a method of newer sets, but here the object brings its own.
  await buildPage(`
    export const canvas = 'OffscreenCanvas' in globalThis && new OffscreenCanvas(1, 1);
    export const lock = () => navigator.wakeLock?.request('screen');
    export const basket = { union: () => [] };
    basket.union();`);
});
