import type { CountryCode, LocationDetails } from '@/backend_client';

export interface Place {
  country: CountryCode;
  /** The picture on its pin, if it has one of its own. */
  pinImageId: number | null;
  details: LocationDetails;
}
