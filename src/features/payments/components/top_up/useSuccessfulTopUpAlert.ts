/*
 * Shows a success toast for a bought purchase that is still news, once the screen has focus and
 * the amount can be named. The purchase comes from the store, the amount from the package list or
 * from the payment itself, and after the toast the record is marked as told.
 */
import { useIsFocused } from '@react-navigation/core';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useToast } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';

import { selectPurchase } from '../../data/paymentSlice';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { useGetTopUpPackagesQuery, useGetTopUpScaTransactionQuery } from '../../data/wallet/TopUpEndpoints';
import { useFollowPurchase } from './useFollowPurchase';
import { usePackageAmounts } from './usePackageAmounts';

/** Announces a top-up on the screen that the user returns to. */
export const useSuccessfulTopUpAlert = (): void => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showSuccessToast } = useToast();
  const amountsOf = usePackageAmounts();
  const purchase = useAppSelector(selectPurchase);
  const isNews = useIsFocused() && purchase?.isNews === true && purchase.stage === 'bought';
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  // The list is needed only for the amount in the message, so it is not requested before there is
  // news or without a signed-in user.
  const { currentData: packages } = useGetTopUpPackagesQuery(undefined, { skip: !isSignedIn || !isNews });
  // If a message from the bank has opened the purchase, only its payment is known, not its package.
  const paymentId = isNews && !purchase.topUpId ? purchase.transactionId : undefined;
  const { currentData: payment } = useGetTopUpScaTransactionQuery(paymentId ?? skipToken);
  // A payment has `totalAmount` where a package has `price`, so it is reshaped to suit
  // `amountsOf`. Otherwise the package is looked up by the purchase's `topUpId`.
  const bought = payment
    ? { ...payment, price: payment.totalAmount ?? 0 }
    : packages?.find(({ id }) => id === purchase?.topUpId);
  useFollowPurchase();

  // Reads the latest values when called, so the effect below can depend on `isDue` alone and a
  // refreshed package list doesn't repeat the toast.
  const announce = useEffectEvent(() => {
    if (purchase?.isDebit) showSuccessToast(t('bank-transfer:sepa.success'));
    else if (bought) {
      showSuccessToast(t('top-up-package:top-up-purchase-success_message', { price: amountsOf(bought).total }));
      triggerFeedback('impactHeavy');
    }
    dispatch(purchaseRecord.markTold());
  });
  // A debit is due at once because its message names no amount. Any other purchase waits until
  // `bought` is found.
  const isDue = isNews && Boolean(bought ?? purchase?.isDebit);
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);
};
