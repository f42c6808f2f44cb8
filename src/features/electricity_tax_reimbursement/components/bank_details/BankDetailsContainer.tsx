import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import type { BankDetails } from '@/backend_client';
import { FormPage } from '@/shared/forms/FormPage';

import {
  useGetBankDetailsQuery,
  useGetCurrentReimbursementQuery,
  useUpdateBankDetailsMutation,
} from '../../data/ElectricityTaxReimbursementEndpoints';
import { BankDetailsForm } from './BankDetailsForm';

export const BankDetailsContainer = () => {
  const { t } = useTranslation();
  const leave = useLeave();
  const scrollViewRef = useRef<ScrollView>(null);
  const { data: bankDetails, isFetching, refetch } = useGetBankDetailsQuery();
  const { data: reimbursement } = useGetCurrentReimbursementQuery();
  const [updateBankDetails, { isLoading: isSaving, error }] = useUpdateBankDetailsMutation();

  const submit = async (values: BankDetails) => {
    const saved = await updateBankDetails({ values, beginning: bankDetails ?? {} });
    if (!saved.error) leave();
  };

  return (
    <FormPage
      ref={scrollViewRef}
      showLoading={!bankDetails && isFetching}
      errorComponent={{ show: !bankDetails, onErrorRetry: () => void refetch() }}
    >
      {bankDetails && (
        <BankDetailsForm
          scrollViewRef={scrollViewRef}
          bankDetails={bankDetails}
          period={reimbursement?.period_type}
          onSubmit={submit}
          isLoading={isSaving}
          error={
            error && {
              message: t('profile:bank_details_update_failed'),
              fieldErrors: getResponseErrorMessage(error)?.fieldErrors,
            }
          }
        />
      )}
    </FormPage>
  );
};
