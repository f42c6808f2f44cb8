import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLastingWork } from '@/app/state/useLastingWork';
import type { ChargingSession } from '@/backend_client';
import { useToast } from '@/design_system';

import { awaitsWallet, payingOf } from '../../data/paying/payingRules';
import { useAskWallet } from './useAskWallet';

interface Options {
  session: ChargingSession | undefined;
  sessionLoading: boolean;
}

/**
 * Opens the phone's wallet for a session that waits for it, once each time that the summary is opened. Only while that
 * is in view: over another screen, nobody would know what the wallet asks for.
 */
export const usePlatformPayForCompletedSession = ({ session, sessionLoading }: Options): void => {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const askWallet = useAskWallet();
  const hasAsked = useRef(false);
  // Meanwhile the offer to pay in another way has to wait: each payment begins a new one.
  const { alone } = useLastingWork(payingOf(session?.id));

  const ask = useEffectEvent(() => {
    if (!session || hasAsked.current) return;
    hasAsked.current = true;
    void alone(async () => {
      if ((await askWallet(session)) === 'paid') showSuccessToast(t('session:summary.thank_you'));
    });
  });
  const isInView = useIsFocused();
  const isDue = isInView && !sessionLoading && awaitsWallet(session);
  useEffect(() => {
    if (isDue) ask();
  }, [isDue]);
};
