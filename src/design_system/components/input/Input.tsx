import { useState, type Ref } from 'react';
import {
  type KeyboardTypeOptions,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { latinDigits } from '@/app/localisation/latinDigits';
import { withoutDirectionMarks } from '@/app/localisation/withoutDirectionMarks';

import type { GlyphName } from '../../glyphs/glyphs';
import { useTheme } from '../../theme/useTheme';
import { FieldFrame, type FieldFrameProps } from '../field_frame/FieldFrame';
import { type TextDirection, textFieldStyle } from '../field_frame/textFieldStyle';
import { useFieldMessage } from '../field_frame/useFieldMessage';
import { InputDecorations } from './InputDecorations';

interface Props extends FieldFrameProps, Omit<TextInputProps, 'ref' | 'style'> {
  /** Set on the container, as `ref` is; `formControlRef` refers to the text field itself. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
  formControlRef?: Ref<TextInput>;
  containerTestID?: string;
  success?: boolean;
  icon?: GlyphName;
  /** A fixed text at the field's end, such as a unit. */
  suffixText?: string;
  inputHeight?: number;
  forceTextDirection?: TextDirection;
}

/** What becomes of typed text, by the kind of keyboard. */
const READERS: Partial<Record<KeyboardTypeOptions, (text: string) => string>> = {
  // Phones add a blank to an address that they suggest.
  'email-address': (text) => withoutDirectionMarks(text).trim(),
  'number-pad': latinDigits,
  numeric: latinDigits,
  'numbers-and-punctuation': latinDigits,
};

export const Input = ({
  label,
  disabled = false,
  error = false,
  errorMessage,
  success = false,
  icon,
  secureTextEntry = false,
  suffixText,
  inputHeight,
  forceTextDirection,
  keyboardType,
  onChangeText,
  onFocus,
  onBlur,
  formControlRef,
  ref,
  style,
  containerTestID,
  ...field
}: Props) => {
  const { theme } = useTheme();
  const isEmail = keyboardType === 'email-address';
  const read = keyboardType && READERS[keyboardType];
  const [focused, setFocused] = useState(false);
  const [hidden, setHidden] = useState(secureTextEntry);
  const [suffixWidth, setSuffixWidth] = useState(0);
  const { messageId, described } = useFieldMessage({ error, errorMessage });
  const room = roomForDecorations(secureTextEntry, icon !== undefined || success);
  const restBorder = focused ? theme.color3 : theme.color2;

  return (
    <FieldFrame
      label={label}
      disabled={disabled}
      error={error}
      errorMessage={errorMessage}
      messageId={messageId}
      labelIndent={theme.spacingXXS}
      style={style}
      testID={containerTestID}
      ref={ref}
    >
      <View>
        <TextInput
          aria-label={label}
          autoCapitalize={isEmail || secureTextEntry ? 'none' : undefined}
          maxFontSizeMultiplier={theme.maxFontSizeScale}
          {...described}
          {...field}
          ref={formControlRef}
          keyboardType={keyboardType}
          onChangeText={read ? (text) => onChangeText?.(read(text)) : onChangeText}
          secureTextEntry={hidden}
          editable={!disabled}
          aria-disabled={disabled}
          placeholderTextColor={theme.colorTextMuted}
          onFocus={(event) => {
            setFocused(!disabled);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            textFieldStyle(theme, forceTextDirection),
            {
              height: inputHeight,
              minHeight: 44,
              paddingStart: 7,
              paddingEnd: suffixText ? room + suffixWidth + theme.spacingXS : room,
              // Several lines begin at the top, with a little air above them.
              paddingVertical: field.multiline ? 10 : 0,
              textAlignVertical: field.multiline ? 'top' : 'center',
              color: disabled ? theme.colorTextMuted : theme.colorTextNormal,
              backgroundColor: focused ? theme.color2 : theme.color1,
              borderWidth: 1,
              borderColor: error ? theme.colorDanger : restBorder,
              borderRadius: theme.roundnessBorderRadius,
            },
          ]}
        />
        <InputDecorations
          icon={icon}
          success={success}
          suffixText={suffixText}
          suffixEnd={room}
          onSuffixWidth={setSuffixWidth}
          secret={secureTextEntry ? { hidden, onToggle: () => setHidden(!hidden) } : undefined}
        />
      </View>
    </FieldFrame>
  );
};

/** Keeps the text clear of what stands at the field's end. */
const roomForDecorations = (hasToggle: boolean, hasMark: boolean): number => {
  if (hasToggle && hasMark) return 69;
  return hasToggle || hasMark ? 41 : 7;
};
