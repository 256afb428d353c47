import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { numberedAnew } from '../../art/kit/numberedAnew';

/** Equal contents have equal fingerprints. */
export function fingerprint(...contents: (string | Uint8Array)[]): string {
  const hash = createHash('sha1');
  for (const content of contents) hash.update(content).update('\0');
  return hash.digest('base64url');
}

const filesIn = (path: string): string[] =>
  statSync(path).isDirectory()
    ? readdirSync(path, { recursive: true, encoding: 'utf8' })
        .map((file) => join(path, file.replaceAll('\\', '/')))
        .filter((file) => /\.(ts|json)$/.test(file))
        .sort()
    : [path];

/** The fingerprint of files and of all code and tables in folders. */
export const ofFiles = (...paths: string[]): string => fingerprint(...paths.flatMap(filesIn).flatMap((file) => [file, readFileSync(file)]));

/** A module and all of the game's own modules that it is built on. */
function modulesOf(module: string, found = new Set<string>()): Set<string> {
  if (found.has(module)) return found;
  found.add(module);
  for (const [, path] of readFileSync(module, 'utf8').matchAll(/from '(\.[^']+)'/g)) {
    const file = join(dirname(module), path!);
    modulesOf(existsSync(`${file}.ts`) ? `${file}.ts` : join(file, 'index.ts'), found);
  }
  return found;
}

/** The fingerprint of code: of modules and everything that they are built on. */
export const ofCode = (...modules: string[]): string => ofFiles(...new Set(modules.flatMap((module) => [...modulesOf(module)].sort())));

/** The fingerprint of drawings. */
export const ofDrawing = (...drawings: string[]): string => fingerprint(...drawings.map(numberedAnew));
