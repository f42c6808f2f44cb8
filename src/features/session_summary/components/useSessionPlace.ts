import type { ChargingSession } from '@/backend_client';
import { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';
import { getEvse } from '@/features/locations/data/record/getEvse';

/** The public location and the EVSE where a session took place, once they are known. */
export const useSessionPlace = (session: ChargingSession | undefined) => {
  const { locationDetails: location } = useLocationDetails(session?.isPersonal ? undefined : session?.locationId);
  return { location, evse: getEvse(session?.evseId, location?.zones) };
};
