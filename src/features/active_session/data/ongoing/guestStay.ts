import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { userStay } from '@/app/state/userStay';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { setIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

import { SessionReads } from '../SessionReads';
import { selectIsChargingOrStarting } from './selectIsChargingOrStarting';

const { getOngoingSessions, getIdleFeeEligibleSession, getSessionUnpaid } = SessionReads.endpoints;

/** Whether the list is known. It still is while it is read again, but not after a failure. */
const isListKnown = (state: RootState): boolean => {
  const { data, error } = getOngoingSessions.select()(state);
  return data !== undefined && !error;
};

/** Whether a guest still has a session to stop, to pay or to drive away from. An unread list may contain one. */
export const selectHasOpenSession = (state: RootState): boolean =>
  selectIsChargingOrStarting(state) ||
  !isListKnown(state) ||
  [getIdleFeeEligibleSession, getSessionUnpaid].some((endpoint) => {
    const { isSuccess, data } = endpoint.select()(state);
    return !isSuccess || Boolean(data.session);
  });

/** Forgets a guest who has nothing left to do in the app. Others need their token, which nobody can get back. */
export const endGuestStay = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Reads the storage: in the store, users are guests only once they have taken all steps.
  if (!AuthenticationService.getIsAdHoc()) return;
  const isSameGuest = userStay.sameUser();
  await Promise.all([
    dispatch(getOngoingSessions.initiate(undefined, FRESH)),
    dispatch(getIdleFeeEligibleSession.initiate(undefined, FRESH)),
    dispatch(getSessionUnpaid.initiate(undefined, FRESH)),
  ]);
  if (!isSameGuest()) return;
  // Shows an earlier session again to a guest who has left the steps of another start.
  if (selectHasOpenSession(getState())) dispatch(setIsAdHoc(true));
  else dispatch(AuthenticationService.resetAdHocState());
};
