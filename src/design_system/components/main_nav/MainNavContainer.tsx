import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';

/** The row of links at the bottom of the app. */
export const MainNavContainer = ({ style, ...view }: ViewProps) => {
  const { theme } = useTheme();
  return (
    <View
      {...view}
      style={[{ flexDirection: 'row', justifyContent: 'space-around', backgroundColor: theme.color1 }, style]}
    />
  );
};
