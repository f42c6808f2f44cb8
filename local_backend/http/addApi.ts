import type { FastifyInstance, HTTPMethods } from 'fastify';
import type { TokenAnswer } from '@/backend_client';
import type { Backend } from '../Backend';
import type { Answerer } from './Call';
import { endpoints, type EndpointName } from './endpoints';
import { Page } from './Page';

/** Who answers which requests. */
export type Area = Partial<Record<EndpointName, Answerer>>;

/** Binds every request of the operator's API to the area that answers it. */
export const addApi = (server: FastifyInstance, backend: Backend, answerers: Area): void => {
  for (const [name, endpoint] of Object.entries(endpoints)) {
    const answerer = answerers[name as EndpointName];
    if (!answerer) continue;
    server.route<{ Params: Record<string, string>; Querystring: Record<string, unknown> }>({
      method: endpoint.verb as HTTPMethods,
      url: `/api/v1${endpoint.path.replaceAll(/\{(\w+)\}/g, ':$1')}`,
      handler: async ({ params, query, headers, body }, reply) => {
        const { world } = backend;
        const userId = world.tokens.userId(headers.authorization);
        const user = userId === null ? null : (world.users.get(userId) ?? null);
        const answer = await answerer({ path: params, query, headers, body, user }, backend);
        if (answer instanceof Page) return reply.type(answer.type).send(answer.content);
        // The token client reads the answer itself, the area method its `data`.
        if (name === 'CreateOauthToken') return { ...(answer as TokenAnswer), data: answer };
        return 'wrapped' in endpoint ? { data: answer } : answer;
      },
    });
  }
};
