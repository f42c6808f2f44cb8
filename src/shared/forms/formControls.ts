import { createRef, type RefObject } from 'react';
import type { HostInstance, ScrollView } from 'react-native';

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
  /** They are only brought into view. */
  notFocusableFields?: readonly string[];
}

/** Missing in the types of React Native. */
type WithContent = ScrollView & { getInnerViewRef: () => HostInstance };

/** Leaves the field's own label in view above it. */
const LABEL_HEIGHT = 24;

export const scrollToInvalidFormControl = ({
  scrollContainerRef,
  formControlsRefs,
  errorFields,
  notFocusableFields = [],
}: InvalidForm): void => {
  const container = scrollContainerRef.current;
  const [name = ''] = errorFields;
  const control = formControlsRefs[name]?.current;
  if (!container || !control) return;
  control.measureLayout((container as WithContent).getInnerViewRef(), (_left, top) => {
    container.scrollTo({ y: Math.max(0, top - LABEL_HEIGHT), animated: true });
    if (!notFocusableFields.includes(name)) control.focus();
  });
};
