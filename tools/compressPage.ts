import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import type { Plugin } from 'vite';

/** Lays compressed copies beside the texts of the built page, so that the server needn't compress them for every visitor. */
export function compressPage(): Plugin {
  return {
    name: 'compress-page',
    apply: 'build',
    async writeBundle({ dir = '' }, files) {
      for (const name of Object.keys(files).filter((name) => /\.(html|js|css)$/.test(name))) {
        const path = join(dir, name);
        const text = await readFile(path);
        await writeFile(`${path}.br`, brotliCompressSync(text));
        await writeFile(`${path}.gz`, gzipSync(text, { level: 9 }));
      }
    },
  };
}
