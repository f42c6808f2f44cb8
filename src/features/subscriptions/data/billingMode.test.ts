import type { SubscriptionPlan } from '@/backend_client';

import { getFilteredSubscriptionPlans, getPlanBillingMode, SubscriptionBillingMode } from './billingMode';

const { PaymentProcessor, ExternalOnly, ExternalAndProcessor, NoPaymentProcessor } = SubscriptionBillingMode;

const switches = (external?: boolean | null, select?: boolean | null) => ({
  isPostPaidExternalBillingEnabled: external,
  isPostPaidAllowUserToSelectPaymentMethodEnabled: select,
});

test.each([
  { global: switches(true, false), processor: true, mode: ExternalOnly },
  { global: switches(true), processor: false, mode: ExternalOnly },
  { global: switches(true, true), processor: true, mode: ExternalAndProcessor },
  { global: switches(true, true), processor: false, mode: ExternalOnly },
  { global: switches(false, true), processor: true, mode: PaymentProcessor },
  { global: switches(null, null), processor: true, mode: PaymentProcessor },
  { global: switches(false, true), processor: false, mode: NoPaymentProcessor },
  { plan: switches(null, false), global: switches(true, true), processor: true, mode: ExternalOnly },
  { plan: switches(false), global: switches(true, false), processor: true, mode: PaymentProcessor },
  { plan: switches(true, true), global: switches(false, false), processor: true, mode: ExternalAndProcessor },
])('$mode: plan $plan, operator $global, processor $processor', ({ plan, global, processor, mode }) => {
  expect(getPlanBillingMode(plan, global, processor)).toBe(mode);
});

test('without a payment processor no pre-paid plan is offered', () => {
  const plans = [
    { id: 1, type: 'pre-paid' },
    { id: 2, type: 'post-paid' },
  ] as SubscriptionPlan[];
  expect(getFilteredSubscriptionPlans({ plans, hasPaymentProcessor: false })).toEqual([plans[1]]);
  expect(getFilteredSubscriptionPlans({ plans, hasPaymentProcessor: true })).toEqual(plans);
  expect(getFilteredSubscriptionPlans({ hasPaymentProcessor: false })).toEqual([]);
});
