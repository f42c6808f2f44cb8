/*
 * Describes the requests for a user's own chargers at home: linking, settings, firmware, sharing
 * and unlocking, along with the list of time zones. The rows are data only and send nothing
 * themselves. Most of them name the charger in the path through one shared argument type, and add
 * further path members or a payload to it. Some outcomes aren't in the answer: they show in
 * whether the request succeeds, or arrive later as an event.
 */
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
import { anything, list, record } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers } from './endpoint';

/**
 * The part of the argument that fills `{charge_point_id}` in a path. Rows that look up a single
 * EVSE by its identifier do without it.
 */
type OfCharger = { charge_point_id: ChargerId };

/**
 * Members in braces are taken from the argument by name: accepting share 9 of charger 4 sends POST
 * /api/v1/app/personal/charge-points/4/shares/9/accept. Answers that are a charger, or a list of
 * them, come inside `data`, but shares, EVSEs and the `exists` answer are read from the top level,
 * so `wrapped` can't simply be copied from one row to the next. A change to a charger may be a
 * record, sent as JSON, or a form, which is how a photo is uploaded.
 */
export const personal = {
  getPersonalChargePoints: endpoint<NoMembers, PersonalChargePoint[]>(
    'GET /app/personal/charge-points',
    list(shapes.homeCharger),
    {
      wrapped: 'data',
    },
  ),
  /** 422: the charger is linked to another account; ask the user, then send again with `confirm` true. */
  createPersonalChargePoints: endpoint<{ payload: { id: string; pin: string; confirm: boolean } }, PersonalChargePoint>(
    'POST /app/personal/charge-points',
    shapes.homeCharger,
    { wrapped: 'data', argument: 'optional' },
  ),
  getPersonalChargePointByEvseIdentifierExists: endpoint<{ evse_identifier: string }, { exists: boolean }>(
    'GET /app/personal/charge-points/{evse_identifier}/exists',
    record(),
  ),
  getPersonalChargePointByChargePointId: endpoint<OfCharger, PersonalChargePoint>(
    'GET /app/personal/charge-points/{charge_point_id}',
    shapes.homeCharger,
    { wrapped: 'data' },
  ),
  updatePersonalChargePoint: endpoint<
    OfCharger & { payload: PersonalChargePointUpdate | FormData },
    PersonalChargePoint
  >('PATCH /app/personal/charge-points/{charge_point_id}', shapes.homeCharger, { wrapped: 'data' }),
  /** Asks whether the postcode fits the mode: a refusal's `message` belongs to the postcode. */
  optionsPersonalChargePoint: endpoint<
    OfCharger & {
      /**
       * Mode and postcode are both required, since the question is whether they go together. The
       * values travel as a JSON body, which an OPTIONS request of this client can carry. The
       * answer itself isn't read: success or failure is the reply.
       */
      payload: { smart_charging: { mode: PersonalChargePointSmartChargingModeEnum }; postcode: string };
    },
    void
  >('OPTIONS /app/personal/charge-points/{charge_point_id}', anything),
  deletePersonalChargePoint: endpoint<OfCharger, void>(
    'DELETE /app/personal/charge-points/{charge_point_id}',
    anything,
  ),
  createPersonalChargePointReboot: endpoint<OfCharger, PersonalChargePoint>(
    'POST /app/personal/charge-points/{charge_point_id}/reboot',
    shapes.homeCharger,
    { wrapped: 'data' },
  ),
  createPersonalChargePointBleProvisioning: endpoint<OfCharger, void>(
    'POST /app/personal/charge-points/{charge_point_id}/ble-provisioning',
    anything,
    { wrapped: 'data' },
  ),
  getPersonalChargePointByChargePointIdSecurityEventByType: endpoint<
    OfCharger & { type: SecurityEventLogTypeEnum },
    SecurityEvent[]
  >('GET /app/personal/charge-points/{charge_point_id}/security-events/{type}', list(), { wrapped: 'data' }),
  /** Succeeds when there is an update, fails when there is none. */
  getPersonalChargePointByChargePointIdFirmwareUpdateCheck: endpoint<OfCharger, void>(
    'GET /app/personal/charge-points/{charge_point_id}/firmware-updates/check',
    anything,
  ),
  createPersonalChargePointFirmwareUpdates: endpoint<OfCharger, void>(
    'POST /app/personal/charge-points/{charge_point_id}/firmware-updates',
    anything,
  ),
  getPersonalChargePointByChargePointIdShares: endpoint<OfCharger, PersonalChargePointShare[]>(
    'GET /app/personal/charge-points/{charge_point_id}/shares',
    list(shapes.homeChargerShare),
  ),
  deletePersonalChargePointShare: endpoint<OfCharger & { share_id: number }, void>(
    'DELETE /app/personal/charge-points/{charge_point_id}/shares/{share_id}',
    anything,
  ),
  createPersonalChargePointShareAccept: endpoint<OfCharger & { share_id: number }, PersonalChargePointShare>(
    'POST /app/personal/charge-points/{charge_point_id}/shares/{share_id}/accept',
    shapes.homeChargerShare,
  ),
  createPersonalChargePointShareRequestShare: endpoint<
    { payload: { sharingCode: string; timestamp: LooseNumber; userId: number | '' } },
    void
  >('POST /app/personal/charge-points/shares/request-share', anything),
  /** The outcome comes as an event. */
  createPersonalChargePointUnlockConnectorWithEvseId: endpoint<OfCharger & { evseId: EvseId | string }, void>(
    'POST /app/personal/charge-point/{charge_point_id}/unlock-connector/{evseId}',
    anything,
  ),
  getPersonalChargePointEvseByEvseIdentifier: endpoint<{ evse_identifier: string }, PersonalChargePointEvse>(
    'GET /app/personal/charge-points/evses/{evse_identifier}',
    shapes.homeEvse,
  ),
};

/**
 * These are the very rows of `personal` under a second accessor, not copies, so a change there
 * applies here too. The check fails when there is no update, so a caller has to treat that failure
 * as a possible reply before asking for the installation.
 */
export const firmwareUpdates = {
  getPersonalChargePointByChargePointIdFirmwareUpdateCheck:
    personal.getPersonalChargePointByChargePointIdFirmwareUpdateCheck,
  createPersonalChargePointFirmwareUpdates: personal.createPersonalChargePointFirmwareUpdates,
};

/**
 * The list is taken out of `data`. No shape is named for its items, unlike the lists of chargers
 * and shares above.
 */
export const timezones = {
  getTimezones: endpoint<NoMembers, Timezone[]>('GET /app/timezones', list(), { wrapped: 'data' }),
};
