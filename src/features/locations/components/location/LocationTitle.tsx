import { type ComponentProps, memo } from 'react';

import type { LocationDetails } from '@/backend_client';
import { Icon, Item, useTheme } from '@/design_system';

import { StartSessionTestIds } from '../testIds';

interface Props extends ComponentProps<typeof Item> {
  location: Pick<LocationDetails, 'name' | 'description'> | undefined;
}

export const LocationTitle = memo(function LocationTitle({ location, style, ...item }: Props) {
  const { theme } = useTheme();
  return (
    <Item
      size="L"
      reverseTitle
      title={location?.name ?? ''}
      description={location?.description || undefined}
      leftElement={<Icon icon="map-pin" size="M" />}
      testID={StartSessionTestIds.ChargePointName}
      titleTestID={StartSessionTestIds.ChargePointNameTitle}
      style={[{ marginBottom: theme.spacingS }, style]}
      {...item}
    />
  );
});
