import type { EvseId, LocationId, StartSessionPayload } from '@/backend_client';
import { fetchLocations, getEvse, locationsRequest, selectLocations, selectTariffs } from '@/features/map/data';
import { lookBeforePaying } from '@/features/payments/data';
import { getTariff } from '@/features/tariffs/data';

interface Start {
  locationId: LocationId;
  evseId: EvseId;
  paymentId?: StartSessionPayload['paymentMethodId'];
}

/** Whether charging still costs what the screen says, and is paid by what it names. */
export const lookBeforeStart = ({ locationId, evseId, paymentId }: Start) =>
  lookBeforePaying({
    paymentId,
    read: async (dispatch) =>
      fetchLocations.fulfilled.match(await dispatch(fetchLocations(locationsRequest([locationId])))),
    offer: (state) =>
      getTariff(getEvse(evseId, selectLocations(state)?.[locationId]?.zones)?.tariffId, selectTariffs(state)),
  });
