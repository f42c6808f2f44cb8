import type { UnknownAction } from '@reduxjs/toolkit';

import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';

import type { PaymentMethodChoice } from '../../data/paymentSlice';

/** Stores a choice and goes back: the screen below reads it from the store. */
export const useChooseMethod = (store: (choice: PaymentMethodChoice) => UnknownAction) => {
  const dispatch = useAppDispatch();
  const leave = useLeave();
  return (choice: PaymentMethodChoice): void => {
    dispatch(store(choice));
    leave();
  };
};
