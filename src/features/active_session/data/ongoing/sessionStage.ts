import { type ChargingSession, isMember, SessionStatusEnum } from '@/backend_client';

const OVER = 3;
const STAGES: Record<SessionStatusEnum, number> = {
  pending: 0,
  waiting_for_start: 0,
  starting: 0,
  active: 1,
  unknown: 1,
  stopping: 2,
  waiting_for_lock: 2,
  finished: OVER,
  failed: OVER,
  expired: OVER,
};

type Staged = Pick<ChargingSession, 'status'>;

/** A status that the app doesn't know counts as charging: the car may do so. */
const stageOf = ({ status }: Staged): number =>
  !status || isMember(SessionStatusEnum, status) ? STAGES[status] : STAGES.active;

export const isSessionOver = (session: Staged): boolean => stageOf(session) === OVER;
/** Whether the session still waits for its car, its cable or its charger. */
export const isSessionToBegin = (session: Staged): boolean => stageOf(session) === STAGES.starting;
export const isSessionUnderWay = (session: Staged): boolean => stageOf(session) < OVER;
export const isSessionStoppingOrOver = (session: Staged): boolean => stageOf(session) >= STAGES.stopping;

/**
 * Whether to keep the known session and ignore the news. No event undoes an end. And if a late answer has `said` that
 * the session is further on than the news, it is.
 */
export const holdsAgainst = (
  known: Staged,
  news: Staged,
  { isEvent, said }: { isEvent: boolean; said?: Staged },
): boolean =>
  (isEvent && isSessionOver(known) && isSessionUnderWay(news)) || (said !== undefined && stageOf(said) > stageOf(news));
