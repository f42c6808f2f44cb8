import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';

import type { OperatorStatus } from './operatorStatus';
import { useOperatorStatus } from './useOperatorStatus';

export interface Operator extends OperatorStatus {
  /** The name of the signed-in user's own operator. */
  operatorName?: string;
}

export const useOperator = (): Operator => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !isSignedIn });
  return { ...useOperatorStatus(), operatorName: profile?.operatorName };
};
