import type { RefObject } from 'react';

import type { Country } from '@/backend_client';
import type { FormControl } from '@/shared/forms/formControls';

import type { DetailsFormState } from './useDetailsForm';

export interface DetailsFieldProps {
  details: DetailsFormState;
  label: string;
  disabled: boolean;
  countries?: readonly Country[];
  /** The text field that the return key leads to. */
  next?: string;
  formControlRef?: RefObject<FormControl | null>;
}
