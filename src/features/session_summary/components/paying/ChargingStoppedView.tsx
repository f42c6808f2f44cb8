import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { EvseId, LocationId } from '@/backend_client';
import { Button } from '@/design_system';
import { useOpenTopUp } from '@/features/payments/components/top_up/useOpenTopUp';
import { isNumber } from '@/shared/formatting/isNumber';

import { OpenMatter } from './OpenMatter';
import type { PayingMethod } from './usePayingMethod';

interface Props {
  locationId: LocationId | null;
  evseId: EvseId | undefined;
  sessionPaymentId: PayingMethod['paymentId'];
  isBalanceEnabled: boolean;
  /** False if only the balance may pay. */
  mayChange: boolean;
}

/** For a session that has ended because the balance ran out: offers the two ways to charge on. */
export const ChargingStoppedView = ({ locationId, evseId, sessionPaymentId, isBalanceEnabled, mayChange }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const openTopUp = useOpenTopUp();
  const topUp = () =>
    openTopUp({
      locationId: locationId ?? undefined,
      evseId,
      paymentId: isNumber(sessionPaymentId) ? sessionPaymentId : undefined,
    });
  return (
    <OpenMatter headerText={t('session:summary.charging-stopped')} message={t('session:summary.balance_exceeded')}>
      {isBalanceEnabled && (
        <>
          <Button onPress={topUp}>{t('pay-for-session:top-up-balance')}</Button>
          {mayChange && (
            <Button type="secondary" onPress={() => navigation.navigate('PaymentSessionCards')}>
              {t('session:summary.change-payment-method')}
            </Button>
          )}
        </>
      )}
    </OpenMatter>
  );
};
