import { useState } from 'react';
import { Pressable, type PressableProps, View } from 'react-native';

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
  const isSelected = pressable['aria-selected'];
  const lineHeight = 1.4 * theme.fonts.fontsSmallTextTinyFontSize;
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
        <View style={{ marginTop: 7, alignSelf: 'stretch' }}>
          {/* Only the selected label is bold. An unseen bold copy keeps the bar's height where that breaks a label. */}
          {isSelected === false && (
            <Typography type="tiny" bold textAlign="center" aria-hidden style={{ lineHeight, opacity: 0 }}>
              {label}
            </Typography>
          )}
          <Typography
            type="tiny"
            bold={isSelected}
            underline={isPressed}
            textAlign="center"
            style={[{ lineHeight }, isSelected === false && { position: 'absolute', left: 0, right: 0 }]}
          >
            {label}
          </Typography>
        </View>
      ) : null}
    </Pressable>
  );
};
