/*
 * Reads the source text of the rooms listed in floors and collects each relative import that leads
 * to another room on the same floor or a higher one. The test compares that list with an empty
 * one, so a failure prints the file and the import at fault.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { expect, it } from 'vitest';

/** From the ground up. `docs/architecture.md` tells why. */
const floors = [
  ['engine'],
  ['platform', 'record'],
  ['ui', 'sync'],
  ['map', 'economy', 'loading'],
  ['buildings'],
  ['hints'],
  ['album', 'challenges', 'funhouse', 'ranch', 'scene', 'social', 'story', 'valley'],
  ['startup'],
];
/**
 * A folder that is not listed gives -1, which is below each floor, so imports from it pass.
 */
const floorOf = (room: string) => floors.findIndex((rooms) => rooms.includes(room));

it('has each room know only rooms below its own floor', () => {
  const found = floors.flat().flatMap((room) => {
    const files = readdirSync(`src/${room}`, { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.ts$/.test(file));
    return files.flatMap((file) => {
      // These show and play what they like, for developers and tests.
      if (/gallery|samples/.test(file)) return [];
      const path = `src/${room}/${file}`;
      const imports = readFileSync(path, 'utf8').matchAll(/ from '(\.[^']+)'/g);
      // For src/funhouse/Booth.ts, '../record/funHouseGames' becomes ['record', 'funHouseGames']:
      // the room comes first, the path inside it after.
      const others = [...imports].map(([, to]) => relative('src', join(path, '..', to)).split(sep));
      // An import such as '../Game' leaves rest empty, because it names a file directly in src and
      // no room.
      const tooHigh = others.filter(([other, ...rest]) => other !== room && rest.length > 0 && floorOf(other) >= floorOf(room));
      return tooHigh.map((other) => `${path} -> ${other.join('/')}`);
    });
  });
  expect(found).toEqual([]);
});
