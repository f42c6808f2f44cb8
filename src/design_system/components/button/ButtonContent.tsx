import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { GlyphName } from '../../glyphs/glyphs';
import { useTheme } from '../../theme/useTheme';
import type { LoaderType } from '../../types/LoaderType';
import { Icon } from '../icon/Icon';
import { Loader } from '../loader/Loader';
import { Typography } from '../typography/Typography';

export interface ButtonContentProps {
  size?: 'L' | 'M';
  leftIcon?: GlyphName;
  rightIcon?: GlyphName;
  children?: ReactNode;
  isLoading?: boolean;
  /** Stands before the spinner. */
  loadingText?: string;
  loaderType?: LoaderType;
}

interface Props extends ButtonContentProps {
  color: string;
  isUnderlined: boolean;
  isFaded: boolean;
}

/** The label with its icon, or what stands in its place while the button's work is under way. */
export const ButtonContent = ({
  size = 'L',
  leftIcon,
  rightIcon,
  children,
  isLoading,
  loadingText,
  loaderType,
  color,
  isUnderlined,
  isFaded,
}: Props) => {
  const { theme } = useTheme();
  const iconSize = size === 'L' ? 'M' : 'S';
  const gap = theme.spacingXXS;
  const label = (text: ReactNode) => (
    <Typography
      type="controlLarge"
      bold
      underline={isUnderlined}
      textAlign="center"
      style={{ color, flexShrink: 1, opacity: isFaded ? 0.5 : 1 }}
    >
      {text}
    </Typography>
  );
  const icon = (glyph: GlyphName) => (
    <Icon icon={glyph} size={iconSize} iconColor={color} style={{ opacity: isFaded ? 0.5 : 1 }} />
  );

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap, flexShrink: 1 }}>
      {isLoading ? (
        <>
          {loadingText ? label(loadingText) : null}
          <Loader aria-hidden size={iconSize} type={loaderType} color={color} />
        </>
      ) : (
        <>
          {leftIcon && !rightIcon && icon(leftIcon)}
          {label(children)}
          {rightIcon && icon(rightIcon)}
        </>
      )}
    </View>
  );
};
