/*
 * Reads the invoice details of a signed-in user and derives whether the operator still lacks some.
 */
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { useGetInvoiceDetailsQuery } from './InvoiceEndpoints';

/** Details count as missing only once the backend has said so. */
export const useInvoiceDetails = () => {
  const skip = !useAppSelector(selectIsAuthenticated);
  // `currentData` is undefined while the query is skipped, so signing out also clears
  // `hasMissingInvoiceDetails`. Details that aren't required never count as missing.
  const { currentData: invoiceData, isError, refetch } = useGetInvoiceDetailsQuery(undefined, { skip });
  return {
    invoiceData,
    isInvoiceError: isError,
    refetchInvoiceDetails: refetch,
    hasMissingInvoiceDetails: Boolean(
      invoiceData?.detailsRequired && (!invoiceData.details || invoiceData.hasMissingContentFields),
    ),
  };
};
