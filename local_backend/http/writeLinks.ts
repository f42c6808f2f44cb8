import type { FastifyInstance } from 'fastify';
import { withOrigin } from './HERE';

/** Links to this backend begin with the address under which the reader found it. */
export const writeLinks = (server: FastifyInstance): void => {
  server.addHook('onSend', async (request, _, payload) =>
    typeof payload === 'string' ? withOrigin(payload, `${request.protocol}://${request.host}`) : payload,
  );
};
