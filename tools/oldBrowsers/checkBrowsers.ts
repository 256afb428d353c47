import type { Plugin } from 'vite';
import { lacking } from './lacking.ts';
import { namesIn } from './namesIn.ts';

/** The game runs in these and in all that came after them. */
export const oldestBrowsers = { safari: '15.4', chrome: '103', firefox: '115' };

/** Used in these places all the same: they are for developers only, or have looked before in a way that can't be seen here. */
const allowed: Record<string, readonly string[]> = {
  'src/platform/browser/PageFullScreen.ts': ['.requestFullscreen', '.exitFullscreen'],
  'src/platform/standIn/': ['AbortSignal.any'],
  'node_modules/@capacitor/clipboard/': ['.getType'],
  'node_modules/pixi.js/': ['OffscreenCanvas', 'TouchEvent', '.cancelVideoFrameCallback', '.getPreferredCanvasFormat'],
};

/** PixiJS could draw by it, but doesn't here. */
const webGpu = /\/gpu\/|WebGPU/;

/** Ends the build when the page needs what one of the oldest browsers lacks. Newer syntax is written in an older way. */
export function checkBrowsers(): Plugin {
  const needs: { name: string; file: string }[] = [];
  const own = new Set<string>();
  return {
    name: 'check-browsers',
    apply: 'build',
    moduleParsed({ id, code }) {
      const file = id.split('?')[0]!;
      if (!code || !/\.m?[jt]s$/.test(file) || webGpu.test(file)) return;
      const names = namesIn(file, code);
      for (const name of names.own) own.add(name);
      for (const name of names.needed) needs.push({ name, file });
    },
    buildEnd() {
      const missing = lacking(oldestBrowsers);
      const isAllowed = (name: string, file: string) =>
        Object.entries(allowed).some(([place, names]) => file.includes(place) && names.includes(name));
      const faults = needs.filter(({ name, file }) => missing.has(name) && !own.has(name) && !isAllowed(name, file));
      if (faults.length > 0) this.error(faults.map(({ name, file }) => `${file}: ${missing.get(name)} lacks ${name}`).join('\n'));
    },
  };
}
