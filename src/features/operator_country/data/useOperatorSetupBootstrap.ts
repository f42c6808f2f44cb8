import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { adjustOperatorCountry } from './adjustOperatorCountry';
import type { OperatorStatus } from './operatorStatus';
import { useOperatorSetupQuery } from './OperatorSetupEndpoints';
import { selectHasSkippedSetup } from './state/operatorSetupSlice';
import { useOperatorStatus } from './useOperatorStatus';

/** For the start-up: applies each answer of the operator, and each sign-in or sign-out, to the chosen country. */
export const useOperatorSetupBootstrap = (): OperatorStatus => {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const hasSkippedSetup = useAppSelector(selectHasSkippedSetup);
  const { data: setup } = useOperatorSetupQuery();

  useEffect(() => {
    if (setup) dispatch(adjustOperatorCountry(setup));
  }, [dispatch, setup, hasSkippedSetup, isSignedIn]);

  return useOperatorStatus();
};
