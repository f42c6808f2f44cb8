import type { FastifyInstance } from 'fastify';
import { compress, encodingFor } from './compress';

const WORTH_IT = 1400;

/** Texts of more than one packet travel compressed. */
export const compressAnswers = (server: FastifyInstance): void => {
  server.addHook('onSend', async (request, reply, payload) => {
    const encoding = encodingFor(request.headers['accept-encoding']);
    if (typeof payload !== 'string' || payload.length < WORTH_IT || !encoding) return payload;
    reply.header('Content-Encoding', encoding).header('Vary', 'Accept-Encoding').removeHeader('Content-Length');
    return compress(Buffer.from(payload), encoding, 'quick');
  });
};
