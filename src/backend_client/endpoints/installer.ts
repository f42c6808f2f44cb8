import type { ChargerId } from '../records/forms';
import type { InstallerChargePoint, InstallerChargePointUpdate } from '../records/installer';
import { endpoint } from './endpoint';

export const bleInstaller = {
  /** `data`: Bluetooth names found by a scan; answers those that the backend knows. */
  createBleInstallerDiscover: endpoint<{ payload: { data: string[] } }, InstallerChargePoint[]>(
    'POST /app/ble-installer/discover',
    { wrapped: 'data' },
  ),
  createBleInstallerVerifyPin: endpoint<{ payload: { id: ChargerId; pin: string } }, InstallerChargePoint>(
    'POST /app/ble-installer/verify-pin',
    { wrapped: 'data' },
  ),
  updateBleInstallerChargePoint: endpoint<{ id: ChargerId; payload: InstallerChargePointUpdate }, InstallerChargePoint>(
    'PATCH /app/ble-installer/charge-points/{id}',
    { wrapped: 'data' },
  ),
  createBleInstallerChargePointRefresh: endpoint<{ id: ChargerId; payload: { pin?: string } }, InstallerChargePoint>(
    'POST /app/ble-installer/charge-points/{id}/refresh',
    { wrapped: 'data' },
  ),
};
