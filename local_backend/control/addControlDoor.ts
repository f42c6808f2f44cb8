import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../Backend';
import { Interventions, type Intervention } from './Interventions';
import { RequestLog } from './RequestLog';

const API = '/api/v1';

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

  server.addHook('preHandler', async (request, reply) => {
    const [path = '', query = ''] = request.url.split('?');
    if (!path.startsWith(API)) return;
    const { method: verb, headers, body } = request;
    log.add({ verb, path: path.slice(API.length), query, headers, body });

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
