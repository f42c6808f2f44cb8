/*
 * Declares the Bluetooth installer calls as data: `endpoint` gets a method and path template, a
 * runtime shape and options, with the argument and answer types given beside them. All four
 * answers use the one shape `installerCharger`, as a list for discovery, so a change to that shape
 * reaches every step.
 */
import type { ChargerId } from '../records/forms';
import type { InstallerChargePoint, InstallerChargePointUpdate } from '../records/installer';
import { list } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint } from './endpoint';

/**
 * Verifying a PIN carries the charger's `id` in the payload, while update and refresh have it in
 * the path as `{id}`. Refresh may leave the `pin` out.
 */
export const bleInstaller = {
  /** `data`: Bluetooth names found by a scan; answers those that the backend knows. */
  createBleInstallerDiscover: endpoint<{ payload: { data: string[] } }, InstallerChargePoint[]>(
    'POST /app/ble-installer/discover',
    list(shapes.installerCharger),
    { wrapped: 'data' },
  ),
  createBleInstallerVerifyPin: endpoint<{ payload: { id: ChargerId; pin: string } }, InstallerChargePoint>(
    'POST /app/ble-installer/verify-pin',
    shapes.installerCharger,
    { wrapped: 'data' },
  ),
  updateBleInstallerChargePoint: endpoint<{ id: ChargerId; payload: InstallerChargePointUpdate }, InstallerChargePoint>(
    'PATCH /app/ble-installer/charge-points/{id}',
    shapes.installerCharger,
    { wrapped: 'data' },
  ),
  createBleInstallerChargePointRefresh: endpoint<{ id: ChargerId; payload: { pin?: string } }, InstallerChargePoint>(
    'POST /app/ble-installer/charge-points/{id}/refresh',
    shapes.installerCharger,
    { wrapped: 'data' },
  ),
};
