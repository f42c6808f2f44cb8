import { useEffect, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useOnNetworkBack } from '@/app/state/useOnNetworkBack';

import { readOngoingSessionsAgain } from '../ongoing/activeSessionCache';
import { OngoingSessionsEndpoints } from '../ongoing/OngoingSessionsEndpoints';

const FIRST_WAIT = 2000;
const LONGEST_WAIT = 30_000;

const selectList = OngoingSessionsEndpoints.endpoints.getOngoingSessions.select();

/**
 * No car may charge without the app's knowing: reads the list of running sessions until that succeeds, and again when
 * the network is back.
 */
export const useCatchUpWithSessions = (hasUser: boolean): void => {
  const dispatch = useAppDispatch();
  const isRead = useAppSelector((state) => selectList(state).isSuccess);
  const failedRead = useAppSelector((state) => selectList(state).isError && selectList(state).requestId);
  const wait = useRef(FIRST_WAIT);

  useEffect(() => {
    if (isRead) wait.current = FIRST_WAIT;
    if (!hasUser || !failedRead) return undefined;
    const timer = setTimeout(() => {
      wait.current = Math.min(wait.current * 2, LONGEST_WAIT);
      void dispatch(readOngoingSessionsAgain());
    }, wait.current);
    return () => clearTimeout(timer);
  }, [dispatch, hasUser, isRead, failedRead]);

  useOnNetworkBack(() => {
    if (hasUser) void dispatch(readOngoingSessionsAgain());
  });
};
