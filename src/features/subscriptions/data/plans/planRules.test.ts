import { t } from '@/app/localisation/texts';
import type { PaymentMethod, PaymentTransaction, SubscriptionPlan, UserSubscription } from '@/backend_client';

import { failedPaymentContent } from '../actions/confirmationContent';
import { SubscriptionBillingMode } from '../billingMode';
import { getSubscriptionStatus } from '../getSubscriptionStatus';
import { orderSubscriptionPlans } from './orderSubscriptionPlans';
import { billingModeFor, getPaymentMethodSubscriptions, type PaymentSituation, planPayment } from './planPayment';
import { pricingRows, renderSubscriptionPrice } from './planTexts';
import { getSubscriptionPaymentAlert, shouldDisableSubscribeButton, type SubscribeSituation } from './subscribeRules';

const { PaymentProcessor, ExternalOnly, ExternalAndProcessor } = SubscriptionBillingMode;
const plan = (more?: Partial<SubscriptionPlan>) =>
  ({ id: 1, type: 'post-paid', price: 5, renewalCycle: 'monthly', ...more }) as SubscriptionPlan;
const holding = (more?: Partial<UserSubscription>): UserSubscription => ({ plan: plan(), status: 'active', ...more });
const card = { id: 7, default: true } as PaymentMethod;
const debit = { ...card, bankTransferType: 'sepa' } as PaymentMethod;
const euros = (amount: number) => `${amount} €`;

const byCard = { isExternal: false, method: card };
const byOperator = { isExternal: true };
const byBalance = { isExternal: false, isByBalance: true };
const other = { ...card, id: 8, default: false };
const otherChosen = { choice: { paymentMethodId: 8, isExternalBilling: false }, paymentMethods: [card, other] };
const operatorChosen = { choice: { isExternalBilling: true } };

test.each<[string, Partial<SubscriptionPlan>, SubscriptionBillingMode, Partial<PaymentSituation>, object]>([
  ['a choice left from another plan', {}, PaymentProcessor, operatorChosen, byCard],
  ['the same at a free plan', { price: 0 }, ExternalAndProcessor, operatorChosen, byCard],
  ['the same at the own plan', {}, ExternalAndProcessor, { ...operatorChosen, userSubscription: holding() }, byCard],
  ['a choice that is offered', {}, ExternalAndProcessor, operatorChosen, byOperator],
  ['no choice yet', {}, ExternalAndProcessor, {}, { isExternal: false }],
  ['another card, chosen for a debt', {}, ExternalAndProcessor, otherChosen, { isExternal: false }],
  ['the operator alone', {}, ExternalOnly, {}, byOperator],
  ['in advance', { type: 'pre-paid' }, ExternalOnly, operatorChosen, byCard],
  ['another card at the own plan', {}, PaymentProcessor, { ...otherChosen, userSubscription: holding() }, byCard],
  [
    'another card for what has failed',
    {},
    PaymentProcessor,
    { ...otherChosen, userSubscription: holding({ hasFailedPayment: true }) },
    { isExternal: false, method: other },
  ],
  [
    'the own plan of an operator that has given up its processor',
    { type: 'pre-paid' },
    ExternalOnly,
    { hasPaymentProcessor: false, userSubscription: holding({ hasFailedPayment: true }) },
    byBalance,
  ],
])('who pays: %s', (_, more, mode, situation, payment) => {
  const billingMode = billingModeFor(plan(more), mode);
  const choice = { isExternalBilling: false };
  const usual = { billingMode, choice, hasPaymentProcessor: true, paymentMethods: [card] };
  expect(planPayment(plan(more), { ...usual, ...situation })).toEqual(payment);
});

test.each([
  [8, 8],
  [9, 7],
  [undefined, 7],
])('with method %s chosen, a failed payment is made up for by %i', (paymentMethodId, id) => {
  const saved = [card, { ...card, id: 8, default: false }];
  expect(getPaymentMethodSubscriptions({ paymentMethodId, isExternalBilling: false }, saved)?.id).toBe(id);
});

test.each([
  [{ pendingTransaction: { status: 'pending' } }, 'pending'],
  [{ pendingTransaction: { status: 'failed' } }, 'active'],
  [{ status: 'paused' }, undefined],
])('%j shows as %s', (more, status) => expect(getSubscriptionStatus(holding(more as UserSubscription))).toBe(status));

const noCard = { defaultPaymentMethod: undefined, payment: { isExternal: false } };

test.each<[Partial<SubscribeSituation>, boolean, RegExp]>([
  [{}, false, /will be used/],
  [noCard, true, /Please add/],
  [{ ...noCard, isFree: true }, false, /^$/],
  [{ isPrePaid: true, defaultPaymentMethod: debit }, true, /SEPA/],
  [{ defaultPaymentMethod: debit }, false, /will be used/],
  [{ status: 'pending' }, true, /pending payment/],
  [{ status: 'pending', isFree: true }, false, /pending payment/],
  [{ ...noCard, billingMode: ExternalOnly, payment: byOperator }, true, /^$/],
  [{ ...noCard, billingMode: ExternalOnly, payment: byOperator, hasPaymentProcessor: false }, false, /^$/],
  [{ ...noCard, isPrePaid: true, payment: byBalance, hasPaymentProcessor: false }, false, /^$/],
  [{ ...noCard, billingMode: ExternalAndProcessor, payment: byOperator }, false, /^$/],
  [{ billingMode: ExternalAndProcessor, payment: { isExternal: false } }, true, /^$/],
  [{ billingMode: ExternalAndProcessor }, false, /also choose Volt/],
])('the button of %j: disabled %s, notice %s', (more, isDisabled, notice) => {
  const usual = { billingMode: PaymentProcessor, hasPaymentProcessor: true, isPrePaid: false, isFree: false };
  const situation = { ...usual, operatorName: 'Volt', defaultPaymentMethod: card, payment: byCard, ...more };
  expect(shouldDisableSubscribeButton(situation)).toBe(isDisabled);
  expect(getSubscriptionPaymentAlert(t, situation)?.message ?? '').toMatch(notice);
});

test.each<[Partial<SubscriptionPlan>, string]>([
  [{ type: 'pre-paid', renewalCycle: 'annually' }, '5 € / year'],
  [{ type: 'pre-paid', renewalCycle: 'quarterly' as never }, '5 € / quarterly'],
  [{}, '5 € / month + charging fees'],
  [{ feePerEachPersonalChargePoint: 2 }, '5 € / month / home charger + charging fees'],
  [{ price: 0, postPaidSessionsAccumulation: 'personal' }, 'Home charging fees'],
  [{ price: undefined }, 'Fees'],
  [{ price: 0, postPaidSessionsAccumulation: 'roaming' as never }, 'Fees'],
])('the price of %j reads %s', (more, text) => expect(renderSubscriptionPrice(t, euros, plan(more))).toBe(text));

test('the table shows a plan’s allowances, unless they are 0 or the plan is the user’s own', () => {
  const city = plan({ type: 'pre-paid', allowanceType: 'separate', allowances: { ac: 100, dc: 0 } });
  expect(pricingRows(t, euros, city, false, String)).toEqual([{ header: 'Charging allowance AC', text: '100 kWh' }]);
  expect(pricingRows(t, euros, city, true, String)).toEqual([]);
});

test.each([
  [3, [3, 1, 2]],
  [9, [9, 1, 2, 3]],
])('the own plan %i comes first', (id, order) => {
  const offered = [1, 2, 3].map((each) => plan({ id: each }));
  expect(orderSubscriptionPlans(offered, holding({ plan: plan({ id }) })).map((each) => each.id)).toEqual(order);
});

const pendingTransaction = { scaMeta: { redirectUrl: 'https://bank.example' } } as PaymentTransaction;
test.each<[Partial<UserSubscription>, RegExp]>([
  [{ plan: plan({ type: 'pre-paid' }), status: 'suspended' }, /^Your last payment failed\. /],
  [{ pendingTransaction }, /^Your bank /],
  [{ pendingTransaction, shouldUseExternalBilling: true }, /contact support/],
  [{ status: 'suspended' }, /has been suspended/],
  [{}, /billing threshold/],
])('a failed payment of %j', (more, text) => expect(failedPaymentContent(t, holding(more)).message).toMatch(text));
