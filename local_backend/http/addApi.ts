import type { FastifyInstance } from 'fastify';
import { areas } from '@/backend_client/endpoints/areas';
import type { Endpoint } from '@/backend_client/endpoints/endpoint';
import type { Backend } from '../Backend';
import type { Answerer, Answers } from './Answers';
import { Page } from './Page';

const endpoints: Record<string, Endpoint> = Object.assign({}, ...Object.values(areas));

/** Binds every request of the client's own table to the function that answers it. */
export const addApi = (server: FastifyInstance, backend: Backend, answers: Answers): void => {
  for (const [name, answerer] of Object.entries<Answerer<unknown>>(answers)) {
    const endpoint = endpoints[name];
    if (!endpoint) throw new Error(`The client has no ${name}.`);
    server.route<{ Params: Record<string, string>; Querystring: Record<string, unknown> }>({
      method: endpoint.method.toUpperCase(),
      url: `/api/v1${endpoint.path.replaceAll(/\{(\w+)\}/g, ':$1')}`,
      handler: async ({ params, query, headers, body }, reply) => {
        const { world } = backend;
        const user = world.users.get(world.tokens.userId(headers.authorization) ?? 0) ?? null;
        const country = headers['x-operator-country'];
        if (user) user.countryInUse = typeof country === 'string' && country ? country : undefined;
        const answer = await answerer({ path: params, query, headers, body, user }, backend);
        if (answer instanceof Page) return reply.type(answer.type).send(answer.content);
        // The token client reads the answer itself, the area method its `data`.
        if (name === 'createOauthToken') return { ...Object(answer), data: answer };
        return endpoint.wrapped ? { data: answer ?? {} } : (answer ?? {});
      },
    });
  }
};
