/*
 * Replaces Fastify's body parsers with one that unpacks gzip where needed and picks out what the
 * route's schema names.
 */
import { promisify } from 'node:util';
import { gunzip } from 'node:zlib';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Charge } from './limitRequests';
import { Refusal } from './Refusal';
import { readJson } from './readJson';

const unpack = promisify(gunzip);

/** Bodies are JSON, whatever they are called. A page that closes compresses its save. */
export function readBodies(server: FastifyInstance, charge: Charge): void {
  const read = async (request: FastifyRequest, body: Buffer) => {
    const { bodyLimit, schema } = request.routeOptions;
    if (request.headers['content-encoding'] !== 'gzip') return readJson(body.toString(), schema?.body as object);
    const unpacked = await unpack(body, { maxOutputLength: bodyLimit }).catch(() => {
      throw new Refusal(400, 'Neither compressed nor short enough');
    });
    // Never positive: limitRequests took the full limit for a packed body, so the unused part is
    // given back.
    charge(request, unpacked.length - bodyLimit);
    return readJson(unpacked.toString(), schema?.body as object);
  };
  // Otherwise the built-in JSON parser would take its own content type before the catch-all.
  server.removeAllContentTypeParsers();
  server.addContentTypeParser('*', { parseAs: 'buffer' }, read);
}
