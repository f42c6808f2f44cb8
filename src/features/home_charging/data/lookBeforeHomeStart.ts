import { isStillSo } from '@/app/cache/isStillSo';
import { readAgain } from '@/app/cache/readAgain';
import { rtkBackoff } from '@/app/cache/rtkBackoff';
import { PersonalChargingApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import type { EvseId } from '@/backend_client';

import { PersonalChargingReads } from './PersonalChargingReads';

const selectChargers = PersonalChargingReads.endpoints.getPersonalChargePoints.select();

/** Seconds. Who taps in a garage without reception soon locks the phone: the car is to charge all the same. */
const PATIENCE_WHERE_FREE = 3;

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
    const isFree = () => shown(getState())?.tariff === null;
    const read = () => {
      const answer = dispatch(readAgain(PersonalChargingApiTag.GetPersonalChargePoints));
      const silence = () => rtkBackoff(PATIENCE_WHERE_FREE)(1, 1).then(() => false);
      return isFree() ? Promise.race([answer, silence()]) : answer;
    };
    const verdict = await dispatch(isStillSo({ read, shown }));
    // Where charging is free, a list that can't be read keeps no car from it; nor does a price that is gone.
    return verdict !== 'left' && isFree() ? 'same' : verdict;
  };
