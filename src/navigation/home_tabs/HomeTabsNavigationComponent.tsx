import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { ScreenName } from '@/app/routes/ScreenName';

import { AppScreen } from '../stack/AppScreen';
import { ActiveSessionStackComponent } from '../stacks/ActiveSessionStackComponent';
import { BLEInstallerStackComponent } from '../stacks/BLEInstallerStackComponent';
import { PersonalChargingStackComponent } from '../stacks/PersonalChargingStackComponent';
import { PublicChargingMainStackNavigationComponent } from '../stacks/PublicChargingMainStackNavigationComponent';
import { ScanQRStackComponent } from '../stacks/ScanQRStackComponent';
import { BottomTabs } from './BottomTabs';
import { useHomeTabs } from './useHomeTabs';

const Tabs = createBottomTabNavigator<ParamListBase>();

/** Tabs without a stack hold one screen. */
const stacks: Partial<Record<ScreenName, ComponentType>> = {
  BLEInstallerStack: BLEInstallerStackComponent,
  PersonalChargingStack: PersonalChargingStackComponent,
  PublicChargingStack: PublicChargingMainStackNavigationComponent,
  ActiveSessionStack: ActiveSessionStackComponent,
  ScanQRStack: ScanQRStackComponent,
};

/** The home screen: which tabs it has follows the operator, the user and what runs. */
export const HomeTabsNavigationComponent = () => {
  const { tabs, initialRoute } = useHomeTabs(false);
  return (
    <Tabs.Navigator
      initialRouteName={initialRoute}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      tabBar={({ state, navigation }) => <BottomTabs {...{ state, navigation, tabs }} />}
    >
      {tabs.map(({ route }) => (
        <Tabs.Screen key={route} name={route} component={stacks[route] ?? AppScreen} />
      ))}
    </Tabs.Navigator>
  );
};
