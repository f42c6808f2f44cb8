import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '@/app/state/RootState';
import type { SessionId } from '@/backend_client';

import { paymentNotes } from './paymentNotes';
import { afterRestart, type Purchase } from './wallet/purchase';

/** How the user wants to pay: at most one of these is set. A new choice replaces the whole record. */
export interface PaymentMethodChoice {
  /** The id of a saved method. If that was deleted, there is no choice. */
  paymentId?: number;
  isBalance?: boolean;
  isPse?: boolean;
  /** A debit of this one payment, without a saved mandate. */
  isSepaNonTokenized?: boolean;
  /** Apple Pay or Google Pay. */
  isPlatformPay?: boolean;
}

/** The state of a payment that the user confirms on their bank's page. */
export const ConfirmScaWebViewState = Object.freeze({
  UNINITIALIZED: 0,
  PAYMENT_IN_PROGRESS: 1,
  PAYMENT_SUCCESS: 2,
  PAYMENT_CANCELLED: 3,
} as const);
export type ConfirmScaWebViewState = (typeof ConfirmScaWebViewState)[keyof typeof ConfirmScaWebViewState];

/** What a screen's choice of method is for, if not for the next session. */
export const PaymentStoreTypes = Object.freeze({ RFID: 'rfid' } as const);
export type PaymentStoreTypes = (typeof PaymentStoreTypes)[keyof typeof PaymentStoreTypes];

/** How the user wants to pay what is due for one session. */
interface DebtChoice {
  sessionId: SessionId;
  choice: PaymentMethodChoice;
}

export interface PaymentState {
  paymentSessionMethod: PaymentMethodChoice;
  paymentDebtMethod: DebtChoice | null;
  paymentTopUpMethod: PaymentMethodChoice | null;
  rfIdPaymentMethod: PaymentMethodChoice;
  confirmScaWebViewState: ConfirmScaWebViewState;
  /** The latest purchase; only `purchaseRecord` writes it. */
  purchase: Purchase | null;
}

declare module '@/app/state/RootState' {
  interface RootState {
    payment: PaymentState;
  }
}

export const setPaymentSessionMethod = createAction<PaymentMethodChoice>('setPaymentSessionMethod');
export const setPaymentDebtMethod = createAction<DebtChoice>('setPaymentDebtMethod');
export const setPaymentTopUpMethod = createAction<PaymentMethodChoice>('setPaymentTopUpMethod');
export const resetPaymentTopUpMethod = createAction('resetPaymentTopUpMethod');
export const setRfIdPaymentMethod = createAction<PaymentMethodChoice>('setRfIdPaymentMethod');
export const setConfirmScaWebViewState = createAction<ConfirmScaWebViewState>('setConfirmScaWebViewState');
export const setPurchase = createAction<Purchase | null>('setPurchase');

export const PURCHASE_NOTE = 'purchase';

const firstState = (): PaymentState => ({
  paymentSessionMethod: { isBalance: false, isPse: false, isSepaNonTokenized: false },
  paymentDebtMethod: null,
  paymentTopUpMethod: null,
  rfIdPaymentMethod: {},
  confirmScaWebViewState: ConfirmScaWebViewState.UNINITIALIZED,
  purchase: afterRestart(paymentNotes.read(PURCHASE_NOTE)),
});

export const paymentsReducer = createReducer(firstState, (builder) =>
  builder
    .addCase(setPaymentSessionMethod, (state, { payload }) => {
      state.paymentSessionMethod = payload;
    })
    .addCase(setPaymentDebtMethod, (state, { payload }) => {
      state.paymentDebtMethod = payload;
    })
    .addCase(setPaymentTopUpMethod, (state, { payload }) => {
      state.paymentTopUpMethod = payload;
    })
    .addCase(resetPaymentTopUpMethod, (state) => {
      state.paymentTopUpMethod = null;
    })
    .addCase(setRfIdPaymentMethod, (state, { payload }) => {
      state.rfIdPaymentMethod = payload;
    })
    .addCase(setConfirmScaWebViewState, (state, { payload }) => {
      state.confirmScaWebViewState = payload;
    })
    .addCase(setPurchase, (state, { payload }) => {
      state.purchase = payload;
    }),
);

export const selectPaymentSessionMethodUsed = (state: RootState) => state.payment.paymentSessionMethod;
/** The method that the user has chosen for a debt; `undefined` while the session's own method is to pay. */
export const selectPaymentDebtMethod = (state: RootState, sessionId: SessionId | undefined) =>
  state.payment.paymentDebtMethod?.sessionId === sessionId ? state.payment.paymentDebtMethod?.choice : undefined;
export const selectPaymentTopUpMethodUsed = (state: RootState) => state.payment.paymentTopUpMethod;
export const selectRfIdPaymentMethod = (state: RootState) => state.payment.rfIdPaymentMethod;
export const selectConfirmScaWebViewState = (state: RootState) => state.payment.confirmScaWebViewState;
export const selectPurchase = (state: RootState) => state.payment.purchase;
