import { useMemo } from 'react';
import type { ViewProps } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { LeftToRight } from '../../theme/LeftToRight';
import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import type { ChartPoint } from '../chart_maths/ChartPoint';
import { placeReadings } from '../chart_maths/placeReadings';
import { ChartFrame } from '../chart_parts/ChartFrame';
import { chartLabel } from '../chart_parts/chartLabel';
import { ChartMidSeparator } from '../chart_parts/ChartMidSeparator';
import type { FormattedChartTime } from '../chart_parts/FormattedChartTime';
import { LabelsAxisX } from '../chart_parts/LabelsAxisX';
import { LabelsAxisY } from '../chart_parts/LabelsAxisY';
import { LineWithEnds } from '../chart_parts/LineWithEnds';

interface Pricing {
  /** Sorted by time. */
  pricingPeriods: readonly ChartPoint[];
  /** The top of the scale, which begins at 0. */
  maxPrice: number;
  /** The texts on the scale. */
  formattedPrice: { maxPrice: string; averagePrice: string };
  formattedTime: FormattedChartTime;
}

/** The size of the text on the scale's middle. */
const LABEL = { width: 60, height: 20 };

const runsThroughLabel = (positions: ReturnType<typeof placeReadings>): boolean =>
  positions.some(
    (position) =>
      position &&
      position.x < LABEL.width &&
      Math.abs(CHART_HEIGHT / 2 - LABEL.height / 2 - position.y) < LABEL.height / 2,
  );

const PriceLine = ({
  pricingPeriods,
  maxPrice,
  formattedPrice,
  width,
}: Pick<Pricing, 'pricingPeriods' | 'maxPrice' | 'formattedPrice'> & { width: number }) => {
  const { theme } = useTheme();
  const positions = useMemo(
    () => placeReadings(pricingPeriods, { width, maximum: maxPrice }),
    [pricingPeriods, width, maxPrice],
  );
  return (
    <>
      <LabelsAxisY
        maximum={formattedPrice.maxPrice}
        average={formattedPrice.averagePrice}
        isAverageBelow={runsThroughLabel(positions)}
      />
      <LineWithEnds positions={positions} width={width} color={theme.colorSuccess} isMirrored={false} />
    </>
  );
};

/** A price over time. It runs from left to right in every language. */
export const PricingPeriodsChart = ({
  pricingPeriods,
  maxPrice,
  formattedPrice,
  formattedTime,
  ...view
}: Pricing & Omit<ViewProps, 'children'>) => (
  <ChartFrame
    label={chartLabel(`${useTranslation().t('session:start.pricing.title')}:`, formattedPrice.maxPrice, formattedTime)}
    {...view}
  >
    {(width) => (
      <LeftToRight style={{ flex: 1 }}>
        <ChartMidSeparator />
        <PriceLine {...{ pricingPeriods, maxPrice, formattedPrice, width }} />
        <LabelsAxisX {...formattedTime} />
      </LeftToRight>
    )}
  </ChartFrame>
);
