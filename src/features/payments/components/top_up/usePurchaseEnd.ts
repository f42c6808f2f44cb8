import { useEffect, useEffectEvent, useState } from 'react';

import { useAppSelector } from '@/app/state/hooks';

import { selectPurchase } from '../../data/paymentSlice';
import { useFollowPurchase } from './useFollowPurchase';

/** Ends the visit on which a purchase is bought, be it one that its user has come back to. */
export const usePurchaseEnd = (onBought: () => void): void => {
  const purchase = useAppSelector(selectPurchase);
  const boughtId = purchase?.stage === 'bought' ? purchase.id : undefined;
  const [earlierId] = useState(boughtId);
  const end = useEffectEvent(onBought);
  useFollowPurchase();
  useEffect(() => {
    if (boughtId && boughtId !== earlierId) end();
  }, [boughtId, earlierId]);
};
