import { createRef, type RefObject } from 'react';
import type { HostInstance, ScrollView } from 'react-native';

import { bringIntoView } from '../scrolling/bringIntoView';

/** The element of a field: a text field itself, of other fields the frame around them. */
export type FormControl = Pick<HostInstance, 'measureLayout' | 'focus'>;
export type FormControlsRefs = Readonly<Record<string, RefObject<FormControl | null>>>;

/** One empty reference for each field. */
export const genFormControlsRefs = (fields: object): FormControlsRefs =>
  Object.fromEntries(Object.keys(fields).map((name) => [name, createRef<FormControl>()]));

interface InvalidForm {
  scrollContainerRef: RefObject<ScrollView | null>;
  formControlsRefs: FormControlsRefs;
  /** In the order of the form. */
  errorFields: readonly string[];
  /** Fields that can't take the focus, and are only scrolled into view. */
  notFocusableFields?: readonly string[];
}

export const scrollToInvalidFormControl = ({
  scrollContainerRef,
  formControlsRefs,
  errorFields,
  notFocusableFields = [],
}: InvalidForm): void => {
  const [name = ''] = errorFields;
  const control = formControlsRefs[name]?.current;
  bringIntoView(scrollContainerRef, control);
  if (!notFocusableFields.includes(name)) control?.focus();
};
