import type { FastifyInstance } from 'fastify';
import { HERE } from './HERE';

/** Links to this backend begin with the address under which the reader found it. */
export const writeLinks = (server: FastifyInstance): void => {
  server.addHook('onSend', async (request, _, payload) =>
    typeof payload === 'string' && payload.includes(HERE)
      ? payload.replaceAll(HERE, `${request.protocol}://${request.host}`)
      : payload,
  );
};
