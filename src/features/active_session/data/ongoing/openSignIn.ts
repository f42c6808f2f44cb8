import { currentTranslation } from '@/app/localisation/texts';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { selectIsAdHoc, setIsAuthenticationSkipped } from '@/features/auth/data/state/authenticationSlice';
import { showAlert } from '@/platform/dialogs/showAlert';

import { startUnderWay } from '../freshness/startUnderWay';
import { selectOngoingSessions } from './activeSessionCache';
import { selectIsChargingOrStarting } from './selectIsChargingOrStarting';

/** Whether a guest must first stop their car, as sign-in takes their token. An unread list may hide a session. */
export const selectMustStopFirst = (state: RootState): boolean =>
  selectIsAdHoc(state) &&
  (selectIsChargingOrStarting(state) || startUnderWay.isNoted() || !selectOngoingSessions(state).data);

/** Leads to the sign-in, or tells why not yet. */
export const openSignIn = (): AppThunk => (dispatch, getState) => {
  if (selectMustStopFirst(getState())) {
    const { t } = currentTranslation();
    showAlert(
      t('message:cannot-perform-auth-while-session-active.title'),
      t('message:cannot-perform-auth-while-session-active.message'),
    );
  } else dispatch(setIsAuthenticationSkipped(false));
};
