/*
 * Starts the server on a new temporary folder, waits until it prints its address, and hands back
 * that address with a stop that ends the process and deletes the folder.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

export interface RunningServer {
  address: string;
  stop(): Promise<void>;
}

/** Runs the real game server as a process of its own, with an empty database and any free port. */
export async function startServer(settings: Record<string, string> = {}): Promise<RunningServer> {
  const folder = mkdtempSync(join(tmpdir(), 'game-server-'));
  const env = { ...process.env, PORT: '0', DATABASE_URL: pathToFileURL(join(folder, 'game.db')).href, ...settings };
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  // Listened for from the beginning, so that stop also resolves when the process has ended before
  // it is called.
  const hasEnded = new Promise<void>((resolve) => server.once('exit', () => resolve()));
  const address = await new Promise<string>((resolve, reject) => {
    server.stdout.once('data', (text) => resolve(/http\S+/.exec(String(text))![0]));
    server.once('exit', () => reject(new Error('The game server did not start')));
  });
  return {
    address,
    async stop() {
      server.kill();
      await hasEnded;
      // Comes after the exit, as the running process may still have the database open.
      rmSync(folder, { recursive: true, force: true });
    },
  };
}
