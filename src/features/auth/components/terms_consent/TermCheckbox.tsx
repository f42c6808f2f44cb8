import { type Control, type FieldErrors, useController } from 'react-hook-form';

import type { Term } from '@/backend_client';
import { Checkbox } from '@/design_system';
import { termFieldName, type TermsFormValues } from '../../data/terms/termsForm';

import { useAnnouncement } from '@/shared/forms/useAnnouncement';
import { TermsConsentTestIds } from './TermsConsentTestIds';

interface Props {
  term: Term;
  control: Control<TermsFormValues>;
  errors: FieldErrors<TermsFormValues>;
  disabled: boolean;
}

export const TermCheckbox = ({ term, control, errors, disabled }: Props) => {
  const name = termFieldName(term);
  const { field } = useController({ control, name });
  const errorMessage = errors[name]?.message;
  useAnnouncement(errorMessage);
  return (
    <Checkbox
      label={term.consent_request}
      checked={Boolean(field.value)}
      onPress={field.onChange}
      disabled={disabled}
      errorMessage={errorMessage}
      autoHeight
      testID={TermsConsentTestIds.CheckBox}
    />
  );
};
