/*
 * Adds three calls to the shared `api`: one location's pin, the filters on offer and a batch of
 * pin pictures. `fromBackend` wraps each function and hands it the SDK and the request. The pin
 * query alone also writes to the map's slice, so its answer reaches both the cache and the pins in
 * the store.
 */
import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { LocationApiTag } from '@/app/cache/tags';
import type { MapFiltersConfiguration, PinImages } from '@/backend_client';

import { getPinById, type PinRequest } from './loaders/getPinById';
import { getLocationsAsGeoJsonFeatures } from './pins/getLocationsAsGeoJsonFeatures';
import type { PinFeature } from './pins/PinFeature';
import { setPins } from './publicChargingSlice';

export const MapEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Reads the pin of a location that the map may not have loaded. In the store this pin replaces all others. */
    getPin: build.query<PinFeature | null, PinRequest>({
      queryFn: fromBackend(async (sdk, request, { dispatch }) => {
        const { pins: records } = await getPinById(sdk, request);
        // A missing list is a failure, whereas an empty one is a valid answer and ends as `null`
        // below.
        if (!records) throw new Error('No pins result');
        const pins = getLocationsAsGeoJsonFeatures(records);
        // Runs only when the request does: an answer taken from the cache leaves the pins in the
        // store as they are.
        dispatch(setPins(pins));
        return pins[0] ?? null;
      }),
      providesTags: [LocationApiTag.Pin],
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
  }),
});

export const { useLazyGetPinQuery, useGetFiltersQuery } = MapEndpoints;
