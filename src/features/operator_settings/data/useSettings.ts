import { useEffect } from 'react';

import type { AppThunk } from '@/app/state/AppDispatch';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { GlobalSettings } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { selectSettings } from './selectSettings';
import { SettingsEndpoints } from './SettingsEndpoints';

const EMPTY: Partial<GlobalSettings> = {};

const ask = (): AppThunk<{ unsubscribe: () => void }> => (dispatch, getState) =>
  dispatch(SettingsEndpoints.endpoints.getSettings.initiate(selectOperatorCountry(getState())));

/**
 * What the chosen country's operator has switched on. Everything counts as off until the settings are known. Nearly
 * every part of a screen uses this hook, so it only selects them, and asks the backend where they are missing.
 */
export const useSettings = (): Partial<GlobalSettings> => {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(selectSettings);
  const isMissing = settings === undefined;
  useEffect(() => (isMissing ? dispatch(ask()).unsubscribe : undefined), [dispatch, isMissing]);
  return settings ?? EMPTY;
};
