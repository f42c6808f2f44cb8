import type { Translate } from '@/app/localisation/texts';
import type { PaymentMethod, PaymentProcessorSettings } from '@/backend_client';

import { getPaymentIntentErrorDetails } from './methods/addingErrors';
import { firstStepOfDeletion } from './methods/deletionRules';
import { methodsForSession } from './methods/methodsForSession';
import { paymentRoadOf } from './methods/paymentRoadOf';
import { mayOfferPlatformPay } from './processor/platformPayRules';
import { isPaymentConfirmed, isReturnAddress } from './processor/successAddresses';
import { getTopUpPaymentMethod } from './wallet/getTopUpPaymentMethod';
import { formatAmount, isBalanceInsufficient, isNearExpiry } from './wallet/walletRules';

const t = ((key: string) => key) as Translate;
const method = (id: number, more: Partial<PaymentMethod> = {}): PaymentMethod => ({
  id,
  name: `Visa ${id}`,
  methodType: 'card',
  cardNetwork: 'visa',
  default: false,
  hasExpired: false,
  ...more,
});

// The first letter is the method to delete. D: the default; v: another valid method; X and x: the same, but expired.
test.each([
  ['D', 'delete'],
  ['Dx', 'delete'],
  ['vDv', 'delete'],
  ['X', 'delete'],
  ['Xx', 'delete'],
  ['Xv', 'delete'],
  ['Dv', 'replace'],
  ['Dvx', 'choose'],
  ['Dvv', 'choose'],
  ['Xvv', 'choose'],
])('deleting the first of %s begins with "%s"', (letters, kind) => {
  const methods = Array.from(letters, (letter, id) =>
    method(id, { default: 'DX'.includes(letter), hasExpired: 'Xx'.includes(letter) }),
  );
  expect(firstStepOfDeletion(method(0), methods).kind).toBe(kind);
});

test.each([
  [{}, [1, 3, 5]],
  [{ areSubscriptionsEnabled: false }, [1, 5]],
  [{ evseId: 9 }, [1, 3, 4]],
  [{ areSavedMethodsAllowed: false, evseId: 9 }, [3, 4]],
  [{ isCrossOperator: true }, [1, 2, 5]],
  [{ isCrossOperator: true, areSavedMethodsAllowed: false }, []],
])('for a session with %j the user chooses among %j', (occasion, ids) => {
  const methods = [
    method(1),
    method(2, { hasExpired: true }),
    method(3, { methodType: 'subscription' }),
    method(4, { methodType: 'corporate', hasExpired: true, eligibleAssets: [9] }),
    method(5, { methodType: 'bank_transfer', bankTransferType: 'sepa', eligibleAssets: [] }),
  ];
  const offered = methodsForSession(methods, {
    areSavedMethodsAllowed: true,
    areSubscriptionsEnabled: true,
    ...occasion,
  });
  expect(offered.map(({ id }) => id)).toEqual(ids);
});

const COMPANY = method(7, { methodType: 'corporate', default: true });
const PSE: PaymentProcessorSettings = {
  type: 'Stripe',
  supportsBankTransfers: true,
  supportedBankTransferTypes: ['pse'],
};

test.each([
  [{}, 2, 'saved'],
  [{ paymentId: 1 }, 1, 'saved'],
  [{ paymentId: 1, selectedTopUpPaymentMethod: { paymentId: 3 } }, 3, 'saved'],
  [{ paymentId: 1, selectedTopUpPaymentMethod: { paymentId: 99 } }, 1, 'saved'],
  [{ paymentProcessor: PSE }, 'bank_transfer', 'pse'],
  [{ selectedTopUpPaymentMethod: { isSepaNonTokenized: true } }, 'bank_transfer', 'sepa'],
  [{ selectedTopUpPaymentMethod: { isPlatformPay: true } }, 'wallet', 'wallet'],
  [{ paymentMethods: [] }, undefined, undefined],
  [{ paymentMethods: [COMPANY], paymentId: 7 }, undefined, undefined],
])('a top-up with %j is paid by %s on the road "%s"', (facts, id, road) => {
  const mandate = method(3, { methodType: 'bank_transfer', bankTransferType: 'sepa' });
  const payment = getTopUpPaymentMethod({
    paymentMethods: [method(1), method(2, { default: true }), mandate],
    selectedTopUpPaymentMethod: null,
    paymentProcessor: null,
    t,
    ...facts,
  });
  expect([payment.paymentId, paymentRoadOf(payment)]).toEqual([id, road]);
});

test.each([
  [{}, true],
  [{ context: undefined }, true],
  [{ context: 'SESSION' }, false],
  [{ isGuest: true }, false],
  [{ isApple: true }, false],
  [{ isApple: true, context: 'SESSION' }, true],
  [{ isApple: true, context: 'SESSION', merchant: { merchantCountryCode: 'DE' } }, false],
  [{ merchant: {} }, false],
] as const)('the phone’s wallet with %j is offered: %s', (facts, isOffered) => {
  expect(
    mayOfferPlatformPay({
      processor: { type: 'Stripe', supportsGooglePay: { top_up: true }, supportsApplePay: { session: true } },
      context: 'TOP_UP',
      isGuest: false,
      isApple: false,
      merchant: { merchantCountryCode: 'DE', merchantIdentifier: 'merchant' },
      ...facts,
    }),
  ).toBe(isOffered);
});

test.each([
  ['https://done?ok', undefined, { successUrl: 'https://done' }, true],
  ['https://done', 'click', { successUrl: 'https://done' }, false],
  ['https://done', 'click', { successUrl: 'https://done', waitForSuccessUrl: true }, true],
  ['https://done', 'formsubmit', { successUrl: 'https://done', waitForSuccessUrl: true }, false],
  ['https://bank?to=https://done', undefined, { successUrl: 'https://done' }, false],
  ['https://bank', undefined, { successUrl: '' }, false],
])('at %s by %s, of %j: the payment is confirmed: %s', (url, navigationType, page, isConfirmed) => {
  expect(isPaymentConfirmed({ url, navigationType, isLoading: false }, page)).toBe(isConfirmed);
});

test('the operator’s top-up page ends at the address inside its own', () => {
  const start = 'https://pay?back=https%3A%2F%2Fapp%2Fdone';
  const ends = ['https://app/done', 'https://app/done?ok', start, ''].map((url) => isReturnAddress(url, start));
  expect(ends).toEqual([true, false, false, false]);
});

test.each([
  [404, 'No processor', 'No processor'],
  [418, undefined, undefined],
  [409, 'Enough', 'addPaymentMethod:limit-reached-error'],
  [422, 'Not you', 'Not you'],
  [422, 'add_payment_method_error', 'addPaymentMethod:error'],
  [500, 'Stack trace', 'addPaymentMethod:error'],
])('adding is refused with %i "%s": the user reads %s', (status, message, shown) => {
  const refusal = { message: '', response: { status, data: { message } } };
  expect(getPaymentIntentErrorDetails(refusal, t).message).toBe(shown);
});

test.each([
  [5, ' 5.00 ', true],
  [5.01, '5.00', false],
  [-1, 0, false],
  [0, '', false],
  [0, 'soon', false],
  [undefined, 5, false],
])('a balance of %s at the threshold %j is topped up at once: %s', (balance, threshold, isAtOnce) => {
  expect(isBalanceInsufficient(balance, threshold)).toBe(isAtOnce);
});

test('a debit has one minus, and a voucher warns for five days around its end', () => {
  const debits = ['-4 €', '4 €', '0,00 €'].map((amount) => formatAmount({ operationType: 'debit' }, amount));
  expect(debits).toEqual(['-4 €', '-4 €', '0,00 €']);
  const warns = (day: number) => isNearExpiry(`2026-05-${day}T12:00:00Z`, new Date('2026-05-20T12:00:00Z'));
  expect([17, 25, 26].map(warns)).toEqual([true, true, false]);
});
