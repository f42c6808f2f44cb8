import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

import { operatingSystem } from '@/platform/device/operatingSystem';
import { isSecondPress } from '@/platform/second_press/isSecondPress';

interface Props extends Omit<PressableProps, 'onPress' | 'onKeyDown' | 'role'> {
  role: 'checkbox' | 'combobox' | 'radio' | 'switch';
  onPress?: () => void;
  ref?: Ref<View>;
}

/** For pressables that aren't buttons: in a browser the space bar presses only buttons by itself. */
export const ChoicePressable = ({ onPress, disabled, ...pressable }: Props) => (
  <Pressable
    aria-disabled={disabled ?? false}
    {...pressable}
    disabled={disabled}
    onPress={(event) => !isSecondPress(event) && onPress?.()}
    onKeyDown={(event) => {
      if (operatingSystem !== 'web' || event.nativeEvent.key !== ' ' || disabled) return;
      // Else the space bar would scroll the page, too.
      event.preventDefault();
      onPress?.();
    }}
  />
);
