import { useFormState, useWatch } from 'react-hook-form';
import { object, string } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Button, Separator, Typography } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useUpdateAdHocEmailMutation } from '@/features/profile/data/ProfileEndpoints';
import { emailField } from '@/shared/forms/emailField';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { FormPage } from '@/shared/forms/FormPage';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { useRefusal } from '@/shared/forms/useRefusal';

import type { StepProps } from './StepProps';

export const AdHocChargingReceiptStep = ({ onNextStep }: StepProps) => {
  const { t } = useTranslation();
  const canSkip = useSettings().features?.receipts?.canAdHocSkipEmail;
  const [update, { isLoading, error, originalArgs }] = useUpdateAdHocEmailMutation();
  const refusal = useRefusal(error);
  const form = useAppForm({ schema: object({ email: string().required().email() }), defaultValues: { email: '' } });
  const email = useWatch({ control: form.control, name: 'email' });
  const { errors } = useFormState({ control: form.control });

  const send = async (wish: Parameters<typeof update>[0]) => {
    if (!isLoading && !(await update(wish)).error) onNextStep();
  };
  const submit = form.handleSubmit((values) => send({ ...values, sendEmail: true }));
  return (
    <FormPage>
      <FormBody>
        <FormAlert message={refusal?.message} />
        <Typography type="h2" heading={2}>
          {t('email-receipt:title')}
        </Typography>
        <Alert type="info" title={t('email-receipt:description')} />
        <FormInput
          form={form}
          {...emailField}
          name="email"
          label={t('email-receipt:placeholder')}
          onSubmitEditing={submit}
          disabled={isLoading}
        />
        <SubmitButton
          form={form}
          disabled={!email || Boolean(errors.email)}
          isLoading={isLoading && originalArgs?.sendEmail}
          onPress={submit}
        >
          {t('email-receipt:continue')}
        </SubmitButton>
        {canSkip && (
          <>
            <Separator />
            <Button
              type="secondary"
              isLoading={isLoading && !originalArgs?.sendEmail}
              onPress={() => send({ sendEmail: false })}
            >
              {t('email-receipt:skip')}
            </Button>
          </>
        )}
      </FormBody>
    </FormPage>
  );
};
