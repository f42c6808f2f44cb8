import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseId } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import type { MeansOfPayment } from '../../data/methods/getSessionMethod';
import { methodsForSession } from '../../data/methods/methodsForSession';
import { usePaymentMethodAllowed } from '../../data/methods/usePaymentMethodAllowed';
import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { PlatformPayPaymentContext } from '../../data/processor/platformPayRules';
import { useMayOfferPlatformPay } from '../platform_pay/useMayOfferPlatformPay';

export interface PlaceOfPayment {
  /** Some methods pay at certain EVSEs only. */
  evseId?: EvseId;
  /** Another operator takes saved methods; like with `skipBalance`, the balance pays only where nothing else may. */
  isCrossOperator?: boolean;
  skipBalance?: boolean;
}

/** What can pay for charging in one place. What pays by itself and what the user may choose both come from here. */
export const useMeansOfPayment = ({ evseId, isCrossOperator, skipBalance }: PlaceOfPayment) => {
  const { t } = useTranslation();
  const { features } = useSettings();
  const { paymentMethods, paymentSettings } = usePaymentMethods();
  const balance = useUserBalance();
  const isBalanceAlone = !usePaymentMethodAllowed();
  const isBalanceEnabled = Boolean(features?.payments?.isBalanceEnabled);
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
