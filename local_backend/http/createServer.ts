import Fastify, { type FastifyInstance } from 'fastify';
import { Refusal } from './Refusal';

const MEGABYTE = 1_048_576;

/** `a=1&b[]=2&b[]=3` → { a: '1', b: ['2', '3'] } */
const parseQuery = (text: string): Record<string, unknown> => {
  const query: Record<string, unknown> = {};
  const members = new URLSearchParams(text);
  for (const name of new Set(members.keys())) {
    if (name.endsWith('[]')) query[name.slice(0, -2)] = members.getAll(name);
    else query[name] = members.get(name);
  }
  return query;
};

/** A plain HTTP server that reads what the app sends and answers refusals as the app reads them. */
export const createServer = (): FastifyInstance => {
  const server = Fastify({
    bodyLimit: 20 * MEGABYTE,
    forceCloseConnections: true,
    routerOptions: { querystringParser: parseQuery, ignoreTrailingSlash: true, maxParamLength: 500 },
  });

  server.removeAllContentTypeParsers();
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, text, done) => {
    try {
      done(null, text === '' ? undefined : JSON.parse(text.toString()));
    } catch {
      done(new Refusal(400, 'The body is no JSON.'));
    }
  });
  server.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer' },
    async (request: { headers: { 'content-type'?: string } }, bytes: Buffer) =>
      new Response(new Uint8Array(bytes), {
        headers: { 'content-type': request.headers['content-type'] ?? '' },
      }).formData(),
  );
  server.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => done(null, text || undefined));

  server.setErrorHandler((error, _request, reply) => {
    if (error instanceof Refusal) return reply.status(error.status).send(error.body);
    const status = typeof error === 'object' && error && 'statusCode' in error ? Number(error.statusCode) : 500;
    if (status >= 500) console.error(error);
    return reply
      .status(status)
      .send({ message: error instanceof Error && status < 500 ? error.message : 'Something went wrong.' });
  });
  server.setNotFoundHandler((request, reply) =>
    reply.status(404).send({ message: `There is no ${request.method} ${request.url.split('?')[0]}.` }),
  );
  return server;
};
