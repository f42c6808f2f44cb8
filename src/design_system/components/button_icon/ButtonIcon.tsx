import { Pressable, type PressableProps } from 'react-native';

import { themedStyles } from '../../theme/themedStyles';
import { useTheme } from '../../theme/useTheme';
import { Icon, type IconSource } from '../icon/Icon';
import { ICON_SIZES } from '../icon/IconSize';
import { getPressableStyle } from '../pressable/getPressableStyle';
import { TouchArea } from '../pressable/TouchArea';

export interface ButtonIconProps extends IconSource, Omit<PressableProps, 'children' | 'disabled'> {
  size?: 'M' | 'L';
  disabled?: boolean;
  /** Draws no background until the button is pressed. */
  plain?: boolean;
}

const styles = themedStyles((theme) => {
  const square = (side: number) => ({ width: side, height: side, borderRadius: theme.roundnessBorderRadius });
  return {
    M: square(ICON_SIZES.M.grid),
    L: square(ICON_SIZES.L.grid),
    resting: { backgroundColor: theme.color1 },
    pressed: { backgroundColor: theme.color2 },
  };
});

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
  const look = styles(theme);
  const widening = (ICON_SIZES.L.grid - ICON_SIZES[size].grid) / 2;

  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={disabled}
      hitSlop={widening}
      {...pressable}
      disabled={disabled}
      style={(state) => [
        look[size],
        !disabled && !plain && look.resting,
        !disabled && state.pressed && look.pressed,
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
