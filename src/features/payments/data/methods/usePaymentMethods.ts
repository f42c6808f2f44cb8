import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';
import { useGetPaymentSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';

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
  const { operatorCountry, isOperatorCountryNotSelected } = useOperatorStatus();
  const { currentData: paymentSettings } = useGetPaymentSettingsQuery(operatorCountry, {
    skip: isOperatorCountryNotSelected,
  });
  return { paymentMethods, isNobodys, paymentSettings, isError: isError && !paymentMethods, refetch };
};
