import type { EvseDetails } from '@/backend_client';
import type { Backend } from '../Backend';
import type { FoundEvse } from '../world/find';

/** Changes a public EVSE and tells everybody. */
export const changeEvse = ({ broadcast }: Backend, { place, evse }: FoundEvse, change: Partial<EvseDetails>): void => {
  const wasAvailable = evse.isAvailable;
  Object.assign(evse, change);
  evse.isAvailable = evse.status === 'available';
  if (evse.isAvailable) Object.assign(evse, { startedAt: null, socPercent: null });

  const location_id = place.details.id;
  if (evse.isAvailable === wasAvailable) broadcast.toAll('LocationChanged', { location_id });
  else {
    const event = evse.isAvailable ? 'EVSEBecameAvailable' : 'EVSEBecameUnavailable';
    broadcast.toAll(event, { location_id, evse_id: evse.id, reservation_id: evse.reservationId });
  }
};
