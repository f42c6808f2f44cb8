import type { ComponentProps, RefObject } from 'react';
import { type FieldPath, type FieldValues, useController, type UseFormReturn } from 'react-hook-form';

import { Select } from '@/design_system';

import type { FormControl } from './formControls';
import { useAnnouncement } from './useAnnouncement';

interface Props<Values extends FieldValues> extends Omit<
  ComponentProps<typeof Select<string>>,
  'value' | 'setValue' | 'error' | 'errorMessage' | 'ref'
> {
  form: Pick<UseFormReturn<Values>, 'control'>;
  name: FieldPath<Values>;
  /** Hears of a choice besides the form, which takes the value by itself. */
  onChoose?: (value: string) => void;
  /** Refers to the frame around the field. */
  formControlRef?: RefObject<FormControl | null>;
}

/** A choice from a list, as a field of a form. */
export const FormSelect = <Values extends FieldValues>({
  form: { control },
  name,
  onChoose,
  formControlRef,
  ...select
}: Props<Values>) => {
  const { field, fieldState } = useController({ control, name });
  const message = fieldState.error?.message;
  useAnnouncement(message);
  return (
    <Select
      {...select}
      value={field.value}
      setValue={(value) => {
        field.onChange(value);
        onChoose?.(value);
      }}
      ref={(element) => {
        if (formControlRef) formControlRef.current = element;
      }}
      error={fieldState.invalid}
      errorMessage={message}
    />
  );
};
