import { existsSync } from 'node:fs';
import { soundKeys } from '../../sound/keys';
import { toMp3 } from '../../sound/kit/encode';
import { stereoSilence } from '../../sound/kit/sound';
import { effects, type Rendered, render, tunes } from '../../sound/sounds';
import type { AudioEntry } from '../../src/engine/AssetEntry';
import { fingerprint, ofCode, ofFiles } from './fingerprint';
import type { Files, Work } from './Task';

const names = new Set([...tunes.map(({ name }) => name), ...Object.keys(effects)]);

/** A tune depends on its own notes and the instruments; effects are quick, so any change of one renews all. */
function sourcesOf(name: string): string {
  const notes = `sound/music/${name}.ts`;
  return ofFiles('sound/kit') + (existsSync(notes) ? ofCode(notes) : ofFiles('sound/effects'));
}

const silence = (): Rendered => ({ sound: stereoSilence(0.3), loop: false });

/** A sound, as MP3: every browser and phone plays that. */
export function soundWork(entries: readonly AudioEntry[]): Work {
  const { key } = entries[0]!;
  const name = soundKeys[key] ?? key;
  const isPlaceholder = !names.has(name);
  return {
    fingerprint: isPlaceholder ? fingerprint('silence') : sourcesOf(name),
    isPlaceholder,
    async make() {
      const { sound, loop } = isPlaceholder ? silence() : render(name);
      const files: Files = new Map();
      for (const { path } of entries) files.set(path, await toMp3(sound, loop));
      return files;
    },
  };
}
