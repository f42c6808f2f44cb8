import type { PersonalEVSEStatusEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { chargerFor, evseFor, readersOf } from '../world/chargerFor';
import type { HomeCharger } from '../world/HomeCharger';

// Seconds at the speed of life.
const REBOOT = 20;
const FIRMWARE_STEP = 20;
const UNLOCK = 3;

type ChargerEvent =
  | 'PersonalChargePointStatusChange'
  | 'PersonalChargePointBecameAvailable'
  | 'PersonalChargePointRebootTimedout';

/** Sends the charger to everybody who sees it, each as they see it. */
export const tellUsers = (
  { world, broadcast }: Backend,
  charger: HomeCharger,
  event: ChargerEvent = 'PersonalChargePointStatusChange',
): void => {
  for (const userId of readersOf(charger)) {
    broadcast.toUser(userId, event, { chargePoint: chargerFor(world, charger, userId) });
  }
};

export const changeHomeEvse = (
  { world, broadcast }: Backend,
  charger: HomeCharger,
  status: PersonalEVSEStatusEnum,
): void => {
  const [own] = charger.record.evses;
  if (own) own.status = status;
  for (const userId of readersOf(charger)) {
    const [evse] = evseFor(world, charger, userId);
    if (evse) broadcast.toUser(userId, 'PersonalEVSEStatusChange', { evse });
  }
};

/** Restarts the charger. If it had no connection before, it doesn't come back by itself. */
export const reboot = (backend: Backend, charger: HomeCharger): void => {
  const { record } = charger;
  const [evse] = record.evses;
  const before = { charger: record.status, evse: evse?.status };
  record.status = 'no_connection';
  if (evse) evse.status = 'no_connection';
  backend.clock.after(REBOOT, () => {
    if (before.charger === 'no_connection') tellUsers(backend, charger, 'PersonalChargePointRebootTimedout');
    else {
      record.status = before.charger;
      // A charge that began or ended in the meantime has set its own.
      if (evse?.status === 'no_connection' && before.evse) evse.status = before.evse;
      tellUsers(backend, charger);
    }
  });
};

export const LATEST_FIRMWARE = '2.14.0';

export const updateFirmware = (backend: Backend, charger: HomeCharger): void => {
  const { record } = charger;
  const { clock } = backend;
  record.latestFirmwareUpdateExecution = { status: 'scheduled', finishedAt: null };
  tellUsers(backend, charger);
  clock.after(FIRMWARE_STEP, () => {
    record.latestFirmwareUpdateExecution = { status: 'pending', finishedAt: null };
    record.isFirmwareUpdating = true;
    tellUsers(backend, charger);
    clock.after(FIRMWARE_STEP, () => {
      record.latestFirmwareUpdateExecution = { status: 'succeeded', finishedAt: clock.iso() };
      record.isFirmwareUpdating = false;
      record.firmware_version = LATEST_FIRMWARE;
      tellUsers(backend, charger);
    });
  });
};

export const unlockConnector = (backend: Backend, charger: HomeCharger, userId: number): void => {
  backend.clock.after(UNLOCK, () => {
    const isCharging = charger.record.evses[0]?.status === 'charging';
    const failReason = !charger.record.is_connector_lock_supported
      ? 'NotSupported'
      : isCharging
        ? 'UnlockFailed'
        : null;
    backend.broadcast.toUser(userId, 'UnlockConnectorStatusChanged', { unlocked: failReason === null, failReason });
  });
};
