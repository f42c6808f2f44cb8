import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ScreenName } from '@/app/routes/ScreenName';
import { MainNavContainer, MainNavLink, useTheme } from '@/design_system';

import type { HomeTab } from './homeTabs';

interface Props extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  tabs: readonly HomeTab[];
  /** For a tab whose press does something else than open the tab. */
  openInstead?: Partial<Record<ScreenName, () => void>>;
}

/** The bar at the bottom of the home screen. */
export const BottomTabs = ({ state, navigation, tabs, openInstead = {} }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();

  const press = (route: ScreenName, key: string, isFocused: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (isFocused || defaultPrevented) return;
    const open =
      openInstead[route] ?? (() => navigation.dispatch({ ...CommonActions.navigate(route), target: state.key }));
    open();
  };

  return (
    <View style={[{ backgroundColor: theme.color1, paddingBottom: bottom }, theme.shadows.shadowSecondary]}>
      <MainNavContainer role="tablist">
        {state.routes.map(({ name, key }, index) => {
          const tab = tabs.find(({ route }) => route === name);
          if (!tab || tab.isHidden) return null;
          const isFocused = state.index === index;
          return (
            <MainNavLink
              key={key}
              role="tab"
              aria-selected={isFocused}
              icon={isFocused ? `${tab.glyph}-fill` : tab.glyph}
              label={t(tab.title)}
              testID={tab.testID}
              // Else the pictures of the tabs would leave their row when a label breaks.
              style={{ justifyContent: 'flex-start' }}
              onPress={() => press(tab.route, key, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            />
          );
        })}
      </MainNavContainer>
    </View>
  );
};
