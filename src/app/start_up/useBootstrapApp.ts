import { useCallback, useEffect, useState } from 'react';

import { BootstrapErrorCode } from '@/app/first_reads/BootstrapErrorCode';
import { useBroadcastUpdates } from '@/app/realtime/useBroadcastUpdates';
import { selectHasStarted } from '@/app/state/genericAppState';
import { useAppDispatch, useAppSelector, useAppStore } from '@/app/state/hooks';
import { useCatchUpWithSessions } from '@/features/active_session/data/freshness/useCatchUpWithSessions';
import { usePollActiveSessionsBootstrap } from '@/features/active_session/data/freshness/useSessionPoll';
import { selectOngoingSessions } from '@/features/active_session/data/ongoing/activeSessionCache';
import {
  getHasRunningSessionStatus,
  HasRunningSessionStatus,
} from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';
import { selectIsChargingOrStarting } from '@/features/active_session/data/ongoing/selectIsChargingOrStarting';
import { useSetUserLanguage } from '@/features/app_settings/data/language/useSetUserLanguage';
import {
  selectIsAdHoc,
  selectIsAuthenticated,
  setIsAuthenticationSkipped,
} from '@/features/auth/data/state/authenticationSlice';
import { selectBootstrapState } from '@/features/operator_country/data/state/bootstrapSlice';
import { useOperatorSetupBootstrap } from '@/features/operator_country/data/useOperatorSetupBootstrap';
import { selectPaymentSettings, selectSettings } from '@/features/operator_settings/data/selectSettings';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { selectKnownUser } from '@/features/profile/data/selectKnownUser';
import { useShouldShowPostSignUpFlow } from '@/features/profile/data/useShouldShowPostSignUpFlow';

import { completeStartUp, giveUpCountry } from './completeStartUp';
import { hasErrorCode } from './hasErrorCode';
import { StartUpReader } from './StartUpReader';

const selectLoginSettings = SettingsEndpoints.endpoints.getLoginAndSignupSettings.select();

export interface Bootstrap {
  /** From the first completed start to the end of the process. */
  isBootstrapped: boolean;
  isBootstrapping: boolean;
  errorCode: BootstrapErrorCode | undefined;
  /** Repeats the failed steps. */
  revalidate: () => void;
}

/** Brings the app from its first reads to its first screen, and keeps current what it has read. */
export const useBootstrapApp = (): Bootstrap => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [reader] = useState(() => new StartUpReader(store));
  useEffect(() => reader.follow(), [reader]);
  const isBootstrapped = useAppSelector(selectHasStarted);

  const { operatorCountry } = useOperatorSetupBootstrap();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const { profile, profileFields, paymentMethods } = useAppSelector(selectKnownUser);
  const settings = useAppSelector(selectSettings);
  const paymentSettings = useAppSelector(selectPaymentSettings);
  const loginSettings = useAppSelector((state) => selectLoginSettings(state).data);
  const isChoosingCountry = useAppSelector((state) => selectBootstrapState(state).isBootstrapping);

  const language = useSetUserLanguage({
    userLanguage: profile?.locale,
    defaultLanguage: settings?.translations.defaultLanguage,
  });

  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  useEffect(() => {
    if (profile && profileFields && paymentMethods && settings && paymentSettings)
      checkShouldShowPostSignUpFlow(isSignedIn, profile, profileFields, paymentMethods);
  }, [checkShouldShowPostSignUpFlow, isSignedIn, profile, profileFields, paymentMethods, settings, paymentSettings]);

  const isReading = useAppSelector(reader.isReading);
  const readErrorCode = useAppSelector(reader.errorCode);
  const isBootstrapping = isReading || language.isLoading;
  const errorCode = hasErrorCode([readErrorCode, language.isError ? BootstrapErrorCode.USER_LANGUAGE : undefined]);

  useEffect(() => {
    if (isBootstrapping) return undefined;
    // The last answer may have begun a change of language, which the start then waits for.
    const timer = setTimeout(() => {
      dispatch(errorCode ? giveUpCountry() : completeStartUp());
    }, 0);
    return () => clearTimeout(timer);
  }, [dispatch, isBootstrapping, errorCode, loginSettings, settings?.theme, operatorCountry]);

  // If the data of a country couldn't be read, choosing that country again repeats the reads.
  useEffect(() => {
    if (isChoosingCountry) reader.readFailedAgain();
  }, [reader, isChoosingCountry]);

  const runningSessions = useAppSelector((state) => getHasRunningSessionStatus(selectOngoingSessions(state).data));
  usePollActiveSessionsBootstrap({ isActive: runningSessions !== HasRunningSessionStatus.None });
  useCatchUpWithSessions(isSignedIn || isGuest);
  // At the sign-in, a guest would lose the only way to stop their car. The car may begin to charge only now, if the app was
  // closed during the start.
  const isGuestCharging = useAppSelector((state) => selectIsAdHoc(state) && selectIsChargingOrStarting(state));
  useEffect(() => {
    if (isGuestCharging) dispatch(setIsAuthenticationSkipped(true));
  }, [dispatch, isGuestCharging]);
  // The cache keeps a profile for a while after its user has left.
  useBroadcastUpdates(isSignedIn || isGuest ? profile?.id : undefined);

  const { isError: hasLanguageFailed, setUserLanguage } = language;
  const revalidate = useCallback(() => {
    reader.readFailedAgain();
    if (hasLanguageFailed) setUserLanguage();
  }, [reader, hasLanguageFailed, setUserLanguage]);

  return { isBootstrapped, isBootstrapping, errorCode, revalidate };
};
