import { useEffect } from 'react';

import { PaymentProcessorTypeEnum } from '@/backend_client';
import { usePaymentSettings } from '@/features/operator_settings/data/usePaymentSettings';
import { onIncomingLink, readLaunchLink } from '@/platform/incoming_links/incomingLinks';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

/** Only the payment processor knows which links come back from a bank, so it is handed each link. */
const hand = async (link: string | null): Promise<void> => {
  try {
    if (link) await paymentSheet.takeReturnLink(link);
  } catch {
    // The payment's own screen tells how the payment ended.
  }
};

/** Brings users back into the payment that had sent them to their bank. */
export const useStripeURLHandler = (): void => {
  const isStripe = usePaymentSettings()?.paymentProcessor?.type === PaymentProcessorTypeEnum.Stripe;
  useEffect(() => {
    if (!isStripe) return undefined;
    void readLaunchLink().then(hand, () => undefined);
    return onIncomingLink((link) => void hand(link));
  }, [isStripe]);
};
