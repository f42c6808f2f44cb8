import { useLayoutEffect, useState } from 'react';

import { useAppStore } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import {
  type PaymentMethodChoice,
  selectRfIdPaymentMethod,
  setRfIdPaymentMethod,
} from '@/features/payments/data/paymentSlice';

/**
 * Lets a tag's form begin with the tag's own payment method, and returns that. All such forms share one choice in the
 * store, so when this form closes, the choice of a form below it is put back.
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
