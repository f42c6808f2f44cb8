import { useEffect, useEffectEvent, useState } from 'react';

import { useAppSelector } from '@/app/state/hooks';

import { selectPurchase } from '../../data/paymentSlice';
import type { Purchase } from '../../data/wallet/purchase';
import { useFollowPurchase } from './useFollowPurchase';

/**
 * Calls `onBought` when a purchase goes through while this page is open, even one that began earlier. `isMeant` tells
 * which purchases count.
 */
export const usePurchaseEnd = (onBought: () => void, isMeant: (purchase: Purchase) => boolean = () => true): void => {
  const purchase = useAppSelector(selectPurchase);
  const boughtId = purchase?.stage === 'bought' && isMeant(purchase) ? purchase.id : undefined;
  const [earlierId] = useState(boughtId);
  const end = useEffectEvent(onBought);
  useFollowPurchase();
  useEffect(() => {
    if (boughtId && boughtId !== earlierId) end();
  }, [boughtId, earlierId]);
};
