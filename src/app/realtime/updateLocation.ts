import type { AppThunk } from '@/app/state/AppDispatch';
import type { EvseDetails, EvseId, LocationId } from '@/backend_client';
import { updateEvseStatus } from '@/features/locations/data/record/updateEvseStatus';
import { fetchPinLocation } from '@/features/map/data/loaders/fetchPinLocation';

interface EvseNews extends Pick<EvseDetails, 'isAvailable' | 'reservationId' | 'socPercent'> {
  evseId: EvseId;
}

/** For each location the latest news of its EVSEs that came since the last read began. */
const waiting = new Map<LocationId, Map<EvseId, EvseNews>>();
const beingRead = new Set<LocationId>();

const take = (id: LocationId) => {
  const news = waiting.get(id);
  waiting.delete(id);
  return news;
};

/**
 * Reads a changed location again, then writes the news of its EVSEs over the answer. A location's reads follow one
 * another, so that no late answer brings back an old state. News that newer ones have overtaken are dropped.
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
