import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type Day, PriceFieldsFormatterTypeEnum } from '@/backend_client';
import { Alert, TableList, useTheme } from '@/design_system';
import { useGetCurrencyQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { useCurrency } from '@/shared/operator_formats/useCurrency';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { errorOfReads } from '@/shared/screen_container/errorOfReads';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { energyPrognosis } from '../../data/prognosis/energyPrognosis';
import { useLazyGetTariffTouPricePeriodsQuery } from '../../data/TariffsEndpoints';
import { TariffInfo } from '../section/TariffInfo';
import { DaySelect } from './DaySelect';
import { PricingChart } from './PricingChart';
import type { PrognosisTariff } from './PrognosisTariff';

/** Minimum height of the window for a pinned chart, which would leave the rows no room in a lower one. */
const PINNING_HEIGHT = 600;

export const EnergyTOUPrognosis = ({ evseId, evseTariffId, currencyId, operatorCountry }: PrognosisTariff) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const { formatTime } = useDateTimeFormat();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const currencies = useGetCurrencyQuery();
  const currency = useCurrency(currencyId);
  const [request, { currentData: answer, isUninitialized, isFetching, isError }] =
    useLazyGetTariffTouPricePeriodsQuery();
  const read = () => void request(evseId);
  const [picked, setPicked] = useState<Day>();

  const days = currency ? energyPrognosis(answer, formatTime) : [];
  const shown = days.find(({ day }) => day === picked) ?? days[0];
  const write = (amount: number) =>
    formatDualCurrencyPrice({
      amount,
      currencyId,
      operatorCountry,
      options: { priceFieldFormatter: PriceFieldsFormatterTypeEnum.UnitPriceFormatter },
    });
  const current = { color: theme.colorPrimary, fontFamily: theme.fonts.fontFamilyBold };
  const isLoading = isUninitialized || isFetching || currencies.isLoading;

  // The day and its chart stay in view while the rows scroll; the tariff's information may be too long to stay too.
  return (
    <ScreenContainerScrollView
      skeletonLoaderType="PricesPrognosis"
      showLoading={isLoading}
      errorComponent={errorOfReads(
        { isError, data: answer, refetch: read },
        { ...currencies, isError: currencies.isError && !currency },
      )}
      onFocus={read}
      bounces={false}
      stickyHeaderIndices={shown && !isLoading && height >= PINNING_HEIGHT ? [1] : undefined}
    >
      <View>
        {shown ? (
          <TariffInfo evseTariffId={evseTariffId} />
        ) : (
          <Alert type="info" title={t('session:start.pricing.no-pricing-periods-alert')} />
        )}
      </View>
      {shown && (
        <View style={{ gap: theme.spacingS, paddingVertical: theme.spacingXS, backgroundColor: theme.colorBase }}>
          <DaySelect
            days={days.map(({ day }) => day)}
            value={shown.day}
            onPick={(day) => {
              setPicked(day);
              read();
            }}
          />
          <PricingChart graphicPeriods={shown.points} write={write} />
        </View>
      )}
      {shown && (
        <TableList
          rows={shown.rows.map(({ header, price, isCurrent }) => ({
            header,
            text: write(price),
            ...(isCurrent && { headerStyle: current, textStyle: current, textTestID: 'prognosis-current-price' }),
          }))}
        />
      )}
    </ScreenContainerScrollView>
  );
};
