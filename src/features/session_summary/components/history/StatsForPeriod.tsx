import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, Icon, ItemsGroup, Loader, useTheme } from '@/design_system';
import { useGetProfileSessionStatsQuery } from '@/features/active_session/data';
import { selectIsAuthenticated } from '@/features/auth/data';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';

import type { HistoryRange } from '../../data';
import { TileRow } from '../TileRow';
import { useStackedPrice } from '../useStackedPrice';

interface Props {
  range: HistoryRange;
  hasHomeCharging: boolean;
}

export const StatsForPeriod = ({ range, hasHomeCharging }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const {
    currentData: stats,
    isFetching,
    isError,
  } = useGetProfileSessionStatsQuery(range, { skip: !useAppSelector(selectIsAuthenticated) });
  const price = useStackedPrice(stats?.totalCost);

  if (isFetching) return <Loader size="M" style={{ alignSelf: 'center' }} />;
  if (isError)
    return <Alert type="danger" title="History Stats Error" message={t('sessions-history:history-stats-error')} />;
  if (!stats) return null;
  const { energy, totalCost } = stats;
  return (
    <>
      <ItemsGroup rowGap={theme.spacingItemsGroup}>
        <TileRow
          tiles={[
            {
              title: energy?.all_kwh,
              description: t('personalAssets:configuration.settings.description.energy'),
              leftElement: <Icon icon="lightning" />,
            },
            {
              title: price(totalCost?.amount),
              description: t('sessions-history:total-cost'),
              leftElement: <Icon icon="coins" />,
            },
          ]}
        />
        {hasHomeCharging && (
          <TileRow
            tiles={[
              {
                title: energy?.personal_kwh,
                description: t('sessions-history:home-charging'),
                leftElement: <Icon icon="house" />,
              },
              {
                title: energy?.public_kwh,
                description: t('sessions-history:public-charging'),
                leftElement: <Icon icon="map-trifold" />,
              },
            ]}
          />
        )}
      </ItemsGroup>
      <DualCurrencyExchangeRate currencyId={totalCost?.currencyId} operatorCountry={totalCost?.operatorCountry} />
    </>
  );
};
