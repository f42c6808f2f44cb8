import { buildConfiguration } from '@brand/buildConfiguration';

import { api } from '@/app/cache/api';
import type { Position } from '@/platform/geolocation/types';
import { type PlaceSearch, placesRequests } from '@/platform/places/placesRequests';

export interface PlaceSuggestions {
  suggestions?: { placePrediction: { placeId: string; text: { text: string } } }[];
}

/** The service also suggests things that are no places, with empty records: this leaves them out. */
const withoutGaps = (answer: PlaceSuggestions | null): PlaceSuggestions => ({
  suggestions: [answer?.suggestions ?? []]
    .flat()
    .filter((each) => each?.placePrediction?.placeId && each.placePrediction.text?.text),
});

interface PlaceDetails {
  location?: Partial<Position>;
}

interface LocationNames {
  results?: { formatted_address: string }[];
}

/** Under this key the search field leaves the chosen place for the map. */
export const MapPlacesCacheKeys = Object.freeze({ GetDetails: 'GetDetails' } as const);

/** Without this key, places can't be searched. */
export const { placesApiKey } = buildConfiguration.integrationConfiguration.google;

const requests = placesRequests(buildConfiguration.integrationConfiguration.google);

const MapPlacesEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getGooglePlaces: build.query<PlaceSuggestions, PlaceSearch>({
      query: requests.autocomplete,
      transformResponse: withoutGaps,
    }),
    getGooglePlaceDetails: build.mutation<PlaceDetails, Parameters<typeof requests.details>[0]>({
      query: requests.details,
    }),
    getLocationName: build.query<LocationNames, Parameters<typeof requests.address>[0]>({ query: requests.address }),
  }),
});

export const { useLazyGetGooglePlacesQuery, useGetGooglePlaceDetailsMutation, useGetLocationNameQuery } =
  MapPlacesEndpoints;
