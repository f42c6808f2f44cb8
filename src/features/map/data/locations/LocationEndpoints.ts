/*
 * Adds the calls about pins, chargers' codes, filters and pictures to the shared `api`, and
 * exports hooks for the queries. Each call goes through `fromBackend`, which supplies the SDK; the
 * two that deal with codes are also retried. Answers live in the cache under their tags, and
 * `getPin` alone also writes to the map's slice.
 */
import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { rtkBackoff } from '@/app/cache/rtkBackoff';
import { LocationApiTag } from '@/app/cache/tags';
import type {
  CountryCode,
  EvseLookupResult,
  LocationId,
  MapFiltersConfiguration,
  PinImages,
  RoamingQrPrefix,
} from '@/backend_client';

import { getPinById } from '../loaders/getPinById';
import { getLocationsAsGeoJsonFeatures } from '../pins/getLocationsAsGeoJsonFeatures';
import type { PinFeature } from '../pins/PinFeature';
import { setPins } from '../publicChargingSlice';

/**
 * Belongs to a query's argument and so to its cache key: the same id asked for with another
 * country is a separate entry.
 */
interface OfOperator {
  operatorCountry?: CountryCode;
}

/**
 * With `overrideExisting`, an endpoint defined here takes the place of one that `api` already has
 * under the same name.
 */
export const LocationEndpoints = api.injectEndpoints({
  overrideExisting: true,
  // `withRetries` goes around `fromBackend`, so each attempt is a whole new call. With
  // `maxRetries: 2` there are at most three attempts.
  endpoints: (build) => ({
    /** A location's pin that the map may not have loaded. It takes the place of those that are. */
    getPin: build.query<PinFeature | null, OfOperator & { id: LocationId }>({
      queryFn: fromBackend(async (sdk, request, { dispatch }) => {
        const { pins: records } = await getPinById(sdk, request);
        // Tells an answer without a list from one with an empty list. The latter is stored too,
        // which leaves no pins, and gives `null`.
        if (!records) throw new Error('No pins result');
        const pins = getLocationsAsGeoJsonFeatures(records);
        // Part of the request and not of reading the cache, so a cached answer doesn't put its pin
        // back into the store.
        dispatch(setPins(pins));
        return pins[0] ?? null;
      }),
      providesTags: [LocationApiTag.Pin],
    }),

    /** The location of a charger whose code was typed or scanned. */
    getLocationByEvseIdentifier: build.query<EvseLookupResult, OfOperator & { evseIdentifier: string }>({
      queryFn: withRetries(
        fromBackend((sdk, { evseIdentifier, operatorCountry }) =>
          sdk.locations().getLocationWithEVSEIdentifierById({ id: evseIdentifier, operatorCountry }),
        ),
        { maxRetries: 2 },
      ),
      providesTags: [LocationApiTag.LocationByEvseIdentifier],
    }),

    /** Which filters the operator offers. */
    getFilters: build.query<MapFiltersConfiguration, void>({
      queryFn: fromBackend((sdk) => sdk.locations().getFilters({})),
      providesTags: [LocationApiTag.Filters],
      extraOptions: { outlastsUser: true },
    }),

    getAllCustomPinImages: build.mutation<PinImages, { pinImages: Record<string, number> }>({
      queryFn: fromBackend((sdk, payload) => sdk.locations().createPinImages({ payload })),
    }),

    /** How codes of other networks' chargers are read. */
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

/**
 * The lazy hooks send nothing until their trigger is called, which suits codes and pins that are
 * asked for on an event. The others ask as soon as a component uses them, unless told to skip.
 */
export const {
  useLazyGetPinQuery,
  useGetLocationByEvseIdentifierQuery,
  useLazyGetLocationByEvseIdentifierQuery,
  useGetFiltersQuery,
  useGetLocationRoamingQrPrefixesQuery,
} = LocationEndpoints;
