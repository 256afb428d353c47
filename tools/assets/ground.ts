import { paintValley } from '../../art/valley/land/world';
import { ofCode } from './fingerprint';
import { webp } from './pictures';
import type { Files, Task, Work } from './Task';

/** The valley's land in one painting, cut in two because of its size; the right part begins with the left one's last column. */
const cuts: Record<string, readonly [left: number, width: number] | undefined> = { map: [0, 4000], map2: [3999, 2001] };

export const groundWork = ({ entries }: Task): Work => ({
  fingerprint: ofCode('art/valley/land/world.ts'),
  async make() {
    const partOfValley = await paintValley();
    const files: Files = new Map();
    for (const { key, path } of entries) files.set(path, await webp(partOfValley(...cuts[key]!), 'painting'));
    return files;
  },
});
