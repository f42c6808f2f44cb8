import type { PaymentProcessorSettings } from '@/backend_client';

import { isPaymentProcessorWithSdk } from './processorRules';

export const PlatformPayPaymentContext = Object.freeze({ TopUp: 'TOP_UP', Session: 'SESSION' } as const);
export type PlatformPayPaymentContext = (typeof PlatformPayPaymentContext)[keyof typeof PlatformPayPaymentContext];

const isPlatformPayEnabledForContext = (
  flags: PaymentProcessorSettings['supportsApplePay'],
  context: PlatformPayPaymentContext,
): boolean => Boolean(context === PlatformPayPaymentContext.TopUp ? flags?.top_up : flags?.session);

interface Facts {
  processor: PaymentProcessorSettings | null | undefined;
  /** What is to be paid. Without it, a wallet counts that may pay anything at all. */
  context?: PlatformPayPaymentContext;
  isGuest: boolean;
  isApple: boolean;
  merchant: { merchantIdentifier?: string; merchantCountryCode?: string };
}

/** Whether operator and build allow the phone's wallet; the phone itself must be asked too. */
export const mayOfferPlatformPay = ({ processor, context, isGuest, isApple, merchant }: Facts): boolean => {
  if (isGuest || !isPaymentProcessorWithSdk(processor?.type)) return false;
  if (!merchant.merchantCountryCode || (isApple && !merchant.merchantIdentifier)) return false;
  const flags = isApple ? processor?.supportsApplePay : processor?.supportsGooglePay;
  const contexts = context ? [context] : Object.values(PlatformPayPaymentContext);
  return contexts.some((each) => isPlatformPayEnabledForContext(flags, each));
};

/** Whether the result of `platformPayNow` is a success. */
export const hasWalletPaid = (result: { paymentIntent?: { status: string } } | undefined): boolean =>
  result?.paymentIntent?.status === 'Succeeded';
