import type { Position } from '../geolocation/types';

/** Addresses of other servers that answer in place of Google's. */
export interface PlacesServers {
  placesUrl?: string;
  mapsUrl?: string;
}

export interface PlaceSearch {
  googleApiKey: string;
  searchText: string;
  /** Metres round `location` in which places come first. */
  radius: number;
  language: string;
  location?: Position;
  /** Countries outside of which nothing is found. */
  includedRegionCodes?: string[];
}

/** The three requests to the Google services; each server takes the key in its own way. */
export const placesRequests = ({
  placesUrl = 'https://places.googleapis.com',
  mapsUrl = 'https://maps.googleapis.com',
}: PlacesServers) => ({
  autocomplete: ({ googleApiKey, searchText, radius, language, location, includedRegionCodes }: PlaceSearch) => ({
    url: `${placesUrl}/v1/places:autocomplete`,
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'X-Goog-Api-Key': googleApiKey,
      'X-Goog-FieldMask': 'suggestions.placePrediction.placeId,suggestions.placePrediction.text',
    },
    body: {
      input: searchText,
      languageCode: language,
      locationBias: location && { circle: { center: location, radius } },
      includedRegionCodes,
    },
  }),

  details: ({ placeId, googleApiKey }: { placeId: string; googleApiKey: string }) => ({
    url: `${placesUrl}/v1/places/${encodeURIComponent(placeId)}`,
    headers: { 'X-Goog-Api-Key': googleApiKey, 'X-Goog-FieldMask': 'location' },
  }),

  address: ({
    latitude,
    longitude,
    googleApiKey,
    language,
  }: Position & { googleApiKey: string; language: string }) => ({
    url: `${mapsUrl}/maps/api/geocode/json?${new URLSearchParams({
      latlng: `${latitude},${longitude}`,
      key: googleApiKey,
      language,
    }).toString()}`,
  }),
});
