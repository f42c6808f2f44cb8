/*
 * Signs the user out and tells the screen whether that is under way. `handleLogout` runs `leave`,
 * which hands `logOut` its steps as functions, so each reads the store when its turn comes. A
 * throw from one of them ends in the `catch`, where the signal taken at the start decides between
 * `onFailure` and clearing the error about the ended session.
 */
import { useCallback } from 'react';

import { FRESH } from '@/app/cache/FRESH';
import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';
import { resetUserUnAuth } from '@/app/state/globalErrors';
import { useAppDispatch, useAppStore } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { userStay } from '@/app/state/userStay';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { OperatorSetupEndpoints } from '@/features/operator_country/data/OperatorSetupEndpoints';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { AuthCacheKeys, useLogoutMutation } from '../AuthEndpoints';
import { useLoginType } from '../login/useLoginType';
import { selectProvider } from '../state/authenticationSlice';
import { leaveAccount } from './leaveAccount';
import { logOut } from './logOut';

/** `onFailure` tells the user that they are still signed in; `handleLogout` itself never fails. */
export const useLogout = (onFailure: () => void) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const drawer = useLeftDrawer();
  const { isFetching, refetch } = useLoginType();
  // The fixed key shares this mutation's state with `useShouldShowLogout`, which waits for its
  // success; with another key the goodbye wouldn't show.
  const [signOut, { isLoading }] = useLogoutMutation({ fixedCacheKey: AuthCacheKeys.Logout });
  const { checkForUpgrade, isCheckingForUpgrade } = useUpgrade();

  const alone = useOneAtATime();

  const leave = useCallback(async () => {
    const { getSettings } = SettingsEndpoints.endpoints;
    const { operatorSetup } = OperatorSetupEndpoints.endpoints;
    const providerServiceLogout = () => leaveAccount(selectProvider(store.getState()));
    // Taken before the first step, so that it stands for the stay being left and not for one that
    // begins later.
    const stay = userStay.signal();
    try {
      await logOut({
        // `logOut` stops at a throw, so the steps need `unwrap`: without it a failed read would
        // resolve, and the sign-out would go ahead.
        readLoginSettings: () => refetch().unwrap(),
        signOut: () => signOut({ providerServiceLogout }).unwrap(),
        // Runs after `signOut`, so the country is the one that the store holds after the reset.
        readSettings: () => dispatch(getSettings.initiate(selectOperatorCountry(store.getState()), FRESH)).unwrap(),
        readOperatorSetup: () => dispatch(operatorSetup.initiate(undefined, FRESH)).unwrap(),
        checkForUpgrade,
        closeDrawer: () => drawer?.current?.closeDrawer(),
      });
    } catch {
      // `onFailure` is only for the user who wanted to leave: the next one may be in by now.
      if (!stay.aborted) onFailure();
      // A user who wanted to leave needn't hear that the session had already ended.
      else dispatch(resetUserUnAuth());
    }
  }, [checkForUpgrade, dispatch, drawer, onFailure, refetch, signOut, store]);

  const handleLogout = useCallback(() => alone(leave), [alone, leave]);

  // `isFetching` covers the read of the login settings, which comes before the sign-out itself; it
  // is also true when something else fetches them again.
  return { handleLogout, isLogoutInProgress: isFetching || isLoading || isCheckingForUpgrade };
};
