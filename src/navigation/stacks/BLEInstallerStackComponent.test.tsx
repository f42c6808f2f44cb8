import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, type ParamListBase } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { BackHandler, type HardwareBackPressEvent } from 'react-native';

import { shownTree } from '@/app/routes/navigateTo';

import { renderInApp } from '../../../test/renderInApp';
import { AppNavigationContainer } from '../AppNavigationContainer';
import { BLEInstallerStackComponent } from './BLEInstallerStackComponent';

jest.mock('../stack_builder/AppScreen', () => ({ AppScreen: () => null }));

const Tabs = createBottomTabNavigator<ParamListBase>();

test('Android’s back button leads from a charger’s settings to the chargers, but not from another tab', () => {
  const handlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) };
  });
  renderInApp(
    <AppNavigationContainer ref={shownTree}>
      <Tabs.Navigator>
        <Tabs.Screen name="BLEInstallerStack" component={BLEInstallerStackComponent} />
        <Tabs.Screen name="Help">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </AppNavigationContainer>,
  );
  const open = (name: string) => act(() => shownTree.dispatch(CommonActions.navigate(name)));
  const pressBack = () => {
    // The latest handler is asked first, until one takes the press.
    act(() => void [...handlers].reverse().some((handler) => handler({} as HardwareBackPressEvent)));
    return shownTree.getCurrentRoute()?.name;
  };

  open('BLEInstallerConfigurationsStack');
  open('PersonalChargingConfigurationLED');
  open('Help');
  expect([pressBack(), pressBack()]).toEqual(['PersonalChargingConfigurationLED', 'BLEInstaller']);
});
