import type { Translate } from '@/app/localisation/texts';
import type { PaymentMethod, PaymentProcessorSettings } from '@/backend_client';

import { BY_WALLET, byTransfer, savedMethod, type SessionMethod } from '../methods/getSessionMethod';
import { ownMethods } from '../methods/paymentMethodRules';
import { usualMethod } from '../methods/usualMethod';
import type { PaymentMethodChoice } from '../paymentSlice';
import { supportsBankTransferType } from '../processor/processorRules';

/** With what a top-up is paid; empty when there is nothing. */
export type TopUpPayment = Pick<SessionMethod, 'paymentId' | 'paymentType' | 'paymentMethodTitle' | 'bankTransferType'>;

interface Facts {
  /** What the screen was opened with. */
  paymentId?: PaymentMethod['id'];
  paymentMethods: readonly PaymentMethod[] | undefined;
  selectedTopUpPaymentMethod: PaymentMethodChoice | null;
  paymentProcessor: PaymentProcessorSettings | null | undefined;
  t: Translate;
}

/** Where the processor takes PSE, that comes before the user's own default. */
export const getTopUpDefault = ({ paymentProcessor, paymentMethods, t }: Facts): TopUpPayment =>
  supportsBankTransferType(paymentProcessor, 'pse')
    ? byTransfer('pse', t)
    : savedMethod(usualMethod(ownMethods(paymentMethods)));

/** What the user has just chosen, else what the screen was opened with, else the default. */
export const getTopUpPaymentMethod = (facts: Facts): TopUpPayment => {
  const { selectedTopUpPaymentMethod: choice, t } = facts;
  if (choice?.isPlatformPay) return BY_WALLET;
  if (choice?.isPse) return byTransfer('pse', t);
  if (choice?.isSepaNonTokenized) return byTransfer('sepa', t);
  const offered = ownMethods(facts.paymentMethods);
  const named = offered.find(({ id }) => id === choice?.paymentId) ?? offered.find(({ id }) => id === facts.paymentId);
  return named ? savedMethod(named) : getTopUpDefault(facts);
};
