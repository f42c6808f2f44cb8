import { buildConfiguration } from '@brand/buildConfiguration';

import { type AuthToken, type BroadcastUpdates, SDK } from '@/backend_client';

import { Storage } from '../storage/Storage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';
import { BackendConfigurationService } from './BackendConfigurationService';
import { storedToken } from './storedToken';

let client: SDK | null = null;
let pending: Promise<SDK> | null = null;

let tellOfRefresh = () => {};

/** Runs once a refused token is renewed: until then the backend may have answered as if nobody were signed in. */
export const onTokenRefreshed = (tell: () => void): void => {
  tellOfRefresh = tell;
};

const saveToken = async (token: AuthToken) => {
  const former = storedToken();
  // A token that has run out by this device's clock is sent with no request.
  const wasSent = former !== null && former.signedInAt === token.signedInAt && former.expiresAt > Date.now();
  Storage.set(StorageKeyEnum.AUTH_TOKEN, token);
  if (wasSent) tellOfRefresh();
};

const build = async (): Promise<SDK> => {
  const { privateHost, broadcast } = await BackendConfigurationService.fetchBackendConfiguration();
  const { id: clientId, secret: clientSecret } = buildConfiguration.backendConfiguration.oauth;
  client = new SDK(privateHost, { clientId, clientSecret }, undefined, saveToken, storedToken);
  if (!client.getBroadcastUpdates()) client.setUpBroadcastUpdates(broadcast);
  client.enableDebug(false);
  return client;
};

/** Builds the only client of the process. Calls that come meanwhile share the attempt; a failed one can be repeated. */
export const initializeMobileSDK = async (): Promise<SDK> => {
  if (client) return client;
  pending ??= build().finally(() => {
    pending = null;
  });
  return pending;
};

/** The client of the operator's backend; every endpoint asks for it when it runs. */
export const getMobileSDK = (): SDK => {
  if (!client) throw new Error('MobileSDK not initialized. Call initializeMobileSDK() first.');
  return client;
};

export const getSocket = (): BroadcastUpdates | null => client?.getBroadcastUpdates() ?? null;
