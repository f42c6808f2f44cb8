import { useState } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Icon, type IconSource } from '../icon/Icon';
import { getPressableStyle } from '../pressable/getPressableStyle';
import { Typography } from '../typography/Typography';

interface Props extends IconSource, Omit<PressableProps, 'children'> {
  label?: string;
}

/** One of the links at the bottom of the app; it needs a picture. */
export const MainNavLink = ({
  icon,
  customSVG,
  externalSVG,
  label,
  style,
  onPressIn,
  onPressOut,
  ...pressable
}: Props) => {
  const { theme } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  if (!icon && !customSVG && !externalSVG) {
    throw new Error('Cannot initialize MainNavLink without icon, externalSVG or customSVG.');
  }

  return (
    <Pressable
      role="link"
      {...pressable}
      onPressIn={(event) => {
        setIsPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setIsPressed(false);
        onPressOut?.(event);
      }}
      style={(state) => [
        { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, paddingVertical: 15 },
        getPressableStyle(style, state),
      ]}
    >
      <Icon size={label ? 'M' : 'L'} icon={icon} customSVG={customSVG} externalSVG={externalSVG} />
      {label ? (
        <Typography
          type="tiny"
          bold={pressable['aria-selected'] === true}
          underline={isPressed}
          textAlign="center"
          style={{ marginTop: 7, lineHeight: 1.4 * theme.fonts.fontsSmallTextTinyFontSize }}
        >
          {label}
        </Typography>
      ) : null}
    </Pressable>
  );
};
