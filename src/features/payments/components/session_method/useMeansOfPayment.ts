import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import type { EvseId } from '@/backend_client';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import type { MeansOfPayment } from '../../data/methods/getSessionMethod';
import { methodsForSession } from '../../data/methods/methodsForSession';
import { usePaymentMethodAllowed } from '../../data/methods/usePaymentMethodAllowed';
import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { PlatformPayPaymentContext } from '../../data/processor/platformPayRules';
import { useMayOfferPlatformPay } from '../platform_pay/useMayOfferPlatformPay';

export interface PlaceOfPayment {
  /** The EVSE to charge at, as some methods pay only at certain ones. */
  evseId?: EvseId;
  /** Another operator takes saved methods. There, as with `skipBalance`, the balance pays only if nothing else may. */
  isCrossOperator?: boolean;
  skipBalance?: boolean;
  /** Set for a debt, which the balance may pay if the operator has no processor any more. */
  isDebt?: boolean;
}

/** All that can pay for charging in one place. Both the preset method and the user's choices come from here. */
export const useMeansOfPayment = ({ evseId, isCrossOperator, skipBalance, isDebt }: PlaceOfPayment) => {
  const { t } = useTranslation();
  const { features } = useSettings();
  const { paymentMethods, paymentSettings } = usePaymentMethods();
  const balance = useUserBalance();
  const isGuest = useAppSelector(selectIsAdHoc);
  const isBalanceEnabled = Boolean(features?.payments?.isBalanceEnabled) && !isGuest;
  const isProcessorGone = paymentSettings !== undefined && !paymentSettings.paymentProcessor?.type;
  const isBalanceAlone = !usePaymentMethodAllowed() || Boolean(isDebt && isBalanceEnabled && isProcessorGone);
  const isBalanceOffered = isBalanceEnabled && (isBalanceAlone || !(isCrossOperator || skipBalance));
  return {
    t,
    offered: methodsForSession(paymentMethods, {
      isCrossOperator,
      evseId,
      areSavedMethodsAllowed: !isBalanceAlone,
      areSubscriptionsEnabled: Boolean(features?.subscriptions?.isEnabled),
    }),
    balanceTitle: isBalanceOffered ? balance?.dualStackedFormattedAmount || '0' : undefined,
    isWalletOffered: useMayOfferPlatformPay(PlatformPayPaymentContext.Session) && !isCrossOperator,
    paymentProcessor: paymentSettings?.paymentProcessor,
    isBalanceAlone,
    isBalanceEnabled,
  } satisfies MeansOfPayment & Record<string, unknown>;
};
