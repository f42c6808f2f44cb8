import { useEffect, useEffectEvent, useRef } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import type { ChargingSession } from '@/backend_client';
import { useToast } from '@/design_system';
import { setPaymentSessionMethod } from '@/features/payments/data';

import { awaitsWallet } from '../../data';
import { useAskWallet } from './useAskWallet';

interface Options {
  session: ChargingSession | undefined;
  sessionLoading: boolean;
}

/** Opens the phone's wallet for a session that waits for it, once for each visit of the summary. */
export const usePlatformPayForCompletedSession = ({ session, sessionLoading }: Options): void => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showSuccessToast } = useToast();
  const askWallet = useAskWallet();
  const hasAsked = useRef(false);

  const ask = useEffectEvent(async () => {
    if (!session || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(setPaymentSessionMethod({ isPlatformPay: true }));
    if ((await askWallet(session)) === 'paid') showSuccessToast(t('session:summary.thank_you'));
  });
  const isDue = !sessionLoading && awaitsWallet(session);
  useEffect(() => {
    if (isDue) void ask();
  }, [isDue]);
};
