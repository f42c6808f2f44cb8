import { PricingPeriodsChart } from '@/design_system';
import { useChartTime } from '@/shared/operator_formats/useChartTime';

import { getMaxAndAveragePrice, type PrognosisDay } from '../../data/prognosis/energyPrognosis';

export const PricingChart = ({
  graphicPeriods,
  write,
}: {
  graphicPeriods: PrognosisDay['points'];
  write: (price: number) => string;
}) => {
  const { maxPrice, averagePrice } = getMaxAndAveragePrice(graphicPeriods);
  return (
    <PricingPeriodsChart
      pricingPeriods={graphicPeriods}
      maxPrice={maxPrice}
      formattedPrice={{ maxPrice: write(maxPrice), averagePrice: write(averagePrice) }}
      formattedTime={useChartTime(graphicPeriods)}
    />
  );
};
