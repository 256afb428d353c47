import { existsSync, readFileSync } from 'node:fs';
import type { JsonEntry } from '../../src/engine/AssetEntry';
import { fingerprint } from './fingerprint';
import type { Work } from './Task';

/** Tables lie in "content" as they do in the game; they are packed without the spaces that people like. */
export function tableWork({ path }: JsonEntry): Work {
  const source = path.replace(/^assets/, 'content');
  const isPlaceholder = !existsSync(source);
  const table = isPlaceholder ? '{}' : JSON.stringify(JSON.parse(readFileSync(source, 'utf8')));
  return { fingerprint: fingerprint(table), isPlaceholder, make: async () => new Map([[path, table]]) };
}
