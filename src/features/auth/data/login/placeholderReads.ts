import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { PersonalChargePoint } from '@/backend_client';

/** Stand in for the features' own endpoints of these names until they are there. */
export const placeholderReads = api.injectEndpoints({
  endpoints: (build) => ({
    getPersonalChargePoints: build.query<PersonalChargePoint[], void>({
      queryFn: fromBackend((sdk) => sdk.personal().getPersonalChargePoints({})),
      providesTags: [PersonalChargingApiTag.GetPersonalChargePoints],
    }),
  }),
});
