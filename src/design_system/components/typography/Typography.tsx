import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { themedStyles } from '../../theme/themedStyles';
import { useTheme } from '../../theme/useTheme';
import type { Theme } from '../../types/Theme';
import { alongReading } from './alongReading';
import { faceStyle } from './faceStyle';
import { getTypographyTypeStyle } from './getTypographyTypeStyle';
import { keepUnitsWithNumbers } from './keepUnitsWithNumbers';
import type { TypographyType } from './TypographyType';
import { useSizeForWords } from './useSizeForWords';

export interface TypographyProps extends TextProps {
  type?: TypographyType;
  bold?: boolean;
  underline?: boolean;
  textAlign?: TextStyle['textAlign'];
  /** 1 for a screen's title, 2 for the headings of its sections and dialogs. */
  heading?: 1 | 2;
}

/** Fonts whose own line height suits them; others get one. */
const WELL_SPACED_FACES = /Inter|RobotoMono/;

const typeLook = (theme: Theme, type: TypographyType): TextStyle => {
  const { fontFamily, fontSize, fontStyle } = getTypographyTypeStyle(theme, type);
  return {
    ...faceStyle(fontFamily),
    fontSize,
    fontStyle,
    color: theme.colorTextNormal,
    textAlign: alongReading('left'),
    ...(WELL_SPACED_FACES.test(fontFamily) ? null : { lineHeight: 1.5 * fontSize }),
  };
};

const looks = themedStyles((theme) => ({
  h1: typeLook(theme, 'h1'),
  h2: typeLook(theme, 'h2'),
  bodyBig: typeLook(theme, 'bodyBig'),
  bodySmall: typeLook(theme, 'bodySmall'),
  tiny: typeLook(theme, 'tiny'),
  miniature: typeLook(theme, 'miniature'),
  controlLarge: typeLook(theme, 'controlLarge'),
  controlSmall: typeLook(theme, 'controlSmall'),
  bold: faceStyle(theme.fonts.fontFamilyBold),
  underline: { textDecorationLine: 'underline' },
}));

export const Typography = ({
  type = 'bodyBig',
  bold,
  underline,
  textAlign,
  heading,
  style,
  children,
  ...text
}: TypographyProps) => {
  const { theme } = useTheme();
  const look = looks(theme);
  const { size, watch } = useSizeForWords(children);
  const styles = [
    look[type],
    bold && look.bold,
    underline && look.underline,
    textAlign && { textAlign: alongReading(textAlign) },
    style,
  ];
  return (
    <Text
      {...watch}
      maxFontSizeMultiplier={theme.maxFontSizeScale}
      {...(heading && { role: 'heading', 'aria-level': heading })}
      {...text}
      style={size === 1 ? styles : [styles, { fontSize: size * (StyleSheet.flatten<TextStyle>(styles).fontSize ?? 0) }]}
    >
      {keepUnitsWithNumbers(children)}
    </Text>
  );
};
