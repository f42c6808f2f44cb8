import type { Translate } from '@/app/localisation/texts';
import type { ChargingSession, PaymentMethod } from '@/backend_client';

import { getSessionPaymentData } from './getSessionPaymentData';
import { getState, isFreeOfCharge, whyNeverBegan } from './summaryRules';

const paymentMethods = [
  { id: 1, name: 'Chosen', methodType: 'card' },
  { id: 2, name: 'Used', methodType: 'card' },
  { id: 3, name: 'Plan', methodType: 'subscription' },
] as PaymentMethod[];

test.each<[Partial<ChargingSession>, string | undefined]>([
  [{ paymentMethodId: 2 }, 'Used'],
  [{ paymentDetails: { methodId: 2 } }, 'Used'],
  [{ paymentMethodId: 9 }, undefined],
  [{ paymentMethodId: 9, paymentStatus: 'pending' }, 'Chosen'],
  [{ paymentDetails: { walletType: 'twint' } }, undefined],
  [{}, 'Chosen'],
  [{ paymentMethodId: 2, paymentStatus: 'failed' }, 'Chosen'],
  [{ paymentMethodId: 2, paymentMethodType: 'subscription' }, 'Plan'],
  [{ paymentDetails: { walletType: 'applepay' } }, 'Apple Pay'],
  [{ paymentDetails: { walletType: 'applepay' }, paymentStatus: 'failed' }, 'Chosen'],
  [{ paymentMethodType: 'wallet', paymentStatus: 'pending' }, undefined],
  [{ paymentDetails: { type: 'bank_transfer' }, bankTransferType: 'pse' }, 'addPaymentMethod:bankTransfer'],
  [{ bankTransferType: 'sepa' }, 'addPaymentMethod:sepaPayNow'],
  [{ bankTransferType: 'sepa', paymentMethodId: 2 }, 'Used'],
  [{ paymentDetails: { type: 'voucher' } }, 'wallet:balance-label'],
])('beside the cost of %j stands %s', (session, name) => {
  const line = getSessionPaymentData({
    session: { paymentStatus: 'paid', ...session } as ChargingSession,
    paymentMethods,
    sessionPaymentId: 1,
    paymentMethodTitle: 'Chosen',
    t: ((key: string) => key) as Translate,
  });
  expect(line?.name).toBe(name);
});

test.each([
  [4.2, undefined, false],
  [0, undefined, true],
  [0, 'free', true],
  [4.2, 'free', false],
  [0, 'standard', false],
] as const)('%d at the tariff %s is free: %s', (totalAmount, priceType, isFree) => {
  expect(isFreeOfCharge({ totalAmount }, priceType && { priceType })).toBe(isFree);
});

test('a period is named by its state, whatever the time of day', () => {
  const states = ['charging@night', 'idle@day', 'waiting_for_lock', 'other', undefined];
  expect(states.map((state) => getState(state).split('.').at(-1))).toEqual([
    'charging',
    'idle',
    'waiting-for-lock',
    'unknown',
    'unknown',
  ]);
});

test.each<[Partial<ChargingSession>, string | undefined]>([
  [{ status: 'failed', stopReason: 'timeout' }, 'session:start.failed-message'],
  [{ status: 'failed', stopReason: 'pre_authorization_failed' }, 'session:start.pre-authorization-failed'],
  [{ status: 'failed', stopReason: null }, 'session:start.failure'],
  [{ status: 'expired' }, 'session:start.failed-message'],
  [{ status: 'failed', energy: 1200 }, undefined],
  [{ status: 'finished' }, undefined],
])('a session with %j never began because of %s', (session, reason) => {
  expect(whyNeverBegan({ energy: 0, totalAmount: 0, ...session } as ChargingSession)).toBe(reason);
});
