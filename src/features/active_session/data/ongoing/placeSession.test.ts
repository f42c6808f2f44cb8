import type { ChargingSession } from '@/backend_client';

import { placeSession } from './placeSession';

const session = (id: string, locationId: number, power = 0) => ({ id, locationId, power }) as ChargingSession;
const group = (...sessions: ChargingSession[]) => ({ locationId: sessions[0]?.locationId ?? 0, sessions });

const listed = [group(session('1', 7), session('2', 7)), group(session('3', 8))];

test.each([
  ['a new place comes first', session('4', 9), [group(session('4', 9)), ...listed]],
  ['a known place takes it in last', session('4', 8), [listed[0], group(session('3', 8), session('4', 8))]],
  ['news keep their place', session('1', 7, 50), [group(session('1', 7, 50), session('2', 7)), listed[1]]],
  [
    'also where that is taken away',
    session('3', 0, 50),
    [listed[0], { locationId: 8, sessions: [session('3', 0, 50)] }],
  ],
])('%s', (_, news, expected) => {
  expect(placeSession(listed, news, true)).toEqual(expected);
});

test('without leave to insert only listed sessions are taken', () => {
  expect(placeSession(listed, session('4', 9), false)).toBeUndefined();
  expect(placeSession(listed, session('4', 8), false)).toBeUndefined();
  expect(placeSession(listed, session('3', 8, 50), false)?.[1]?.sessions).toEqual([session('3', 8, 50)]);
});
