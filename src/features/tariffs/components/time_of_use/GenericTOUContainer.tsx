import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';

import { priceTiles } from '../../data/periods/priceComponents';
import type { FlattenedTouPeriod } from '../../data/periods/touPeriods';
import { useUnitPrice } from '../useUnitPrice';
import { GenericTOUItem } from './GenericTOUItem';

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
        {tiles.map((tile) => (
          <GenericTOUItem key={tile.type} item={tile} />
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
