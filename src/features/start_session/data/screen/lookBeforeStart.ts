import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { EvseId, LocationId, StartSessionPayload, Tariff } from '@/backend_client';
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
  /** By what the user has decided. That may be a while ago, and the screen have another one by now. */
  seen: Tariff | undefined;
}

/** Whether charging still costs what the user has seen, and is paid by what the screen names. */
export const lookBeforeStart =
  ({ locationId, evseId, paymentId, seen }: Start): AppThunk<ReturnType<ReturnType<typeof lookBeforePaying>>> =>
  async (dispatch, getState) => {
    const offer = (state: RootState) =>
      getTariff(getEvse(evseId, selectLocations(state)?.[locationId]?.zones)?.tariffId, selectTariffs(state));
    const read = async () =>
      fetchLocations.fulfilled.match(await dispatch(fetchLocations(locationsRequest([locationId]))));
    const verdict = await dispatch(lookBeforePaying({ paymentId, read, offer }));
    const isAsSeen = copyWithStructuralSharing(seen, offer(getState())) === seen;
    return verdict === 'same' && !isAsSeen ? 'changed' : verdict;
  };
