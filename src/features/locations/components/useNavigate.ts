import { navigateTo } from '@/app/routes/navigateTo';
import type { EvseId, LocationId } from '@/backend_client';

const ways = {
  navigateToStartChargingSession: (locationId: LocationId, evseId: EvseId) =>
    navigateTo('StartChargingSession', { locationId, evseId }),
  navigateToMap: () => navigateTo('PublicCharging'),
};

/** The ways to the map and to an EVSE's start screen, from anywhere. */
export const useNavigate = () => ways;
