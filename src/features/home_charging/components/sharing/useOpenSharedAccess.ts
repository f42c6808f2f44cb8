import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargerId, PersonalChargePoint } from '@/backend_client';

import { doesOwnerCoverChargingCosts } from '../../data/page/pageBlocks';

export interface SharedCharger {
  chargePointId: ChargerId;
  chargePointName: string;
  sharingLink?: string;
  ownerCoversChargingCosts?: boolean;
}

export const useOpenSharedAccess = () => {
  const navigation = useAppNavigation();
  return (charger: PersonalChargePoint) =>
    navigation.navigate('PersonalChargingSharedAccessStack', {
      screen: 'PersonalChargingSharedAccess',
      params: {
        chargePointId: charger.id,
        chargePointName: charger.name,
        sharingLink: charger.sharing?.qrLink,
        ownerCoversChargingCosts: doesOwnerCoverChargingCosts(charger),
      },
    });
};
