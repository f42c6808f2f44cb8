import { useAppSelector } from '@/app/state/hooks';
import type { EvseDetails } from '@/backend_client';
import { useGetProfileQuery } from '@/features/account/data';
import { selectIsAuthenticated } from '@/features/auth/data';

export type SessionEvse = Partial<Pick<EvseDetails, 'id' | 'operatorId'>>;

/** Whether an EVSE is another operator's than the user's. One that isn't known counts as that. */
export const useIsCrossOperator = (evse: SessionEvse | undefined): boolean => {
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  return profile?.operatorId !== evse?.operatorId;
};
