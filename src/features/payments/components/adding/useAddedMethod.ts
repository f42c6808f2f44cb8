import { useEffect, useEffectEvent, useRef } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';
import type { PaymentMethod } from '@/backend_client';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { ADDING_METHOD } from './ADDING_METHOD';

/** Calls `choose` with the method that the user has added from this page. */
export const useAddedMethod = (choose: (id: PaymentMethod['id']) => void): void => {
  const { isRunning } = useLastingWork(ADDING_METHOD);
  const { paymentMethods } = usePaymentMethods();
  const before = useRef<PaymentMethod[]>(undefined);
  const take = useEffectEvent(choose);
  useEffect(() => {
    if (isRunning) before.current ??= paymentMethods;
    const added = paymentMethods?.find(({ id }) => before.current?.every((method) => method.id !== id));
    if (isRunning || !added) return;
    before.current = undefined;
    take(added.id);
  }, [isRunning, paymentMethods]);
};
