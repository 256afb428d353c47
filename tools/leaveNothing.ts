import { afterAll, vi } from 'vitest';

// Runs with each file of tests in Node: the next one in the same process finds nothing of it.
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  // The bench keeps its page and the game on it, which takes long to load.
  if (!('document' in globalThis)) vi.resetModules();
});
