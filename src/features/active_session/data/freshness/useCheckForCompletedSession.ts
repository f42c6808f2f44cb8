import { useCallback, useEffect, useRef } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { selectIsAppStateBackToForeground, selectIsOffline } from '@/app/state/genericAppState';
import { useAppDispatch, useAppSelector, useAppStore } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { userStay } from '@/app/state/userStay';
import type { ChargingSession, SessionId } from '@/backend_client';
import { showAlert } from '@/platform/dialogs/showAlert';

import { checkForCompletedSession } from './checkForCompletedSession';

/**
 * Reads the session on screen again when the app or the network has come back, and offers another try where that
 * fails. It goes by the last session that it saw: one that has ended meanwhile may be gone from the screen. Gives the
 * check, for other moments.
 */
export const useCheckForCompletedSession = (
  isFocused: boolean,
  session: Pick<ChargingSession, 'id'> | undefined,
): (() => Promise<void>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { t } = useTranslation();
  const isOffline = useAppSelector(selectIsOffline);
  const isBackToForeground = useAppSelector(selectIsAppStateBackToForeground);
  const oneAtATime = useOneAtATime();
  const wasOffline = useRef(isOffline);
  const lastId = useRef<SessionId>(undefined);

  const isInView = useRef(false);
  /** It has failed after its user had left the screen. */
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
        // The question has one answer, and comes back as long as that fails: leaving the screen is the way out.
        isOpen.current = !isInView.current;
        if (isOpen.current) return;
        // Whoever has left meanwhile would fail, and be asked, for ever.
        const tryAgain = () => void (isSameUser() && checkAgain());
        showAlert(t('session:running.fetch-session-failure'), '', [{ text: t('message:retry'), onPress: tryAgain }]);
      });
    },
    [dispatch, store, t, oneAtATime],
  );

  useEffect(() => {
    const isNetworkBack = wasOffline.current && !isOffline;
    wasOffline.current = isOffline;
    if (!isFocused || isOffline || !(isBackToForeground || isNetworkBack || isOpen.current)) return;
    isOpen.current = false;
    void check();
  }, [isFocused, isOffline, isBackToForeground, check]);

  return check;
};
