import { BackendConfigurationService } from '@/app/backend/BackendConfigurationService';
import { initializeMobileSDK } from '@/app/backend/mobileSdk';
import { api } from '@/app/cache/api';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { userStay } from '@/app/state/userStay';
import { createAppStore } from '@/app/store/createAppStore';

import { createControlClient } from '../local_backend/controlClient';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { DEMO_EMAILS, DEMO_PASSWORD } from '../local_backend/seeds/drivers';

/** The app's store and client over a backend of their own: real HTTP, no screen. One for each test file. */
export const openApp = async () => {
  Object.assign(askingPace, { pauseMs: 20, lateMs: 200 });
  const backend = await createLocalBackend({ control: true, quiet: true });
  jest.spyOn(BackendConfigurationService, 'fetchBackendConfiguration').mockResolvedValue({
    privateHost: backend.url,
    broadcast: { channel: '', endpoint: backend.url },
  });
  // The payment sheet's twin asks the bank there.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  const sdk = (await initializeMobileSDK()).setDeviceId('test');
  const store = createAppStore();
  return {
    sdk,
    store,
    /** The store of the app's next run, which knows what was kept on the phone. */
    restart: createAppStore,
    /** Of the backend. */
    url: backend.url,
    /** Steers the backend: refusals, lost answers, events. */
    control: createControlClient(backend.url),
    /** The client alone; the store still takes the user for signed out. */
    holdToken: (email: string = DEMO_EMAILS[0]) => sdk.acquireToken(email, DEMO_PASSWORD),
    close: async () => {
      // Else retries and refreshes go on, and keep the process alive.
      userStay.end();
      sdk.removeToken();
      store.dispatch(api.util.resetApiState());
      sdk.getBroadcastUpdates()?.disconnect();
      await backend.close();
    },
  };
};

export type TestApp = Awaited<ReturnType<typeof openApp>>;
