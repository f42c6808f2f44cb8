import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Icon, Typography, useTheme } from '@/design_system';

import { priceTiles } from '../../data/periods/priceComponents';
import type { FlattenedTouPeriod } from '../../data/periods/touPeriods';
import { useUnitPrice } from '../useUnitPrice';

interface Props {
  tariff: Tariff;
  period: FlattenedTouPeriod;
}

/** The prices of one period as tiles, two in a row. */
export const GenericTOUContainer = ({ tariff, period }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { tiles, footnotes } = priceTiles(period.priceComponents, t, useUnitPrice(tariff));
  return (
    <View style={{ gap: theme.spacingXS }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingXS }}>
        {tiles.map(({ type, icon, title, price }) => (
          <View
            key={type}
            style={{
              flexGrow: 1,
              flexBasis: '40%',
              alignItems: 'center',
              gap: theme.spacingXXS,
              padding: theme.spacingXS,
              borderRadius: theme.roundnessBorderRadius,
              backgroundColor: theme.colorBase,
            }}
          >
            <Icon icon={icon} size="S" />
            <Typography type="bodySmall" textAlign="center">
              {title}
            </Typography>
            <Typography bold textAlign="center">
              {price}
            </Typography>
          </View>
        ))}
      </View>
      {footnotes.map((footnote) => (
        <Typography key={footnote} type="tiny">
          {footnote}
        </Typography>
      ))}
    </View>
  );
};
