import { useIsFocused } from '@react-navigation/core';
import { skipToken } from '@reduxjs/toolkit/query';

import { useAppSelector } from '@/app/state/hooks';

import { selectPurchase } from '../../data/paymentSlice';
import { TRANSACTION_POLL_MS } from '../../data/processor/transactionRules';
import { isAwaited } from '../../data/wallet/purchase';
import { useGetTopUpScaTransactionQuery } from '../../data/wallet/TopUpEndpoints';

/** For the screens about the user's wallet: the one in view asks on how a purchase stands. Each answer moves it. */
export const useFollowPurchase = (): void => {
  const isInView = useIsFocused();
  const purchase = useAppSelector(selectPurchase);
  const awaitedId = isInView && isAwaited(purchase) ? purchase?.transactionId : undefined;
  useGetTopUpScaTransactionQuery(awaitedId ?? skipToken, { pollingInterval: TRANSACTION_POLL_MS });
};
