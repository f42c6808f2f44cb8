import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';

/** How the next activation will be paid; without either, by the default method. */
export interface SubscriptionPaymentMethod {
  paymentMethodId?: number;
  /** Whether the operator bills, outside the app. */
  isExternalBilling: boolean;
}

export interface SubscriptionsState {
  subscriptionPaymentMethod: SubscriptionPaymentMethod;
}

declare module '@/app/state/RootState' {
  interface RootState {
    subscriptions: SubscriptionsState;
  }
}

export const setPaymentMethodForSubscription = createAction<SubscriptionPaymentMethod>(
  'setPaymentMethodForSubscription',
);
export const resetSelectedPaymentMethodForSubscription = createAction('resetSelectedPaymentMethodForSubscription');

const initialState: SubscriptionsState = { subscriptionPaymentMethod: { isExternalBilling: false } };

export const subscriptionsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setPaymentMethodForSubscription, (_, { payload }) => ({ subscriptionPaymentMethod: payload }))
    .addCase(resetSelectedPaymentMethodForSubscription, () => initialState),
);

export const selectSubscriptionPaymentMethod = (state: RootState) => state.subscriptions.subscriptionPaymentMethod;
