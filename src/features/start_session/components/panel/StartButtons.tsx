import { useTranslation } from '@/app/localisation/useTranslation';
import { StartSessionTestIds } from '@/features/locations/components/testIds';

import { isPreAuthSupportedPaymentType, optimisedLabelOf, smartStartOf } from '../../data/screen/startRules';
import { OptimizedOffPeakDescription } from '../off_peak/OptimizedOffPeakDescription';
import type { OffPeak } from '../off_peak/useOptimizedOffPeak';
import type { Charger } from '../screen/Charger';
import { OptimizedDescription } from './OptimizedDescription';
import { PreAuthorizationMessage } from './PreAuthorizationMessage';
import { StartOptimizedSessionButton } from './StartOptimizedSessionButton';
import { StartSessionButton } from './StartSessionButton';
import type { useStartPresses } from './useStartPresses';

interface Props extends Charger {
  presses: ReturnType<typeof useStartPresses>;
  offPeak: OffPeak | undefined;
  canStart: boolean;
  paymentType: string | null | undefined;
}

/** The buttons that start a session. Beside a start in cheap hours, the plain start is called a boost. */
export const StartButtons = ({ evse, tariff, presses, offPeak, canStart, paymentType }: Props) => {
  const { t } = useTranslation();
  const smartStart = smartStartOf(evse, tariff);
  const label = optimisedLabelOf(tariff, t);
  return (
    <>
      {smartStart && (
        <StartOptimizedSessionButton
          label={label}
          isLoading={presses.isBusy && presses.isOptimised}
          disabled={!canStart || offPeak?.canStart === false}
          onPress={() => (offPeak ? presses.startOffPeak(offPeak) : presses.startOptimised())}
        />
      )}
      {smartStart === 'optimised' && <OptimizedDescription label={label} />}
      {smartStart === 'offPeak' && <OptimizedOffPeakDescription />}
      {isPreAuthSupportedPaymentType(paymentType) && <PreAuthorizationMessage tariff={tariff} />}
      <StartSessionButton
        label={t(smartStart ? 'session:start.pricing.dynamic-optimised.button-boost' : 'session:start.button')}
        isLoading={presses.isBusy && !presses.isOptimised}
        disabled={!canStart}
        onPress={presses.startPlain}
        testID={StartSessionTestIds.StartChargingButton}
      />
    </>
  );
};
