import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, Icon, ItemsGroup, Loader, useTheme } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { useGetProfileSessionStatsQuery } from '@/features/active_session/data/SessionEndpoints';
import type { HistoryRange } from '@/features/active_session/data/SessionReads';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';

import { TileRow } from '../TileRow';
import { useStackedPrice } from '../useStackedPrice';

/** A blank that keeps the line's height while there is no text. */
const NOT_YET = '\u00a0';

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

  if (isError && !isFetching)
    return <Alert type="danger" title="History Stats Error" message={t('sessions-history:history-stats-error')} />;
  if (!stats && !isFetching) return null;
  const { energy, totalCost } = stats ?? {};
  const tile = (icon: GlyphName, description: string, figure: string | readonly string[] | undefined) => ({
    title: figure ?? NOT_YET,
    description,
    leftElement: <Icon icon={icon} />,
  });
  return (
    <>
      <View>
        {/* The figures keep their room while they are read, so that the list below doesn't move under the finger. */}
        <ItemsGroup rowGap={theme.spacingItemsGroup} aria-hidden={isFetching} style={isFetching && styles.unseen}>
          <TileRow
            tiles={[
              tile('lightning', t('personalAssets:configuration.settings.description.energy'), energy?.all_kwh),
              tile('coins', t('sessions-history:total-cost'), stats && price(totalCost?.amount)),
            ]}
          />
          {hasHomeCharging && (
            <TileRow
              tiles={[
                tile('house', t('sessions-history:home-charging'), energy?.personal_kwh),
                tile('map-trifold', t('sessions-history:public-charging'), energy?.public_kwh),
              ]}
            />
          )}
        </ItemsGroup>
        {isFetching && (
          <View style={[StyleSheet.absoluteFill, styles.centred]}>
            <Loader size="M" />
          </View>
        )}
      </View>
      <DualCurrencyExchangeRate currencyId={totalCost?.currencyId} operatorCountry={totalCost?.operatorCountry} />
    </>
  );
};

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
