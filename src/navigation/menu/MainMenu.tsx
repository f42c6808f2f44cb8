import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '@/app/state/hooks';
import { SpacingComponent, useTheme } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetContentQuery } from '@/features/operator_country/data/ContentEndpoints';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { AdHocUserMenuContent } from './AdHocUserMenuContent';
import { CustomMenuItems } from './CustomMenuItems';
import { LoggedInUserMenuContent } from './LoggedInUserMenuContent';

/** What the side drawer holds. */
export const MainMenu = () => {
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { data: content } = useGetContentQuery();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  return (
    <View style={{ flex: 1, paddingTop: top, backgroundColor: theme.colorBase }}>
      <ScreenContainerScrollView style={{ justifyContent: 'center', paddingBottom: theme.spacingM + bottom }}>
        {isSignedIn ? <LoggedInUserMenuContent /> : <AdHocUserMenuContent />}
        <View style={{ height: theme.spacingL }} />
        <CustomMenuItems items={content?.customMenuItems ?? []} />
        <SpacingComponent size="L" />
      </ScreenContainerScrollView>
    </View>
  );
};
