import axios from 'axios';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { SDK } from '../src/backend_client';
import type { Measurement } from './Measurement';
import { millisecondsOf, ratioInTurns } from './ratioInTurns';

const ROUNDS = 25;
const CALLS_A_ROUND = 80;

const repeated = (call: () => Promise<unknown>) => () =>
  millisecondsOf(async () => {
    for (let index = 0; index < CALLS_A_ROUND; index += 1) await call();
  });

const callRatio = async (): Promise<number> => {
  const backend = await createLocalBackend({ quiet: true });
  const sdk = new SDK(backend.url, { clientId: 'bench', clientSecret: 'bench' })
    .setLanguage('en')
    .setInternalAppVersion('1.0.0')
    .setDeviceId('bench')
    .setPlatform('android')
    .setBundleId('org.example.app');
  const { accessToken } = await sdk.acquireAdHocToken('');
  const profileAddress = `${backend.url}/api/v1/app/profile`;
  const headers = { Authorization: `Bearer ${accessToken}` };

  const ratio = await ratioInTurns(
    repeated(() => sdk.profile().getProfile({})),
    repeated(() => axios.get(profileAddress, { headers })),
    ROUNDS,
  );
  await backend.close();
  return ratio;
};

export const measurements: Measurement[] = [
  { name: 'a call through the backend client, against a bare axios call', limit: 1.4, ratio: callRatio },
];
