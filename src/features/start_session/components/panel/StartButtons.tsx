import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Button, Typography, useTheme } from '@/design_system';
import { StartSessionTestIds } from '@/features/locations/components/testIds';
import { useTariffPrice } from '@/features/tariffs/components/useTariffPrice';

import { isPreAuthSupportedPaymentType, smartStartOf } from '../../data/screen/startRules';
import { OptimizedOffPeakDescription } from '../off_peak/OptimizedOffPeakDescription';
import type { OffPeak } from '../off_peak/useOptimizedOffPeak';
import type { Charger } from '../screen/Charger';
import type { useStartPresses } from './useStartPresses';

interface Props extends Charger {
  presses: ReturnType<typeof useStartPresses>;
  offPeak: OffPeak | undefined;
  canStart: boolean;
  paymentType: string | null | undefined;
}

/** Beside a thrifty start the plain one is called a boost. */
export const StartButtons = ({ evse, tariff, presses, offPeak, canStart, paymentType }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { price } = useTariffPrice(tariff);
  const smartStart = smartStartOf(evse, tariff);
  const label = tariff?.optimisedLabel ?? t('session:start.pricing.dynamic-optimised.label');
  const loadingText = t('session:start.button-waiting');

  return (
    <>
      {smartStart && (
        <Button
          leftIcon="lightning"
          gradient={[theme.colorSuccess, theme.colorSuccess]}
          loadingText={loadingText}
          isLoading={presses.isBusy && presses.isOptimised}
          disabled={!canStart || offPeak?.isAvailable === false}
          onPress={() => (offPeak ? presses.startOffPeak(offPeak) : presses.startOptimised())}
        >
          {t('session:start.pricing.dynamic-optimised.button-label-placeholder', { label })}
        </Button>
      )}
      {smartStart === 'optimised' && (
        <>
          <Typography type="bodySmall">
            {t('session:start.pricing.dynamic-optimised.description', { label })}
          </Typography>
          <Typography type="bodySmall">{t('session:start.pricing.dynamic-optimised.boost-description')}</Typography>
        </>
      )}
      {smartStart === 'offPeak' && <OptimizedOffPeakDescription />}
      {isPreAuthSupportedPaymentType(paymentType) && Number(tariff?.preAuthorizeAmount) > 0 && (
        <Alert
          type="warning"
          title={t('session:start.pre-authorization-disclaimer', {
            amount: price(tariff?.preAuthorizeAmount, { arePricesTaxInclusive: true }),
          })}
          testID="pre-authorization-message-alert"
        />
      )}
      <Button
        leftIcon="power"
        loadingText={loadingText}
        isLoading={presses.isBusy && !presses.isOptimised}
        disabled={!canStart}
        onPress={presses.startPlain}
        testID={StartSessionTestIds.StartChargingButton}
      >
        {t(smartStart ? 'session:start.pricing.dynamic-optimised.button-boost' : 'session:start.button')}
      </Button>
    </>
  );
};
