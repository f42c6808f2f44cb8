import type { PersonalChargePoint } from '@/backend_client';

/** What the page for a charger's time zone and location opens with: without the stored values, it would ask for new ones. */
export const locationParameters = ({ id, timezone, location }: PersonalChargePoint) => ({
  personalChargerId: id,
  personalChargerTimezone: timezone,
  personalChargerLatitude: location?.latitude,
  personalChargerLongitude: location?.longitude,
});
