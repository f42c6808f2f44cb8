import type { UserSubscription } from '@/backend_client';

import { isOver } from './isOver';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

test.each([
  [{ status: 'expired' }, true],
  [{ status: 'expired', isCancelled: true, endDate: inDays(-1) }, true],
  [{ status: 'expired', isCancelled: true, endDate: inDays(1) }, false],
  [{ status: 'cancelled', isCancelled: true, endDate: inDays(1) }, false],
])('whether %j is over: %j', (members, expected) => {
  expect(isOver(members as UserSubscription)).toBe(expected);
});
