import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useOnForeground } from '@/app/state/useOnForeground';
import { Alert, Loader, useTheme } from '@/design_system';
import type { PriceField } from '@/shared/formatting/fieldPriceFormatter';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { comingWeek, standardPrognosisRows } from '../../data/prognosis/standardPrognosis';
import { useTariffInfo } from '../../data/record/useTariffInfo';
import { useLazyGetTariffPricePeriodsQuery } from '../../data/TariffsEndpoints';
import { TariffInfo } from '../section/TariffInfo';
import { PricingTable } from '../tables/PricingTable';
import { DaySelect } from './DaySelect';
import type { PrognosisTariff } from './PrognosisTariff';

export const StandardTODPrognosis = ({ evseTariffId: tariffId, currencyId, operatorCountry }: PrognosisTariff) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { order } = useTariffInfo(tariffId);
  const [days, setDays] = useState(() => comingWeek());
  const [date, setDate] = useState(days[0] ?? '');
  // `periods` are those of the chosen date. Until they come, `anyPeriods` are those of the date chosen before.
  const [request, { currentData: periods, data: anyPeriods, isFetching, isError }] =
    useLazyGetTariffPricePeriodsQuery();
  const read = (day = date) => {
    setDate(day);
    void request({ tariffId, date: day });
  };

  // After midnight the week begins on another day.
  useOnForeground(() => {
    const week = comingWeek();
    setDays(week);
    if (!week.includes(date)) read(week[0]);
  });

  const price = (amount: number, priceFieldFormatter?: PriceField) =>
    formatDualCurrencyPrice({ amount, currencyId, operatorCountry, options: { priceFieldFormatter } });

  return (
    <ScreenContainerScrollView
      skeletonLoaderType="PricesPrognosis"
      showLoading={!anyPeriods && (isFetching || !isError)}
      errorComponent={{ show: isError && !anyPeriods, onErrorRetry: () => read() }}
      onFocus={() => read()}
      stickyHeaderIndices={anyPeriods ? [1] : undefined}
    >
      <View>
        <TariffInfo evseTariffId={tariffId} />
      </View>
      <View style={{ paddingVertical: theme.spacingXS, backgroundColor: theme.colorBase }}>
        <DaySelect days={days} value={date} onPick={read} />
      </View>
      <View style={{ gap: theme.spacingXS }}>
        {isError && !isFetching && <Alert type="danger" title={t('common:generic-error.message')} />}
        {isFetching && !periods && <Loader style={{ alignSelf: 'center' }} />}
        <PricingTable
          pricingData={currencyId && periods ? standardPrognosisRows(periods, { t, price, formatTime, order }) : []}
        />
      </View>
    </ScreenContainerScrollView>
  );
};
