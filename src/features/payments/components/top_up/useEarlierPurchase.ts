import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';

import { TopUpCacheKeys, TOPPING_UP, useCreateTopUpPurchaseMutation } from '../../data/wallet/TopUpEndpoints';

/**
 * A purchase may outlast the visit that began it. Who has come back meanwhile and sees no word of it would buy again, so
 * it ends the new visit as its own would.
 */
export const useEarlierPurchase = (onBought: () => void): void => {
  const [, { isLoading, data }] = useCreateTopUpPurchaseMutation({ fixedCacheKey: TopUpCacheKeys.TopUpPurchase });
  // Before anything is sent, the price is read again.
  const isUnderWay = useLastingWork(TOPPING_UP).isRunning || isLoading;
  const isAwaited = useRef(isUnderWay);
  const [announced] = useState(data);
  const end = useEffectEvent(() => {
    // A direct debit has only begun.
    if (isAwaited.current && data && data !== announced && !data.paymentReference) onBought();
    isAwaited.current = false;
  });
  useEffect(() => {
    if (!isUnderWay) end();
  }, [isUnderWay]);
};
