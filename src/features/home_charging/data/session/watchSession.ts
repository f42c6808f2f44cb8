import type { PersonalChargePointEvse, SessionId } from '@/backend_client';

import { isStartAwaited } from '../homeChargerRules';
import { isIdle, ownSessionAt } from '../page/pageBlocks';

/** The session whose end a charger's page waits for. */
export interface WatchedSession {
  id: SessionId;
  /** "foundFinished": the session was already over when the page first saw it, so its end is no news. */
  state: 'running' | 'foundFinished' | 'ended' | 'failed';
}

/**
 * Follows a session until its end. A charger that reboots or loses its connection may go on charging. So only the
 * session itself tells its end, or an EVSE that is free or used by somebody else.
 */
export const watchSession = (
  watched: WatchedSession | undefined,
  evse: PersonalChargePointEvse | undefined,
): WatchedSession | undefined => {
  const shown = ownSessionAt(evse);
  if (shown && shown.id !== watched?.id) {
    return { id: shown.id, state: shown.status === 'finished' ? 'foundFinished' : 'running' };
  }
  if (!watched || watched.state === 'ended' || watched.state === 'failed') return watched;
  const status = evse?.session?.id === watched.id ? evse.session.status : undefined;
  if (status === 'failed' || status === 'expired') return { ...watched, state: 'failed' };
  // If the cable is still in from the last session, the charger may go back to waiting before this one begins.
  const isYetToBegin = status !== undefined && isStartAwaited(evse);
  const hasLeft = (isIdle(evse) && !isYetToBegin) || evse?.status === 'occupied';
  const hasEnded = hasLeft || (status === 'finished' && watched.state === 'running');
  return hasEnded ? { ...watched, state: 'ended' } : watched;
};
