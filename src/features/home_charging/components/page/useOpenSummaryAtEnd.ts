import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import type { SessionId } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { isTabForAll } from '../../data/homeChargingTab';
import { removeHomeCharger } from '../../data/homeChargerCache';
import { hasOwnRunningSession, type HomeCharger } from '../../data/homeChargerRules';
import { type WatchedSession, watchSession } from '../../data/session/watchSession';

/**
 * Opens the summary when the session on the page has ended and the page is in view, once for each session. A charger
 * that was taken away from the user then leaves the list.
 */
export const useOpenSummaryAtEnd = (charger: HomeCharger): void => {
  const { id, isTakenAway } = charger;
  const [evse] = charger.evses;
  const isRunning = hasOwnRunningSession(charger);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isInView = useIsFocused();
  const doesTabStay = isTabForAll(useSettings().features?.personalCharging ?? {});
  const watched = useRef<WatchedSession>(undefined);
  const opened = useRef<SessionId>(undefined);
  useEffect(() => {
    const session = (watched.current = watchSession(watched.current, evse));
    if (isInView && session?.state === 'ended' && opened.current !== session.id) {
      opened.current = session.id;
      const summary = { sessionId: session.id };
      // The tab disappears with this charger, so the summary opens outside it.
      if (isTakenAway && !doesTabStay) navigateTo('PersonalCharginSessionSummary', summary);
      else navigation.navigate('PersonalCharginSessionSummary', summary);
    }
    // Without a session to watch, the car never charged here, and the charger can go at once.
    const isDone = session ? session.state === 'failed' || opened.current === session.id : !isRunning;
    if (isTakenAway && isDone) dispatch(removeHomeCharger(id));
  }, [id, evse, isTakenAway, isRunning, isInView, doesTabStay, navigation, dispatch]);
};
