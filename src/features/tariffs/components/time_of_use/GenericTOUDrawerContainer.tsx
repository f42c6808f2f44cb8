import { type Ref, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { BottomDrawer, type BottomDrawerHandle } from '@/design_system/components/bottom_drawer/BottomDrawer';

import { DetailedPricingList } from './DetailedPricingList';

const STOPS = { heights: ['50%', '75%', '100%'], opensAt: 1 };

export const GenericTOUDrawerContainer = ({ tariff, ref }: { tariff: Tariff; ref: Ref<BottomDrawerHandle> }) => {
  // Each move draws the list anew, so that it tells what applies when it opens.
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
