import { type ChargingSession, isMember, SessionStatusEnum } from '@/backend_client';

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

type Staged = Pick<ChargingSession, 'status'>;

/** In a state that only a newer backend knows, the car may charge. */
const stageOf = ({ status }: Staged): number =>
  !status || isMember(SessionStatusEnum, status) ? STAGES[status] : STAGES.active;

export const isSessionOver = (session: Staged): boolean => stageOf(session) === OVER;
export const isSessionUnderWay = (session: Staged): boolean => stageOf(session) < OVER;
export const isSessionStoppingOrOver = (session: Staged): boolean => stageOf(session) >= STAGES.stopping;

/**
 * Which of two records holds. Answers and events overtake each other: an answer that was overtaken counts only when the
 * session has come further in it, and no event undoes an end.
 */
export const weighNews = (known: SessionNews | undefined, news: SessionNews, isEvent = false): SessionNews => {
  if (!known) return news;
  if (isSessionOver(known.session) && (isSessionOver(news.session) ? known.isRemoved : isEvent)) return known;
  if (news.turn > known.turn) return news;
  return stageOf(news.session) > stageOf(known.session) ? { ...news, turn: known.turn } : known;
};
