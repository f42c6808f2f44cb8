import type { ChargingSession, SessionStatusEnum } from '@/backend_client';

/** One record of a session, with its place among all that the app has heard. */
export interface SessionNews {
  session: ChargingSession;
  /** An answer is as old as its request; an event counts from its arrival. */
  turn: number;
  /** The user has been led on to its summary. */
  isRemoved?: boolean;
}

let turns = 0;

/** Taken before a request goes out, and handed in with its answer. */
export const nextTurn = (): number => (turns += 1);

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

export const isSessionOver = ({ status }: Pick<ChargingSession, 'status'>): boolean => STAGES[status] === OVER;
export const isSessionUnderWay = ({ status }: Pick<ChargingSession, 'status'>): boolean => STAGES[status] < OVER;
export const isSessionStoppingOrOver = ({ status }: Pick<ChargingSession, 'status'>): boolean =>
  STAGES[status] >= STAGES.stopping;

/**
 * Which of two records holds. Answers and events overtake each other: an answer that was overtaken counts only when the
 * session has come further in it, and no event undoes an end.
 */
export const weighNews = (known: SessionNews | undefined, news: SessionNews, isEvent = false): SessionNews => {
  if (!known) return news;
  if (isSessionOver(known.session) && (isSessionOver(news.session) ? known.isRemoved : isEvent)) return known;
  if (news.turn > known.turn) return news;
  return STAGES[news.session.status] > STAGES[known.session.status] ? { ...news, turn: known.turn } : known;
};
