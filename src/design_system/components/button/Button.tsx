import { useState } from 'react';
import { Pressable, View, type GestureResponderEvent, type LayoutChangeEvent, type PressableProps } from 'react-native';

import { isTablet } from '@/platform/device/operatingSystem';
import { isSecondPress } from '@/platform/second_press/isSecondPress';

import { getGradientProps } from '../../theme/getGradientProps';
import { useTheme } from '../../theme/useTheme';
import type { GradientColors } from '../../types/Theme';
import { getPressableStyle } from '../pressable/getPressableStyle';
import { TouchArea } from '../pressable/TouchArea';
import { ButtonContent, type ButtonContentProps } from './ButtonContent';
import { BUTTON_LOOKS, type ButtonType } from './buttonLook';

export interface ButtonProps extends ButtonContentProps, Omit<PressableProps, 'children' | 'disabled'> {
  type?: ButtonType;
  disabled?: boolean;
  /** For primary buttons: replaces the theme's gradient. */
  gradient?: GradientColors;
  hidden?: boolean;
}

const TABLET_WIDTH = 420;
const SMALLEST_TOUCH_AREA = 44;
const ROUNDNESS = 28;
/** The keyboard's focus ring follows the surface, a little off it. */
const FOCUS_RING = { borderRadius: ROUNDNESS, outlineOffset: 2 };

export const Button = ({
  type = 'primary',
  size = 'L',
  disabled = false,
  gradient,
  hidden,
  leftIcon,
  rightIcon,
  children,
  isLoading,
  loadingText,
  loaderType,
  onPress,
  onPressIn,
  onPressOut,
  onLayout,
  style,
  ...pressable
}: ButtonProps) => {
  const { theme, GradientComponent = View } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const [idleWidth, setIdleWidth] = useState<number>();
  if (hidden) return null;

  const look = BUTTON_LOOKS[type];
  const height = size === 'L' ? theme.componentSizeL : theme.componentSizeM;
  // The touch area has to be as large as a finger, also around a short word without a surface.
  const widening = Math.max(type === 'text' ? 4 : 0, (SMALLEST_TOUCH_AREA - height) / 2);
  const press = (pressed: boolean, forward: typeof onPressIn) => (event: GestureResponderEvent) => {
    setIsPressed(pressed);
    forward?.(event);
  };
  const rememberWidth = (event: LayoutChangeEvent) => {
    if (!isLoading) setIdleWidth(event.nativeEvent.layout.width);
    onLayout?.(event);
  };

  const box = {
    // A label that needs two lines makes the button taller.
    minHeight: height,
    paddingHorizontal: type === 'text' ? 0 : theme.spacingM,
    paddingVertical: theme.spacingXXS,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  const surface = {
    borderRadius: ROUNDNESS,
    overflow: 'hidden',
    backgroundColor: look.background && theme[look.background],
  } as const;
  const opacity = disabled ? 0.5 : 1;
  const content = (
    <ButtonContent
      {...{ size, leftIcon, rightIcon, isLoading, loadingText, loaderType }}
      color={theme[look.label]}
      isUnderlined={type === 'text' && isPressed}
      isFaded={type === 'secondary' && disabled}
    >
      {children}
    </ButtonContent>
  );

  const button = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isLoading && !loadingText && typeof children === 'string' ? children : undefined}
      aria-disabled={disabled}
      aria-busy={isLoading ?? false}
      hitSlop={widening}
      {...pressable}
      disabled={disabled}
      onPress={(event) => {
        if (!isLoading && !isSecondPress(event)) onPress?.(event);
      }}
      onPressIn={press(true, onPressIn)}
      onPressOut={press(false, onPressOut)}
      // Measuring is expensive, so it is left to buttons that may load: they have to keep their width then.
      onLayout={isLoading === undefined ? onLayout : rememberWidth}
      style={(state) => [
        type !== 'text' && FOCUS_RING,
        isTablet && { width: '100%', maxWidth: TABLET_WIDTH },
        isLoading && { minWidth: idleWidth },
        getPressableStyle(style, state),
      ]}
    >
      <TouchArea by={widening} />
      {type === 'primary' ? (
        <View style={surface}>
          <GradientComponent {...getGradientProps(theme, gradient)} style={[box, { opacity }]}>
            {content}
          </GradientComponent>
        </View>
      ) : (
        <View style={[box, surface, look.border && { borderWidth: 2, borderColor: theme[look.border] }, { opacity }]}>
          {content}
        </View>
      )}
    </Pressable>
  );
  return isTablet ? (
    <View style={{ flexDirection: 'row', justifyContent: 'center', width: '100%' }}>{button}</View>
  ) : (
    button
  );
};
