import { mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import process from 'node:process';

const pause = new Int32Array(new SharedArrayBuffer(4));

/** Windows refuses it while somebody reads the old file, which takes a moment. */
function replace(file: string, draft: string, tries = 100): void {
  try {
    renameSync(draft, file);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EPERM' || tries === 0) throw error;
    Atomics.wait(pause, 0, 0, 10);
    replace(file, draft, tries - 1);
  }
}

/** Whoever reads a file while it is written finds the old one or the new one. */
export function writeFile(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, content);
  replace(file, draft);
}
