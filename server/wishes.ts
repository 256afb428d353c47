import { appendFileSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

/*
 * While the assets are made, players may ask for some that aren't there yet. The server writes down their paths,
 * and the build makes them next. The two may be any processes that share the folder "built".
 */

const fileIn = (built: string) => join(built, 'cache', 'wishes');

/** How long a build may be silent. */
const patience = 30_000;

/** A build works in this folder just now. */
export function isBeingBuilt(built: string): boolean {
  const alive = statSync(join(built, 'cache', 'lock'), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  return Date.now() - alive < patience;
}

export const noteWish = (built: string, path: string): void => appendFileSync(fileIn(built), `${path}\n`);

/** Gives the paths that have been asked for since it was asked the last time. */
export function wishesFor(built: string): () => string[] {
  const file = fileIn(built);
  rmSync(file, { force: true });
  let read = 0;
  return () => {
    if ((statSync(file, { throwIfNoEntry: false })?.size ?? 0) <= read) return [];
    const text = readFileSync(file);
    const news = text.subarray(read).toString().split('\n').filter(Boolean);
    read = text.length;
    return news;
  };
}
