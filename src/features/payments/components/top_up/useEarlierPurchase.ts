import { useEffect, useEffectEvent, useRef } from 'react';

import { TopUpCacheKeys, useCreateTopUpPurchaseMutation } from '../../data/wallet/TopUpEndpoints';

/**
 * A purchase may outlast the visit that began it. Who has come back meanwhile and sees no word of it would buy again, so
 * it ends the new visit as its own would.
 */
export const useEarlierPurchase = (onBought: () => void): void => {
  const [, { isLoading, data }] = useCreateTopUpPurchaseMutation({ fixedCacheKey: TopUpCacheKeys.TopUpPurchase });
  const isAwaited = useRef(isLoading);
  const end = useEffectEvent(() => {
    // A direct debit has only begun.
    if (isAwaited.current && data && !data.paymentReference) onBought();
    isAwaited.current = false;
  });
  useEffect(() => {
    if (!isLoading) end();
  }, [isLoading]);
};
