import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type Day, PriceFieldsFormatterTypeEnum } from '@/backend_client';
import { Alert, TableList, useTheme } from '@/design_system';
import { useGetCurrencyQuery } from '@/features/account/data';
import { useCurrency } from '@/shared/operator_formats/useCurrency';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useLazyGetTariffTouPricePeriodsQuery } from '../../data';
import { energyPrognosis } from '../../data/prognosis/energyPrognosis';
import { TariffInfo } from '../section/TariffInfo';
import { DaySelect } from './DaySelect';
import { PricingChart } from './PricingChart';
import type { PrognosisTariff } from './PrognosisTariff';

export const EnergyTOUPrognosis = ({ evseId, evseTariffId, currencyId, operatorCountry }: PrognosisTariff) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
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

  return (
    <ScreenContainerScrollView
      skeletonLoaderType="PricesPrognosis"
      showLoading={isUninitialized || (isFetching && !answer) || currencies.isLoading}
      errorComponent={{ show: isError && !answer, onErrorRetry: read }}
      onFocus={read}
      style={{ gap: theme.spacingS }}
    >
      {shown ? (
        <>
          <TariffInfo evseTariffId={evseTariffId} />
          <DaySelect
            days={days.map(({ day }) => day)}
            value={shown.day}
            onPick={(day) => {
              setPicked(day);
              read();
            }}
          />
          <PricingChart graphicPeriods={shown.points} write={write} />
          <TableList
            rows={shown.rows.map(({ header, price, isCurrent }) => ({
              header,
              text: write(price),
              ...(isCurrent && { headerStyle: current, textStyle: current, textTestID: 'prognosis-current-price' }),
            }))}
          />
        </>
      ) : (
        <Alert type="info" title={t('session:start.pricing.no-pricing-periods-alert')} />
      )}
    </ScreenContainerScrollView>
  );
};
