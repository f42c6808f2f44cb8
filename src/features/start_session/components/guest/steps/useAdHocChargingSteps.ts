import { useState } from 'react';

import { ReceiptIssuePeriodEnum } from '@/backend_client';
import { useGetTermsQuery } from '@/features/auth/data/terms/TermsEndpoints';
import { usePaymentSettings } from '@/features/operator_settings/data/usePaymentSettings';
import { useGetInvoiceDetailsQuery } from '@/features/profile/data/InvoiceEndpoints';

const ORDER = ['terms', 'invoice', 'receipt', 'paymentMethod'] as const;

/** The steps that this operator asks of a guest, and the one that is due. */
export const useAdHocChargingSteps = () => {
  const { data: invoice } = useGetInvoiceDetailsQuery();
  const [needsInvoice] = useState(Boolean(invoice?.fields && invoice.detailsRequired));
  const settings = usePaymentSettings();
  const { currentData: terms } = useGetTermsQuery();
  // Counts in `ORDER`, so that the guest stays where they are when a step is added or dropped meanwhile.
  const [reached, setReached] = useState(0);

  const isAsked = {
    terms: terms?.length !== 0,
    invoice: needsInvoice,
    receipt: settings?.receiptIssuePeriod === ReceiptIssuePeriodEnum.Each,
    paymentMethod: true,
  };
  const steps = ORDER.filter((name) => isAsked[name]);
  const step = steps.find((name) => ORDER.indexOf(name) >= reached) ?? 'paymentMethod';
  return {
    step,
    currentStep: steps.indexOf(step) + 1,
    numberOfSteps: steps.length,
    goOn: () => setReached(ORDER.indexOf(step) + 1),
  };
};
