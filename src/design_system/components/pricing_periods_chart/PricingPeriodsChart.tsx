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

/** Whether the line runs through the place of a label whose upper edge is at `top`. */
const runsThroughLabel = (positions: ReturnType<typeof placeReadings>, top: number): boolean =>
  positions.some((to, index) => {
    const from = positions[index - 1] ?? to;
    if (!from || !to || from.x >= LABEL.width) return false;
    const end = from.y + (to.y - from.y) * Math.min(1, (LABEL.width - from.x) / (to.x - from.x));
    return Math.min(from.y, end) < top + LABEL.height && Math.max(from.y, end) > top;
  });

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
  const middle = CHART_HEIGHT / 2;
  return (
    <>
      <LabelsAxisY
        maximum={formattedPrice.maxPrice}
        average={formattedPrice.averagePrice}
        isAverageBelow={runsThroughLabel(positions, middle - LABEL.height) && !runsThroughLabel(positions, middle)}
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
