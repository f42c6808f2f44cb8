import { useMemo } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { type WalletBalance, walletBalance } from '@/features/payments/data/wallet/walletBalance';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';

import { useCurrencies } from './useCurrencies';
import { useDualPriceFormatter } from './useDualPriceFormatter';
import { usePriceFieldsFormatter } from './usePriceFieldsFormatter';

export interface UserBalance extends WalletBalance {
  formattedAmount: string;
  /** In both currencies where the app shows two: side by side, or on two lines. */
  dualInlineFormattedAmount: string;
  dualStackedFormattedAmount: string;
}

/** The signed-in user's wallet. Guests have none. */
export const useUserBalance = (): UserBalance | undefined => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !isSignedIn });
  const currencies = useCurrencies();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();

  return useMemo(() => {
    const balance = walletBalance(profile, currencies);
    if (!balance) return undefined;
    const write = (formatType: DualPriceFormatTypeEnum) =>
      formatDualCurrencyPrice({ ...balance, options: { formatType } });
    return {
      ...balance,
      formattedAmount: formatFieldPrice(balance.amount, balance.currency),
      dualInlineFormattedAmount: write(DualPriceFormatTypeEnum.Inline),
      dualStackedFormattedAmount: write(DualPriceFormatTypeEnum.Stacked),
    };
  }, [profile, currencies, formatFieldPrice, formatDualCurrencyPrice]);
};
