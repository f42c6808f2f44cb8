import type { PaymentProcessorTypeEnum, ScaMeta } from '@/backend_client';

/** Stands in for the payments' service of this name until it is there: nothing gets confirmed. */
export const PaymentProcessorService = {
  completePayment: async (
    _type: PaymentProcessorTypeEnum,
    _scaMeta: ScaMeta,
  ): Promise<{ error?: { code: string } } | undefined> => undefined,
};
