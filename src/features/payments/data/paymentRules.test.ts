import type { PaymentMethod, PaymentProcessorSettings, PaymentTransaction } from '@/backend_client';

import {
  isSelectedPaymentMethodCard,
  isSelectedPaymentMethodNonCard,
  setDefaultAmongPaymentMethods,
} from './methods/paymentMethodRules';
import { supportsBankTransferType } from './processor/processorRules';
import { getWalletPaymentName, hasWalletSCAtransaction, requiresSCA, statusOf } from './processor/transactionRules';
import { walletBalance } from './wallet/walletBalance';
import { topUpOffers } from './wallet/walletRules';

test.each([
  ['card', true],
  ['platform', true],
  [undefined, true],
  ['balance', false],
  ['subscription', false],
  ['corporate', false],
  ['bank_transfer', false],
] as const)('paying with %s counts as a card: %s', (type, isCard) => {
  expect([isSelectedPaymentMethodCard(type), isSelectedPaymentMethodNonCard(type)]).toEqual([isCard, !isCard]);
});

test('exactly one method is the default, or none if the wanted one isn’t listed', () => {
  const methods = [
    { id: 1, default: true },
    { id: 2, default: false },
  ] as PaymentMethod[];
  expect(setDefaultAmongPaymentMethods(methods, 2).map((method) => method.default)).toEqual([false, true]);
  expect(setDefaultAmongPaymentMethods(methods, 3).map((method) => method.default)).toEqual([false, false]);
});

test.each<[string, Partial<PaymentTransaction> | undefined, { bank: boolean; wallet: boolean }]>([
  ['none', undefined, { bank: false, wallet: false }],
  ['an answered payment', { status: 'finalized', scaMeta: {}, walletType: 'applepay' }, { bank: false, wallet: false }],
  ['a payment by card', { status: 'pending', scaMeta: { redirectUrl: 'x' } }, { bank: true, wallet: false }],
  [
    'a payment by the phone’s wallet',
    { status: 'pending', scaMeta: { stripeClientSecret: 'x' }, walletType: 'googlepay' },
    { bank: true, wallet: true },
  ],
  ['another wallet', { status: 'pending', scaMeta: null, walletType: 'twint' }, { bank: false, wallet: false }],
])('who a payment waits for: %s', (_, transaction, { bank, wallet }) => {
  const given = transaction as PaymentTransaction | undefined;
  expect([requiresSCA(given), hasWalletSCAtransaction(given)]).toEqual([bank, wallet]);
});

test('only a status that the app knows ends the wait for a payment', () => {
  const read = [{ status: 'failed' }, { status: 'finalized' }, { status: 'in_review' }, undefined];
  expect(read.map((transaction) => statusOf(transaction as PaymentTransaction | undefined))).toEqual([
    'failed',
    'finalized',
    'pending',
    'pending',
  ]);
});

test('wallets have names, but not all', () => {
  expect((['applepay', 'googlepay', 'twint'] as const).map(getWalletPaymentName)).toEqual([
    'Apple Pay',
    'Google Pay',
    'twint',
  ]);
});

test.each<[Partial<PaymentProcessorSettings> | undefined, boolean]>([
  [undefined, false],
  [{ supportsBankTransfers: true }, false],
  [{ supportsBankTransfers: false, supportedBankTransferTypes: ['sepa'] }, false],
  [{ supportsBankTransfers: true, supportedBankTransferTypes: ['pse'] }, false],
  [{ supportsBankTransfers: true, supportedBankTransferTypes: ['pse', 'sepa'] }, true],
])('a processor with %j debits accounts: %s', (settings, expected) => {
  expect(supportsBankTransferType(settings as PaymentProcessorSettings | undefined, 'sepa')).toBe(expected);
});

test.each([
  ['sepa', null, true],
  ['pse', null, false],
  ['pse', { id: 1, price: 10, currencyId: 1 }, true],
] as const)('where accounts pay by %s and the wallet buys %j, that can be changed: %s', (type, bought, expected) => {
  const status = { topUpEnabled: true, topUpExternalEnabled: false, autoTopUpEnabled: true, autoTopUpPackage: bought };
  const processor = { type: 'Worldline' as const, supportsBankTransfers: true, supportedBankTransferTypes: [type] };
  expect(topUpOffers(status, processor).hasAutoTopUp).toBe(expected);
});

test('a balance needs a wallet and a known currency', () => {
  const euro = { id: 1, code: 'EUR', sign: '€', formatter: '', unitPriceFormatter: '', minorUnitDecimal: 2 };
  const currencies = { 1: euro };
  expect(walletBalance({ balances: [] }, currencies)).toBeUndefined();
  expect(walletBalance({ balances: [{ amount: 5, currencyId: 2 }] }, currencies)).toBeUndefined();
  expect(walletBalance({ balances: [{ amount: 5, currencyId: 1 }] }, undefined)).toBeUndefined();
  expect(walletBalance({ balances: [{ currencyId: 1 }], operatorCountry: 'DE' }, currencies)).toEqual({
    amount: 0,
    currencyId: 1,
    operatorCountry: 'DE',
    currency: euro,
  });
});
