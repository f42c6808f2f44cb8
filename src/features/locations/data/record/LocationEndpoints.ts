import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { rtkBackoff } from '@/app/cache/rtkBackoff';
import { LocationApiTag } from '@/app/cache/tags';
import type { CountryCode, EvseLookupResult, RoamingQrPrefix } from '@/backend_client';

interface EvseRequest {
  evseIdentifier: string;
  operatorCountry?: CountryCode;
}

export const LocationEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The location of a charger whose code was typed or scanned. */
    getLocationByEvseIdentifier: build.query<EvseLookupResult, EvseRequest>({
      queryFn: withRetries(
        fromBackend((sdk, { evseIdentifier, operatorCountry }) =>
          sdk.locations().getLocationWithEVSEIdentifierById({ id: evseIdentifier, operatorCountry }),
        ),
        { maxRetries: 2 },
      ),
      providesTags: [LocationApiTag.LocationByEvseIdentifier],
    }),

    /** How the codes on other networks' chargers begin, and how to read them. */
    getLocationRoamingQrPrefixes: build.query<RoamingQrPrefix[], void>({
      queryFn: withRetries(
        fromBackend((sdk) => sdk.locations().getLocationRoamingQrPrefixes({})),
        { maxRetries: 2, wait: rtkBackoff(2) },
      ),
      providesTags: [LocationApiTag.QrCodeRoamingPrefix],
      extraOptions: { outlastsUser: true },
    }),
  }),
});

export const {
  useGetLocationByEvseIdentifierQuery,
  useLazyGetLocationByEvseIdentifierQuery,
  useGetLocationRoamingQrPrefixesQuery,
} = LocationEndpoints;
