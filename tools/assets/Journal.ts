import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { writeFile } from '../writeFile';
import type { Made } from './Task';

/** What the last build made, so that the next one can leave it as it is. */
export class Journal {
  /** The fingerprint of everything that the build reads; empty while anything is missing. */
  sources = '';
  /** The same as soon as everything stands that the game begins with. */
  start = '';
  made: Record<string, Made | undefined> = {};
  /** The files of all packages. */
  packages: string[] = [];

  constructor(
    private readonly folder: string,
    private readonly file = join(folder, 'cache', 'journal.json'),
  ) {
    if (existsSync(file)) Object.assign(this, JSON.parse(readFileSync(file, 'utf8')));
  }

  isComplete(sources: string): boolean {
    const files = Object.values(this.made).flatMap((made) => made!.files);
    return this.sources === sources && [...files, ...this.packages].every((path) => existsSync(join(this.folder, path)));
  }

  save(): void {
    const { sources, start, made, packages } = this;
    writeFile(this.file, JSON.stringify({ sources, start, made, packages }));
  }
}
