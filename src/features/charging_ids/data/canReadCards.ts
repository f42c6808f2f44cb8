import type { EvseDetails } from '@/backend_client';

/** Only the operator's own chargers read a new card. One that doesn't say whose it is counts as another's. */
export const canReadCards = ({
  operatedBy,
  roamingEvseId,
}: Pick<EvseDetails, 'operatedBy' | 'roamingEvseId'>): boolean => operatedBy === null && roamingEvseId === null;
