import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { InvoiceApiTag } from '@/app/cache/tags';
import type { InvoiceDetails } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

export const InvoiceEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getInvoiceDetails: build.query<InvoiceDetails, void>({
      queryFn: fromBackend((sdk) =>
        sdk.invoices().getInvoiceDetails({ operatorCountry: OperatorStorage.getOperatorCountry() ?? '' }),
      ),
      providesTags: [InvoiceApiTag.GetInvoiceDetails],
    }),

    /** Values by the names of the operator's form. */
    updateInvoice: build.mutation<null, Record<string, string>>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.invoices().createInvoiceDetails({ payload });
        return null;
      }),
      invalidatesTags: [InvoiceApiTag.GetInvoiceDetails],
    }),
  }),
});

export const { useGetInvoiceDetailsQuery, useUpdateInvoiceMutation } = InvoiceEndpoints;
/** @public */
export const { useLazyGetInvoiceDetailsQuery } = InvoiceEndpoints;
