import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { PersonalEVSEStatusEnum, SessionStatusEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { changeEvse } from '../lives/changeEvse';
import { changeHomeEvse, tellUsers } from '../lives/homeCharger';
import { tellInstallers } from '../lives/installer';
import { addManyPlaces } from '../seeds/addManyPlaces';
import { userByEmail } from '../world/accounts';
import { findCharger, findEvse, found } from '../world/find';
import { Gates } from './Gates';
import { Interventions, type Intervention } from './Interventions';
import { merge } from './merge';
import { RequestLog, type LoggedRequest } from './RequestLog';

type Members = Record<string, unknown>;
type Change = { Params: { id: string }; Body: Members };

const API = '/api/v1';

/** Reads the payload as JSON where that is possible, else as text. */
const parsed = (payload: unknown): unknown => {
  try {
    return JSON.parse(String(payload));
  } catch {
    return String(payload);
  }
};

export interface SentEvent {
  /** Sends the event on this user's channel; without it, everybody gets the event. */
  userId?: number;
  event: string;
  payload: object;
}

/** Lets tests steer this backend from outside. The door is closed unless the backend was started with `control`. */
export const addControlDoor = (server: FastifyInstance, backend: Backend, reset: () => void): void => {
  const interventions = new Interventions();
  const gates = new Gates();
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
    if (intervention?.gate) await gates.waitAt(intervention.gate);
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
      door.get('/interventions', async () => interventions.pending);
      door.get<Change>('/gates/:id', async ({ params }) => ({ isReached: gates.isReached(params.id) }));
      door.delete<Change>('/gates/:id', async ({ params }) => {
        gates.open(params.id);
        return {};
      });
      door.get('/requests', async () => log.requests);
      door.delete('/requests', async () => {
        log.clear();
        return {};
      });
      door.get('/books', async () => backend.world.books);
      door.get('/messages', async () => backend.world.mailbox.messages);
      door.post<{ Body: SentEvent }>('/events', async ({ body: { userId, event, payload } }) => {
        backend.broadcast.send(userId === undefined ? 'locations' : `private-user.${userId}`, event, payload);
        return {};
      });
      door.patch<{ Params: { country: string }; Body: Members }>('/operators/:country', async ({ params, body }) => {
        merge(found(backend.world.operators.get(params.country)), body);
        return {};
      });
      door.patch<{ Params: { email: string }; Body: Members }>('/users/:email', async ({ params, body }) => {
        merge(found(userByEmail(backend.world, params.email)), body);
        return {};
      });
      door.patch<{ Body: Members }>('/nearby', async ({ body }) => {
        merge(backend.world.nearby, body);
        return backend.world.nearby;
      });
      door.patch<{ Body: Members }>('/drivers', async ({ body }) => {
        merge(backend.world.drivers, body);
        return {};
      });
      door.put<{ Body: SessionStatusEnum[] }>('/sessions/held', async ({ body }) => {
        const { held } = backend.world;
        held.statuses = body;
        for (const step of held.steps.splice(0)) step();
        return {};
      });
      door.patch<Change>('/sessions/:id', async ({ params, body }) => {
        const { record, userId } = found(backend.world.sessions.get(params.id));
        merge(record, body);
        backend.broadcast.toUser(userId, 'SessionChanged', { session: record });
        return {};
      });
      door.patch<Change>('/locations/:id', async ({ params, body }) => {
        const { details } = found(backend.world.places.get(Number(params.id)));
        merge(details, body);
        backend.broadcast.toAll('LocationChanged', { location_id: details.id });
        return {};
      });
      door.post<{ Body: { count: number } }>('/locations', async ({ body }) =>
        addManyPlaces(backend.world, body.count),
      );
      door.patch<Change>('/evses/:id', async ({ params, body }) => {
        const sought = found(findEvse(backend.world, params.id));
        const changed = structuredClone(sought.evse);
        merge(changed, body);
        changeEvse(backend, sought, changed);
        return {};
      });
      door.patch<Change>('/tariffs/:id', async ({ params, body }) => {
        merge(found(backend.world.tariffs.get(Number(params.id))), body);
        return {};
      });
      door.patch<Change>('/chargers/:id', async ({ params, body }) => {
        const charger = found(findCharger(backend.world, params.id));
        merge(charger, body);
        tellUsers(backend, charger);
        tellInstallers(backend, charger);
        return {};
      });
      door.put<{ Params: { id: string }; Body: { status: PersonalEVSEStatusEnum } }>(
        '/chargers/:id/status',
        async ({ params, body }) => {
          changeHomeEvse(backend, found(findCharger(backend.world, params.id)), body.status);
          return {};
        },
      );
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
