import { Text, type TextProps, type TextStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { alongReading } from './alongReading';
import { faceStyle } from './faceStyle';
import { getTypographyTypeStyle } from './getTypographyTypeStyle';
import type { TypographyType } from './TypographyType';

export interface TypographyProps extends TextProps {
  type?: TypographyType;
  bold?: boolean;
  underline?: boolean;
  textAlign?: TextStyle['textAlign'];
}

/** These faces bring a line height that suits them; others get one. */
const WELL_SPACED_FACES = /Inter|RobotoMono/;

export const Typography = ({ type, bold, underline, textAlign = 'left', style, ...text }: TypographyProps) => {
  const { theme } = useTheme();
  const { fontFamily, fontSize, fontStyle } = getTypographyTypeStyle(theme, type);
  const face = bold ? theme.fonts.fontFamilyBold : fontFamily;

  return (
    <Text
      maxFontSizeMultiplier={theme.maxFontSizeScale}
      {...text}
      style={[
        {
          ...faceStyle(face),
          fontSize,
          fontStyle,
          color: theme.colorTextNormal,
          textAlign: alongReading(textAlign),
        },
        underline && { textDecorationLine: 'underline' },
        !WELL_SPACED_FACES.test(fontFamily) && { lineHeight: 1.5 * fontSize },
        style,
      ]}
    />
  );
};
