/*
 * Checks where unpackArchive puts the files of a zip, and which archives it refuses.
 */
import { strFromU8, strToU8, zipSync } from 'fflate';
import { describe, expect, it } from 'vitest';
import { unpackArchive } from './unpackArchive';

/**
 * Each file's content is its own name, so a test can tell which entry landed under which path.
 */
const archiveOf = (...names: string[]) => zipSync(Object.fromEntries(names.map((name) => [name, strToU8(name)])));

describe('unpackArchive', () => {
  it('puts every file under the folder', () => {
    const files = unpackArchive(archiveOf('chapter3/', 'chapter3/hog/bg.jpg', './chapter3/config.json'), 'orviaskeepsake');
    expect([...files].map(([path, bytes]) => [path, strFromU8(bytes)])).toEqual([
      ['orviaskeepsake/chapter3/hog/bg.jpg', 'chapter3/hog/bg.jpg'],
      ['orviaskeepsake/chapter3/config.json', './chapter3/config.json'],
    ]);
  });

  it.each(['../save.json', 'chapter3/../../save.json', 'chapter3\\..\\..\\save.json', '/etc/save.json', '\\save.json', 'C:save.json'])(
    'refuses an archive with the path %s',
    (path) => {
      // The call alone throws, even with a good file in front, because every name is checked
      // before anything is unpacked.
      expect(() => unpackArchive(archiveOf('chapter3/good.json', path), 'orviaskeepsake')).toThrow('leads out');
    },
  );

  it.each([
    ['cut off', archiveOf('a.json', 'b.json').subarray(0, 150)],
    ['a web page', strToU8('<html>Not found</html>'.repeat(9))],
    ['empty', archiveOf()],
  ])('refuses a file that is %s', (_, bytes) => {
    // Files are unpacked only as they are asked for, so spreading them also brings out errors that
    // the first pass over the names would miss.
    expect(() => [...unpackArchive(bytes, 'orviaskeepsake')]).toThrow(expect.objectContaining({ reason: 'archive' }));
  });
});
