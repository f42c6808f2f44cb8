import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useToast } from '@/design_system';

import { selectPurchase } from '../../data/paymentSlice';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { usePurchaseFailure } from './usePurchaseFailure';

/** Tells the user, on any screen, that a top-up has failed, or that its outcome isn't known yet. */
export const useTellFailedPurchase = (): void => {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { showToast } = useToast();
  const tellFailure = usePurchaseFailure();
  const purchase = useAppSelector(selectPurchase);
  const isDue = purchase?.isNews === true && purchase.stage !== 'bought';
  const tell = useEffectEvent(() => {
    // Not called a failure: the user would pay again.
    if (purchase?.stage === 'unknown') showToast('warning', t('connection-error:title'));
    else tellFailure(purchase?.transactionId ? 'ErrorToast' : undefined);
    dispatch(purchaseRecord.markTold());
  });
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);
};
