import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import type { Plugin } from 'vite';

/** Lays compressed copies beside the texts of the built page, so that the server needn't compress them for every visitor. */
export function compressPage(): Plugin {
  const copy = async (path: string) => {
    const text = await readFile(path);
    await writeFile(`${path}.br`, await promisify(brotliCompress)(text));
    await writeFile(`${path}.gz`, await promisify(gzip)(text));
  };
  return {
    name: 'compress-page',
    apply: 'build',
    async writeBundle({ dir = '' }, files) {
      const texts = Object.keys(files).filter((name) => /\.(html|js|css)$/.test(name));
      await Promise.all(texts.map((name) => copy(join(dir, name))));
    },
  };
}
