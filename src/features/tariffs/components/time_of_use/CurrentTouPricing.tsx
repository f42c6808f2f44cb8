import { useTranslation } from '@/app/localisation/useTranslation';
import { useThisMinute } from '@/app/state/useThisMinute';
import type { Tariff } from '@/backend_client';
import { Alert, Typography } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

import { categorizePricingPeriods, filterCurrentPeriodsByPriority } from '../../data/periods/touPeriods';
import { PriceCard } from '../PriceCard';
import { GenericTOUContainer } from './GenericTOUContainer';
import { GenericTOUOverview } from './GenericTOUOverview';

export const CurrentTouPricing = ({ tariff, onShowDetails }: { tariff: Tariff; onShowDetails?: () => void }) => {
  const { t } = useTranslation();
  // Follows the clock, so that nobody starts charging at a price that no longer applies.
  const now = useThisMinute();
  const [period] = filterCurrentPeriodsByPriority(categorizePricingPeriods(tariff.pricingBasedTouPeriods, now).current);
  return (
    <>
      {period ? (
        <>
          <Typography type="bodySmall">{t('session:start.generic-tou-pricing.price-description')}</Typography>
          <PriceCard>
            <Typography type="bodySmall" bold>
              {t('session:start.generic-tou-pricing.current-pricing')}
            </Typography>
            <GenericTOUOverview pricingData={period} />
            <GenericTOUContainer tariff={tariff} period={period} />
          </PriceCard>
        </>
      ) : (
        <Alert type="warning" title={t('session:start.generic-tou-pricing.no-current-pricing')} />
      )}
      {onShowDetails && (
        <ChevronLink title={t('session:start.generic-tou-pricing.view-detailed-pricing')} onPress={onShowDetails} />
      )}
    </>
  );
};
