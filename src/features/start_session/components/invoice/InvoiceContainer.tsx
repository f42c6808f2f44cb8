import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import type { FilledForm } from '@/app/cache/intoLatest';
import { useGetInvoiceDetailsQuery, useUpdateInvoiceMutation } from '@/features/profile/data/InvoiceEndpoints';
import { FormPage } from '@/shared/forms/FormPage';

import { InvoiceForm } from './InvoiceForm';

/** Reads the invoice details, and saves them as they are edited. */
export const InvoiceContainer = ({ onSaved, isStep }: { onSaved: () => void; isStep?: boolean }) => {
  const scrollViewRef = useRef<ScrollView>(null);
  const { data: invoice, isFetching, refetch } = useGetInvoiceDetailsQuery();
  const [updateInvoice, { isLoading, error }] = useUpdateInvoiceMutation();
  const submit = async (filled: FilledForm<Record<string, string>>) => {
    if (!(await updateInvoice(filled)).error) onSaved();
  };
  return (
    <FormPage
      ref={scrollViewRef}
      showLoading={!invoice && isFetching}
      errorComponent={{ show: !invoice?.fields, onErrorRetry: () => void refetch() }}
    >
      {invoice && (
        <InvoiceForm
          invoiceData={invoice}
          onSubmit={submit}
          isLoading={isLoading}
          isStep={isStep}
          error={error}
          scrollViewRef={scrollViewRef}
        />
      )}
    </FormPage>
  );
};
