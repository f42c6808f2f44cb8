import type { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { SDK, type SessionId, type StartSessionPayload } from '@/backend_client';
import { type ControlClient, createControlClient } from '../../local_backend/controlClient';
import { createLocalBackend, type LocalBackendOptions } from '../../local_backend/createLocalBackend';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';

interface Options extends LocalBackendOptions {
  /** The moment at which the backend's clock begins; real time when missing. */
  startsAt?: string;
}

/** What the app keeps between runs, by its key: `{ 'user.theme': 'DARK' }`. */
export type StoredValues = { [Key in StorageKeyEnum]?: unknown };

interface BrowserState {
  cookies: [];
  origins: { origin: string; localStorage: { name: string; value: string }[] }[];
}

export interface RoadBackend extends ControlClient {
  url: string;
  /** A browser's storage after this demo driver has signed in, with these values stored. */
  browserState: (driver: string | undefined, stored: StoredValues) => Promise<BrowserState>;
  /** Starts a session as if from another phone of this demo driver. */
  startSession: (driver: string, payload: StartSessionPayload) => Promise<SessionId>;
  close: () => Promise<void>;
}

/** An operator's backend on a free port, with the door open through which a road steers it. */
export const startBackend = async ({ startsAt, ...options }: Options): Promise<RoadBackend> => {
  const ahead = startsAt ? Date.parse(startsAt) - Date.now() : 0;
  const now = () => Date.now() + ahead;
  const { url, close } = await createLocalBackend({
    ...options,
    now,
    lateMs: Number(process.env.LATE_MS ?? 0),
    control: true,
    quiet: true,
  });

  const newClient = () => new SDK(url, { clientId: 'charge-demo-app', clientSecret: 'charge-demo-secret' });
  const startSession = async (driver: string, payload: StartSessionPayload) => {
    const sdk = newClient();
    await sdk.acquireToken(driver, DEMO_PASSWORD);
    return (await sdk.sessions().createSessionStart({ payload })).session.id;
  };
  const tokenOf = async (driver: string) => {
    const token = await newClient().oauth2Client.acquireToken(driver, DEMO_PASSWORD);
    return { ...token, expiresAt: token.expiresAt + ahead };
  };
  const browserState = async (driver: string | undefined, stored: StoredValues): Promise<BrowserState> => {
    const values = { ...stored, ...(driver && { 'auth.token': await tokenOf(driver) }) };
    const localStorage = Object.entries(values)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => ({
        name: `app:${key}`,
        value: JSON.stringify(value),
      }));
    return { cookies: [], origins: [{ origin: url, localStorage }] };
  };
  return { ...createControlClient(url), url, browserState, startSession, close };
};
