import { defineConfig } from 'vite';
import { compressPage } from './tools/compressPage.ts';
import { checkBrowsers, oldestBrowsers } from './tools/oldBrowsers/checkBrowsers.ts';
import { sparingFrames } from './tools/sparingFrames.ts';

export default defineConfig(({ mode }) => ({
  // The phone apps have their page at hand.
  plugins: [sparingFrames(), checkBrowsers(), mode !== 'phone' && compressPage()],
  base: './',
  // The built assets, at the addresses at which the game server has them too.
  publicDir: 'built',
  build: {
    target: Object.entries(oldestBrowsers).map((browser) => browser.join('')),
    outDir: 'dist',
    copyPublicDir: false,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
}));
