import type { PaymentProcessorSettings, ScaMeta } from '@/backend_client';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { PaymentProcessorService } from './PaymentProcessorService';

const start = jest.spyOn(paymentSheet, 'start').mockResolvedValue();
const authenticate = jest.spyOn(paymentSheet, 'authenticate');
const isPaid = jest.spyOn(paymentSheet, 'isPaid');
beforeEach(() => jest.clearAllMocks());

test.each<[Partial<PaymentProcessorSettings> | null, 'started' | 'left alone' | 'refused']>([
  [null, 'left alone'],
  [{ type: 'Stripe' }, 'left alone'],
  [{ type: 'Stripe', publishableKey: 'pk' }, 'started'],
  [{ type: 'Worldline' }, 'left alone'],
  [{ type: 'Worldline', publishableKey: 'pk' }, 'refused'],
])('the processor %j is %s', async (settings, outcome) => {
  const done = PaymentProcessorService.initPaymentProcessor(settings as PaymentProcessorSettings | null);
  if (outcome === 'refused') await expect(done).rejects.toThrow('Not implemented');
  else await done;
  expect(start).toHaveBeenCalledTimes(outcome === 'started' ? 1 : 0);
});

const secret = { stripeClientSecret: 'pi_1' };

test.each<{
  type?: 'Stripe' | 'Worldline';
  scaMeta?: ScaMeta | null;
  code?: string;
  hasPaid?: true;
  asked: boolean;
  fails?: true;
}>([
  { type: 'Stripe', scaMeta: secret, asked: true },
  { type: 'Stripe', scaMeta: secret, code: 'Canceled', asked: true, fails: true },
  { type: 'Stripe', scaMeta: secret, code: 'Failed', asked: true, fails: true },
  { type: 'Stripe', scaMeta: secret, code: 'Unknown', asked: true, fails: true },
  { type: 'Stripe', scaMeta: secret, code: 'Canceled', hasPaid: true, asked: true },
  { type: 'Stripe', scaMeta: null, asked: false },
  { type: 'Stripe', scaMeta: {}, asked: false },
  { type: 'Worldline', scaMeta: secret, asked: false },
  { scaMeta: secret, asked: false },
])('the bank confirms a payment: %j', async ({ type, scaMeta, code, hasPaid = false, asked, fails }) => {
  isPaid.mockResolvedValue(hasPaid);
  authenticate.mockResolvedValue(code ? { error: { code, message: '' } } : {});
  const done = PaymentProcessorService.handleSCATransaction(type, scaMeta);
  if (fails) await expect(done).rejects.toThrow('');
  else await done;
  expect(authenticate).toHaveBeenCalledTimes(asked ? 1 : 0);
});
