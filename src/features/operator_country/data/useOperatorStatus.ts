import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { type OperatorStatus, operatorStatus } from './operatorStatus';
import { useOperatorSetupQuery } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './state/operatorSetupSlice';

export const useOperatorStatus = (): OperatorStatus => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { data: setup } = useOperatorSetupQuery();
  return operatorStatus({ setup, operatorCountry, isSignedIn, isGuest });
};
