import { SDK } from '@/backend_client';
import { DEMO_PASSWORD } from '../seeds/drivers';

/** A client that is signed in as one of the demo drivers. */
export const driveAs = async (
  url: string,
  firstName: 'anna' | 'ben' | 'carla' | 'dora' | 'gwen' | 'otto',
): Promise<SDK> => {
  const sdk = new SDK(url, { clientId: 'app', clientSecret: 'secret' });
  await sdk.acquireToken(`${firstName}@charge.demo`, DEMO_PASSWORD);
  return sdk;
};
