import type { ComponentProps, RefObject } from 'react';
import { type FieldPath, type FieldValues, useController, type UseFormReturn } from 'react-hook-form';

import { Input } from '@/design_system';

import type { FormControl } from './formControls';
import { useAnnouncement } from './useAnnouncement';

interface Props<Values extends FieldValues> extends Omit<
  ComponentProps<typeof Input>,
  'value' | 'error' | 'errorMessage' | 'formControlRef'
> {
  form: Pick<UseFormReturn<Values>, 'control' | 'setFocus'>;
  name: FieldPath<Values>;
  /** The field that the return key leads to; from the last one it hides the keyboard. */
  next?: FieldPath<Values>;
  /** Refers to the text field itself. */
  formControlRef?: RefObject<FormControl | null>;
}

/** A text field of a form. */
export const FormInput = <Values extends FieldValues>({
  form: { control, setFocus },
  name,
  next,
  formControlRef,
  ...input
}: Props<Values>) => {
  const { field, fieldState } = useController({ control, name });
  const message = fieldState.error?.message;
  useAnnouncement(message);
  return (
    <Input
      returnKeyType={next ? 'next' : 'done'}
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={next && (() => setFocus(next))}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      {...input}
      value={String(field.value ?? '')}
      error={fieldState.invalid}
      errorMessage={message}
      formControlRef={(element) => {
        field.ref(element);
        if (formControlRef) formControlRef.current = element;
      }}
    />
  );
};
