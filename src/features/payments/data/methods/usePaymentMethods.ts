import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { usePaymentSettings } from '@/features/operator_settings/data/usePaymentSettings';

import { useGetPaymentMethodsQuery } from './PaymentsEndpoints';

/** With what the user can pay, and how the operator of their country takes money. */
export const usePaymentMethods = () => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  // `currentData`: the methods of a user who has left are nobody's.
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
