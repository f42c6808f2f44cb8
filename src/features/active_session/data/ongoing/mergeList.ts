import type { OngoingSessionGroup, SessionId } from '@/backend_client';

import { placeSession, withoutSession } from './placeSession';
import { type SessionNews, weighNews } from './weighNews';

/** A list that was asked for at this turn, brought up to date with what has been heard since. */
export const mergeList = (
  answered: OngoingSessionGroup[],
  turn: number,
  known: Readonly<Record<SessionId, SessionNews>>,
): { groups: OngoingSessionGroup[]; news: SessionNews[] } => {
  const listed = answered.flatMap(({ sessions }) => sessions);
  const news = [
    ...listed.map((session) => weighNews(known[session.id], { session, turn })),
    ...Object.values(known).filter((each) => each.turn > turn && !listed.some(({ id }) => id === each.session.id)),
  ];
  const groups = news.reduce((merged, { session, isRemoved }) => {
    if (isRemoved) return withoutSession(merged, session.id);
    return listed.includes(session) ? merged : (placeSession(merged, session, true) ?? merged);
  }, answered);
  return { groups, news };
};
