import type { EvseId, LocationId, StartSessionPayload } from '@/backend_client';
import { fetchLocations } from '@/features/map/data/loaders/fetchLocations';
import { getEvse } from '@/features/map/data/locations/getEvse';
import { locationsRequest } from '@/features/map/data/locations/locationDetails';
import { selectLocations, selectTariffs } from '@/features/map/data/publicChargingSlice';
import { lookBeforePaying } from '@/features/payments/data/lookBeforePaying';
import { getTariff } from '@/features/tariffs/data/record/tariffRecord';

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
