import type { ChargingSession, OngoingSessionGroup, SessionStatusEnum } from '@/backend_client';

import { mergeList } from './mergeList';
import { type SessionNews, weighNews } from './weighNews';

const news = (
  status: SessionStatusEnum | 'paused',
  turn: number,
  more: { id?: string; isRemoved?: true } = {},
): SessionNews => ({
  session: { id: more.id ?? '1', status, locationId: 7 } as ChargingSession,
  turn,
  isRemoved: more.isRemoved,
});
const removed = { isRemoved: true } as const;

test.each<[string, SessionNews, SessionNews, 'event' | 'answer', 'known' | 'new']>([
  ['a late answer after the end', news('finished', 2), news('stopping', 1), 'answer', 'known'],
  ['a late event after the end', news('finished', 1), news('stopping', 2), 'event', 'known'],
  ['a late answer with older figures', news('active', 2), news('active', 1), 'answer', 'known'],
  ['an overtaken answer that has come further', news('active', 2), news('stopping', 1), 'answer', 'new'],
  ['a charger that did not stop after all', news('stopping', 1), news('active', 2), 'event', 'new'],
  ['an overtaken end of one in a state unknown to the app', news('paused', 2), news('finished', 1), 'answer', 'new'],
  ['the payment of an ended session', news('finished', 1), news('finished', 2), 'event', 'new'],
  ['an ended session that is read to run again', news('finished', 1), news('active', 2), 'answer', 'new'],
  ['more of one whose summary has opened', news('finished', 1, removed), news('finished', 2), 'event', 'known'],
  ['one that begins after its summary opened', news('pending', 1, removed), news('active', 2), 'event', 'new'],
])('%s', (_, known, fresh, kind, holds) => {
  expect(weighNews(known, fresh, kind === 'event').session).toBe((holds === 'known' ? known : fresh).session);
});

test('a late list keeps what was heard after its request, and drops what it no longer names', () => {
  const listed = [news('active', 0), news('stopping', 0, { id: '2' })].map(({ session }) => session);
  const answer: OngoingSessionGroup[] = [{ locationId: 7, sessions: listed }];
  const known = {
    1: news('finished', 6),
    2: news('finished', 7, { id: '2', ...removed }),
    3: news('starting', 8, { id: '3' }),
    4: news('active', 4, { id: '4' }),
    5: news('finished', 9, { id: '5' }),
    6: news('finished', 10, { id: '6' }),
  };
  const { groups } = mergeList(answer, 5, known, { 5: 1 });
  expect(groups.flatMap(({ sessions }) => sessions.map(({ id, status }) => `${id} ${status}`))).toEqual([
    '1 finished',
    '3 starting',
    '5 finished',
  ]);
});
