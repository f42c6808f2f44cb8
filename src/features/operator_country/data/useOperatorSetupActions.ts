import { bindActionCreators } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { useAppDispatch } from '@/app/state/hooks';

import {
  chooseOperatorCountry,
  reselectOperatorCountry,
  resetOperatorCountry,
  skipOperatorSetup,
} from './operatorCountryActions';

const actions = {
  resetOperatorCountry,
  skipOperatorSetup,
  selectOperatorCountry: chooseOperatorCountry,
  reselectOperatorCountry,
};

export const useOperatorSetupActions = () => {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActionCreators(actions, dispatch), [dispatch]);
};
