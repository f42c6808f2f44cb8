import type { EvseId, LocationId, StartSessionPayload } from '@/backend_client';
import { fetchLocations } from '@/features/locations/data/record/fetchLocations';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { locationsRequest } from '@/features/locations/data/record/locationDetails';
import { selectLocations, selectTariffs } from '@/features/locations/data/record/locationsSlice';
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
