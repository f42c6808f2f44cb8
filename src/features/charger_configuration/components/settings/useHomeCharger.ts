import type { ChargerId } from '@/backend_client';
import { usePersonalChargePoints } from '@/features/home_charging/data/usePersonalChargePoints';

/** One of the user's chargers at home; nothing while it isn't in their list. */
export const useHomeCharger = (id: ChargerId) => usePersonalChargePoints().data?.find((charger) => charger.id === id);
