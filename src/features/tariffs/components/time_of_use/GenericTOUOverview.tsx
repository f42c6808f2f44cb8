import { View } from 'react-native';

import { Typography } from '@/design_system';

import type { FlattenedTouPeriod } from '../../data/periods/touPeriods';
import { useRestrictionLabels } from '../useRestrictionLabels';

/** When a period applies. */
export const GenericTOUOverview = ({ pricingData }: { pricingData: FlattenedTouPeriod }) => {
  const { date, dayOfWeek, time } = useRestrictionLabels(pricingData);
  return (
    <View style={{ flexShrink: 1 }}>
      {[date, dayOfWeek, time].filter(Boolean).map((line) => (
        <Typography key={line} type="bodySmall">
          {line}
        </Typography>
      ))}
    </View>
  );
};
