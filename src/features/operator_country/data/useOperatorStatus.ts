import { keptAnswer } from '@/app/cache/keptAnswer';
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { type OperatorStatus, operatorStatus } from './operatorStatus';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './state/operatorSetupSlice';

const useSetup = keptAnswer(OperatorSetupEndpoints.endpoints.operatorSetup);

export const useOperatorStatus = (): OperatorStatus => {
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const isGuest = useAppSelector(selectIsAdHoc);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  return operatorStatus({ setup: useSetup(), operatorCountry, isSignedIn, isGuest });
};
