import { useWindowDimensions } from 'react-native';

import { useTheme } from './useTheme';

/** On the smallest phones, as on others with large letters, a long word and large ornaments don't fit in one row. */
export const useIsNarrow = () => {
  const { width, fontScale } = useWindowDimensions();
  const { theme } = useTheme();
  return width / Math.min(fontScale, theme.maxFontSizeScale) < 360;
};
