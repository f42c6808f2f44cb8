import { useIsFocused } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { api } from '@/app/cache/api';
import { SubscriptionsApiTag } from '@/app/cache/tags';
import { navigateIn, navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/app/state/hooks';
import { useVisit } from '@/shared/visit/useVisit';

import { checkForCompletedSession } from '../../data/freshness/checkForCompletedSession';
import { useCheckForCompletedSession } from '../../data/freshness/useCheckForCompletedSession';
import { removeSessionFromActiveSessionCache, selectOngoingSessions } from '../../data/ongoing/activeSessionCache';
import { selectIsChargingOrStarting } from '../../data/ongoing/selectIsChargingOrStarting';
import type { SteadySession } from '../../data/ongoing/SteadySession';
import { isSessionOver } from '../../data/ongoing/sessionStage';
import { hasScreenOfItsOwn } from '../../data/rules/sessionRules';
import { useGetSessionQuery } from '../../data/SessionEndpoints';
import type { ChargingSessionControl } from '../control/useChargingSession';

/** Opens the summary as soon as there is nothing left to watch, by an event or by a read. */
export const useHandOverToSummary = (control: ChargingSessionControl): void => {
  const { activeSession: session, resetEndSessionState, resetUpdateSession } = control;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { act } = useVisit();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const isListRead = useAppSelector((state) => selectOngoingSessions(state).data !== undefined);
  const check = useCheckForCompletedSession(isFocused, session);
  const wasWatched = useRef(false);

  const handOver = useEffectEvent(({ id: sessionId, status }: SteadySession) => {
    resetEndSessionState();
    resetUpdateSession();
    dispatch(api.util.invalidateTags([SubscriptionsApiTag.SubscriptionSettings]));
    if (isSessionOver({ status })) dispatch(removeSessionFromActiveSessionCache(sessionId));
    // The tab's first screen stays open, and has to show the next session at whatever charger that runs.
    navigation.setParams({ evseId: undefined, locationId: undefined });
    if (navigation.canGoBack()) navigation.goBack();
    navigateIn('PublicChargingStack', 'SessionSummary', { sessionId, originScreen: 'ActiveSession' });
  });

  // The app opens here while a car charges. If the charge ends before this screen is loaded, or while the phone sleeps,
  // its summary opens all the same, unless that was seen elsewhere.
  const leaveIfEmpty = useEffectEvent(() => {
    if (!isFocused || session || !isListRead || selectIsChargingOrStarting(store.getState())) return;
    void act(async ({ isHere }) => {
      const { latest } = store.getState().session;
      if (latest) await dispatch(checkForCompletedSession(latest.id));
      if (isHere() && !selectOngoingSessions(store.getState()).data?.length) navigateTo('PublicChargingDrawer');
    });
  });
  const latestId = useAppSelector((state) => state.session.latest?.id);
  const isEmpty = isFocused && !session && isListRead;
  const { currentData: latest } = useGetSessionQuery(isEmpty && latestId ? latestId : skipToken);
  const isSeenElsewhere = latest?.summarySeen ?? false;
  useEffect(() => leaveIfEmpty(), [isSeenElsewhere]);

  useEffect(() => {
    if (!isFocused) return;
    // The session may be missing from a newly read list because it has ended while no event arrived.
    if (!session && wasWatched.current && isListRead) void check();
    wasWatched.current = hasScreenOfItsOwn(session?.status);
    if (session && !wasWatched.current) handOver(session);
  }, [isFocused, session, isListRead, check]);
};
