import { SDK } from '@/backend_client';
import { type ControlClient, createControlClient } from '../../local_backend/controlClient';
import { createLocalBackend, type LocalBackendOptions } from '../../local_backend/createLocalBackend';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';

interface Options extends LocalBackendOptions {
  /** The moment at which the backend's clock begins; real time when missing. */
  startsAt?: string;
}

interface StoredState {
  cookies: [];
  origins: { origin: string; localStorage: { name: string; value: string }[] }[];
}

export interface RoadBackend extends ControlClient {
  url: string;
  /** What a browser holds after this demo driver has signed in. */
  signedIn: (email: string) => Promise<StoredState>;
  close: () => Promise<void>;
}

/** An operator's backend on a free port, with the door open through which a road steers it. */
export const startBackend = async ({ startsAt, ...options }: Options): Promise<RoadBackend> => {
  const ahead = startsAt ? Date.parse(startsAt) - Date.now() : 0;
  const now = () => Date.now() + ahead;
  const { url, close } = await createLocalBackend({ ...options, now, control: true, quiet: true });

  const signedIn = async (email: string): Promise<StoredState> => {
    const { oauth2Client } = new SDK(url, { clientId: 'charge-demo-app', clientSecret: 'charge-demo-secret' });
    const token = await oauth2Client.acquireToken(email, DEMO_PASSWORD);
    const value = JSON.stringify({ ...token, expiresAt: token.expiresAt + ahead });
    return { cookies: [], origins: [{ origin: url, localStorage: [{ name: 'app:auth.token', value }] }] };
  };
  return { ...createControlClient(url), url, signedIn, close };
};
