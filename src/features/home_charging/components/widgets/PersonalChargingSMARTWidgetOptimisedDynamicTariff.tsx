import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseId, PersonalTariff } from '@/backend_client';
import { Alert, Icon, Item, Loader, TableList, Typography, useTheme } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { showAlert } from '@/platform/dialogs/showAlert';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { calculateCombinedPricingPeriods, formatTimePeriod } from '../../data/prices/timePeriods';
import { useOptimisedPricePeriods } from '../useOptimisedPricePeriods';
import { ValueRow } from './ValueRow';
import { WidgetCard } from './WidgetCard';

export const PersonalChargingSMARTWidgetOptimisedDynamicTariff = ({
  evseId,
  tariff,
}: {
  evseId: EvseId;
  tariff: PersonalTariff;
}) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const price = useSessionPrice(tariff);
  const { pricePeriods, thresholdPrice, isLoading, isError } = useOptimisedPricePeriods(evseId, tariff);
  if (isLoading) return <Loader size="L" color={theme.color3} style={{ alignSelf: 'center' }} />;

  const offPeak = calculateCombinedPricingPeriods(pricePeriods, thresholdPrice);
  const explain = () =>
    showAlert('', t('personalAssets:configuration.schedule.optimised-dynamic-pricing-tariff.info-message'), [
      { text: t('message:close'), style: 'cancel' },
    ]);
  return (
    <>
      <WidgetCard>
        <Item
          sharpBorder
          leftElement={<Icon icon="chart-line-up" size="M" />}
          title={t('personalAssets:configuration.schedule.optimised-dynamic-pricing-tariff.title')}
        />
        {offPeak.length > 0 && (
          <TableList
            style={{ borderRadius: 0 }}
            rows={[
              {
                header: (
                  <Typography type="bodySmall" bold>
                    {t('personalAssets:configuration.schedule.off-Peak-periods')}
                  </Typography>
                ),
              },
              ...offPeak.map((period) => ({ header: formatTimePeriod({ ...period, formatTime }) })),
            ]}
          />
        )}
        <ValueRow
          label={t('personalAssets:configuration.schedule.off-peak-fee-per-kWh')}
          value={price(tariff.pricing.priceForEnergyWhenOptimized)}
        />
        <ValueRow
          label={t('personalAssets:configuration.schedule.boost-fee-per-kWh')}
          value={price(tariff.pricing.pricePerKwh)}
        />
      </WidgetCard>
      {isError && (
        <Alert
          type="warning"
          title={t('personalAssets:configuration.schedule.optimised-dynamic-pricing-tariff.error-message')}
        />
      )}
      <ChevronLink
        title={t('personalAssets:configuration.schedule.optimised-dynamic-pricing-tariff.modal-title')}
        onPress={explain}
      />
    </>
  );
};
