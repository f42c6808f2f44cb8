import { buildConfiguration } from '@brand/buildConfiguration';

import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';
import { isIOS } from '@/platform/device/operatingSystem';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { mayOfferPlatformPay, type PlatformPayPaymentContext } from '../../data/processor/platformPayRules';

/** Whether operator and build allow the phone's wallet; the phone itself isn't asked. */
export const useMayOfferPlatformPay = (context?: PlatformPayPaymentContext): boolean =>
  mayOfferPlatformPay({
    processor: usePaymentMethods().paymentSettings?.paymentProcessor,
    context,
    isGuest: useAppSelector(selectIsAdHoc),
    isApple: isIOS,
    merchant: buildConfiguration.integrationConfiguration.platformPay,
  });
