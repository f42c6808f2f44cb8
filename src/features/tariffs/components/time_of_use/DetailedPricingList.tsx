import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Icon, Typography, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { PressArea } from '@/shared/press_area/PressArea';

import { touSections } from '../../data/periods/touPeriods';
import { PriceCard } from '../PriceCard';
import { GenericTOUContainer } from './GenericTOUContainer';
import { GenericTOUOverview } from './GenericTOUOverview';

/** The periods that apply and those to come; one at a time shows its prices. */
export const DetailedPricingList = ({ tariff }: { tariff: Tariff }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [expandedId, setExpandedId] = useState<string>();
  return (
    <View style={{ gap: theme.spacingXS }}>
      <Typography type="h2" role="heading">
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
                  <Icon icon={isExpanded ? 'caret-down' : rtlChevronIcon} size="S" />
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
