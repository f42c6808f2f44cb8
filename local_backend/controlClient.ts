import type { SentEvent } from './control/addControlDoor';
import type { Intervention } from './control/Interventions';
import type { LoggedRequest } from './control/RequestLog';
import type { Message } from './world/Mailbox';

export interface ControlClient {
  /** Everything as at the start; nobody is signed in any more. */
  reset: () => Promise<void>;
  /** How much faster than life sessions, chargers and reservations run. */
  setSpeed: (speed: number) => Promise<void>;
  /** Changes what happens to the next request of this verb and path. */
  intervene: (intervention: Intervention) => Promise<void>;
  /** What was asked of the API since the last reset or `forgetRequests`, oldest first. */
  requests: (verb?: string, path?: string) => Promise<LoggedRequest[]>;
  forgetRequests: () => Promise<void>;
  /** E-mails and SMS that would have gone out, oldest first: with their links and codes. */
  messages: () => Promise<Message[]>;
  sendEvent: (event: SentEvent) => Promise<void>;
  /** Breaks every realtime connection; clients come back by themselves. */
  dropConnections: () => Promise<void>;
  /** All access tokens end now; those to come live so many seconds. Refreshing still works. */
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
    intervene: (intervention) => ask('POST', '/interventions', intervention),
    requests: async (verb, path) =>
      (await ask<LoggedRequest[]>('GET', '/requests')).filter(
        (request) => (!verb || request.verb === verb) && (!path || request.path === path),
      ),
    forgetRequests: () => ask('DELETE', '/requests'),
    messages: () => ask('GET', '/messages'),
    sendEvent: (event) => ask('POST', '/events', event),
    dropConnections: () => ask('POST', '/connections/drop'),
    expireTokens: (lifetime) => ask('POST', '/tokens/expire', { lifetime }),
  };
};
