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
  /** Without it only the page's address tells of a success. */
  transactionId?: PaymentTransaction['id'] | string;
  paymentMethodResponse?: ScaMeta | null;
  shouldInvalidateUnpaidSession?: boolean;
  /** Money that is only held counts too. */
  checkForAuthorized?: boolean;
}

const { UNINITIALIZED, PAYMENT_IN_PROGRESS, PAYMENT_SUCCESS, PAYMENT_CANCELLED } = ConfirmScaWebViewState;

/** Has the user confirm a payment on their bank's page. Each request is answered, however the page is left. */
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
    // Who isn't waiting leaves another's payment alone.
    const giveUp = () => {
      if (waiting.current) onCancel();
    };
    const ends = [
      store.subscribe(() => {
        const state = selectConfirmScaWebViewState(store.getState());
        if (state === PAYMENT_SUCCESS || state === PAYMENT_CANCELLED) answer(state === PAYMENT_SUCCESS);
      }),
      // Back here without a word from the page: the user left it by a gesture or the system's button.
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
