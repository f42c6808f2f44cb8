import type { ReactNode } from 'react';

import { Icon, Item } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';

interface Props {
  title?: string;
  description?: string;
  leftElement?: ReactNode;
}

/** Where the car was charged. */
export const SessionChargingTitle = ({ leftElement = <Icon icon="map-pin" size="L" />, ...texts }: Props) => (
  <Item {...texts} reverseTitle leftElement={leftElement} testID={SessionSummaryTestIds.SummaryTitle} />
);
