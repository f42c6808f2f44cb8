import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useState } from 'react';
import { type FieldValues, type Resolver, useForm, type UseFormProps, type UseFormReturn } from 'react-hook-form';
import type { ISchema, ObjectSchema } from 'yup';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useOneAtATime } from '@/app/state/useOneAtATime';

import { useFormErrors } from './useFormErrors';

interface Options<Values extends FieldValues> extends Omit<UseFormProps<Values>, 'resolver'> {
  /** May be another object at each draw. */
  schema: ISchema<Values>;
  /** What the backend has refused, by field. */
  fieldErrors?: ResponseErrorMessage['fieldErrors'];
}

/**
 * Every form of the app. Fields are checked on submit, and a refused one at each change after it. Until the promise of
 * a submit has settled, further ones don't count.
 */
export const useAppForm = <Values extends FieldValues>({
  schema,
  fieldErrors,
  ...options
}: Options<Values>): UseFormReturn<Values> => {
  // The types of yup and of the form don't fit together while `Values` is only a type parameter.
  const resolver = yupResolver(schema as unknown as ObjectSchema<FieldValues>) as unknown as Resolver<Values>;
  const form = useForm<Values>({ ...options, resolver });
  const { clearErrors, setError } = form;
  const { language } = useTranslation();

  // Messages don't change their language, so they are dropped when the app's changes.
  useEffect(() => clearErrors(), [clearErrors, language]);
  useFormErrors(setError, fieldErrors);

  const alone = useOneAtATime();
  const [handleSubmit] = useState(() => {
    const submitting = form.handleSubmit;
    return ((onValid, onInvalid) => (event) => alone(() => submitting(onValid, onInvalid)(event))) as typeof submitting;
  });
  // Effects depend on the form, so it has to stay the same object.
  return Object.assign(form, { handleSubmit });
};
