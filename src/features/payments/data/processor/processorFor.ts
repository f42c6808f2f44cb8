import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { PaymentProcessorSettings, ScaMeta } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { isPaymentProcessorWithSdk, type ProcessorType } from './processorRules';

type Processor = PaymentProcessorSettings | null | undefined;

/** As the operator has it now; without an answer, as it was last known. */
export const readProcessor = (): AppThunk<Promise<Processor>> => async (dispatch, getState) => {
  const { getPaymentSettings } = SettingsEndpoints.endpoints;
  const { data } = await dispatch(getPaymentSettings.initiate(selectOperatorCountry(getState()), FRESH));
  return data?.paymentProcessor;
};

/** Who wants a payment confirmed. Where that doesn't fit the known processor, the operator has changed it meanwhile. */
export const processorFor =
  (
    { stripeClientSecret, redirectUrl }: ScaMeta,
    known: ProcessorType | undefined,
  ): AppThunk<Promise<ProcessorType | undefined>> =>
  async (dispatch) => {
    const fits = isPaymentProcessorWithSdk(known) ? !redirectUrl : !stripeClientSecret;
    return fits ? known : (await dispatch(readProcessor()))?.type;
  };
