import { useCallback, useEffect, useRef } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import type { PaymentTransaction, ScaMeta } from '@/backend_client';

import {
  ConfirmScaWebViewState,
  selectConfirmScaWebViewState,
  setConfirmScaWebViewState,
} from '../../data/paymentSlice';

export interface WebScaRequest {
  /** The payment to ask the backend about. Without it only the page's address tells a success. */
  transactionId?: PaymentTransaction['id'] | string;
  paymentMethodResponse?: ScaMeta | null;
  shouldInvalidateUnpaidSession?: boolean;
  /** Whether money that is held, and not yet charged, counts as a success. */
  checkForAuthorized?: boolean;
}

const { UNINITIALIZED, PAYMENT_IN_PROGRESS, PAYMENT_SUCCESS, PAYMENT_CANCELLED } = ConfirmScaWebViewState;

/** Has the user confirm a payment on their bank's page. The promise always resolves, however the page is left. */
export const useConfirmScaWeb = () => {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const loading = useAppSelector(selectConfirmScaWebViewState) === PAYMENT_IN_PROGRESS;
  const waiting = useRef<(isConfirmed: boolean) => void>(null);

  const answer = useCallback((isConfirmed: boolean) => {
    waiting.current?.(isConfirmed);
    waiting.current = null;
  }, []);

  const onCancel = useCallback(() => {
    answer(false);
    store.dispatch(setConfirmScaWebViewState(UNINITIALIZED));
  }, [answer, store]);

  useEffect(() => {
    // Only cancels a request from here: another screen's payment may be under way.
    const giveUp = () => {
      if (waiting.current) onCancel();
    };
    const ends = [
      store.subscribe(() => {
        const state = selectConfirmScaWebViewState(store.getState());
        if (state === PAYMENT_SUCCESS || state === PAYMENT_CANCELLED) answer(state === PAYMENT_SUCCESS);
      }),
      // This screen is back in view without an answer: the user has left the page by a gesture or the back button.
      navigation.addListener('focus', giveUp),
      giveUp,
    ];
    return () => ends.forEach((end) => end());
  }, [store, navigation, answer, onCancel]);

  const confirmWebSca = (request: WebScaRequest): Promise<boolean> =>
    new Promise((resolve) => {
      answer(false);
      store.dispatch(setConfirmScaWebViewState(PAYMENT_IN_PROGRESS));
      waiting.current = resolve;
      try {
        navigation.navigate('ConfirmScaWebView', request);
      } catch {
        onCancel();
      }
    });

  return { loading, confirmWebSca, onCancel };
};
