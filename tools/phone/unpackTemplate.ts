import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Lays a fresh project of Capacitor's over what is there, so that the changes that follow always meet the same files.
 * What the makers' tools keep beside the app's own part stays.
 */
export function unpackTemplate(name: 'android' | 'ios-spm', folder: string, app: string): void {
  rmSync(join(folder, app), { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  execFileSync('tar', ['-xzf', `node_modules/@capacitor/cli/assets/${name}-template.tar.gz`, '-C', folder]);
}
