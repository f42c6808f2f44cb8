import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { PaymentApiTag, PersonalChargingApiTag } from '@/app/cache/tags';
import type { PaymentMethod, PersonalChargePoint } from '@/backend_client';

/** Stand in for the features' own endpoints of these names until they are there. */
export const placeholderReads = api.injectEndpoints({
  endpoints: (build) => ({
    getPaymentMethods: build.query<PaymentMethod[], void>({
      queryFn: fromBackend((sdk) => sdk.payment().getProfilePaymentMethods({})),
      providesTags: [PaymentApiTag.GetPayments],
    }),
    getPersonalChargePoints: build.query<PersonalChargePoint[], void>({
      queryFn: fromBackend((sdk) => sdk.personal().getPersonalChargePoints({})),
      providesTags: [PersonalChargingApiTag.GetPersonalChargePoints],
    }),
  }),
});
