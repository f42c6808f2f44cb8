import { View } from 'react-native';

import { useAppSelector } from '@/app/state/hooks';
import { Typography, useTheme } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data';

/** Stands in for what the navigation is to bring. */
export const RootNavigation = () => {
  const { theme } = useTheme();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colorBase }}>
      <Typography type="h1" bold>
        {isSignedIn ? 'Signed in' : 'Signed out'}
      </Typography>
    </View>
  );
};
