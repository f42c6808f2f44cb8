/*
 * Turns backend options into the items of a form select. Keys become strings, so a key of 12 is
 * held in the form as '12', and undefined options give an empty list.
 */
import type { ComponentProps } from 'react';

import type { ChoiceOption } from '@/backend_client';
import { FormSelect } from '@/shared/forms/FormSelect';

import type { SmartChargingFormValues } from '../../../data/smart_charging/SmartChargingFormValues';

interface Props extends Omit<ComponentProps<typeof FormSelect<SmartChargingFormValues>>, 'items'> {
  options: ChoiceOption[] | undefined;
}

/** One of the backend's price areas or tariffs. */
export const ChoiceSelect = ({ options, ...select }: Props) => (
  <FormSelect {...select} items={(options ?? []).map(({ key, label }) => ({ value: String(key), label }))} />
);
