import type { ComponentProps } from 'react';
import { type FieldValues, useFormState, type UseFormReturn } from 'react-hook-form';

import { Button } from '@/design_system';

interface Props<Values extends FieldValues> extends ComponentProps<typeof Button> {
  form: Pick<UseFormReturn<Values>, 'control'>;
}

/** Takes one press: until the form has been answered, further ones don't count. */
export const SubmitButton = <Values extends FieldValues>({ form, isLoading, ...button }: Props<Values>) => {
  const { isSubmitting } = useFormState({ control: form.control });
  return <Button {...button} isLoading={isLoading || isSubmitting} />;
};
