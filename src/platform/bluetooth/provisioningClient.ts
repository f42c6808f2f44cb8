/*
 * Searches for chargers over Bluetooth with the ESP provisioning library, and turns an abort of
 * the signal into a stop of the search.
 */
import { ESPProvisionManager, ESPSecurity, ESPTransport } from '@orbital-systems/react-native-esp-idf-provisioning';

import type { ProvisioningClient } from './types';

/** Both systems report a search that found nothing as a failure. */
const NOTHING_FOUND = /no (\w+ )?device found/i;

export const provisioningClient: ProvisioningClient = {
  async search(prefix, signal) {
    const stop = () => ESPProvisionManager.stopESPDevicesSearch();
    signal.addEventListener('abort', stop);
    try {
      return (await ESPProvisionManager.searchESPDevices(prefix, ESPTransport.ble, ESPSecurity.secure)) ?? [];
    } catch (error) {
      // One word may stand before "device", so both "No device found" and "no bluetooth device
      // found" give an empty list.
      if (NOTHING_FOUND.test(String(error))) return [];
      throw error;
    } finally {
      signal.removeEventListener('abort', stop);
    }
  },
};
