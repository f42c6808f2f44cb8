import { useAppSelector } from '@/app/state/hooks';
import type { EvseDetails } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';

import { takesSavedMethodsOnly } from '../../data/otherOperators';

/** Whether only saved methods pay a session there: also as long as the EVSE or the user isn't known. */
export const useTakesSavedMethodsOnly = (evse: Partial<Pick<EvseDetails, 'operatorId'>> | undefined): boolean => {
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  return takesSavedMethodsOnly(profile?.operatorId, evse?.operatorId);
};
