import { isStillSo } from '@/app/cache/isStillSo';
import { readAgain } from '@/app/cache/readAgain';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { EvseId } from '@/backend_client';

import { PersonalChargingReads } from './PersonalChargingReads';

const selectChargers = PersonalChargingReads.endpoints.getPersonalChargePoints.select();

/** Whether charging at home still costs what its page says, or nothing: nobody announces a new price. */
export const lookBeforeHomeStart =
  (evseId: EvseId): AppThunk<ReturnType<ReturnType<typeof isStillSo>>> =>
  async (dispatch, getState) => {
    const shown = (state: RootState) => {
      const evse = selectChargers(state)
        .data?.flatMap(({ evses }) => evses)
        .find(({ id }) => id === evseId);
      return evse && { tariff: evse.tariff ?? null };
    };
    const verdict = await dispatch(
      isStillSo({ read: () => dispatch(readAgain(PersonalChargingApiTag.GetPersonalChargePoints)), shown }),
    );
    // Where charging is free, a list that can't be read keeps no car from it; nor does a price that is gone.
    return verdict !== 'left' && shown(getState())?.tariff === null ? 'same' : verdict;
  };
