import { selectAnswers } from '@/app/cache/selectAnswers';
import type { RootState } from '@/app/state/RootState';
import type { GlobalSettings, PaymentSettings } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';

import { SettingsEndpoints } from './SettingsEndpoints';

const selectSettingsOf = selectAnswers(SettingsEndpoints.endpoints.getSettings);
const selectPaymentSettingsOf = selectAnswers(SettingsEndpoints.endpoints.getPaymentSettings);

/** The settings of the chosen country, once they have been read. */
export const selectSettings = (state: RootState): GlobalSettings | undefined =>
  selectSettingsOf(selectOperatorCountry(state))(state);

export const selectPaymentSettings = (state: RootState): PaymentSettings | undefined =>
  selectPaymentSettingsOf(selectOperatorCountry(state))(state);
