import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    // What hasn't changed since the last run is at hand.
    experimental: { fsModuleCache: true },
    projects: [
      {
        // One file in place of 757, which each test file would load anew.
        resolve: { alias: { 'pixi.js': fileURLToPath(new URL('node_modules/pixi.js/dist/pixi.mjs', import.meta.url)) } },
        // Some of them start the real game server, on a machine that may be busy.
        test: {
          name: 'unit',
          include: ['{src,server,tools,art,sound,bench}/**/*.test.ts'],
          setupFiles: 'tools/leaveNothing.ts',
          hookTimeout: 60_000,
          testTimeout: 60_000,
        },
      },
      {
        test: {
          name: 'browser',
          include: ['e2e/**/*.test.ts'],
          globalSetup: 'e2e/servePage.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // Every browser draws with several cores.
          maxWorkers: 4,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
