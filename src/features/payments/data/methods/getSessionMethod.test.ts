import { t } from '@/app/localisation/texts';
import type { PaymentMethod } from '@/backend_client';

import { getSessionMethod } from './getSessionMethod';
import { methodsForSession } from './methodsForSession';

const [card, other, company, secondCompany, plan] = (
  ['card', 'card', 'corporate', 'corporate', 'subscription'] as const
).map((methodType, index) => ({ id: index + 1, methodType, name: `${methodType} ${index + 1}` }) as PaymentMethod) as [
  PaymentMethod,
  PaymentMethod,
  PaymentMethod,
  PaymentMethod,
  PaymentMethod,
];
const usualCard = { ...card, default: true };
const expired = { ...usualCard, hasExpired: true };
const paymentProcessor = { type: 'Stripe', supportsBankTransfers: true, supportedBankTransferTypes: ['sepa'] };

const SEPA = t('addPaymentMethod:sepaPayNow');
const balanceAlone = { doNotAllowPaymentMethod: true, areSavedMethodsAllowed: false, skipTransfers: true };

test.each<[string, object, string | undefined]>([
  ['nothing picked', {}, 'card 1'],
  ['a picked card before the charger’s company', { pick: { paymentId: 2 }, corporateId: 3 }, 'card 2'],
  ['a deleted pick', { pick: { paymentId: 9 }, corporateId: 3 }, 'corporate 3'],
  ['a plan before the default', { saved: [usualCard, plan] }, 'subscription 5'],
  ['a plan where plans are off', { saved: [usualCard, plan], areSubscriptionsEnabled: false }, 'card 1'],
  ['an expired default beside a valid card', { saved: [expired, other] }, 'card 2'],
  ['an expired default beside a company: the driver is asked', { saved: [expired, company] }, undefined],
  ['a company alone', { saved: [company] }, 'corporate 3'],
  ['two companies: the driver is asked', { saved: [company, secondCompany] }, undefined],
  ['a default that pays elsewhere', { saved: [{ ...usualCard, eligibleAssets: [8] }, other], evseId: 9 }, 'card 2'],
  ['the balance', { pick: { isBalance: true } }, '5 €'],
  ['the balance where it can’t pay', { pick: { isBalance: true }, balanceTitle: undefined }, 'card 1'],
  ['the phone’s wallet where it can’t pay', { pick: { isPlatformPay: true }, isWalletOffered: false }, 'card 1'],
  ['an operator who prefers the balance', { doNotAllowPaymentMethod: true }, '5 €'],
  ['a card picked where the balance alone may pay', { ...balanceAlone, pick: { paymentId: 1 } }, '5 €'],
  ['no method there either', { ...balanceAlone, saved: [], paymentProcessor }, '5 €'],
  ['no method: a transfer before the balance', { saved: [], paymentProcessor }, SEPA],
  [
    'the same for a charging card',
    { saved: [], paymentProcessor, skipTransfers: true, balanceTitle: undefined },
    undefined,
  ],
  ['methods that aren’t known yet', { saved: undefined, paymentProcessor }, undefined],
  ['nothing at all', { saved: [], balanceTitle: undefined }, undefined],
])('%s', (_, facts, title) => {
  const usual = { saved: [usualCard, other, company], areSavedMethodsAllowed: true, areSubscriptionsEnabled: true };
  const situation = { ...usual, pick: {}, balanceTitle: '5 €', isWalletOffered: true, t, ...facts };
  const offered = methodsForSession(situation.saved, situation);
  expect(getSessionMethod({ ...situation, offered }).paymentMethodTitle).toBe(title);
});
