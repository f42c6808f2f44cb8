import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { RootState } from '@/app/state/RootState';
import { useOnNetworkBack } from '@/app/state/useOnNetworkBack';
import { useTryAgain } from '@/app/state/useTryAgain';
import { selectIsAdHoc, selectIsAuthenticationSkipped } from '@/features/auth/data';

import { readOngoingSessionsAgain } from '../ongoing/activeSessionCache';
import { endGuestStay } from '../ongoing/guestStay';
import { OngoingSessionsEndpoints } from '../ongoing/OngoingSessionsEndpoints';

/** After that, a start that was under way has taken effect or never will. */
const START_MS = 60_000;

const selectList = OngoingSessionsEndpoints.endpoints.getOngoingSessions.select();

/** One who opens the app at the sign-in may have closed it while their start was under way. */
const isGuestAtSignIn = (state: RootState) => selectIsAdHoc(state) && !selectIsAuthenticationSkipped(state);

/** The last read when it leaves open whether a car charges. */
const selectOpenRead = (state: RootState): string | undefined => {
  const { isError, data, isSuccess, requestId } = selectList(state);
  return isError || (isSuccess && data.length === 0 && isGuestAtSignIn(state)) ? requestId : undefined;
};

/**
 * No car may charge without the app's knowing: reads the list of running sessions until that says it, and again when
 * the network is back.
 */
export const useCatchUpWithSessions = (hasUser: boolean): void => {
  const dispatch = useAppDispatch();
  const openRead = useAppSelector(selectOpenRead);
  const isDone = useAppSelector((state) => selectList(state).isSuccess) && !openRead;
  const read = () => void dispatch(readOngoingSessionsAgain());

  useTryAgain({ isDone, failure: hasUser && openRead }, read);
  useOnNetworkBack(() => {
    if (hasUser) read();
  });

  const isLeaving = useAppSelector(isGuestAtSignIn);
  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(() => void dispatch(endGuestStay()), START_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isLeaving]);
};
