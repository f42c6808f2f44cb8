import { withLaterChanges } from './withLaterChanges';

test.each<[string, { before?: object; now?: object; answer: object; shown: object }]>([
  [
    'an amount that was announced, with the latest place in the queue',
    {
      before: { amount: 1, queue: 3 },
      now: { amount: 2, queue: 3 },
      answer: { amount: 1, queue: 2 },
      shown: { amount: 2, queue: 2 },
    },
  ],
  [
    'a reservation that has ended',
    { before: { id: 5, status: 'active' }, now: {}, answer: { id: 5, status: 'active' }, shown: {} },
  ],
  [
    'the same news as before, in a copy',
    { before: { terms: { version: 1 } }, now: { terms: { version: 1 } }, answer: { terms: {} }, shown: { terms: {} } },
  ],
  ['an entry that was dropped', { before: { id: 5 }, answer: { id: 6 }, shown: { id: 6 } }],
])('%s', (_, { before, now, answer, shown }) => {
  expect(withLaterChanges(answer, before, now)).toEqual(shown);
});
