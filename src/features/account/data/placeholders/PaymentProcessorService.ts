import type { PaymentSettings } from '@/backend_client';

/** Stands in for the payments' service of this name until it is there: no processor gets prepared. */
export const PaymentProcessorService = {
  initPaymentProcessor: async (_processor: NonNullable<PaymentSettings['paymentProcessor']>): Promise<void> => {},
};
