import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { isAndroid } from '@/platform/device/operatingSystem';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { CodeCell } from './CodeCell';
import { digitsIn } from './digitsIn';

export interface CodeInputHandle {
  focus: () => void;
}

interface Props {
  value: string;
  setValue: (code: string) => void;
  /** Called once for a full code, and again after the code was changed. */
  onComplete: (code: string) => void;
  cellCount?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CodeInputHandle>;
}

/** Android can close the keyboard while the field keeps the focus, and opens it again only for a new focus. */
const openKeyboard = (field: TextInput | null) => {
  if (isAndroid && !Keyboard.isVisible()) field?.blur();
  field?.focus();
};

/** A code that came by e-mail or SMS, one cell for each digit. The text field itself lies unseen below the cells. */
export const CodeInput = ({ value, setValue, onComplete, cellCount = 4, disabled = false, style, ref }: Props) => {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => openKeyboard(field.current) }), []);

  // Browsers give no focus to a view that is still sliding in.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, []);

  const change = (text: string) => {
    const code = digitsIn(text).slice(0, cellCount);
    setValue(code);
    if (code.length < cellCount) return;
    field.current?.blur();
    if (code !== value) onComplete(code);
  };
  const startAgainAt = (cell: number) => {
    if (disabled) return;
    if (cell < value.length) setValue(value.slice(0, cell));
    openKeyboard(field.current);
  };

  return (
    <View style={[{ width: '60%', alignSelf: 'center' }, style]}>
      <TextInput
        ref={field}
        aria-label={t('login:enterOtpCode.placeholder')}
        value={value}
        onChangeText={change}
        editable={!disabled}
        keyboardType="number-pad"
        autoComplete={isAndroid ? 'sms-otp' : 'one-time-code'}
        textContentType="oneTimeCode"
        caretHidden
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[StyleSheet.absoluteFill, { opacity: 0 }]}
      />
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={{
          // Digits stand from the left to the right in every script.
          flexDirection: isRTLEnabled() ? 'row-reverse' : 'row',
          justifyContent: 'space-between',
          opacity: disabled ? 0.5 : 1,
        }}
      >
        {Array.from({ length: cellCount }, (_, cell) => (
          <CodeCell
            key={cell}
            digit={value[cell]}
            hasCursor={isFocused && cell === value.length}
            onPress={() => startAgainAt(cell)}
          />
        ))}
      </View>
    </View>
  );
};
