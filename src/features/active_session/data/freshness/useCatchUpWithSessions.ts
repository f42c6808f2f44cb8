import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { navigateTo } from '@/app/routes/navigateTo';
import { APP_STATE_ACTIVE, selectCurrentAppState } from '@/app/state/genericAppState';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { RootState } from '@/app/state/RootState';
import { useTryAgain } from '@/app/state/useTryAgain';
import { selectIsAdHoc, selectIsAuthenticationSkipped } from '@/features/auth/data/state/authenticationSlice';

import { readOngoingSessionsAgain } from '../ongoing/activeSessionCache';
import { getHasRunningSessionStatus, HasRunningSessionStatus } from '../ongoing/getHasRunningSessionStatus';
import { endGuestStay } from '../ongoing/guestStay';
import { OngoingSessionsEndpoints } from '../ongoing/OngoingSessionsEndpoints';
import { LONGEST_START, startUnderWay } from './startUnderWay';

const selectList = OngoingSessionsEndpoints.endpoints.getOngoingSessions.select();
/** Leaves out the list itself, which changes with every event. */
const selectLastRead = (state: RootState) => {
  const { isSuccess, isError, requestId } = selectList(state);
  return { isSuccess, isError, requestId };
};

const selectIsRunning = (state: RootState): boolean =>
  getHasRunningSessionStatus(selectList(state).data) !== HasRunningSessionStatus.None;

/** False in a browser's hidden tab: the guest may be on the way to a start in another tab. */
const isGuestAtSignIn = (state: RootState) =>
  selectIsAdHoc(state) && !selectIsAuthenticationSkipped(state) && selectCurrentAppState(state) === APP_STATE_ACTIVE;

/**
 * Makes sure that no car charges without the app's knowing. Reads the list of running sessions until that succeeds, and
 * for as long as a start from before the app was closed may still take effect. That session then opens.
 */
export const useCatchUpWithSessions = (hasUser: boolean): void => {
  const dispatch = useAppDispatch();
  const [wasStarting] = useState(startUnderWay.isNoted);
  const { isSuccess, isError, requestId } = useAppSelector(selectLastRead, shallowEqual);
  const isOpen = isError || (isSuccess && wasStarting && startUnderWay.isNoted());
  useTryAgain(
    { isDone: isSuccess && !isOpen, failure: hasUser && isOpen && requestId },
    () => void dispatch(readOngoingSessionsAgain()),
  );

  const isRunning = useAppSelector(selectIsRunning);
  useEffect(() => {
    if (!wasStarting || !isRunning || !startUnderWay.isNoted()) return;
    startUnderWay.forget();
    navigateTo('ActiveSessionStack');
  }, [wasStarting, isRunning]);

  const isLeaving = useAppSelector(isGuestAtSignIn);
  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(() => void dispatch(endGuestStay()), LONGEST_START);
    return () => clearTimeout(timer);
  }, [dispatch, isLeaving]);
};
