import { useLayoutEffect, useState } from 'react';

import { useAppStore } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import {
  type PaymentMethodChoice,
  selectRfIdPaymentMethod,
  setRfIdPaymentMethod,
} from '@/features/payments/data/paymentSlice';

/**
 * For the form of one tag, which begins with that tag's own method. What was chosen for another is no choice for it, nor
 * the other way round: the other one's form may lie below, in a tab. Gives the method as it begins.
 */
export const useTagPaymentAnew = (own: PaymentMethodChoice = {}): PaymentMethodChoice => {
  const store = useAppStore();
  const [beginning] = useState(own);
  useLayoutEffect(() => {
    const chosenBelow = selectRfIdPaymentMethod(store.getState());
    store.dispatch(setRfIdPaymentMethod(beginning));
    return userStay.forThisUser(() => void store.dispatch(setRfIdPaymentMethod(chosenBelow)));
  }, [store, beginning]);
  return beginning;
};
