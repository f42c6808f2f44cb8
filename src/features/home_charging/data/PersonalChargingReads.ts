/*
 * Adds the read requests for home chargers to the shared API; each one passes a backend call
 * through `fromBackend` and caches the answer under its argument. The charger list differs from
 * the rest: it takes the previous list out of the store and merges it with the new answer, so its
 * result depends on what was known before. Most reads provide a tag, and invalidating that tag is
 * what makes them load again.
 */
import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { CHANGES_UNHEARD, PersonalChargingApiTag } from '@/app/cache/tags';
import type { RootState } from '@/app/state/RootState';
import {
  type ChargerId,
  type PersonalChargePoint,
  type PersonalChargePointEvse,
  type PersonalChargePointShare,
  type PersonalChargingSettings,
  type SecurityEvent,
  SecurityEventLogTypeEnum,
  type Timezone,
} from '@/backend_client';

import type { HomeCharger } from './homeChargerRules';
import { withTakenAway } from './withTakenAway';

/** All that can be read about home chargers. */
export const PersonalChargingReads = api.injectEndpoints({
  overrideExisting: true,
  // The EVSE read provides no tag, so no invalidation reaches it. The firmware check turns a
  // rejected request into the data `false`, so its callers see an ordinary answer and no error.
  endpoints: (build) => ({
    /** The user's own chargers and those shared with them. Every screen finds its home charger in this one list. */
    getPersonalChargePoints: build.query<HomeCharger[], void>({
      queryFn: fromBackend(async (sdk, _, { getState }) => {
        // The known list is taken from the state after this wait, not before it, so it includes
        // changes made to the cache while the request was under way. With 1 and 2 known and only 1
        // listed, `withTakenAway` decides whether 2 stays.
        const listed = await sdk.personal().getPersonalChargePoints({});
        return withTakenAway(knownHomeChargers(getState()), listed);
      }),
      providesTags: [PersonalChargingApiTag.GetPersonalChargePoints],
    }),

    getPersonalChargePointByChargePointId: build.query<PersonalChargePoint, ChargerId>({
      queryFn: fromBackend((sdk, charge_point_id) =>
        sdk.personal().getPersonalChargePointByChargePointId({ charge_point_id }),
      ),
      providesTags: [PersonalChargingApiTag.GetPersonalChargePointByChargePointId],
    }),

    /** Whether there is a firmware update; false when that can't be read. */
    getPersonalChargerFirmwareCheck: build.query<boolean, ChargerId>({
      queryFn: fromBackend((sdk, charge_point_id) =>
        sdk
          .personal()
          .getPersonalChargePointByChargePointIdFirmwareUpdateCheck({ charge_point_id })
          .then(
            () => true,
            () => false,
          ),
      ),
      providesTags: [PersonalChargingApiTag.GetPersonalChargerFirmwareCheck],
    }),

    getTimezones: build.query<Timezone[], void>({
      queryFn: fromBackend((sdk) => sdk.timezones().getTimezones({})),
      providesTags: [PersonalChargingApiTag.GetTimezones],
    }),

    getSettingPersonalCharging: build.query<PersonalChargingSettings, void>({
      queryFn: fromBackend((sdk) => sdk.settings().getSettingPersonalCharging({})),
      providesTags: [PersonalChargingApiTag.GetSettingPersonalCharging],
    }),

    /** The times at which somebody has tampered with the charger. */
    getSecurityEvents: build.query<SecurityEvent[], ChargerId>({
      queryFn: fromBackend((sdk, charge_point_id) =>
        sdk.personal().getPersonalChargePointByChargePointIdSecurityEventByType({
          charge_point_id,
          type: SecurityEventLogTypeEnum.TamperDetectionActivated,
        }),
      ),
      providesTags: [PersonalChargingApiTag.GetSecurityEvents],
    }),

    getPersonalEvseByEvseIdentifier: build.query<PersonalChargePointEvse, string>({
      queryFn: fromBackend((sdk, evse_identifier) =>
        sdk.personal().getPersonalChargePointEvseByEvseIdentifier({ evse_identifier }),
      ),
    }),

    /** Who else may charge here. Only the owner can read this. */
    getPersonalChargePointByChargePointIdShares: build.query<PersonalChargePointShare[], ChargerId>({
      queryFn: fromBackend((sdk, charge_point_id) =>
        sdk.personal().getPersonalChargePointByChargePointIdShares({ charge_point_id }),
      ),
      providesTags: [PersonalChargingApiTag.GetPersonalChargePointByChargePointIdShares, CHANGES_UNHEARD],
    }),
  }),
});

/**
 * Gives an empty list until a first answer is there, so a caller can't tell "none" from "not read
 * yet". Each such call makes a new array, which counts as a change wherever references are
 * compared. The query above may use this constant although it is defined later, because its
 * function runs only on a request.
 */
export const knownHomeChargers = (state: RootState): HomeCharger[] =>
  PersonalChargingReads.endpoints.getPersonalChargePoints.select()(state).data ?? [];
