import { useTranslation } from '@/app/localisation/useTranslation';
import { type ChargingSession, SmartChargingModeEnum, type TariffId } from '@/backend_client';
import { OptimizedAlert } from '@/features/active_session/components/notices/OptimizedAlert';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';

interface Props extends Pick<
  ChargingSession,
  'isOptimized' | 'optimizedChargingSavings' | 'smartCharging' | 'currency'
> {
  tariffId: TariffId | null | undefined;
}

/** Tells how much money charging in the cheapest hours has saved. */
export const OptimizedSavingsInfoAlert = ({
  isOptimized,
  tariffId,
  optimizedChargingSavings = 0,
  smartCharging,
  currency,
}: Props) => {
  const { t } = useTranslation();
  const { tariff } = useTariffInfo(tariffId);
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const hasSaved =
    optimizedChargingSavings > 0 && smartCharging?.mode === SmartChargingModeEnum.OptimisedDynamicPricing;
  if (!isOptimized || !currency || !hasSaved) return null;
  const optimizedLabel = tariff?.optimisedLabel || t('session:start.pricing.dynamic-optimised.label');
  const amount = formatDualCurrencyPrice({
    amount: optimizedChargingSavings,
    currencyId: currency.id,
    operatorCountry: tariff?.operatorCountry,
  });
  return (
    <OptimizedAlert
      title={t('session:start.pricing.dynamic-optimised.summary.title', { optimizedLabel })}
      description={t('session:start.pricing.dynamic-optimised.summary.description', { amount, optimizedLabel })}
    />
  );
};
