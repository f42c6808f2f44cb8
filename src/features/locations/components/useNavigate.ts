import { navigateTo } from '@/app/routes/navigateTo';
import { openStart } from '@/app/routes/openStart';
import type { EvseId, LocationId } from '@/backend_client';

const ways = {
  navigateToStartChargingSession: (locationId: LocationId, evseId: EvseId) => openStart({ locationId, evseId }),
  navigateToMap: () => navigateTo('PublicCharging'),
};

/** Opens the map or an EVSE's start screen, from anywhere. */
export const useNavigate = () => ways;
