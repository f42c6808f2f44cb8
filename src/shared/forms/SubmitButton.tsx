import type { ComponentProps } from 'react';
import { type FieldValues, useFormState, type UseFormReturn } from 'react-hook-form';

import { Button } from '@/design_system';

interface Props<Values extends FieldValues> extends ComponentProps<typeof Button> {
  form: Pick<UseFormReturn<Values>, 'control'>;
}

/** Sends a form by one press: further ones don't count until the form has been answered. */
export const SubmitButton = <Values extends FieldValues>({ form, isLoading, ...button }: Props<Values>) => {
  const { isSubmitting } = useFormState({ control: form.control });
  return <Button {...button} isLoading={isLoading || isSubmitting} />;
};
