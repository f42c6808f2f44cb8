import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { type ComponentType, useEffect, useRef } from 'react';

import { openStart } from '@/app/routes/openStart';
import type { ScreenName } from '@/app/routes/ScreenName';

import { AppScreen } from '../stack_builder/AppScreen';
import { ActiveSessionStackComponent } from '../stacks/ActiveSessionStackComponent';
import { BLEInstallerStackComponent } from '../stacks/BLEInstallerStackComponent';
import { PersonalChargingStackComponent } from '../stacks/PersonalChargingStackComponent';
import { PublicChargingMainStackNavigationComponent } from '../stacks/PublicChargingMainStackNavigationComponent';
import { ScanQRStackComponent } from '../stacks/ScanQRStackComponent';
import { backPastEndedSession } from './backPastEndedSession';
import { BottomTabs } from './BottomTabs';
import { useHomeTabs } from './useHomeTabs';
import { useReservedCharger } from './useReservedCharger';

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
  const { hasActiveReservation, locationId, evseId } = useReservedCharger();
  const { tabs, initialRoute, lastRoute } = useHomeTabs(hasActiveReservation);
  const firstTab = useRef(lastRoute);
  useEffect(() => {
    firstTab.current = lastRoute;
  }, [lastRoute]);
  // The charger that is kept for the user opens at once: nobody needs to scan it.
  const openReserved =
    hasActiveReservation && locationId && evseId ? () => openStart({ locationId, evseId }) : undefined;

  return (
    <Tabs.Navigator
      initialRouteName={initialRoute}
      backBehavior="initialRoute"
      UNSTABLE_router={(router) => backPastEndedSession(router, () => firstTab.current)}
      screenOptions={{ headerShown: false }}
      tabBar={({ state, navigation }) => (
        <BottomTabs {...{ state, navigation, tabs }} openInstead={{ ScanQRStack: openReserved }} />
      )}
    >
      {tabs.map(({ route }) => (
        <Tabs.Screen key={route} name={route} component={stacks[route] ?? AppScreen} />
      ))}
    </Tabs.Navigator>
  );
};
