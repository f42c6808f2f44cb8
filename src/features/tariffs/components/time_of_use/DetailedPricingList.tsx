import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDerivedValue, withTiming } from 'react-native-reanimated';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';
import { ChevronIcon } from '@/shared/chevron/ChevronIcon';
import { PressArea } from '@/shared/press_area/PressArea';

import { touSections } from '../../data/periods/touPeriods';
import { PriceCard } from '../PriceCard';
import { GenericTOUContainer } from './GenericTOUContainer';
import { GenericTOUOverview } from './GenericTOUOverview';

const Chevron = ({ isTurned }: { isTurned: boolean }) => {
  const progress = useDerivedValue<number>(() => withTiming(isTurned ? 1 : 0), [isTurned]);
  return <ChevronIcon progress={progress} />;
};

/** The periods that apply and those to come; one at a time shows its prices. */
export const DetailedPricingList = ({ tariff }: { tariff: Tariff }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [expandedId, setExpandedId] = useState<string>();
  return (
    <View style={{ gap: theme.spacingXS }}>
      <Typography type="h2" heading={2}>
        {t('session:start.generic-tou-pricing.detailed-pricing-title')}
      </Typography>
      {touSections(tariff.pricingBasedTouPeriods).map(({ title, periods, isCurrent }) => (
        <Fragment key={title ?? ''}>
          {title && (
            <Typography type="bodySmall" bold style={{ marginTop: theme.spacingXS }}>
              {t(title)}
            </Typography>
          )}
          {periods.map((period, place) => {
            const id = `${title}-${place}`;
            const isExpanded = id === expandedId;
            return (
              <PriceCard key={id} style={isCurrent && { borderWidth: 1, borderColor: theme.colorSuccess }}>
                <PressArea
                  aria-expanded={isExpanded}
                  hitSlop={theme.spacingS}
                  onPress={() => setExpandedId(isExpanded ? undefined : id)}
                  style={{ minHeight: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
                >
                  <GenericTOUOverview pricingData={period} />
                  <Chevron isTurned={isExpanded} />
                </PressArea>
                {isExpanded && <GenericTOUContainer tariff={tariff} period={period} />}
              </PriceCard>
            );
          })}
        </Fragment>
      ))}
    </View>
  );
};
