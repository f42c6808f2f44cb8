import { createSelector } from '@reduxjs/toolkit';

import { keptAnswer } from '@/app/cache/keptAnswer';
import { selectAnswers } from '@/app/cache/selectAnswers';
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { type OperatorStatus, operatorStatus } from './operatorStatus';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './state/operatorSetupSlice';

const { operatorSetup } = OperatorSetupEndpoints.endpoints;
const useSetup = keptAnswer(operatorSetup);

const selectOperatorStatus = createSelector(
  [selectAnswers(operatorSetup)(), selectOperatorCountry, selectIsAuthenticated, selectIsAdHoc],
  (setup, operatorCountry, isSignedIn, isGuest) => operatorStatus({ setup, operatorCountry, isSignedIn, isGuest }),
);

export const useOperatorStatus = (): OperatorStatus => {
  useSetup();
  return useAppSelector(selectOperatorStatus);
};
