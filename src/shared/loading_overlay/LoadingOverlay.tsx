import { StyleSheet, View } from 'react-native';

import { Loader, useTheme } from '@/design_system';

/** Covers its parent while something is on its way. */
export const LoadingOverlay = () => {
  const { theme } = useTheme();
  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colorBase, opacity: 0.8 },
      ]}
    >
      <Loader size="L" />
    </View>
  );
};
