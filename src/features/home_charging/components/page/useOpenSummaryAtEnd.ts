import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { PersonalChargePointEvse, SessionId } from '@/backend_client';

import { type WatchedSession, watchSession } from '../../data/session/watchSession';

/** Opens the summary of the session on the page, once, when it has ended and the page is in view. */
export const useOpenSummaryAtEnd = (evse: PersonalChargePointEvse | undefined): void => {
  const navigation = useAppNavigation();
  const isInView = useIsFocused();
  const watched = useRef<WatchedSession>(undefined);
  const opened = useRef<SessionId>(undefined);
  useEffect(() => {
    const session = (watched.current = watchSession(watched.current, evse));
    if (!isInView || session?.state !== 'ended' || opened.current === session.id) return;
    opened.current = session.id;
    navigation.navigate('PersonalCharginSessionSummary', { sessionId: session.id });
  }, [evse, isInView, navigation]);
};
