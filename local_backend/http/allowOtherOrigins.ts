import type { FastifyInstance } from 'fastify';

/** A development server shows the app from another origin than this one. */
export const allowOtherOrigins = (server: FastifyInstance): void => {
  server.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    // The API has OPTIONS requests of its own. Only a browser's preflight carries this header.
    if (request.method !== 'OPTIONS' || !request.headers['access-control-request-method']) return;
    await reply
      .header('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, PATCH, DELETE, OPTIONS')
      .header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*')
      .header('Access-Control-Max-Age', '600')
      .status(204)
      .send();
  });
};
