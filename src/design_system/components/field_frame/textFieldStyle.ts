import type { TextStyle } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import type { Theme } from '../../types/Theme';
import { faceStyle } from '../typography/faceStyle';
import { getTypographyTypeStyle } from '../typography/getTypographyTypeStyle';

export type TextDirection = 'ltr' | 'rtl';

/** The look of typed text. */
export const textFieldStyle = (theme: Theme, direction: TextDirection = isRTLEnabled() ? 'rtl' : 'ltr'): TextStyle => {
  const text = getTypographyTypeStyle(theme, 'controlLarge');
  return {
    ...text,
    ...faceStyle(text.fontFamily),
    color: theme.colorTextNormal,
    paddingVertical: 0,
    textAlign: direction === 'rtl' ? 'right' : 'left',
    writingDirection: direction,
  };
};
