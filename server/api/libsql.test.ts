import { afterAll, vi } from 'vitest';
import { startLibsqlServer } from '../samples/startLibsqlServer';

// The players' accounts behave alike on a distributed libSQL server.
const database = await startLibsqlServer();
vi.stubEnv('DATABASE_URL', database.address);
await import('./api.test');
afterAll(() => database.stop());
