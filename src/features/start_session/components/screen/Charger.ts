import type { EvseDetails, LocationId, Tariff } from '@/backend_client';

/** Where a session is about to start. */
export interface Charger {
  locationId: LocationId;
  evse: EvseDetails;
  tariff: Tariff | undefined;
}
