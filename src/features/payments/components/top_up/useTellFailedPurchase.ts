import { useEffect, useEffectEvent } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';

import { selectPurchase } from '../../data/paymentSlice';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { usePurchaseFailure } from './usePurchaseFailure';

/** Tells of a top-up that has failed, wherever its user is. */
export const useTellFailedPurchase = (): void => {
  const dispatch = useAppDispatch();
  const tellFailure = usePurchaseFailure();
  const purchase = useAppSelector(selectPurchase);
  const isDue = purchase?.isNews === true && purchase.stage !== 'bought';
  const tell = useEffectEvent(() => {
    tellFailure(purchase?.transactionId ? 'ErrorToast' : undefined);
    dispatch(purchaseRecord.markTold());
  });
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);
};
