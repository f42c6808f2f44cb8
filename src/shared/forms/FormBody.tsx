import { View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system';

/** Holds the fields and buttons of a form, one below the other. On a tablet, fields are no wider than buttons. */
export const FormBody = ({ style, ...view }: ViewProps) => {
  const { theme } = useTheme();
  return <View {...view} style={[{ width: '100%', maxWidth: 420, alignSelf: 'center', gap: theme.spacingS }, style]} />;
};
