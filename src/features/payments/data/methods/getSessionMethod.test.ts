import { t } from '@/app/localisation/texts';
import type { PaymentMethod } from '@/backend_client';

import { getSessionMethod } from './getSessionMethod';

const [card, other, corporate, plan] = (['card', 'card', 'corporate', 'subscription'] as const).map(
  (methodType, index) => ({ id: index + 1, methodType, name: `${methodType} ${index + 1}` }) as PaymentMethod,
) as [PaymentMethod, PaymentMethod, PaymentMethod, PaymentMethod];
const paymentProcessor = { type: 'Stripe', supportsBankTransfers: true, supportedBankTransferTypes: ['sepa'] };

test.each<[string, object, string | undefined]>([
  ['nothing picked', {}, 'card 1'],
  [
    'a picked card before the charger’s corporate method',
    { lastPaymentMethodUsed: { paymentId: 2 }, corporateId: 3 },
    'card 2',
  ],
  ['a deleted pick', { lastPaymentMethodUsed: { paymentId: 9 }, corporateId: 3 }, 'corporate 3'],
  ['a plan before the default', { payments: [card, plan] }, 'subscription 4'],
  ['a corporate method alone', { payments: [corporate], defaultPaymentMethod: undefined }, 'corporate 3'],
  ['the balance', { lastPaymentMethodUsed: { isBalance: true } }, '5 €'],
  ['the balance where it can’t pay', { lastPaymentMethodUsed: { isBalance: true }, skipBalance: true }, 'card 1'],
  ['an operator who takes no cards', { doNotAllowPaymentMethod: true }, '5 €'],
  ['no method: a transfer before the balance', { payments: [], paymentProcessor }, t('addPaymentMethod:sepaPayNow')],
  [
    'no method for a charging card',
    { payments: [], defaultPaymentMethod: undefined, paymentProcessor, isForCard: true, skipBalance: true },
    undefined,
  ],
  ['nothing at all', { payments: [], defaultPaymentMethod: undefined, isBalanceEnabled: false }, undefined],
])('%s', (_, facts, title) => {
  const usual = { payments: [card, other, corporate], defaultPaymentMethod: card, lastPaymentMethodUsed: {} };
  expect(
    getSessionMethod({ ...usual, balanceAmount: '5 €', isBalanceEnabled: true, t, ...facts }).paymentMethodTitle,
  ).toBe(title);
});
