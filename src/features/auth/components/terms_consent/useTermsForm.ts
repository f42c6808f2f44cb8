import type { Term } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useAppForm } from '@/shared/forms/useAppForm';

import { termsFormDefaults, termsFormSchema } from '../../data/terms/termsForm';

const NONE: readonly Term[] = [];

/** The form with the answers to some terms; `TermsConsent` renders it. */
export const useTermsForm = ({ terms = NONE }: { terms: readonly Term[] | undefined }) => {
  const news = useSettings().features?.userSettings;
  const { control, handleSubmit, formState } = useAppForm({
    schema: termsFormSchema(terms),
    defaultValues: termsFormDefaults(terms, news),
  });
  const { errors, isSubmitting } = formState;
  return { control, handleSubmit, errors, isSubmitting };
};
