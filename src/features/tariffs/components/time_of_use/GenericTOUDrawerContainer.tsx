import type { Ref } from 'react';

import type { Tariff } from '@/backend_client';
import { BottomDrawer, type BottomDrawerHandle } from '@/design_system/components/bottom_drawer/BottomDrawer';

import { DetailedPricingList } from './DetailedPricingList';

const STOPS = { heights: ['50%', '75%', '100%'], opensAt: 1 };

export const GenericTOUDrawerContainer = ({ tariff, ref }: { tariff: Tariff; ref: Ref<BottomDrawerHandle> }) => (
  <BottomDrawer
    bottomDrawerRef={ref}
    fixedStops={STOPS}
    mainContent={<DetailedPricingList tariff={tariff} />}
    testID="generic-tou-drawer"
  />
);
