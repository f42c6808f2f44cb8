import type { GlobalSettings, SubscriptionPlan, UserSubscription } from '@/backend_client';

import { checkSubscriptionsEnabled } from './checkSubscriptionsEnabled';
import { menuSections } from './menuSections';

const always = ['history', 'favorites', 'settings', 'terms'];

test.each<[GlobalSettings['features'], string[]]>([
  [undefined, ['rfidCards']],
  [{ rfids: { isHideCardsEnabled: true } }, []],
  [{ rfids: { isHideCardsEnabled: true }, autoCharge: { isEnabled: true } }, ['autocharge']],
  [{ vouchers: { isEnabled: true } }, ['redeem', 'rfidCards']],
  [{ plugAndCharge: { isMOEnabled: true } }, ['rfidCards', 'plug-and-charge']],
])('an operator with %j adds %j to the menu', (features, added) => {
  const titles = menuSections(features, jest.fn()).map(({ title }) => title.replace('menu:items.', ''));
  expect(titles).toEqual([...always.slice(0, 2), ...added, ...always.slice(2)]);
});

test('without terms no row leads to them', () => {
  expect(menuSections(undefined, undefined).map(({ title }) => title)).not.toContain('menu:items.terms');
});

const holding = (status: UserSubscription['status'], hasFailedPayment = false) => ({
  subscriptionsEnabled: false,
  userSubscription: { status, hasFailedPayment } as UserSubscription,
});

test.each([
  [{}, true],
  [{ subscriptionsEnabled: false }, false],
  [holding('active'), true],
  [holding('expired'), false],
  [holding('expired', true), true],
  [{ subscriptionPlans: undefined }, false],
  [{ subscriptionPlans: [] }, false],
  [{ hasPaymentProcessor: false }, false],
  [{ hasPaymentProcessor: false, globalPostPaidBillingSettings: { isPostPaidExternalBillingEnabled: true } }, true],
])('with %j the menu shows the subscription: %s', (changes, isShown) => {
  const situation = {
    subscriptionsEnabled: true,
    subscriptionPlans: [{} as SubscriptionPlan],
    globalPostPaidBillingSettings: {},
    hasPaymentProcessor: true,
  };
  expect(checkSubscriptionsEnabled({ ...situation, ...changes })).toBe(isShown);
});
