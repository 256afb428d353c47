import Fastify from 'fastify';

/** Stands in for the social network's graph: the access token "proof of 5" belongs to player 5. */
export async function startSocialGraph(): Promise<{ address: string; stop(): Promise<void> }> {
  const graph = Fastify({ forceCloseConnections: true });
  graph.get('/me', async ({ headers }) => ({ id: headers.authorization?.replace('Bearer proof of ', '') }));
  const address = await graph.listen({ port: 0, host: '127.0.0.1' });
  return { address, stop: () => graph.close() };
}
