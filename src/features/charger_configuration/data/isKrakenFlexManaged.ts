import type { PersonalChargePoint } from '@/backend_client';

/** Whether an outside energy company steers the charger. */
export const isKrakenFlexManaged = (charger: Pick<PersonalChargePoint, 'isExternallyManaged'> | undefined): boolean =>
  charger?.isExternallyManaged === true;
