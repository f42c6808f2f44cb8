import { useEffect } from 'react';
import type { FieldPath, FieldValues, UseFormSetError } from 'react-hook-form';

/** After each answer, shows at each field what the backend has refused there. */
export const useFormErrors = <Values extends FieldValues>(
  setError: UseFormSetError<Values>,
  fieldErrors: Readonly<Record<string, readonly string[]>> | null | undefined,
): void => {
  useEffect(() => {
    for (const [field, [message]] of Object.entries(fieldErrors ?? {})) {
      // The backend names the fields as the form does.
      setError(field as FieldPath<Values>, { message });
    }
  }, [setError, fieldErrors]);
};
