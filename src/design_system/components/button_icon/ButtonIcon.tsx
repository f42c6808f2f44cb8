import { Pressable, type PressableProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Icon, type IconSource } from '../icon/Icon';
import { ICON_SIZES } from '../icon/IconSize';
import { getPressableStyle } from '../pressable/getPressableStyle';
import { TouchArea } from '../pressable/TouchArea';

export interface ButtonIconProps extends IconSource, Omit<PressableProps, 'children' | 'disabled'> {
  size?: 'M' | 'L';
  disabled?: boolean;
  /** Without a background of its own until it is pressed. */
  plain?: boolean;
}

export const ButtonIcon = ({
  size = 'M',
  icon,
  customSVG,
  externalSVG,
  disabled = false,
  plain = false,
  style,
  ...pressable
}: ButtonIconProps) => {
  const { theme } = useTheme();
  const side = ICON_SIZES[size].grid;
  const widening = (ICON_SIZES.L.grid - side) / 2;
  const background = disabled || plain ? 'transparent' : theme.color1;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      hitSlop={widening}
      {...pressable}
      disabled={disabled}
      style={(state) => [
        {
          width: side,
          height: side,
          borderRadius: theme.roundnessBorderRadius,
          backgroundColor: state.pressed && !disabled ? theme.color2 : background,
        },
        getPressableStyle(style, state),
      ]}
    >
      <TouchArea by={widening} />
      <Icon
        {...{ icon, customSVG, externalSVG, size }}
        iconColor={disabled ? theme.colorTextMuted : theme.colorTextNormal}
      />
    </Pressable>
  );
};
