/*
 * Keeps an open purchase up to date without returning anything: a query polls its payment, or an
 * effect reacts to the wallet's balance. Both stop when the screen loses focus.
 */
import { useIsFocused } from '@react-navigation/core';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import { selectPurchase } from '../../data/paymentSlice';
import { TRANSACTION_POLL_MS } from '../../data/processor/transactionRules';
import { isAwaited, isOnlyInWallet } from '../../data/wallet/purchase';
import { tellCredited } from '../../data/wallet/settlePurchase';
import { useGetTopUpScaTransactionQuery } from '../../data/wallet/TopUpEndpoints';

/** Follows an open purchase while the screen is in view: by its payment, or by a new credit in the wallet. */
export const useFollowPurchase = (): void => {
  const dispatch = useAppDispatch();
  const isInView = useIsFocused();
  const purchase = useAppSelector(selectPurchase);
  // `undefined` becomes `skipToken` below, which ends the polling. That covers a screen out of
  // view, a purchase no longer awaited and one without a transaction.
  const awaitedId = isInView && isAwaited(purchase) ? purchase?.transactionId : undefined;
  useGetTopUpScaTransactionQuery(awaitedId ?? skipToken, { pollingInterval: TRANSACTION_POLL_MS });

  const balance = useUserBalance()?.amount;
  const isSoughtInWallet = isInView && isOnlyInWallet(purchase);
  // Runs as soon as a balance is known and again whenever it changes. A balance of 0 counts as
  // known.
  useEffect(() => {
    if (isSoughtInWallet && balance !== undefined) void dispatch(tellCredited());
  }, [isSoughtInWallet, balance, dispatch]);
};
