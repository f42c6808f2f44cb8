import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { ScanQRApiTag } from '@/app/cache/tags';

const ScanQREndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Whether an identifier is that of a charger at somebody's home. */
    getPersonalChargePointExists: build.query<{ exists: boolean }, string>({
      queryFn: fromBackend((sdk, evse_identifier) =>
        sdk.personal().getPersonalChargePointByEvseIdentifierExists({ evse_identifier }),
      ),
      providesTags: [ScanQRApiTag.PersonalChargePointExist],
    }),
  }),
});

/** @public */
export const { useLazyGetPersonalChargePointExistsQuery } = ScanQREndpoints;
