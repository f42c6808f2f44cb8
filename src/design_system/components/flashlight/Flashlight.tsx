import { Pressable, type PressableProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Icon } from '../icon/Icon';
import { getPressableStyle } from '../pressable/getPressableStyle';

interface Props extends Omit<PressableProps, 'children' | 'disabled'> {
  isActive?: boolean;
  disabled?: boolean;
}

const SIZE = 64;

/** Switches the torch, whose state the caller holds. */
export const Flashlight = ({ isActive = false, disabled = false, style, ...pressable }: Props) => {
  const { theme } = useTheme();
  const resting = isActive ? theme.colorPrimary : theme.color3;
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={isActive}
      aria-disabled={disabled}
      {...pressable}
      disabled={disabled}
      style={(state) => [
        {
          width: SIZE,
          height: SIZE,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: SIZE / 2,
          backgroundColor: state.pressed && !disabled ? theme.color2 : resting,
        },
        getPressableStyle(style, state),
      ]}
    >
      <Icon
        size="L"
        icon={isActive ? 'flashlight-fill' : 'flashlight'}
        iconColor={isActive ? theme.colorTextOnPrimary : theme.colorTextNormal}
      />
    </Pressable>
  );
};
