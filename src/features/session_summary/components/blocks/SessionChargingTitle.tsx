import { Icon, Item } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';

interface Props {
  title?: string;
  description?: string;
}

/** Where the car was charged. */
export const SessionChargingTitle = (texts: Props) => (
  <Item
    {...texts}
    reverseTitle
    leftElement={<Icon icon="map-pin" size="L" />}
    testID={SessionSummaryTestIds.SummaryTitle}
  />
);
