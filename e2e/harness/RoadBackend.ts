import { SDK } from '@/backend_client';
import type { SentEvent } from '../../local_backend/control/addControlDoor';
import type { Intervention } from '../../local_backend/control/Interventions';
import type { LoggedRequest } from '../../local_backend/control/RequestLog';
import {
  createLocalBackend,
  type LocalBackend,
  type LocalBackendOptions,
} from '../../local_backend/createLocalBackend';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';

interface Options extends LocalBackendOptions {
  /** The moment at which the backend's clock begins; real time when missing. */
  startsAt?: string;
}

/** An operator's backend for one road alone, and the door through which the road steers it. */
export class RoadBackend {
  readonly url: string;

  private constructor(
    private readonly backend: LocalBackend,
    private readonly now: () => number,
  ) {
    this.url = backend.url;
  }

  static async start({ startsAt, ...options }: Options): Promise<RoadBackend> {
    const ahead = startsAt ? Date.parse(startsAt) - Date.now() : 0;
    const now = () => Date.now() + ahead;
    return new RoadBackend(await createLocalBackend({ ...options, now, control: true, quiet: true }), now);
  }

  close = () => this.backend.close();

  /** Refuses, delays or loses the next answers to a request. */
  intervene = (intervention: Intervention) => this.ask('POST', '/interventions', intervention);

  sendEvent = (event: SentEvent) => this.ask('POST', '/events', event);

  setSpeed = (speed: number) => this.ask('POST', '/speed', { speed });

  /** Every realtime connection breaks; the app may connect again. */
  dropConnections = () => this.ask('POST', '/connections/drop');

  expireTokens = () => this.ask('POST', '/tokens/expire', {});

  /** What the app has asked of the API so far. */
  requests = () => this.ask('GET', '/requests') as Promise<LoggedRequest[]>;

  /** Gives the token record of a demo driver, as the app stores it. */
  async signIn(email: string) {
    const { oauth2Client } = new SDK(this.url, { clientId: 'charge-demo-app', clientSecret: 'charge-demo-secret' });
    const token = await oauth2Client.acquireToken(email, DEMO_PASSWORD);
    return { ...token, expiresAt: token.expiresAt - Date.now() + this.now() };
  }

  private async ask(method: string, path: string, body?: object): Promise<unknown> {
    const answer = await fetch(`${this.url}/control${path}`, {
      method,
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} /control${path} answered ${answer.status}: ${await answer.text()}`);
    return answer.json();
  }
}
