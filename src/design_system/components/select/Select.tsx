/*
 * Joins the frame, which gets the label and the error message, with the Picker, which is the field
 * and its list. The value stays with the caller and passes through to the Picker untouched, as do
 * the items.
 */
import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { FieldFrame, type FieldFrameProps } from '../field_frame/FieldFrame';
import { useFieldMessage } from '../field_frame/useFieldMessage';
import { Picker, type PickerProps } from './Picker';
import type { SelectValue } from './SelectItem';

export interface SelectProps<Value extends SelectValue> extends FieldFrameProps, PickerProps<Value> {
  /** Set on the container, as `ref` is. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
  containerTestID?: string;
}

export const Select = <Value extends SelectValue>({
  errorMessage,
  style,
  ref,
  containerTestID,
  ...picker
}: SelectProps<Value>) => {
  const { theme } = useTheme();
  const { label, disabled, error } = picker;
  // One call supplies both ends of the link: `messageId` goes to the frame's message, `described`
  // to the pressable field that refers to it.
  const { messageId, described } = useFieldMessage({ error, errorMessage });
  return (
    <FieldFrame
      label={label}
      disabled={disabled}
      error={error}
      errorMessage={errorMessage}
      messageId={messageId}
      labelIndent={theme.spacingXS}
      style={style}
      testID={containerTestID}
      ref={ref}
    >
      <Picker {...picker} described={described} />
    </FieldFrame>
  );
};
