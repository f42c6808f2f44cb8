import type { OngoingSessionGroup, SessionId } from '@/backend_client';

import type { SessionTimes } from '../sessionSlice';
import { placeSession, withoutSession } from './placeSession';
import { isSessionUnderWay, type SessionNews, weighNews } from './weighNews';

/**
 * A list that was asked for at this turn, brought up to date with what has been heard since. Of a session that is over,
 * such as one that was paid days later, news count only where it was listed `before`.
 */
export const mergeList = (
  answered: OngoingSessionGroup[],
  turn: number,
  known: Readonly<Record<SessionId, SessionNews>>,
  before: SessionTimes,
): { groups: OngoingSessionGroup[]; news: SessionNews[] } => {
  const listed = answered.flatMap(({ sessions }) => sessions);
  const mayJoin = ({ session }: SessionNews) =>
    !listed.some(({ id }) => id === session.id) && (isSessionUnderWay(session) || before[Number(session.id)]);
  const news = [
    ...listed.map((session) => weighNews(known[session.id], { session, turn })),
    ...Object.values(known).filter((each) => each.turn > turn && mayJoin(each)),
  ];
  const groups = news.reduce((merged, { session, isRemoved }) => {
    if (isRemoved) return withoutSession(merged, session.id);
    return listed.includes(session) ? merged : (placeSession(merged, session, true) ?? merged);
  }, answered);
  return { groups, news };
};
