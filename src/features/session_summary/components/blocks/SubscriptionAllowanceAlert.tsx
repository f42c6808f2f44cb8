import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession } from '@/backend_client';
import { Alert } from '@/design_system';
import { calculateRemainingAllowance } from '@/features/active_session/data/rules/calculateRemainingAllowance';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

interface Props extends Pick<ChargingSession, 'isUsingChargingAllowance' | 'freeEnergyWh'> {
  chargingPeriod: ChargingSession['lastPeriod'];
}

/** How much of a subscription's free energy the session has used, and what is left. */
export const SubscriptionAllowanceAlert = ({ isUsingChargingAllowance, freeEnergyWh, chargingPeriod }: Props) => {
  const { t } = useTranslation();
  const { formatEnergy } = useNumberFormatters();
  if (!isUsingChargingAllowance || !freeEnergyWh) return null;
  const kwh = (wh: number) => formatEnergy(wh, { omitUnit: true });
  const remaining = calculateRemainingAllowance(chargingPeriod);
  const sentences = [
    t('session:summary.charging-allowance-usage-notice', { freeAllowance: kwh(freeEnergyWh) }),
    remaining > 0 && t('session:summary.charging-allowance-remaining-notice', { remaining: kwh(remaining) }),
  ];
  return <Alert title={t('session:summary.subscription')} message={sentences.filter(Boolean).join(' ')} />;
};
