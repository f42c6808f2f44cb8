import type { Translate } from '@/app/localisation/texts';
import type { ChargingSession, PaymentMethod } from '@/backend_client';

import { getTextForPayment } from './getTextForPayment';
import { ownMethodOf } from './ownMethodOf';
import { awaitsWallet, canBalancePay, choosePayRoad, openMatterOf, waitingFor } from './payingRules';

const STOPPED = { paymentStatus: 'paid', stopReason: 'balance_exceeded' } as const;
const TRANSFER = { paymentStatus: 'pending', paymentMethodType: 'bank_transfer' } as const;
const BY_WALLET = { paymentStatus: 'pending', paymentMethodType: 'wallet', amountDue: 5 } as const;
const AT_BANK = { id: 1, status: 'pending', scaMeta: { redirectUrl: 'https://bank.example' } } as const;

test.each<[Partial<ChargingSession>, { isSessionLoading?: boolean; hasJustEnded?: boolean }, string | undefined]>([
  [STOPPED, { hasJustEnded: true }, 'stoppedForBalance'],
  [STOPPED, {}, undefined],
  [{ ...STOPPED, paymentStatus: 'partially_paid' }, { hasJustEnded: true }, 'unpaid'],
  [{ paymentStatus: 'failed' }, { isSessionLoading: true }, undefined],
  [{ paymentStatus: 'failed', amountDue: '0.50' }, {}, 'unpaid'],
  [{ paymentStatus: 'failed', amountDue: '0.00' }, {}, undefined],
  [{ paymentStatus: 'failed', isProcessingBankTransfer: true }, {}, undefined],
  [{ paymentStatus: 'pending' }, {}, undefined],
  [{ paymentStatus: 'pending', scaPendingTransaction: AT_BANK, amountDue: 5 }, {}, 'unpaid'],
  [{ paymentStatus: 'pending', scaPendingTransaction: AT_BANK, amountDue: 0 }, {}, undefined],
  [
    { paymentStatus: 'pending', scaPendingTransaction: { ...AT_BANK, walletType: 'applepay' }, amountDue: 5 },
    {},
    undefined,
  ],
  [{ ...BY_WALLET, scaPendingTransaction: { ...AT_BANK, walletType: 'applepay' } }, {}, 'unpaid'],
  // The wallet has said yes, and the money is yet to be taken.
  [{ ...BY_WALLET, scaPendingTransaction: { id: 1, status: 'authorized', walletType: 'applepay' } }, {}, undefined],
  [TRANSFER, { isSessionLoading: true }, 'awaitsTransfer'],
  [{ ...TRANSFER, status: 'waiting_for_start' }, {}, undefined],
])('%j seen with %j leaves open: %s', (session, visit, matter) => {
  expect(openMatterOf(session as ChargingSession, { hasJustEnded: false, ...visit })).toBe(matter);
});

test.each([
  [{ paymentId: 'bank_transfer', bankTransferType: 'pse' }, 'Worldline', 'pse'],
  [{ paymentId: 'bank_transfer', bankTransferType: 'sepa' }, 'Stripe', 'sepa'],
  [{ paymentId: 7, bankTransferType: 'sepa' }, 'Stripe', 'cardOrWallet'],
  [{ paymentId: 7 }, 'Worldline', 'bankPage'],
] as const)('while a bank waits, %j with %s takes the road %s', (choice, processor, road) => {
  expect(choosePayRoad(choice, processor, AT_BANK)).toBe(road);
});

test.each([
  [{ paymentMethod: { id: 7 } }, 7, true],
  [{ paymentMethod: { id: 7 } }, 8, false],
  [{}, undefined, false],
  [{}, 8, false],
  [{ walletType: 'googlepay' as const }, 'wallet' as const, true],
  [{ walletType: 'googlepay' as const }, 8, false],
])('a question about a payment by %j still counts when %s is to pay: %s', (by, paymentId, counts) => {
  const session = { scaPendingTransaction: { ...AT_BANK, ...by }, paymentMethodId: 7 };
  expect(Boolean(waitingFor(session, { paymentId, paymentMethods: [] }))).toBe(counts);
});

test.each([
  [5, true],
  [0, false],
])('with %d due, the phone’s wallet is asked: %s', (amountDue, isAsked) => {
  const scaPendingTransaction = { ...AT_BANK, walletType: 'googlepay', totalAmount: 1 };
  const session = { paymentStatus: 'pending', paymentMethodType: 'wallet', amountDue, scaPendingTransaction };
  expect(awaitsWallet(session as ChargingSession)).toBe(isAsked);
});

test.each([
  [10, 1, true],
  [9, 1, false],
  [9, 2, true],
  [0, 2, false],
])('a balance of %d in currency %d can pay 10 in currency 1: %s', (amount, currencyId, canPay) => {
  expect(canBalancePay({ amountDue: '10', currencyId: 1 }, { amount, currencyId })).toBe(canPay);
});

test.each<[Partial<ChargingSession>, object]>([
  [{ paymentMethodId: 7, paymentMethodType: 'card' }, { paymentId: 7 }],
  [{ paymentMethodId: 7, scaPendingTransaction: { ...AT_BANK, paymentMethod: { id: 8 } } }, { paymentId: 8 }],
  [{ paymentMethodType: 'subscription' }, { paymentId: 9 }],
  [{ paymentMethodType: 'bank_transfer', bankTransferType: 'sepa' }, { isSepaNonTokenized: true }],
  [{ paymentMethodType: 'bank_transfer' }, { isPse: true }],
  [{ paymentMethodType: 'wallet' }, { isPlatformPay: true }],
  [{ paymentDetails: { walletType: 'twint' } }, { isPlatformPay: false }],
  [{ paymentMethodId: null, paymentMethodType: null }, { isBalance: true }],
])('who tries again to pay %j does it with %j', (session, choice) => {
  const paymentMethods = [{ id: 9, methodType: 'subscription' } as PaymentMethod];
  const paymentProcessor = {
    type: 'Worldline' as const,
    supportsBankTransfers: true,
    supportedBankTransferTypes: ['pse' as const],
  };
  expect(ownMethodOf(session as ChargingSession, { paymentMethods, paymentProcessor })).toEqual(choice);
});

type Facts = Parameters<typeof getTextForPayment>[0];

test.each<[Partial<Facts>, string, string[]]>([
  [{ failureReason: 'No' }, 'title', ['No', 'description']],
  [{ isScaRequired: true }, 'sca-title', ['sca-description']],
  [{ isScaRequired: true, paymentStatus: 'pending' }, 'sca-title', ['sca-description']],
  [{ isScaRequired: true, pendingPlatformPaySCA: true }, 'sca-title', ['sca-wallet-description']],
  [
    {
      paymentStatus: 'partially_paid',
      stopReason: 'balance_exceeded',
      hasPaidPartially: true,
      supportsBankTransfers: true,
    },
    'session-stopped',
    ['balance_exceeded', 'partially-paid-bank-transfer', 'amount-paid 2 €'],
  ],
  [{ allowPaymentMethod: false, isBalanceEnabled: true }, 'balance-title', ['balance-description']],
  [
    { allowPaymentMethod: false, isBalanceEnabled: true, hasToppedUp: true },
    'proceed-with-payment',
    ['amount-due 1 €'],
  ],
  [{ hasPaymentProcessor: false }, 'title', ['no-payment-processor-message']],
  [{ isPaying: true, failureReason: 'No' }, 'title-bank-transfer', ['amount-due 1 €']],
  [
    { sessionIsAwaitingStartOfBankTransfer: true, failureReason: 'No' },
    'proceed-with-payment',
    ['waiting-for-bank-transfer-payment'],
  ],
])('the words for %j', (facts, headerText, paragraphs) => {
  const texts = getTextForPayment({
    t: ((key: string) => key.split(/[:.]/).at(-1)) as Translate,
    paymentStatus: 'failed',
    amountDueFormatted: '1 €',
    amountPaidFormatted: '2 €',
    allowPaymentMethod: true,
    hasPaymentProcessor: true,
    ...facts,
  });
  expect(texts).toEqual({ headerText, message: paragraphs.join('\n\n') });
});
