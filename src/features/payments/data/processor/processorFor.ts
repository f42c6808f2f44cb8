import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { CountryCode, PaymentProcessorSettings, PaymentTransaction } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import { isPaymentProcessorWithSdk, type ProcessorType } from './processorRules';

type Processor = PaymentProcessorSettings | null | undefined;

/** Reads the operator's processor, in the chosen country or another; if that fails, the last known processor counts. */
export const readProcessor =
  (country?: CountryCode): AppThunk<Promise<Processor>> =>
  async (dispatch, getState) => {
    const { getPaymentSettings } = SettingsEndpoints.endpoints;
    const { data } = await dispatch(getPaymentSettings.initiate(country ?? selectOperatorCountry(getState()), FRESH));
    return data?.paymentProcessor;
  };

/**
 * The processor at which a payment has to be confirmed. If the payment doesn't fit the known one, the operator has
 * changed it, or the payment was begun in another country.
 */
export const processorFor =
  (
    payment: Pick<PaymentTransaction, 'scaMeta' | 'operatorCountry'> | null | undefined,
    known: ProcessorType | undefined,
  ): AppThunk<Promise<ProcessorType | undefined>> =>
  async (dispatch) => {
    const { stripeClientSecret, redirectUrl } = payment?.scaMeta ?? {};
    const fits = (type: ProcessorType | undefined) =>
      isPaymentProcessorWithSdk(type) ? !redirectUrl : !stripeClientSecret;
    if (fits(known)) return known;
    const current = (await dispatch(readProcessor()))?.type;
    if (fits(current) || !payment?.operatorCountry) return current;
    return (await dispatch(readProcessor(payment.operatorCountry)))?.type;
  };
