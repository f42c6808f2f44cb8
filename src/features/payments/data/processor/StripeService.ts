import { buildConfiguration } from '@brand/buildConfiguration';

import type { PaymentMethodIntent, ScaMeta } from '@/backend_client';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';
import type { BankAccount, SheetAnswer } from '@/platform/payment_sheet/types';

import { orPaid } from './orPaid';

const throwRefusal = ({ error }: SheetAnswer) => {
  if (error) throw Object.assign(new Error(error.message), { code: error.code });
};

const secretOf = ({ client_secret }: Pick<PaymentMethodIntent, 'client_secret'>): string => {
  if (!client_secret) throw new Error('The new payment method came without its secret');
  return client_secret;
};

/** The key in use. The settings may be read again while a sheet is open, which must keep its processor. */
let startedWith: string | undefined;

/** The requests to the only processor that has screens of its own. */
export const StripeService = {
  async initStripePayment(publishableKey: string): Promise<void> {
    if (publishableKey === startedWith) return;
    await paymentSheet.start({
      publishableKey,
      merchantIdentifier: buildConfiguration.integrationConfiguration.platformPay.merchantIdentifier,
    });
    startedWith = publishableKey;
  },

  /** Checks a card that the user has entered in the sheet, before it is saved. */
  async setupStripeIntent(intent: Pick<PaymentMethodIntent, 'client_secret'>): Promise<void> {
    throwRefusal(await paymentSheet.checkCard(secretOf(intent)));
  },

  async setupTokenizedSepaStripeIntent(mandate: {
    client_secret?: string;
    paymentMethodData: BankAccount;
  }): Promise<void> {
    throwRefusal(await paymentSheet.confirmMandate(secretOf(mandate), mandate.paymentMethodData));
  },

  /** Without a secret there is nothing to confirm. */
  completeStripePayment: async ({ stripeClientSecret }: ScaMeta): Promise<SheetAnswer> =>
    stripeClientSecret ? orPaid(stripeClientSecret, paymentSheet.authenticate(stripeClientSecret)) : {},

  completeNonTokenSepaStripePayment: (
    { stripeClientSecret }: { stripeClientSecret: string },
    account: BankAccount,
  ): Promise<SheetAnswer> => orPaid(stripeClientSecret, paymentSheet.payByDebit(stripeClientSecret, account)),
};
