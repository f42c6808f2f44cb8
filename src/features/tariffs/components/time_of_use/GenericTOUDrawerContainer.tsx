import { type Ref, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { BottomDrawer, type BottomDrawerHandle } from '@/design_system/components/bottom_drawer/BottomDrawer';

import { DetailedPricingList } from './DetailedPricingList';

const STOPS = { heights: ['50%', '75%', '100%'], opensAt: 1 };

export const GenericTOUDrawerContainer = ({ tariff, ref }: { tariff: Tariff; ref: Ref<BottomDrawerHandle> }) => {
  // Renders anew when the drawer moves, so that an opened list shows the prices of that moment.
  const [, setSnapIndex] = useState(-1);
  const { t } = useTranslation();
  return (
    <BottomDrawer
      setSnapIndex={setSnapIndex}
      bottomDrawerRef={ref}
      fixedStops={STOPS}
      dialogLabel={t('session:start.generic-tou-pricing.detailed-pricing-title')}
      mainContent={<DetailedPricingList tariff={tariff} />}
      testID="generic-tou-drawer"
    />
  );
};
