import type { BroadcastUpdates, SDK } from '@/backend_client';

let client: SDK | null = null;

/** The one client of the operator's backend; every endpoint asks for it when it runs. */
export const getMobileSDK = (): SDK => {
  if (!client) throw new Error('MobileSDK not initialized. Call initializeMobileSDK() first.');
  return client;
};

export const getSocket = (): BroadcastUpdates | null => client?.getBroadcastUpdates() ?? null;
