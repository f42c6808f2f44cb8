import { useAppSelector } from '@/app/state/hooks';
import type { EvseDetails } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';

import { takesSavedMethodsOnly } from '../../data/otherOperators';

/** Whether only saved methods can pay a session here; true while the EVSE or the user isn't known yet. */
export const useTakesSavedMethodsOnly = (evse: Partial<Pick<EvseDetails, 'operatorId'>> | undefined): boolean => {
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !useAppSelector(selectIsAuthenticated) });
  return takesSavedMethodsOnly(profile?.operatorId, evse?.operatorId);
};
