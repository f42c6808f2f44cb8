import { SafeAreaView } from 'react-native-safe-area-context';

import { TopBar, useTheme } from '@/design_system';

import { MenuButton } from './MenuButton';
import type { ScreenHeaderProps } from './ScreenHeaderProps';

/** The header of the home tabs: a title, and the way to the menu. */
export const MenuHeader = ({ options, route }: ScreenHeaderProps) => {
  const { theme } = useTheme();
  return (
    <SafeAreaView style={{ backgroundColor: theme.colorBase }}>
      <TopBar title={options.title || route.name} leftElement={<MenuButton />} />
    </SafeAreaView>
  );
};
