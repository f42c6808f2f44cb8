import { useReducer } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useOnForeground } from '@/app/state/useOnForeground';
import type { Tariff } from '@/backend_client';
import { Alert, Typography } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

import { categorizePricingPeriods, filterCurrentPeriodsByPriority } from '../../data/periods/touPeriods';
import { PriceCard } from '../PriceCard';
import { GenericTOUContainer } from './GenericTOUContainer';
import { GenericTOUOverview } from './GenericTOUOverview';

export const CurrentTouPricing = ({ tariff, onShowDetails }: { tariff: Tariff; onShowDetails?: () => void }) => {
  const { t } = useTranslation();
  // Another period may have begun while the phone lay in a pocket.
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);
  useOnForeground(redraw);
  const [period] = filterCurrentPeriodsByPriority(categorizePricingPeriods(tariff.pricingBasedTouPeriods).current);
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
