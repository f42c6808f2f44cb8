import type { PersonalChargePointSmartChargingModeEnum, SecurityEventLogTypeEnum } from '../enumerations';
import type { ChargerId, EvseId, LooseNumber } from '../records/forms';
import type {
  PersonalChargePoint,
  PersonalChargePointEvse,
  PersonalChargePointShare,
  PersonalChargePointUpdate,
  SecurityEvent,
  Timezone,
} from '../records/home_charging';
import { endpoint, type NoMembers } from './endpoint';

type OfCharger = { charge_point_id: ChargerId };

export const personal = {
  getPersonalChargePoints: endpoint<NoMembers, PersonalChargePoint[]>('GET /app/personal/charge-points', {
    wrapped: 'data',
  }),
  /** 422: the charger is linked to another account; ask the user, then send again with `confirm` true. */
  createPersonalChargePoints: endpoint<{ payload: { id: string; pin: string; confirm: boolean } }, PersonalChargePoint>(
    'POST /app/personal/charge-points',
    { wrapped: 'data', argument: 'optional' },
  ),
  getPersonalChargePointByEvseIdentifierExists: endpoint<{ evse_identifier: string }, { exists: boolean }>(
    'GET /app/personal/charge-points/{evse_identifier}/exists',
  ),
  getPersonalChargePointByChargePointId: endpoint<OfCharger, PersonalChargePoint>(
    'GET /app/personal/charge-points/{charge_point_id}',
    { wrapped: 'data' },
  ),
  updatePersonalChargePoint: endpoint<
    OfCharger & { payload: PersonalChargePointUpdate | FormData },
    PersonalChargePoint
  >('PATCH /app/personal/charge-points/{charge_point_id}', { wrapped: 'data' }),
  /** Whether the postcode fits the mode: a refusal's `message` belongs to the postcode. */
  optionsPersonalChargePoint: endpoint<
    OfCharger & {
      payload: { smart_charging: { mode: PersonalChargePointSmartChargingModeEnum }; postcode: string };
    },
    void
  >('OPTIONS /app/personal/charge-points/{charge_point_id}'),
  deletePersonalChargePoint: endpoint<OfCharger, void>('DELETE /app/personal/charge-points/{charge_point_id}'),
  createPersonalChargePointReboot: endpoint<OfCharger, PersonalChargePoint>(
    'POST /app/personal/charge-points/{charge_point_id}/reboot',
    { wrapped: 'data' },
  ),
  createPersonalChargePointBleProvisioning: endpoint<OfCharger, void>(
    'POST /app/personal/charge-points/{charge_point_id}/ble-provisioning',
    { wrapped: 'data' },
  ),
  getPersonalChargePointByChargePointIdSecurityEventByType: endpoint<
    OfCharger & { type: SecurityEventLogTypeEnum },
    SecurityEvent[]
  >('GET /app/personal/charge-points/{charge_point_id}/security-events/{type}', { wrapped: 'data' }),
  /** Succeeds when there is an update, fails when there is none. */
  getPersonalChargePointByChargePointIdFirmwareUpdateCheck: endpoint<OfCharger, void>(
    'GET /app/personal/charge-points/{charge_point_id}/firmware-updates/check',
  ),
  createPersonalChargePointFirmwareUpdates: endpoint<OfCharger, void>(
    'POST /app/personal/charge-points/{charge_point_id}/firmware-updates',
  ),
  getPersonalChargePointByChargePointIdShares: endpoint<OfCharger, PersonalChargePointShare[]>(
    'GET /app/personal/charge-points/{charge_point_id}/shares',
  ),
  deletePersonalChargePointShare: endpoint<OfCharger & { share_id: number }, void>(
    'DELETE /app/personal/charge-points/{charge_point_id}/shares/{share_id}',
  ),
  createPersonalChargePointShareAccept: endpoint<OfCharger & { share_id: number }, PersonalChargePointShare>(
    'POST /app/personal/charge-points/{charge_point_id}/shares/{share_id}/accept',
  ),
  createPersonalChargePointShareRequestShare: endpoint<
    { payload: { sharingCode: string; timestamp: LooseNumber; userId: number | '' } },
    void
  >('POST /app/personal/charge-points/shares/request-share'),
  /** The outcome comes as an event. */
  createPersonalChargePointUnlockConnectorWithEvseId: endpoint<OfCharger & { evseId: EvseId }, void>(
    'POST /app/personal/charge-point/{charge_point_id}/unlock-connector/{evseId}',
  ),
  getPersonalChargePointEvseByEvseIdentifier: endpoint<{ evse_identifier: string }, PersonalChargePointEvse>(
    'GET /app/personal/charge-points/evses/{evse_identifier}',
  ),
};

export const firmwareUpdates = {
  getPersonalChargePointByChargePointIdFirmwareUpdateCheck:
    personal.getPersonalChargePointByChargePointIdFirmwareUpdateCheck,
  createPersonalChargePointFirmwareUpdates: personal.createPersonalChargePointFirmwareUpdates,
};

export const timezones = {
  getTimezones: endpoint<NoMembers, Timezone[]>('GET /app/timezones', { wrapped: 'data' }),
};
