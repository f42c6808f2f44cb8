import type { SubscriptionSettings, UserSubscription } from '@/backend_client';

import { modifySubscriptionSettingsResponse } from './modifySubscriptionSettingsResponse';

const settingsWith = (scaMeta?: object | null): SubscriptionSettings => ({
  isPostPaidExternalBillingEnabled: true,
  userSubscription: {
    status: 'active',
    hasFailedPayment: true,
    pendingTransaction: scaMeta === undefined ? null : { id: 1, status: 'pending', scaMeta },
  } as UserSubscription,
});

test.each([
  [undefined, 'active'],
  [null, 'active'],
  [{}, 'active'],
  [{ redirectUrl: 'https://bank.example' }, 'pending'],
])('a payment to be authenticated by %j leaves the subscription %s', (scaMeta, status) => {
  const settings = settingsWith(scaMeta);
  const { userSubscription } = settings;
  expect(modifySubscriptionSettingsResponse(settings)).toEqual({
    ...settings,
    userSubscription: { ...userSubscription, status },
  });
});

test('an operator without subscriptions answers with an empty list', () => {
  expect(modifySubscriptionSettingsResponse([])).toBeNull();
});
