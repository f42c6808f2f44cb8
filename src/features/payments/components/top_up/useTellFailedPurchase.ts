import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useToast } from '@/design_system';

import { selectPurchase } from '../../data/paymentSlice';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { usePurchaseFailure } from './usePurchaseFailure';

/** Tells of a top-up that has failed, or whose end nobody knows yet, wherever its user is. */
export const useTellFailedPurchase = (): void => {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { showToast } = useToast();
  const tellFailure = usePurchaseFailure();
  const purchase = useAppSelector(selectPurchase);
  const isDue = purchase?.isNews === true && purchase.stage !== 'bought';
  const tell = useEffectEvent(() => {
    // Who is told of a failure pays again.
    if (purchase?.stage === 'unknown') showToast('warning', t('connection-error:title'));
    else tellFailure(purchase?.transactionId ? 'ErrorToast' : undefined);
    dispatch(purchaseRecord.markTold());
  });
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);
};
