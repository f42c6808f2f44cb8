import { useEffect, useState } from 'react';

import { APP_STATE_BACKGROUND, APP_STATE_INACTIVE } from '@/app/state/genericAppState';
import { useAppStore } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import { SILENCE } from '@/app/state/useInSilence';

import { SessionPoll } from './SessionPoll';

interface PollState {
  isActive: boolean;
  interval?: number;
}

/** Polls sessions, but not while the app is in the background. On return, a full interval passes first. */
const useSessionPoll = ({ isActive, interval = SILENCE, sessionId }: PollState & { sessionId?: number }): void => {
  const store = useAppStore();
  const [poll] = useState(() => new SessionPoll(store));
  const { currentAppState } = useCurrentAppState();
  const isAway = currentAppState === APP_STATE_INACTIVE || currentAppState === APP_STATE_BACKGROUND;
  useEffect(
    () => (isActive && !isAway ? poll.start({ interval, sessionId }) : undefined),
    [poll, isActive, isAway, interval, sessionId],
  );
};

/** For the whole app, while any session is running. */
export const usePollActiveSessionsBootstrap = (state: PollState): void => useSessionPoll(state);

/** For the screen of one session, while it is being stopped. */
export const usePollActiveSession = (state: PollState & { sessionId: number }): void => useSessionPoll(state);
