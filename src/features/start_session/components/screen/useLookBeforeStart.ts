import { useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import type { StartSessionPayload, Tariff } from '@/backend_client';

import { lookBeforeStart } from '../../data/screen/lookBeforeStart';
import type { Charger } from './Charger';

/** The last look before a start, for whoever presses it. */
export const useLookBeforeStart = ({ locationId, evse, tariff }: Charger) => {
  const dispatch = useAppDispatch();
  const [seenPrice, setSeenPrice] = useState<{ tariff: Tariff | undefined }>();

  const look = async (paymentId?: StartSessionPayload['paymentMethodId']) => {
    setSeenPrice(undefined);
    const verdict = await dispatch(lookBeforeStart({ locationId, evseId: evse.id, paymentId, seen: tariff }));
    if (verdict === 'changed') setSeenPrice({ tariff });
    return verdict;
  };
  return {
    look,
    /** At which Start was pressed last, if the press found another. */
    seenPrice,
  };
};
