import type { CountryCode, LocationDetails } from '@/backend_client';

export interface Place {
  country: CountryCode;
  /** Own picture of its pin on the map. */
  pinImageId: number | null;
  details: LocationDetails;
}
