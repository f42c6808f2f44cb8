import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { cornerRadii, type CornerFlags } from '../corners/cornerRadii';

interface Props extends CornerFlags, ViewProps {
  direction?: 'column' | 'row';
  rowGap?: number;
  columnGap?: number;
}

/** A rounded box around rows; what lies behind it shows through the gaps. */
export const ItemsGroup = ({
  direction = 'column',
  rowGap,
  columnGap,
  sharpBorder,
  sharpTopLeftBorder,
  sharpTopRightBorder,
  sharpBottomLeftBorder,
  sharpBottomRightBorder,
  style,
  ...view
}: Props) => {
  const { theme } = useTheme();
  const corners = cornerRadii(theme, {
    sharpBorder,
    sharpTopLeftBorder,
    sharpTopRightBorder,
    sharpBottomLeftBorder,
    sharpBottomRightBorder,
  });
  return (
    <View {...view} style={[{ overflow: 'hidden', flexDirection: direction, rowGap, columnGap }, corners, style]} />
  );
};
