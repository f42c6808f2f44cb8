import type { EvseLookupResult } from '@/backend_client';
import { getEvse } from '@/features/locations/data/record/getEvse';

/** What the backend has found for a code: a charger at home, one public EVSE, or nothing to go on with. */
export const readLookup = (answer: EvseLookupResult, sought: string) => {
  const identifier = answer.evseIdentifier ?? sought;
  if (answer.personalChargePoint) return { home: answer.personalChargePoint, identifier };
  const [location, ...others] = answer.locations;
  const evse = others.length === 0 && getEvse(identifier, location?.zones);
  return location && evse ? { place: { locationId: location.id, evseId: evse.id } } : undefined;
};
