import type { PersonalChargePointEvse, SessionId } from '@/backend_client';

import { isStartAwaited } from '../homeChargerRules';
import { isIdle, ownSessionAt } from '../page/pageBlocks';

/** The session whose end a charger's page waits for. */
export interface WatchedSession {
  id: SessionId;
  /** One that was over when the page first saw it isn't news until the cable is out. */
  state: 'running' | 'foundFinished' | 'ended' | 'failed';
}

/**
 * A charger that reboots or loses its connection may go on charging: only the session tells its end, or an EVSE that is
 * free or somebody else's.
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
  // Begun with the cable still in from the last one, it may wait for the charger once more.
  const isYetToBegin = status !== undefined && isStartAwaited(evse);
  const hasLeft = (isIdle(evse) && !isYetToBegin) || evse?.status === 'occupied';
  const hasEnded = hasLeft || (status === 'finished' && watched.state === 'running');
  return hasEnded ? { ...watched, state: 'ended' } : watched;
};
