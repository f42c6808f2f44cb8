import type { AppThunk } from '@/app/state/AppDispatch';
import type { EvseDetails, EvseId, LocationId } from '@/backend_client';
import { updateEvseStatus } from '@/features/locations/data/record/updateEvseStatus';
import { fetchPinLocation } from '@/features/map/data/loaders/fetchPinLocation';

interface EvseNews extends Pick<EvseDetails, 'isAvailable' | 'reservationId' | 'socPercent'> {
  evseId: EvseId;
}

/** What has been announced of a location since its last reading began: the latest of each EVSE. */
const waiting = new Map<LocationId, Map<EvseId, EvseNews>>();
const beingRead = new Set<LocationId>();

const take = (id: LocationId) => {
  const news = waiting.get(id);
  waiting.delete(id);
  return news;
};

/**
 * Reads a changed location again, then writes what was announced of its EVSEs. One reading of a location follows the
 * other, so that no late answer brings back what was before; and what a newer announcement has overtaken is dropped.
 */
export const updateLocation =
  (id: LocationId, evse?: EvseNews): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const unread = waiting.get(id) ?? new Map<EvseId, EvseNews>();
    if (evse) unread.set(evse.evseId, evse);
    waiting.set(id, unread);
    if (beingRead.has(id)) return;

    beingRead.add(id);
    try {
      for (let news = take(id); news; news = take(id)) {
        await dispatch(fetchPinLocation(id));
        for (const [evseId, status] of news) {
          if (!waiting.get(id)?.has(evseId)) dispatch(updateEvseStatus(id, evseId, status));
        }
      }
    } finally {
      beingRead.delete(id);
    }
  };
