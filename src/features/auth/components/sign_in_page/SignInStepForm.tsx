import type { ComponentProps } from 'react';
import type { ViewProps } from 'react-native';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';

export interface StepFormProps<Values extends FieldValues> extends ViewProps {
  onSubmit: (values: Values) => void | Promise<void>;
  isLoading: boolean;
  error?: ResponseErrorMessage | null;
  errorTestId?: string;
  inputTestId?: string;
  buttonTestId?: string;
}

interface Props<Values extends FieldValues> extends StepFormProps<Values> {
  form: UseFormReturn<Values>;
  field: Omit<ComponentProps<typeof FormInput<Values>>, 'form'> | false;
  button: Pick<ComponentProps<typeof SubmitButton>, 'leftIcon' | 'loadingText' | 'children'>;
}

/** The form of one step of the sign-in: a single field, which the return key sends as the button does. */
export const SignInStepForm = <Values extends FieldValues>({
  form,
  field,
  button,
  onSubmit,
  isLoading,
  error,
  errorTestId,
  inputTestId,
  buttonTestId,
  ...view
}: Props<Values>) => {
  const submit = form.handleSubmit(onSubmit);
  return (
    <FormBody {...view}>
      <FormAlert message={error?.message} testID={errorTestId} />
      {field && (
        <FormInput
          form={form}
          returnKeyType="go"
          onSubmitEditing={submit}
          disabled={isLoading}
          testID={inputTestId}
          {...field}
        />
      )}
      <SubmitButton form={form} isLoading={isLoading} onPress={submit} testID={buttonTestId} {...button} />
    </FormBody>
  );
};
