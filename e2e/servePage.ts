import { createServer } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Where the game's page and its modules are served. */
    address: string;
  }
}

/** Serves the sources for the browser tests, on a free port. */
export default async function servePage(project: TestProject): Promise<() => Promise<void>> {
  const server = await createServer({
    logLevel: 'error',
    // A cache of its own: a development server may be running beside the tests.
    cacheDir: 'node_modules/.vite-tests',
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  });
  await server.listen();
  project.provide('address', server.resolvedUrls!.local[0]!);
  return () => server.close();
}
