/*
 * Joins two answers: what the rules allow, known while rendering, and what the phone reports later
 * through a promise.
 */
import { useEffect, useState } from 'react';

import { isDevOrQaEnvironment } from '@/app/backend/isQAEnvironment';
import { isIOS } from '@/platform/device/operatingSystem';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import type { PlatformPayPaymentContext } from '../../data/processor/platformPayRules';
import { useMayOfferPlatformPay } from './useMayOfferPlatformPay';

/**
 * Development and QA builds check against the test environment and don't require an existing
 * payment method; other builds do the reverse.
 */
const GOOGLE_PAY_CHECK = { testEnv: isDevOrQaEnvironment, existingPaymentMethodRequired: !isDevOrQaEnvironment };

/** Whether the phone's wallet can pay; false until the phone has answered. */
export const useIsPlatformPaySupported = (context?: PlatformPayPaymentContext): boolean => {
  const mayOffer = useMayOfferPlatformPay(context);
  const [hasWallet, setHasWallet] = useState(false);
  useEffect(() => {
    if (!mayOffer) return;
    // A check that fails counts as having no wallet.
    paymentSheet.isWalletSupported(isIOS ? undefined : GOOGLE_PAY_CHECK).then(setHasWallet, () => setHasWallet(false));
  }, [mayOffer]);
  // The phone's last answer is kept when mayOffer turns false, so both are needed.
  return mayOffer && hasWallet;
};
