import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { usePaymentSettings } from '@/features/operator_settings/data/usePaymentSettings';

import { useGetPaymentMethodsQuery } from './PaymentsEndpoints';

/** The user's payment methods, and the payment settings of their country's operator. */
export const usePaymentMethods = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  // `currentData`, which drops the methods of a user who has left.
  const {
    currentData: paymentMethods,
    isUninitialized: isNobodys,
    isError,
    refetch,
  } = useGetPaymentMethodsQuery(undefined, { skip: !isSignedIn && !isGuest });
  return {
    paymentMethods,
    isNobodys,
    paymentSettings: usePaymentSettings(),
    isError: isError && !paymentMethods,
    refetch,
  };
};
