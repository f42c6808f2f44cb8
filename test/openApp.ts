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
  // The payment sheet for browsers asks the bank at this address.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  const sdk = (await initializeMobileSDK()).setDeviceId('test');
  const store = createAppStore();
  return {
    sdk,
    store,
    /** Makes the store of the app's next run, with what was stored on the phone. */
    restart: createAppStore,
    /** The address of the backend. */
    url: backend.url,
    /** Steers the backend: refusals, lost answers, events. */
    control: createControlClient(backend.url),
    /** Signs in the client alone; in the store nobody is signed in. */
    holdToken: (email: string = DEMO_EMAILS[0]) => sdk.acquireToken(email, DEMO_PASSWORD),
    close: async () => {
      // Else retries and token refreshes would go on, and Jest wouldn't end.
      userStay.end();
      sdk.removeToken();
      store.dispatch(api.util.resetApiState());
      sdk.getBroadcastUpdates()?.disconnect();
      await backend.close();
    },
  };
};

export type TestApp = Awaited<ReturnType<typeof openApp>>;
