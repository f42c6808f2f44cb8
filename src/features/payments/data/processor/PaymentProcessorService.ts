import { buildConfiguration } from '@brand/buildConfiguration';

import { getMobileSDK } from '@/app/backend/mobileSdk';
import { userStay } from '@/app/state/userStay';
import {
  type PaymentMethodIntent,
  type PaymentProcessorSettings,
  PaymentProcessorTypeEnum,
  type QorPayMethod,
  type ScaMeta,
} from '@/backend_client';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';
import type { BankAccount, SheetAnswer } from '@/platform/payment_sheet/types';

import { orPaid } from './orPaid';
import type { ProcessorType } from './processorRules';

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

const throwRefusal = ({ error }: SheetAnswer) => {
  if (error) throw Object.assign(new Error(error.message), { code: error.code });
};

const secretOf = ({ client_secret }: Pick<PaymentMethodIntent, 'client_secret'>): string => {
  if (!client_secret) throw new Error('The new payment method came without its secret');
  return client_secret;
};

/** The key in use. The settings may be read again while a sheet is open, which must keep its processor. */
let startedWith: string | undefined;

/** All requests to the operator's payment processor go through here. Most processors need nothing of the phone. */
export const PaymentProcessorService = {
  async initPaymentProcessor(processor?: PaymentProcessorSettings | null): Promise<void> {
    const { publishableKey, type } = processor ?? {};
    if (!publishableKey) return;
    if (type !== PaymentProcessorTypeEnum.Stripe) throw new Error('Not implemented');
    if (publishableKey === startedWith) return;
    const { merchantIdentifier } = buildConfiguration.integrationConfiguration.platformPay;
    await paymentSheet.start({ publishableKey, merchantIdentifier });
    startedWith = publishableKey;
  },

  /** A card that the user has entered in the sheet is checked before it is saved. */
  async addNewPayment(type: ProcessorType | undefined, options: NewPaymentMethod): Promise<void> {
    const save = saver();
    if (type === PaymentProcessorTypeEnum.Stripe) throwRefusal(await paymentSheet.checkCard(secretOf(options)));
    await save(options);
  },

  async addNewSepaTokenizedPaymentMethod({ paymentMethodIntent, paymentMethodData }: NewSepaMandate): Promise<void> {
    const save = saver();
    throwRefusal(await paymentSheet.confirmMandate(secretOf(paymentMethodIntent), paymentMethodData));
    await save(paymentMethodIntent);
  },

  /** Has the user's bank confirm a payment, and fails unless it says yes. Other processors do that on a web page. */
  async handleSCATransaction(type?: ProcessorType, scaMeta?: ScaMeta | null): Promise<void> {
    const secret = type === PaymentProcessorTypeEnum.Stripe ? scaMeta?.stripeClientSecret : undefined;
    if (secret && (await orPaid(secret, paymentSheet.authenticate(secret))).error) throw new Error();
  },

  completeNonTokenSepaPayment: ({ stripeClientSecret: secret }: { stripeClientSecret: string }, account: BankAccount) =>
    orPaid(secret, paymentSheet.payByDebit(secret, account)),
};
