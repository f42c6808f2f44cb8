import { useTranslation } from '@/app/localisation/useTranslation';
import { DefaultUnitsEnum } from '@/backend_client';
import { Slider, SliderSlotValue, TableList, Typography } from '@/design_system';
import { formatDistance } from '@/features/locations/data/distances';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useTariffPrice } from '@/features/tariffs/components/useTariffPrice';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { optimisedLabelOf } from '../../data/screen/startRules';
import type { OffPeak } from './useOptimizedOffPeak';

const MILES_PER_KILOMETRE = 0.62137;

/** The choice of how much to charge, with its cost and the distance that it is good for. */
export const OptimizedSlider = ({ offPeak: { tariff, maxKwh, targetCharge, ...offPeak } }: { offPeak: OffPeak }) => {
  const { t } = useTranslation();
  const { price } = useTariffPrice(tariff);
  const { formatNumber } = useNumberFormatters();
  const units = useSettings().defaultUnits;
  const title = t('session:start.pricing.dynamic-optimised.i-want-to-top-up-title');
  const range =
    targetCharge * Number(tariff.referenceRange) * (units === DefaultUnitsEnum.Imperial ? MILES_PER_KILOMETRE : 1);

  const change = (values: number | number[]) => {
    const [kwh = 1] = [values].flat();
    offPeak.handleTargetCharge(kwh);
    if (kwh !== 1 && kwh !== maxKwh) triggerFeedback('impactLight');
  };
  return (
    <>
      <Typography type="bodySmall" bold>{`${title}:`}</Typography>
      <Slider
        aria-label={title}
        minimumValue={1}
        maximumValue={maxKwh}
        step={1}
        value={targetCharge}
        labelContent={{ slot1: <SliderSlotValue value={t('units:kwh', { value: Math.round(targetCharge) })} /> }}
        onValueChange={change}
      />
      <TableList
        rows={[
          {
            header: optimisedLabelOf(tariff, t).toUpperCase(),
            text: price(offPeak.optimizedPrice),
          },
          {
            header: t('session:start.pricing.dynamic-optimised.boost-label').toUpperCase(),
            text: price(offPeak.boostPrice),
          },
          {
            header: t('session:start.pricing.dynamic-optimised.distance-label'),
            text: tariff.referenceRange ? formatDistance(range, units, formatNumber) : '-',
          },
        ]}
      />
    </>
  );
};
