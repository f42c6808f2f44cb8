import { type FieldValues, useWatch } from 'react-hook-form';
import type { Schema } from 'yup';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useAppForm } from '@/shared/forms/useAppForm';

type Options<Values extends FieldValues> = Omit<Parameters<typeof useAppForm<Values>>[0], 'fieldErrors' | 'schema'> & {
  schema: Schema<Values>;
  /** The last failure of the form's request. */
  error: unknown;
};

/** `isValid` heeds only the schema: values that the backend has refused can be sent again. */
export const useTagForm = <Values extends FieldValues>({ error, ...options }: Options<Values>) => {
  const form = useAppForm<Values>({ ...options, fieldErrors: getResponseErrorMessage(error)?.fieldErrors });
  const values = useWatch({ control: form.control });
  return { form, isValid: options.schema.isValidSync(values), isBusy: form.formState.isSubmitting };
};
