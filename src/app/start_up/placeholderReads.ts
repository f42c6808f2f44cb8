import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { EmbeddedWebAppEndpointsTag, PaymentApiTag, PersonalChargingApiTag, SessionApiTag } from '@/app/cache/tags';
import type { CountryCode } from '@/backend_client';

/** Stand in for the features' own endpoints of these names until they are there. */
export const placeholderReads = api.injectEndpoints({
  endpoints: (build) => ({
    getPaymentMethods: build.query({
      queryFn: fromBackend((sdk, _: void) => sdk.payment().getProfilePaymentMethods({})),
      providesTags: [PaymentApiTag.GetPayments],
    }),
    getPersonalChargePoints: build.query({
      queryFn: fromBackend((sdk, _: void) => sdk.personal().getPersonalChargePoints({})),
      providesTags: [PersonalChargingApiTag.GetPersonalChargePoints],
    }),
    getOngoingSessions: build.query({
      queryFn: fromBackend((sdk, _: void) => sdk.sessions().getSessionOngoing({})),
      providesTags: [SessionApiTag.GetOngoingSessions],
    }),
    getEmbeddedApps: build.query({
      queryFn: fromBackend((sdk, operatorCountry: CountryCode | undefined) =>
        sdk.embeddedWebApps().getEmbeddedUrls({ operatorCountry }),
      ),
      providesTags: [EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps],
    }),
  }),
});
