import type { TextStyle } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import type { Theme } from '../../types/Theme';
import { faceStyle } from '../typography/faceStyle';
import { getTypographyTypeStyle } from '../typography/getTypographyTypeStyle';

export type TextDirection = 'ltr' | 'rtl';

/** For browsers, which would cut "147" to "14" without a sign. Phones add the dots by themselves. */
const ENDS_IN_DOTS = { textOverflow: 'ellipsis' };

/** The look of typed text. */
export const textFieldStyle = (theme: Theme, direction: TextDirection = isRTLEnabled() ? 'rtl' : 'ltr'): TextStyle => {
  const text = getTypographyTypeStyle(theme, 'controlLarge');
  return {
    ...text,
    ...faceStyle(text.fontFamily),
    ...ENDS_IN_DOTS,
    color: theme.colorTextNormal,
    paddingVertical: 0,
    textAlign: direction === 'rtl' ? 'right' : 'left',
    writingDirection: direction,
  };
};
