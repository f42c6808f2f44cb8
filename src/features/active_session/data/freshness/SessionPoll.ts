import { getMobileSDK } from '@/app/backend/mobileSdk';
import { nextTurn } from '@/app/cache/news';
import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { userStay } from '@/app/state/userStay';

import { updateActiveSessionCache } from '../ongoing/activeSessionCache';
import { selectActiveSessionsLastUpdatedAt } from '../sessionSlice';
import { type Clock, systemClock } from './Clock';

interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
}

export interface SessionPollOptions {
  /** How long a session may be without news before it is read again, and how long to wait between two looks. */
  interval: number;
  /** Reads only this session, each time one interval later; without it, all running ones at an even pace. */
  sessionId?: number;
}

/** Reads running sessions again for which no event has come in a while. */
export class SessionPoll {
  private requestCount = 0;

  constructor(
    private readonly store: Store,
    private readonly clock: Clock = systemClock,
  ) {}

  /** Returns the function that ends the poll. */
  readonly start = ({ interval, sessionId }: SessionPollOptions): (() => void) => {
    let isOver = false;
    let callOff = (): void => undefined;
    const delay = () => (sessionId === undefined ? interval : interval * this.requestCount);
    const look = async () => {
      await this.read(this.silentFor(interval, sessionId));
      if (!isOver) callOff = this.clock.after(Math.max(interval, delay()), look);
    };
    callOff = this.clock.after(delay(), look);
    return () => {
      isOver = true;
      callOff();
    };
  };

  private silentFor(interval: number, sessionId?: number): number[] {
    const now = this.clock.now();
    return (
      Object.entries(selectActiveSessionsLastUpdatedAt(this.store.getState()))
        .filter(([id]) => sessionId === undefined || Number(id) === sessionId)
        // A time in the future means that the device's clock was set back since.
        .filter(([, updatedAt]) => updatedAt < now - interval || updatedAt > now)
        .map(([id]) => Number(id))
    );
  }

  private async read(ids: number[]): Promise<void> {
    this.requestCount += ids.length;
    const readAt = nextTurn();
    const isSameUser = userStay.sameUser();
    const answers = await Promise.allSettled(
      ids.map(async (id) =>
        getMobileSDK()
          .sessions()
          .getSessionBySessionId({ session_id: String(id), withPowerHistory: true }),
      ),
    );
    if (!isSameUser()) return;
    for (const answer of answers) {
      // A session that could not be read is still due at the next look.
      if (answer.status === 'fulfilled' && answer.value.session)
        this.store.dispatch(updateActiveSessionCache(answer.value.session, false, { readAt }));
    }
  }
}
