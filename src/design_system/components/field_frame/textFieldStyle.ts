import type { TextStyle } from 'react-native';

import type { Theme } from '../../types/Theme';
import { faceStyle } from '../typography/faceStyle';
import { getTypographyTypeStyle } from '../typography/getTypographyTypeStyle';

/** The look of typed text. */
export const textFieldStyle = (theme: Theme): TextStyle => {
  const text = getTypographyTypeStyle(theme, 'controlLarge');
  return {
    ...text,
    ...faceStyle(text.fontFamily),
    color: theme.colorTextNormal,
    paddingVertical: 0,
  };
};
