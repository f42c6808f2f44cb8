import type { PublicSubscription } from '@/backend_client';

import type { HandlersOf } from './EventHandlers';
import { updateLocation } from './updateLocation';

/** What the backend tells everyone of its locations. */
export const PublicChannelsService = {
  listenToLocationChanged: ({ location_id: id }, dispatch) => {
    if (id) void dispatch(updateLocation(id));
  },

  listenToEVSEAvailable: ({ location_id: id, evse_id: evseId, reservation_id: reservationId = null }, dispatch) => {
    if (id && evseId) void dispatch(updateLocation(id, { evseId, reservationId, isAvailable: true }));
  },

  listenToEVSEUnavailable: ({ location_id: id, evse_id: evseId, reservation_id: reservationId = null }, dispatch) => {
    if (id && evseId) void dispatch(updateLocation(id, { evseId, reservationId, isAvailable: false }));
  },

  listenToEVSEChargingPercentageChanged: ({ location_id: id, evse_id: evseId, soc_percent: socPercent }, dispatch) => {
    if (id && evseId)
      void dispatch(updateLocation(id, { evseId, socPercent, reservationId: null, isAvailable: false }));
  },
} satisfies HandlersOf<PublicSubscription>;
