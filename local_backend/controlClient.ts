import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type {
  ChargingSession,
  CountryCode,
  EvseDetails,
  LocationDetails,
  LocationId,
  PersonalEVSEStatusEnum,
  SessionId,
  SessionStatusEnum,
  Tariff,
  TariffId,
} from '@/backend_client';
import type { SentEvent } from './control/addControlDoor';
import type { Intervention } from './control/Interventions';
import type { LoggedRequest } from './control/RequestLog';
import type { Changes } from './control/merge';
import type { Charge } from './world/Charge';
import type { HomeCharger } from './world/HomeCharger';
import type { Message } from './world/Mailbox';
import type { Nearby } from './world/Nearby';
import type { Operator } from './world/Operator';
import type { User } from './world/User';
import type { World } from './world/World';

interface HeldRequest {
  /** Resolves once the request waits in the backend. */
  reached: () => Promise<void>;
  /** Lets the request go on; if it has yet to come, it won't wait. */
  letGo: () => Promise<void>;
}

export interface ControlClient {
  /** Puts everything back as it was at the start; nobody is signed in any more. */
  reset: () => Promise<void>;
  /** How much faster than life sessions, chargers and reservations run. */
  setSpeed: (speed: number) => Promise<void>;
  /** Settings and feature switches of one operator country: `{ global: { features: { … } } }`. */
  changeOperator: (country: CountryCode, changes: Changes<Operator>) => Promise<void>;
  changeUser: (email: string, changes: Changes<User>) => Promise<void>;
  /** Changes what a browser finds over Bluetooth, and answers with all of it. */
  changeNearby: (changes: Changes<Nearby>) => Promise<Nearby>;
  /** Whether a car is plugged in after a start; without one the session fails in the end. */
  setPlugIn: (plugIn: boolean) => Promise<void>;
  /** Cars at public chargers stop drawing power, so that idle fees run; with false they go on. */
  pauseCars: (isPaused: boolean) => Promise<void>;
  /** Chooses the card that is held to a charger that waits for one: a new one, somebody else's, or none. */
  presentCard: (card: World['drivers']['card']) => Promise<void>;
  /** Sessions that reach one of these statuses stay there. Without any status, all sessions go on. */
  holdSessions: (...statuses: SessionStatusEnum[]) => Promise<void>;
  /** Changes a session's record and tells its user. */
  changeSession: (id: SessionId, changes: Changes<ChargingSession>) => Promise<void>;
  /** Changes a location's record and tells everybody. */
  changeLocation: (id: LocationId, changes: Changes<LocationDetails>) => Promise<void>;
  /** Adds so many locations around the first one, and answers with their ids. */
  addLocations: (count: number) => Promise<LocationId[]>;
  /** Changes a public EVSE, named by the number on it or by its id, and tells everybody. */
  changeEvse: (code: string | number, changes: Changes<EvseDetails>) => Promise<void>;
  /** Changes a tariff without an event: the app sees the change at its next read. */
  changeTariff: (id: TariffId, changes: Changes<Tariff>) => Promise<void>;
  /** Changes a home charger, named by its number or its id, and tells its users: `{ record: { name } }`. */
  changeCharger: (code: string | number, changes: Changes<HomeCharger>) => Promise<void>;
  /** Changes the status of a home charger's EVSE and tells its users. */
  setHomeEvseStatus: (code: string | number, status: PersonalEVSEStatusEnum) => Promise<void>;
  /** Changes what happens to the next request with this verb and path. */
  intervene: (intervention: Intervention) => Promise<void>;
  /** Like `intervene`, but the request first waits until the test lets it go, so that no test has to race a clock. */
  hold: (intervention: Intervention) => Promise<HeldRequest>;
  /** The interventions that no request has used up yet. */
  waitingInterventions: () => Promise<Intervention[]>;
  /** What was asked of the API since the last reset or `forgetRequests`, oldest first. */
  requests: (verb?: string, path?: string) => Promise<LoggedRequest[]>;
  forgetRequests: () => Promise<void>;
  /** E-mails and SMS that would have gone out, oldest first: with their links and codes. */
  messages: () => Promise<Message[]>;
  /** Every charge since the last reset, oldest first: what for, how much, with what, and how it ended. */
  books: () => Promise<Charge[]>;
  sendEvent: (event: SentEvent) => Promise<void>;
  /** Breaks every realtime connection; clients come back by themselves. */
  dropConnections: () => Promise<void>;
  /** Ends all access tokens; new ones live for so many seconds. They can still be refreshed. */
  expireTokens: (lifetime?: number) => Promise<void>;
}

/** Steers a local backend that was started with its control door open. */
export const createControlClient = (url: string): ControlClient => {
  const ask = async <Answer>(verb: string, path: string, body?: object): Promise<Answer> => {
    const answer = await fetch(`${url}/control${path}`, {
      method: verb,
      headers: { 'Content-Type': 'application/json' },
      body: verb === 'GET' ? undefined : JSON.stringify(body ?? {}),
    });
    if (!answer.ok) throw new Error(`${verb} /control${path}: ${answer.status} ${await answer.text()}`);
    return (await answer.json()) as Answer;
  };

  return {
    reset: () => ask('POST', '/reset'),
    setSpeed: (speed) => ask('POST', '/speed', { speed }),
    changeOperator: (country, changes) => ask('PATCH', `/operators/${country}`, changes),
    changeUser: (email, changes) => ask('PATCH', `/users/${email}`, changes),
    changeNearby: (changes) => ask('PATCH', '/nearby', changes),
    setPlugIn: (plugIn) => ask('PATCH', '/drivers', { plugIn }),
    pauseCars: (isCarPaused) => ask('PATCH', '/drivers', { isCarPaused }),
    presentCard: (card) => ask('PATCH', '/drivers', { card }),
    holdSessions: (...statuses) => ask('PUT', '/sessions/held', statuses),
    changeSession: (id, changes) => ask('PATCH', `/sessions/${id}`, changes),
    changeLocation: (id, changes) => ask('PATCH', `/locations/${id}`, changes),
    addLocations: (count) => ask('POST', '/locations', { count }),
    changeEvse: (code, changes) => ask('PATCH', `/evses/${code}`, changes),
    changeTariff: (id, changes) => ask('PATCH', `/tariffs/${id}`, changes),
    changeCharger: (code, changes) => ask('PATCH', `/chargers/${code}`, changes),
    setHomeEvseStatus: (code, status) => ask('PUT', `/chargers/${code}/status`, { status }),
    waitingInterventions: () => ask('GET', '/interventions'),
    intervene: (intervention) => ask('POST', '/interventions', intervention),
    hold: async (intervention) => {
      const gate = randomUUID();
      await ask('POST', '/interventions', { ...intervention, gate });
      return {
        reached: async () => {
          while (!(await ask<{ isReached: boolean }>('GET', `/gates/${gate}`)).isReached) await wait(10);
        },
        letGo: () => ask('DELETE', `/gates/${gate}`),
      };
    },
    requests: async (verb, path) =>
      (await ask<LoggedRequest[]>('GET', '/requests')).filter(
        (request) => (!verb || request.verb === verb) && (!path || request.path === path),
      ),
    forgetRequests: () => ask('DELETE', '/requests'),
    messages: () => ask('GET', '/messages'),
    books: () => ask('GET', '/books'),
    sendEvent: (event) => ask('POST', '/events', event),
    dropConnections: () => ask('POST', '/connections/drop'),
    expireTokens: (lifetime) => ask('POST', '/tokens/expire', { lifetime }),
  };
};
