import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { SessionStatusEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { userByEmail } from '../world/accounts';
import { found } from '../world/find';
import { Interventions, type Intervention } from './Interventions';
import { merge } from './merge';
import { RequestLog, type LoggedRequest } from './RequestLog';

type Members = Record<string, unknown>;

const API = '/api/v1';

/** JSON as what it says, everything else as its text. */
const parsed = (payload: unknown): unknown => {
  try {
    return JSON.parse(String(payload));
  } catch {
    return String(payload);
  }
};

export interface SentEvent {
  /** Whose channel; without one it goes to everybody. */
  userId?: number;
  event: string;
  payload: object;
}

/** Lets tests steer this backend from outside. Never open unless asked for. */
export const addControlDoor = (server: FastifyInstance, backend: Backend, reset: () => void): void => {
  const interventions = new Interventions();
  const log = new RequestLog();
  const answered = new WeakMap<FastifyRequest, LoggedRequest>();

  server.addHook('preHandler', async (request, reply) => {
    const [path = '', query = ''] = request.url.split('?');
    if (!path.startsWith(API)) return;
    const { method: verb, headers, body } = request;
    const logged: LoggedRequest = { verb, path: path.slice(API.length), query, headers, body };
    log.add(logged);
    answered.set(request, logged);

    const intervention = interventions.take(verb, path.slice(API.length));
    if (intervention?.delayMs) await wait(intervention.delayMs, undefined, { ref: false });
    if (intervention?.loseAnswer) reply.raw.end = () => reply.raw.destroy();
    if (intervention?.status) {
      const answer = intervention.body ?? {};
      await reply
        .status(intervention.status)
        .type('application/json')
        .send(typeof answer === 'string' ? answer : JSON.stringify(answer));
    }
  });

  server.addHook('onSend', async (request, reply, payload) => {
    const logged = answered.get(request);
    if (logged) Object.assign(logged, { status: reply.statusCode, answer: parsed(payload) });
    return payload;
  });

  server.register(
    async (door) => {
      door.post('/reset', async () => {
        interventions.clear();
        log.clear();
        reset();
        return {};
      });
      door.post<{ Body: { speed: number } }>('/speed', async ({ body }) => {
        backend.clock.speed = body.speed;
        return {};
      });
      door.post<{ Body: Intervention }>('/interventions', async ({ body }) => {
        interventions.add(body);
        return {};
      });
      door.get('/requests', async () => log.requests);
      door.delete('/requests', async () => {
        log.clear();
        return {};
      });
      door.get('/messages', async () => backend.world.mailbox.messages);
      door.post<{ Body: SentEvent }>('/events', async ({ body: { userId, event, payload } }) => {
        backend.broadcast.send(userId === undefined ? 'locations' : `private-user.${userId}`, event, payload);
        return {};
      });
      door.patch<{ Params: { country: string }; Body: Members }>('/operators/:country', async ({ params, body }) => {
        merge(found(backend.world.operators.get(params.country)), body);
        return {};
      });
      door.patch<{ Body: Members }>('/setup', async ({ body }) => {
        merge(backend.world.setup, body);
        return {};
      });
      door.patch<{ Params: { email: string }; Body: Members }>('/users/:email', async ({ params, body }) => {
        merge(found(userByEmail(backend.world, params.email)), body);
        return {};
      });
      door.put<{ Body: { plugIn: boolean } }>('/drivers', async ({ body }) => {
        backend.world.drivers = body;
        return {};
      });
      door.put<{ Body: SessionStatusEnum[] }>('/sessions/held', async ({ body }) => {
        const { held } = backend.world;
        held.statuses = body;
        for (const step of held.steps.splice(0)) step();
        return {};
      });
      door.patch<{ Params: { id: string }; Body: Members }>('/sessions/:id', async ({ params, body }) => {
        const { record, userId } = found(backend.world.sessions.get(params.id));
        merge(record, body);
        backend.broadcast.toUser(userId, 'SessionChanged', { session: record });
        return {};
      });
      door.post('/connections/drop', async () => {
        backend.broadcast.disconnectAll();
        return {};
      });
      door.post<{ Body: { lifetime?: number } }>('/tokens/expire', async ({ body }) => {
        backend.world.tokens.lifetime = body.lifetime ?? backend.world.tokens.lifetime;
        backend.world.tokens.expireAll();
        return {};
      });
    },
    { prefix: '/control' },
  );
};
