import type { EvseDetails } from '@/backend_client';

/** Only the operator's own chargers read new cards. One that doesn't name its operator counts as another's. */
export const canReadCards = ({
  operatedBy,
  roamingEvseId,
}: Pick<EvseDetails, 'operatedBy' | 'roamingEvseId'>): boolean => operatedBy === null && roamingEvseId === null;
