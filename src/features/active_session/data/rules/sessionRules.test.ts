import { SessionStatusEnum, textsOf } from '@/backend_client';

import { canBeStoppedInApp, hasActiveRunningSession, isSessionNotPaidOrPartiallyPaid } from './sessionRules';

test('a session runs until it has ended, also out of reach and with the plug still locked', () => {
  expect(textsOf(SessionStatusEnum).filter(hasActiveRunningSession)).toEqual([
    'starting',
    'active',
    'stopping',
    'waiting_for_lock',
    'unknown',
  ]);
  expect(hasActiveRunningSession(undefined)).toBe(false);
});

test('only a clear no keeps a driver from stopping', () => {
  expect([true, undefined, false].map((isRemoteStopSupported) => canBeStoppedInApp({ isRemoteStopSupported }))).toEqual(
    [true, true, false],
  );
});

test.each([
  ['failed', '0.50', true],
  ['partially_paid', 3, true],
  ['partially_paid', '0', false],
  ['failed', undefined, false],
  ['failed', 'n/a', false],
  ['pending', 3, false],
  ['paid', 3, false],
] as const)('%s with %j due is still to be paid: %s', (status, due, expected) => {
  expect(isSessionNotPaidOrPartiallyPaid(status, due)).toBe(expected);
});
