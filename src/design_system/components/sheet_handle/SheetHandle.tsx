/*
 * Draws a small centred bar in the theme's text colour; it handles no touches itself, and the
 * caller sets the room beneath it.
 */
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';

interface Props {
  spaceBelow: number;
}

/** The bar by which a sheet is dragged. */
export const SheetHandle = ({ spaceBelow }: Props) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        alignSelf: 'center',
        width: 135,
        height: 5,
        marginTop: theme.spacingS,
        marginBottom: spaceBelow,
        borderRadius: 10,
        backgroundColor: theme.colorTextNormal,
      }}
    />
  );
};
