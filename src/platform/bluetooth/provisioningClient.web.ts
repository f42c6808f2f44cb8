/*
 * Plays the provisioning client in a browser by sending each step to the local backend. A search
 * brings only names, and `deviceNamed` makes each into a device whose calls send that name along.
 */
import { askStandIn } from './askStandIn';
import type { NearbyDevice, ProvisioningClient } from './types';

const deviceNamed = (name: string): NearbyDevice => ({
  name,
  connect: (pop) => askStandIn('connect', { name, pop }),
  // Nobody waits for this answer, so a failure is dropped here.
  disconnect: () => void askStandIn('disconnect', { name }).catch(() => undefined),
  scanWifiList: () => askStandIn('networks', { name }),
  provision: (ssid, passphrase) => askStandIn('provision', { name, ssid, passphrase }),
  getPrimaryServiceUuid: () => Promise.resolve(name),
});

export const provisioningClient: ProvisioningClient = {
  search: async (prefix, signal) => (await askStandIn<string[]>('search', { prefix }, signal)).map(deviceNamed),
};
