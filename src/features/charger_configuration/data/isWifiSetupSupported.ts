import type { BleProvisioningSettings } from '@/backend_client';

interface Charger {
  ble_provisioning_settings?: BleProvisioningSettings | null;
}

/** Whether a charger can be given its Wi-Fi over Bluetooth. */
export const isWifiSetupSupported = (charger: Charger | null | undefined): boolean => {
  const settings = charger?.ble_provisioning_settings;
  return Boolean(settings) && settings?.prefix !== null && settings?.pop !== null;
};
