import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { userStay } from '@/app/state/userStay';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { setIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

import { SessionReads } from '../SessionReads';
import { selectIsChargingOrStarting } from './selectIsChargingOrStarting';

const { getOngoingSessions, getIdleFeeEligibleSession, getSessionUnpaid } = SessionReads.endpoints;

/** Also while the list is read once more. A failure is kept until a read succeeds. */
const isListKnown = (state: RootState): boolean => {
  const { data, error } = getOngoingSessions.select()(state);
  return data !== undefined && !error;
};

/** Whether a guest has a session to stop, to pay or to drive away from. What can't be read may be one. */
export const selectHasOpenSession = (state: RootState): boolean =>
  selectIsChargingOrStarting(state) ||
  !isListKnown(state) ||
  [getIdleFeeEligibleSession, getSessionUnpaid].some((endpoint) => {
    const { isSuccess, data } = endpoint.select()(state);
    return !isSuccess || Boolean(data.session);
  });

/** A guest who is done with the app is forgotten; anyone else needs their token, and can't sign in for another. */
export const endGuestStay = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Asked of the storage: in the store they are a guest only once they have taken all steps.
  if (!AuthenticationService.getIsAdHoc()) return;
  const isSameGuest = userStay.sameUser();
  await Promise.all([
    dispatch(getOngoingSessions.initiate(undefined, FRESH)),
    dispatch(getIdleFeeEligibleSession.initiate(undefined, FRESH)),
    dispatch(getSessionUnpaid.initiate(undefined, FRESH)),
  ]);
  if (!isSameGuest()) return;
  // Who has left the steps of another start is told again what is still open.
  if (selectHasOpenSession(getState())) dispatch(setIsAdHoc(true));
  else dispatch(AuthenticationService.resetAdHocState());
};
