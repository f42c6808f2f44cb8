import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Separator } from '@/design_system';
import { TimePicker } from '@/shared/time_picker/TimePicker';

import { OptimizedSlider } from './OptimizedSlider';
import type { OffPeak } from './useOptimizedOffPeak';

export const OptimizedDynamicOffPeak = ({ offPeak }: { offPeak: OffPeak }) => {
  const { t } = useTranslation();
  return (
    <>
      <Separator />
      <Alert type="info" title={t('session:start.pricing.dynamic-optimised.charge-by-time-description')} />
      <TimePicker dateTime={offPeak.chargeByTime} onChange={offPeak.handleChargeByTime} />
      {offPeak.isAvailable && offPeak.maxKwh > 0 && <OptimizedSlider offPeak={offPeak} />}
      <Separator />
    </>
  );
};
