import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { type FilledForm, intoLatest } from '@/app/cache/intoLatest';
import { InvoiceApiTag } from '@/app/cache/tags';
import type { InvoiceDetails, SDK } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

const readDetails = (sdk: SDK) =>
  sdk.invoices().getInvoiceDetails({ operatorCountry: OperatorStorage.getOperatorCountry() ?? '' });

export const InvoiceEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getInvoiceDetails: build.query<InvoiceDetails, void>({
      queryFn: fromBackend(readDetails),
      providesTags: [InvoiceApiTag.GetInvoiceDetails],
    }),

    /** Saves the values by the names of the fields in the operator's form. */
    updateInvoice: build.mutation<null, FilledForm<Record<string, string>>>({
      queryFn: fromBackend(async (sdk, form) => {
        const known = await readDetails(sdk).catch(() => undefined);
        const saved = Object.entries(known?.details ?? {});
        const payload = intoLatest(form, Object.fromEntries(saved.map(([name, value]) => [name, value ?? ''])));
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
