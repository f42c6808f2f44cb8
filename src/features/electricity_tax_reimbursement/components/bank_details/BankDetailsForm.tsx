import { type RefObject, useMemo } from 'react';
import { useWatch } from 'react-hook-form';
import type { ScrollView, ViewProps } from 'react-native';
import { mixed } from 'yup';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { type BankDetails, PeriodTypeEnum } from '@/backend_client';
import { Alert } from '@/design_system';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { genFormControlsRefs, scrollToInvalidFormControl } from '@/shared/forms/formControls';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';

import { generateBankDetailsTableData } from './generateBankDetailsTableData';

/** Only the backend knows what a bank account looks like in its country. */
const ANY_VALUES = mixed<BankDetails>().required();

interface Props extends ViewProps {
  scrollViewRef: RefObject<ScrollView | null>;
  bankDetails: BankDetails;
  period: PeriodTypeEnum | undefined;
  onSubmit: (values: BankDetails) => Promise<void>;
  isLoading: boolean;
  error: ResponseErrorMessage | undefined;
}

export const BankDetailsForm = ({ scrollViewRef, bankDetails, period, onSubmit, isLoading, error, ...view }: Props) => {
  const { t } = useTranslation();
  const refused = error?.fieldErrors;
  const invalid = t('profile:errors.invalid');
  const fieldErrors = useMemo(
    () => Object.fromEntries(Object.keys(refused ?? {}).map((name) => [name, [invalid]])),
    [refused, invalid],
  );
  const form = useAppForm<BankDetails>({ schema: ANY_VALUES, values: bankDetails, mode: 'onChange', fieldErrors });
  const formControlsRefs = useMemo(() => genFormControlsRefs(bankDetails), [bankDetails]);
  const values = useWatch({ control: form.control });
  const fields = generateBankDetailsTableData(bankDetails);
  const isChanged = fields.some(({ type, text }) => String(values[type] ?? '') !== text);

  const submit = form.handleSubmit(onSubmit, (errors) =>
    scrollToInvalidFormControl({
      scrollContainerRef: scrollViewRef,
      formControlsRefs,
      errorFields: Object.keys(errors),
    }),
  );
  const periodName = t(
    period === PeriodTypeEnum.Quarterly
      ? 'profile:electricity_reimbursement_period_quarterly'
      : 'profile:electricity_reimbursement_period_monthly',
  );

  return (
    <FormBody {...view}>
      {error ? (
        <FormAlert message={error.message} />
      ) : (
        <Alert type="info" title={t('profile:bank_details_notice', { period: periodName })} />
      )}
      {fields.map(({ type, header }, index) => (
        <FormInput
          key={type}
          form={form}
          name={type}
          next={fields[index + 1]?.type}
          label={header}
          autoCorrect={false}
          disabled={isLoading}
          formControlRef={formControlsRefs[type]}
          testID={type}
        />
      ))}
      <SubmitButton
        form={form}
        leftIcon="floppy-disk"
        isLoading={isLoading}
        loadingText={t('profile:button.submit_loading')}
        disabled={!isChanged}
        onPress={submit}
      >
        {t('profile:button.submit')}
      </SubmitButton>
    </FormBody>
  );
};
