import { getMobileSDK } from '@/app/backend/mobileSdk';
import { userStay } from '@/app/state/userStay';
import {
  type PaymentMethodIntent,
  type PaymentProcessorSettings,
  PaymentProcessorTypeEnum,
  type QorPayMethod,
  type ScaMeta,
} from '@/backend_client';
import type { BankAccount, SheetAnswer } from '@/platform/payment_sheet/types';

import type { ProcessorType } from './processorRules';
import { StripeService } from './StripeService';

/** What to save of a new method: the intent as it came, or the data from a "QorPay" page. */
export type NewPaymentMethod = PaymentMethodIntent | (QorPayMethod & { client_secret?: undefined });

export interface NewSepaMandate {
  paymentMethodIntent: PaymentMethodIntent;
  paymentMethodData: BankAccount;
}

/** Call this before asking the processor: the method is then saved for the user who has begun, or for nobody. */
const saver = () => {
  const sdk = getMobileSDK().until(userStay.signal());
  return (payload: NewPaymentMethod) => sdk.payment().createProfilePaymentMethods({ payload });
};

/** All requests to the operator's payment processor go through here. Most processors need nothing of the phone. */
export const PaymentProcessorService = {
  async initPaymentProcessor(processor?: PaymentProcessorSettings | null): Promise<void> {
    if (!processor?.publishableKey) return;
    if (processor.type !== PaymentProcessorTypeEnum.Stripe) throw new Error('Not implemented');
    await StripeService.initStripePayment(processor.publishableKey);
  },

  async addNewPayment(type: ProcessorType | undefined, options: NewPaymentMethod): Promise<void> {
    const save = saver();
    if (type === PaymentProcessorTypeEnum.Stripe) await StripeService.setupStripeIntent(options);
    await save(options);
  },

  async addNewSepaTokenizedPaymentMethod({ paymentMethodIntent, paymentMethodData }: NewSepaMandate): Promise<void> {
    const save = saver();
    const { client_secret } = paymentMethodIntent;
    await StripeService.setupTokenizedSepaStripeIntent({ client_secret, paymentMethodData });
    await save(paymentMethodIntent);
  },

  /** Has the user's bank confirm a payment; `undefined` if that happens on a page of the bank. */
  completePayment: async (type?: ProcessorType, scaMeta?: ScaMeta | null): Promise<SheetAnswer | undefined> =>
    type === PaymentProcessorTypeEnum.Stripe && scaMeta ? StripeService.completeStripePayment(scaMeta) : undefined,

  completeNonTokenSepaPayment: (secret: { stripeClientSecret: string }, account: BankAccount): Promise<SheetAnswer> =>
    StripeService.completeNonTokenSepaStripePayment(secret, account),

  /** Like `completePayment`, but fails unless the bank has said yes. */
  async handleSCATransaction(type?: ProcessorType, scaMeta?: ScaMeta | null): Promise<void> {
    const answer = await PaymentProcessorService.completePayment(type, scaMeta);
    if (answer?.error) throw new Error();
  },
};
