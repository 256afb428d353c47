import Fastify from 'fastify';

/** Stands in for the social network's graph: the access token "proof of 5" belongs to player 5, "proof of null" to nobody. It has no answer to "trouble". */
export async function startSocialGraph(): Promise<{ address: string; stop(): Promise<void> }> {
  const graph = Fastify({ forceCloseConnections: true });
  graph.get('/me', async ({ headers: { authorization = '' } }) => {
    if (authorization === 'Bearer trouble') return '<html>Back soon</html>';
    const id = authorization.replace('Bearer proof of ', '');
    return { id: id === 'null' ? null : id };
  });
  const address = await graph.listen({ port: 0, host: '127.0.0.1' });
  return { address, stop: () => graph.close() };
}
