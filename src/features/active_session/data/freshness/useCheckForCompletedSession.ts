import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { selectIsOffline } from '@/app/state/genericAppState';
import { useAppDispatch, useAppSelector, useAppStore } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { useOnForeground } from '@/app/state/useOnForeground';
import { useOnNetworkBack } from '@/app/state/useOnNetworkBack';
import { userStay } from '@/app/state/userStay';
import type { ChargingSession, SessionId } from '@/backend_client';
import { showAlert } from '@/platform/dialogs/showAlert';

import { checkForCompletedSession } from './checkForCompletedSession';

/**
 * Reads the session on screen again when the app or the network is back, and offers another try if that fails. A
 * session that has ended meanwhile may be gone from the screen, so the last id counts. Returns the check, for other
 * moments.
 */
export const useCheckForCompletedSession = (
  isFocused: boolean,
  session: Pick<ChargingSession, 'id'> | undefined,
): (() => Promise<void>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { t } = useTranslation();
  const isOffline = useAppSelector(selectIsOffline);
  const oneAtATime = useOneAtATime();
  const lastId = useRef<SessionId>(undefined);

  const isInView = useRef(false);
  /** Set when a read has failed after the user left the screen: it is made again on their return. */
  const isOpen = useRef(false);

  useEffect(() => {
    if (isFocused && session?.id) lastId.current = session.id;
  }, [isFocused, session?.id]);
  useEffect(() => {
    isInView.current = isFocused;
    return () => {
      isInView.current = false;
    };
  }, [isFocused]);

  const check = useCallback(
    function checkAgain(): Promise<void> {
      return oneAtATime(async () => {
        const isSameUser = userStay.sameUser();
        const isRead = lastId.current === undefined || (await dispatch(checkForCompletedSession(lastId.current)));
        if (isRead || !isSameUser() || selectIsOffline(store.getState())) return;
        // The alert can only be answered by "retry", and returns after each failure. So it opens only on this screen.
        isOpen.current = !isInView.current;
        if (isOpen.current) return;
        // After a sign-out the read would always fail, and the alert return for ever.
        const tryAgain = () => void (isSameUser() && checkAgain());
        showAlert(t('session:running.fetch-session-failure'), '', [{ text: t('message:retry'), onPress: tryAgain }]);
      });
    },
    [dispatch, store, t, oneAtATime],
  );

  const look = () => {
    if (!isFocused || isOffline) return;
    isOpen.current = false;
    void check();
  };
  useOnForeground(look);
  useOnNetworkBack(look);
  const catchUp = useEffectEvent(() => isOpen.current && look());
  useEffect(() => void catchUp(), [isFocused]);

  return check;
};
