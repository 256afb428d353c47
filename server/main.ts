import process from 'node:process';

// Serves the game on PORT (8080 when not set) until it is stopped.
const oldestNode = '20.19';
if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
  stop(`The game server needs Node.js ${oldestNode} or later; this is ${process.versions.node}.`);
}

const port = Number(process.env.PORT || 8080);
if (!Number.isInteger(port) || port < 0 || port > 65535) stop(`PORT must be a number up to 65535, not "${process.env.PORT}".`);

// Loaded only now, because an old Node.js would stumble over it.
const { createServer } = await import('./createServer');
const { DATABASE_URL, DATABASE_TOKEN, SOCIAL_GRAPH_URL, PROXIES, HOST = '127.0.0.1' } = process.env;
try {
  const server = await createServer({
    databaseUrl: DATABASE_URL,
    databaseToken: DATABASE_TOKEN,
    socialGraph: SOCIAL_GRAPH_URL,
    proxies: PROXIES,
  });
  const address = await server.listen({ port, host: HOST, backlog: 4096 });
  console.log(`Orvia's Keepsake is ready: ${address.replace('127.0.0.1', 'localhost')}`);
  if (!SOCIAL_GRAPH_URL) console.log('SOCIAL_GRAPH_URL is not set: only players on this machine can sign in to the social network.');
  // A terminal and npm may both send one. Without these, a container would wait for the server in vain.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => server.close().then(() => process.exit()));
} catch (error) {
  const { code, message } = error as NodeJS.ErrnoException;
  stop(
    code === 'EADDRINUSE'
      ? `Port ${port} is in use. Choose another one, for example PORT=${port + 1}.`
      : `The game server could not start: ${message}`,
  );
}

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}
