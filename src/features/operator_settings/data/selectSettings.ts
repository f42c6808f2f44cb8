import type { RootState } from '@/app/state/RootState';
import type { GlobalSettings } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { SettingsEndpoints } from './SettingsEndpoints';

/** Those of the chosen country, once they have been read. */
export const selectSettings = (state: RootState): GlobalSettings | undefined =>
  SettingsEndpoints.endpoints.getSettings.select(selectOperatorCountry(state))(state).data;
