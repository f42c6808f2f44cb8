import type { Translate } from '@/app/localisation/texts';
import type { PaymentMethod, PaymentProcessorSettings } from '@/backend_client';

import { BY_WALLET, byTransfer, savedMethod, type SessionMethod } from '../methods/getSessionMethod';
import { ownMethods } from '../methods/paymentMethodRules';
import { usualMethod } from '../methods/usualMethod';
import type { PaymentMethodChoice } from '../paymentSlice';
import { supportsBankTransferType } from '../processor/processorRules';

/** The method that pays a top-up; empty when there is none. */
export type TopUpPayment = Pick<SessionMethod, 'paymentId' | 'paymentType' | 'paymentMethodTitle' | 'bankTransferType'>;

interface Facts {
  /** The method with which the screen was opened. */
  paymentId?: PaymentMethod['id'];
  paymentMethods: readonly PaymentMethod[] | undefined;
  selectedTopUpPaymentMethod: PaymentMethodChoice | null;
  paymentProcessor: PaymentProcessorSettings | null | undefined;
  t: Translate;
}

/** The preset method. A PSE transfer, if the processor offers it, goes before the user's own default. */
export const getTopUpDefault = ({ paymentProcessor, paymentMethods, t }: Facts): TopUpPayment =>
  supportsBankTransferType(paymentProcessor, 'pse')
    ? byTransfer('pse', t)
    : savedMethod(usualMethod(ownMethods(paymentMethods)));

/** The method that the user has just chosen, else the one with which the screen was opened, else the default. */
export const getTopUpPaymentMethod = (facts: Facts): TopUpPayment => {
  const { selectedTopUpPaymentMethod: choice, t } = facts;
  if (choice?.isPlatformPay) return BY_WALLET;
  if (choice?.isPse) return byTransfer('pse', t);
  if (choice?.isSepaNonTokenized) return byTransfer('sepa', t);
  const offered = ownMethods(facts.paymentMethods);
  const named = offered.find(({ id }) => id === choice?.paymentId) ?? offered.find(({ id }) => id === facts.paymentId);
  return named ? savedMethod(named) : getTopUpDefault(facts);
};
